namespace Rackmoor;

/// <summary>Gives the player's level its crown or its try, and takes them.</summary>
public sealed partial class CrownsService
{
    private static int CurrentLevel => Player.Profile.CurrentLevelNumberIndex;

    /// <summary>The next match there is for its crown again.</summary>
    public void GiveBack(int level)
    {
        Player.MetaGame.RemoveCrownFromLevel(level);
        SetTryUsed(level, false);
    }

    /// <summary>As after a win on the first try. The map shows that of a first level, too.</summary>
    public void EarnAgain(int level)
    {
        GiveBack(level);
        UseTry(level);
        EarnCrownOnLevel(level);
        (lastCrownAttemptLevel, isUnderMinimumLevel) = (level, false);
    }

    [DebuggableAction("Add attempt on current level")]
    private void AddAttempt() => UseTry(CurrentLevel);

    [DebuggableAction("Remove attempt on current level")]
    private void RemoveAttempt() => SetTryUsed(CurrentLevel, false);

    [DebuggableAction("Add crown on current level")]
    private void AddCrown()
    {
        AddAttempt();
        EarnCrownOnLevel(CurrentLevel);
        OnCrownsGivenEvent?.Invoke();
    }

    [DebuggableAction("Remove crown on current level")]
    private void RemoveCrown()
    {
        Player.MetaGame.RemoveCrownFromLevel(CurrentLevel);
        OnCrownsGivenEvent?.Invoke();
    }

    private void UseTry(int level)
    {
        LevelsAttemptsData.Add(level);
        SetTryUsed(level, true);
    }

    private void SetTryUsed(int level, bool isUsed)
    {
        if (LevelsAttemptsData.TryGetLevelAttemptData(level, out var attempt))
        {
            attempt!.CrownActive = PlayerDataService.Changed(isUsed);
        }
    }
}
