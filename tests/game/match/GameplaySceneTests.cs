using System.Numerics;
using Korvelin.Localization;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests;

/// <summary>A match in its scene, and the ways out of it.</summary>
public sealed class GameplaySceneTests : IDisposable
{
    private readonly HeadlessGame game = new();

    private static Match? Match => GameplayService.Instance.CurrentMatch;

    private static string Level => MatchVariables.Instance.currentLevel.Value!.name;

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheMenuStartsTheLevelAgain()
    {
        Start(levelNumber: 1);
        Match!.OnBeforeTakeShot();
        Match.TakeShot(new(1, 0), default, 0.5f);
        ScoringSystem.Instance.AddScore(700);
        game.Step(10);
        Player.Tap(KeyCode.Escape);
        game.StepUntil(StateIdentifier.InGameMenuState.IsOpen);
        game.Pass(1);

        Player.Click(Application.Scenes.FindNode(LocalizationKeys.INGAME_MENU_RESTART.Key)!);
        game.StepUntil(StateIdentifier.LeaveConfirmationState.IsOpen);
        game.Pass(1);
        ChooseAndWait(() => Player.Click(Application.Scenes.FindNode(LocalizationKeys.INGAME_MENU_RESTART.Key)!));

        Assert.Equal(("Level_02", 1), (Level, MatchVariables.Instance.currentTurn.Value));
        Assert.Equal(new(-60, 0), MatchVariables.Instance.cueBall.Value!.Position);
        Assert.Equal("0", Application.Scenes.FindNode("Points")!.GetComponent<Label>()!.Text);
    }

    [Fact]
    public void TheOpenSpinPickerLiesOverTheBoosters()
    {
        Start(levelNumber: 1);
        var picker = Application.Scenes.FindNode("Picker")!.GetComponent<CueSpinFrame>()!;
        Player.Click(picker.button.Node);
        game.Pass(0.5);

        var (middle, booster) = (Player.CentreOf(picker.center.Node), Player.CentreOf(UIMark.GetComponentInTag<RedoTurnButton>(UITag.UndoButton)!.Node));
        var rim = Player.CentreOf(picker.furthestRedCirclePosition.Node).X - middle.X;
        Player.Press(middle + Vector2.Normalize(booster - middle) * rim * 1.3f);
        game.Step();

        Assert.Equal(1, ControlVariables.Instance.cueSpin.Value.Length(), 0.01f);
    }

    private void Start(int levelNumber)
    {
        Application.Scenes.Register(StartScene.CreateTemplate(levelNumber));
        Application.Scenes.Register(GameplayScene.CreateTemplate());
        GameStart.Run(StartScene.Name, new());
        game.StepUntil(() => Match is { IsReadyToPlay: true });
        game.Pass(1);
    }

    private void ChooseAndWait(Action choose)
    {
        var before = Match;
        choose();
        game.StepUntil(() => Match is { IsReadyToPlay: true } && Match != before);
        game.Pass(1);
    }
}
