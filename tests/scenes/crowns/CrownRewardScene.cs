using Korvelin.Rackmoor;

namespace Rackmoor.Scenes;

/// <summary>The player has won level 9 on the first try: a crown comes down on the map, and flies to its level.</summary>
public sealed class CrownRewardScene : TestScene
{
    private const int Level = 8;

    private static SagaMap? Map => SagaMapService.Instance.SagaMapInstance;

    private static ProfileData Profile => PlayerDataService.Instance.PlayerData.Profile;

    protected override void Build()
    {
        LoadGame();
        Do("win level 9, and open the map", () =>
        {
            Profile.SetMaximumUnlockedLevel(Level);
            Profile.SetCurrentLevelNumber(Level);
            CrownsService.Instance.ForceFirstLevelsCrowns();
            CrownsService.Instance.EarnAgain(Level);
            MatchOutcome.RecordWin(Level, 2);
            foreach (var node in SagaMapScene.Compose())
            {
                node.Enter();
            }
        });
        Until("the crown comes down", StateIdentifier.CrownRewardAnimationState.IsOpen);
        Until("it has reached its level, and the map's own sequence begins", StateIdentifier.TimelineState.IsOpen);
        Check("the level wears it", () => Map!.GetLevelLauncherData(Level)!.LevelLauncher!.Node.FindChild("Crown")!.IsActive);
        Until("the next level's card opens", StateIdentifier.InfoPopupState.IsOpen);
        Do("watch it again and again", () =>
        {
            StateIdentifier.InfoPopupState.Exit(ignoreCustomExitCallback: true);
            Stage.Add(new Again());
        });
    }

    private sealed class Again : SceneComponent
    {
        protected override void OnUpdate()
        {
            if (!StateIdentifier.CrownRewardAnimationState.IsOpen())
            {
                CrownsService.Instance.EarnAgain(Level);
                StateIdentifier.CrownRewardAnimationState.Enter();
            }
        }
    }
}
