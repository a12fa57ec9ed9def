using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Looks at each pot for one kind of achievement, scores it and queues its banner. All rules of the kind apply.</summary>
public abstract class ScoreShotRule : RuleBase
{
    /// <summary>Keys of the banner's two texts. The second is empty where no number is shown.</summary>
    public string specialShotLabelFormat = "";
    public string specialShotNumberLabelFormat = "";

    private bool isTargetPocketRuleOn;

    private static ScoreVariables Scoring => ScoreVariables.Instance;

    protected static ScoringSystem ScoringSystem => ScoringSystem.Instance;

    public override bool IsActive(RulesetIndexer indexer)
    {
        isTargetPocketRuleOn = RulesDatabase.IsPocketRuleOn(indexer.PocketRule);
        return true;
    }

    public virtual void OnMatchStart()
    {
    }

    public virtual void OnPrepareTurn() => Scoring.ballResults.Clear();

    /// <summary>A pocket has caught the ball. It may still be put back.</summary>
    /// <param name="collision">The pot.</param>
    /// <param name="results">What has happened in the shot so far.</param>
    /// <param name="timeStamp">Seconds of game time.</param>
    public abstract void OnBallPocket(BallPocketCollision collision, ShotResults results, float timeStamp);

    public virtual void OnShotEnd(ShotResults results)
    {
    }

    /// <summary>What the rules found in this pot.</summary>
    protected static BallPotResult GetResultForCollision(BallPocketCollision collision) =>
        Scoring.ballResults.GetResult(collision) ?? Scoring.ballResults.AddValue(collision);

    /// <summary>The ball counts, and so does the pocket.</summary>
    protected bool IsValidShot(Ball ball) =>
        ball.Type != BallType.Cue
        && TableVariables.Instance.currentTargetBalls.Contains(ball)
        && (!isTargetPocketRuleOn || (ball.PocketOwner is { } pocket && GameplayService.Instance.TargetPocket.IsTargetPocket(pocket)));

    protected void AddSpecialShotAnimation(SpecialShotType type, float timeStamp, int number = 0)
    {
        var label = new LocalizedKey(specialShotLabelFormat).Localize();
        var numberLabel = new LocalizedKey(specialShotNumberLabelFormat).FormatLocalized(number);
        Scoring.specialShots.AddValue(new(type, label, number, numberLabel, timeStamp, TurnVariables.Instance.currentTurn.Value));
    }
}
