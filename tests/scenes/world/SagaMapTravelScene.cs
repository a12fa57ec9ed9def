using Korvelin.Rackmoor;

namespace Rackmoor.Scenes;

/// <summary>The map as the player has it, on the way through the whole first tour and back. He has come as far as the twelfth level.</summary>
public sealed class SagaMapTravelScene : TestScene
{
    protected override void Build()
    {
        LoadGame();
        Do("open the map", () =>
        {
            var player = PlayerDataService.Instance.PlayerData;
            for (var level = 0; level < 11; level++)
            {
                player.MetaGame.ToursData.SetStars(player.Sagamap.CurrentTourIdentifier, level, 1 + level * 2 % 3, true);
            }

            player.Profile.SetTotalStars(21);
            player.Profile.SetMaximumUnlockedLevel(11);
            player.Profile.SetCurrentLevelNumber(11);
            foreach (var node in SagaMapScene.Compose())
            {
                node.Enter();
            }
        });
        Until("it is there", () => Map is { IsBusy: false, IsMapLoaded: true });
        Do("go to its end", () => Map!.scrollRect.TravelTo(Map.Width, 6));
        Until("the end is there", () => !Map!.scrollRect.IsTravelling);
        Check("the pin lies to the left", () => Map!.SideOfPin == -1);
        Do("go to its start", () => Map!.scrollRect.TravelTo(0, 6));
        Until("the start is there", () => !Map!.scrollRect.IsTravelling);
        Do("go back to the pin", () => Map!.OnScrollToCurrentPosition());
        Until("it is in view", () => Map!.SideOfPin == 0);
        Do("travel on", () => Stage.Add(new Travel()));
    }

    private static SagaMap? Map => SagaMapService.Instance.SagaMapInstance;

    /// <summary>To and fro between the tour's ends.</summary>
    internal sealed class Travel : SceneComponent
    {
        private const float Speed = 1200;

        protected override void OnUpdate()
        {
            if (Map is { scrollRect: { IsTravelling: false } view })
            {
                view.TravelTo(view.Left < 1 ? Map.Width : 0, Map.Width / Speed);
            }
        }
    }
}
