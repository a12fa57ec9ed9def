using Korvelin.Rackmoor;

namespace Rackmoor.Scenes;

/// <summary>An aeroplane takes the player from the first tour through the clouds to the second one, and back, again and again.</summary>
public sealed class FlightScene : TestScene
{
    protected override void Build()
    {
        LoadGame();
        Do("open the map", () =>
        {
            var player = PlayerDataService.Instance.PlayerData;
            player.Profile.SetMaximumUnlockedLevel(29);
            player.Profile.SetCurrentLevelNumber(29);
            foreach (var node in SagaMapScene.Compose())
            {
                node.Enter();
            }
        });
        Until("it is there", () => Map is { IsBusy: false, IsMapLoaded: true });
        Do("go to its end", () => Map!.scrollRect.TravelTo(Map.Width, 0.5f));
        Until("the end is there", () => !Map!.scrollRect.IsTravelling);
        Do("fly on", () => Fly("To the next tour"));
        Until("the second tour is there", () => Map!.SideOfPin == -1 && !Map.IsBusy);
        Do("fly back", () => Fly("To the previous tour"));
        Until("the first tour is there", () => Map!.SideOfPin == 0 && !Map.IsBusy);
        Do("go on", () => Stage.Add(new Traveller()));
    }

    private static SagaMap? Map => SagaMapService.Instance.SagaMapInstance;

    private static void Fly(string name) => Application.Scenes.FindNode(name)!.GetComponent<TourLauncher>()!.OnClick();

    private sealed class Traveller : SceneComponent
    {
        protected override void OnUpdate()
        {
            if (!Map!.IsBusy)
            {
                Fly(Map.SideOfPin == 0 ? "To the next tour" : "To the previous tour");
            }
        }
    }
}
