/*
 * Checks when a shot of the first lesson has to be played again. The first test feeds potted balls
 * straight to a TutorialBallPottedRule and ends the turn by hand, while the second puts the rule
 * into a real match and plays a shot that pots both balls.
 */
using Rackmoor;
using static Tests.Game.Match.PlayedLevel;

namespace Tests.Game.Match;

public sealed class TutorialBallPottedTests
{
    /// <summary>
    /// Ball 0 is the cue ball and does not count as a pot, so "0" alone is both missed and
    /// scratched. With the new controls a scratch is forgiven if another ball went in.
    /// </summary>
    [Theory]
    [InlineData(false, "", "missed")]
    [InlineData(false, "1", "")]
    [InlineData(false, "0", "missed scratched")]
    [InlineData(false, "1 0", "scratched")]
    [InlineData(true, "1 0", "")]
    [InlineData(true, "0", "missed scratched")]
    public void AShotOfTheFirstLessonIsPlayedAgainWhenItWentWrong(bool newControls, string potted, string fault)
    {
        using var level = new PlayedLevel(Level(new(0, 0), 5, [new() { Number = 1, At = new(60, 20) }]));
        level.Player.Options.SetControlsTypeSetByUser(true);
        level.Player.Options.SetNewControlsSetByUser(newControls);
        var rule = new TutorialBallPottedRule();
        var resets = 0;
        UndoVariables.Instance.resetOnPottedCueBallEvent.OnResetOnPottedCueBallEvent += () => resets++;

        foreach (var number in potted.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            rule.OnBallPotted(level.Ball(int.Parse(number)));
        }

        rule.EndTurn();

        Assert.Equal((fault == "" ? 0 : 1, fault.Contains("missed"), fault.Contains("scratched")), (resets, rule.missedShot.Value, rule.pottedCueBall.Value));
    }

    [Fact]
    public void AWinIsNotTakenBackForACueBallThatFollows()
    {
        // Both balls lie on one 45-degree line towards the pocket, 30 apart in x and y. The follow
        // spin then sends the cue ball in after ball 1.
        using var level = new PlayedLevel(Level(new(50, -13.5f), 3, [new() { Number = 1, At = new(80, 16.5f) }]));
        level.Player.Options.SetControlsTypeSetByUser(true);
        level.Player.Options.SetNewControlsSetByUser(false);
        level.Match.Ruleset.BallPottedRules = [new TutorialBallPottedRule()];

        level.Shoot(TopRight, 0.5f, new(0, 1));
        // Lets more time pass after the win, so that a late reset would show up in the list of
        // states.
        level.Game.Pass(3);

        Assert.Equal([level.Ball(1), level.CueBall], level.Match.CurrentTable.ShotResults!.PocketCollisions.Select(pot => pot.Ball));
        Assert.Equal([MatchState.PrepareWin, MatchState.Won], level.States);
    }
}
