/*
 * Shows the fog over a city the player hasn't reached. Build opens the map with levels unlocked up
 * to 8, two short of Paris, scrolls to the first level there and checks for the lock. Then Travel
 * takes over and keeps the view moving between the sea and the fog.
 */
using Korvelin.Rackmoor;

namespace Rackmoor.Scenes;

/// <summary>The fog before a closed city: the view travels into it and back out over the sea.</summary>
public sealed class FogScene : TestScene
{
    private const int FirstOfParis = 10;

    private static SagaMap? Map => SagaMapService.Instance.SagaMapInstance;

    protected override void Build()
    {
        LoadGame();
        Do("open the map in London", () =>
        {
            PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(FirstOfParis - 2);
            foreach (var node in SagaMapScene.Compose())
            {
                node.Enter();
            }
        });
        Until("it is there", () => Map is { IsBusy: false, IsMapLoaded: true });
        Do("go to the fog", () => Map!.scrollRect.TravelTo(Map.GetLevelLauncherData(FirstOfParis)!.Position.X, 1));
        Until("it is in view", () => !Map!.scrollRect.IsTravelling);
        // Asked after the scrolling has ended, because it needs the launcher of that level and not
        // just its position.
        Check("a lock hangs before it", () => Map!.GetLevelLauncherData(FirstOfParis)!.LevelLauncher!.Node.FindChild("City lock") is not null);
        Do("travel through it", () => Stage.Add(new Travel(Map!.scrollRect)));
    }

    private sealed class Travel(SagaMapScrollRect view) : SceneComponent
    {
        private const float Seconds = 2;
        private const float Shore = 2600;
        private const float Depth = 4600;

        protected override void OnUpdate()
        {
            if (!view.IsTravelling)
            {
                // The middle is 3600: from 2600 the view goes on to 4600, and from there back. The
                // direction follows from where the view stands, so none has to be remembered.
                view.TravelTo(view.Centre < (Shore + Depth) / 2 ? Depth : Shore, Seconds);
            }
        }
    }
}
