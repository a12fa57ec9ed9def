namespace Rackmoor;

/// <summary>Adds up the score of the match, and the player's lifetime of special shots.</summary>
public sealed class ScoringSystem : ResourceDataAssetSingleton<ScoringSystem>
{
    public ShotAwardConfigurationEntityObserver scoringConfiguration = new() { entityKey = "default" };

    /// <summary>Gets what was added.</summary>
    public event Action<int>? OnScoreAdded;

    private static ScoreVariables Scoring => ScoreVariables.Instance;

    private static ProfileData Profile => PlayerDataService.Instance.PlayerData.Profile;

    private ShotAwardConfigurationEntity Awards => scoringConfiguration.Entity;

    public void SetupMatch()
    {
        Scoring.currentScore.ResetVariable();
        Scoring.scoreLog.Value = "";
        Scoring.specialShots.Clear();
    }

    public void AddScore(int score)
    {
        Scoring.currentScore.Value += score;
        OnScoreAdded?.Invoke(score);
    }

    public void OnTargetPotted()
    {
        Profile.IncreaseBallsPotted();
        Award("Target Potted ", Awards.TargetAward);
    }

    public void OnCombinationShot()
    {
        Profile.IncreaseComboShots();
        Award("Combo Shot ", Awards.CombinationShotAward);
    }

    /// <param name="count">How many balls in a row. One alone is no streak.</param>
    public void OnConsecutiveShot(int count)
    {
        if (count < 2)
        {
            return;
        }

        if (count > Profile.HighestPotStreak)
        {
            Profile.SetHighestPotStreak(count);
        }

        Award($"Consecutive Shot ({count})", Awards.ConsecutiveShotAward * (count - 1));
    }

    public void OnCushionShot()
    {
        Profile.IncreaseTotalCushionShots();
        Award("Cushion Shot ", Awards.CushionShotAward);
    }

    public void OnMultiShot()
    {
        Profile.IncreaseTotalMultiShots();
        Award("Multi Shot ", Awards.MultiShotAward);
    }

    /// <summary>A turn that was left has reached the star bar.</summary>
    public void OnMatchEndSingleTurnScore() => AddScore(TurnVariables.Instance.extraShots.Value >= 1 ? Awards.RemainingExtraShotAward : Awards.RemainingShotAward);

    /// <summary>What a won match brings without special shots.</summary>
    public int CalculatePlainScore(int balls, int turnsLeft) => balls * Awards.TargetAward + turnsLeft * Awards.RemainingShotAward;

    private void Award(string reason, int amount)
    {
        AddScore(amount);
        Scoring.scoreLog.Value += $"{TurnVariables.Instance.currentTurn.Value}: {reason}({amount})\n";
    }
}
