using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Says which balls count, and when the last of them is down.</summary>
public abstract class TargetBallsRule : RuleBase
{
    private static TableVariables Table => TableVariables.Instance;

    public abstract bool IsBallTarget(Ball ball);

    /// <summary>The match is being set up with these balls.</summary>
    public virtual void SetupTargets(List<Ball> balls)
    {
    }

    /// <summary>Leaves, of all balls, those that count and are on the table.</summary>
    public void PrepareTurn() => Table.currentTargetBalls.SetValues(
        [.. Table.currentTargetBalls.Values.Where(ball => ball.Type != BallType.Cue && IsBallTarget(ball) && ball.State is { onTable: true })]);

    public void PrepareWinOnLastBallPotted()
    {
        if (Table.matchTotalTargetBalls.Value == Table.pottedTargetBalls.Values.Length)
        {
            GameplayService.Instance.SetCurrentMatchState(MatchState.PrepareWin);
        }
    }

    /// <summary>Texts for one ball have a key of their own.</summary>
    protected static string Describe(string key, int balls) =>
        new LocalizedKey(balls == 1 ? $"{key}_single" : key).FormatLocalized(balls);
}
