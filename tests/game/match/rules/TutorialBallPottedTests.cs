using Rackmoor;
using static Tests.PlayedLevel;

namespace Tests;

public sealed class TutorialBallPottedTests
{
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
        level.Variables.resetOnPottedCueBallEvent.OnResetOnPottedCueBallEvent += () => resets++;

        foreach (var number in potted.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            rule.OnBallPotted(level.Ball(int.Parse(number)));
        }

        rule.EndTurn();

        Assert.Equal((fault == "" ? 0 : 1, fault.Contains("missed"), fault.Contains("scratched")), (resets, rule.missedShot.Value, rule.pottedCueBall.Value));
    }
}
