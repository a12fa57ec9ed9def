/*
 * Plays the match scene in a headless game and checks what the player would see and could click.
 * Each test starts a level through Start, then gives input with Player or shoots straight on the
 * match, and steps the game until a state opens or a node changes. The static properties look up
 * the shared variables on each read, so after a restart they give the new match and not the old
 * one. Where a test ends in StepUntil without an assert, the wait itself is the check.
 */
using System.Numerics;
using Korvelin.Localization;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Match;

/// <summary>A match in its scene, and the ways out of it.</summary>
public sealed class GameplaySceneTests : IDisposable
{
    private readonly HeadlessGame game = new();

    private static TableVariables Table => TableVariables.Instance;

    private static TurnVariables Turns => TurnVariables.Instance;

    private static Rackmoor.Match? Match => GameplayService.Instance.CurrentMatch;

    private static string Level => LevelVariables.Instance.currentLevel.Value!.name;

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheMenuStartsTheLevelAgain()
    {
        Start(levelNumber: 1);
        // The shot and the 700 points give the restart something to clear; the asserts at the end
        // look for turn 1, the cue ball at (-60, 0) and a label of "0".
        Match!.OnBeforeTakeShot();
        Match.TakeShot(new(1, 0), default, 0.5f);
        ScoringSystem.Instance.AddScore(700);
        game.Step(10);
        Player.Tap(KeyCode.Escape);
        game.StepUntil(StateIdentifier.InGameMenuState.IsOpen);
        game.Pass(1);

        // The same key is looked up twice: the first click opens the confirmation, and the second,
        // made once that is open, starts the level again.
        Player.Click(Application.Scenes.FindNode(LocalizationKeys.INGAME_MENU_RESTART.Key)!);
        game.StepUntil(StateIdentifier.LeaveConfirmationState.IsOpen);
        game.Pass(1);
        ChooseAndWait(() => Player.Click(Application.Scenes.FindNode(LocalizationKeys.INGAME_MENU_RESTART.Key)!));

        Assert.Equal(("Level_02", 1), (Level, Turns.currentTurn.Value));
        Assert.Equal(new(-60, 0), Table.cueBall.Value!.Position);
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
        // The point lies 1.3 times the rim's radius from the middle, towards the booster: with a
        // rim of 50 it is 65 away. A spin of length 1 shows that the picker took the press and
        // held it to its rim.
        Player.Press(middle + Vector2.Normalize(booster - middle) * rim * 1.3f);
        game.Step();

        Assert.Equal(1, ControlVariables.Instance.cueSpin.Value.Length(), 0.01f);
    }

    [Fact]
    public void ABannerNamesASpecialShot()
    {
        Start(levelNumber: 1);
        PlaceBalls(new(100, 0), new(121, 57.5f), new(-110, 20), new(-110, -20));

        // From (100, 0) this aims along (6, -60), away from the ball at (121, 57.5), so the cue
        // ball can only meet it after a cushion.
        Strike(new(106, -60), 0.5f);

        var name = LocalizationService.GetLocalizedText("special_shot_cushion");
        game.StepUntil(() => Application.Scenes.FindNode("Special shots") is { IsActiveInScene: true } banner && banner.GetComponentInChildren<Label>()!.Text == name);
    }

    [Fact]
    public void ATurnFallsFromTheDisplayWhenTheCueBallIsPotted()
    {
        Start(levelNumber: 1);
        PlaceBalls(new(60, 0), new(0, 0), new(0, 20), new(0, -20));
        var lost = Application.Scenes.FindNode("Lost turn")!.GetComponent<Label>()!;
        Assert.Equal(0, lost.Color.A);

        Strike(PlayedLevel.TopRight, 0.3f);

        // The label starts transparent, so it has to be seen first; waiting only for it to fade
        // would succeed at once.
        game.StepUntil(() => lost.Color.A > 0.9f);
        game.StepUntil(() => lost.Color.A < 0.01f);
    }

    [Fact]
    public void TheLastShotCanBeTakenBackAlthoughAPopupLiesOverTheTable()
    {
        Start(levelNumber: 1);
        var turns = Match!.Ruleset.TurnRule;
        // Leaves one turn whatever the level gives: with 12 turns left the value is -11. The next
        // shot then uses up the last one.
        Turns.difficultySegmentationShots.Value = 1 - turns.RemainingTurns();
        Strike(new(-60, 50), 0.1f);
        game.StepUntil(StateIdentifier.OutOfTurnsState.IsOpen);
        game.Pass(1);

        Player.Click(UIMark.GetComponentInTag<RedoTurnButton>(UITag.UndoButton)!.Node);

        game.StepUntil(() => !StateIdentifier.OutOfTurnsState.IsOpen() && Match.IsReadyToPlay);
        Assert.Equal(1, turns.RemainingTurns());
    }

    [Fact]
    public void TheUndoButtonGoesBackToItsPlaceWithTheOffer()
    {
        Start(levelNumber: 1);
        var undo = UIMark.GetComponentInTag<RedoTurnButton>(UITag.UndoButton)!;
        var place = undo.Node.Parent;
        Turns.difficultySegmentationShots.Value = 1 - Match!.Ruleset.TurnRule.RemainingTurns();
        Strike(new(-60, 50), 0.1f);
        // A changed parent tells that the offer has taken the button over, so the place had to be
        // noted before the shot.
        game.StepUntil(() => undo.Node.Parent != place);
        game.Pass(1);

        Player.Tap(KeyCode.Escape);

        game.StepUntil(StateIdentifier.LeaveConfirmationState.IsOpen);
        Assert.Same(place, undo.Node.Parent);
    }

    private static void PlaceBalls(Vector2 cueBall, params Vector2[] others)
    {
        // Zip pairs by order and stops at the shorter side: the cue ball must come first in
        // currentBalls, and balls without a given place stay where they are.
        foreach (var (ball, place) in Table.currentBalls.Values.Zip([cueBall, .. others]))
        {
            Match!.CurrentTable.RespotBall(ball, place, RespotRule.AcceptCollision);
        }
    }

    private static void Strike(Vector2 at, float force)
    {
        // TakeShot wants a direction, so the target point is taken relative to the cue ball, and
        // OnBeforeTakeShot has to come first.
        Match!.OnBeforeTakeShot();
        Match.TakeShot(at - Table.cueBall.Value!.Position, default, force);
    }

    /// <summary>
    /// Level numbers count from zero here: 1 starts "Level_02".
    /// </summary>
    private void Start(int levelNumber)
    {
        GameStart.Play(levelNumber);
        game.StepUntil(() => Match is { IsReadyToPlay: true });
        game.Pass(1);
    }

    private void ChooseAndWait(Action choose)
    {
        // The old match may still be ready just after the choice, so it is remembered and the wait
        // asks for a different one.
        var before = Match;
        choose();
        game.StepUntil(() => Match is { IsReadyToPlay: true } && Match != before);
        game.Pass(1);
    }
}
