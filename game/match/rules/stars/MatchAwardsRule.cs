namespace Rackmoor;

/// <summary>Turns the score of a won match into stars.</summary>
public abstract class MatchAwardsRule : RuleBase
{
    public virtual void PrepareTurns()
    {
    }

    public virtual void PrepareTurn()
    {
    }

    public abstract int CalculateAwardForRemainingShots(int remainingTurns);

    /// <summary>As many as the score reaches of the level's steps.</summary>
    public int CalculateStarsWon() =>
        Array.FindLastIndex(LevelVariables.Instance.currentLevel.Value!.ScoreProgression, score => ScoreVariables.Instance.currentScore.Value >= score) + 1;

    public abstract void OnMatchWin(int remainingTurns, int previousStars, out int starsAchieved);

    public virtual void OnMatchLose()
    {
    }
}

public sealed class MatchAwardsRuleDefault : MatchAwardsRule
{
    public override int CalculateAwardForRemainingShots(int remainingTurns) => 0;

    public override void OnMatchWin(int remainingTurns, int previousStars, out int starsAchieved) => starsAchieved = CalculateStarsWon();
}
