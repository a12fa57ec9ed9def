namespace Rackmoor.Scenes;

/// <summary>A match with all that the player reads: turns, goal, score. A turn is lost, the level won, and the turns left fly.</summary>
public sealed class MatchHudScene : TestScene
{
    protected override void Build()
    {
        var variables = MatchVariables.Instance;
        var loading = GameLoading.LoadAsync();
        Until("texts and levels are there", () => loading.IsCompleted);
        Do("open the second level", () => Open(1));
        Until("it can be played", () => variables.turnPrepared.Value);
        Do("lose a turn", () =>
        {
            variables.decreasedShotsVariable.Value++;
            variables.onTurnLost.Trigger();
        });
        Do("score", () => variables.currentScore.Value = 1250);
        Until("the bar is filled", () => !variables.isStarMeterAnimating.Value);
        Do("reach the goal", () => GameplayService.Instance.SetCurrentMatchState(MatchState.PrepareWin));
        Until("the turns have flown into the star bar", () => GameplayService.Instance.CurrentMatchState == MatchState.Won);
    }

    private static void Open(int level)
    {
        var view = TableCamera.Create();
        view.Enter();
        var camera = view.GetComponent<Camera>()!;
        MatchFloor.Create(camera).Enter();
        WorldLayoutService.Instance.TryGetLevelSettingsByLevelNumber(level, out var settings);
        MatchVariables.Instance.currentLevel.Value = settings;
        MatchHud.Compose(InGameMenuPopup.CreateBlueprint(new ReplayLevelCommand())).Enter();
        MatchTemplate.Compose().Enter();
        MatchControls.Compose(camera).Enter();
    }
}
