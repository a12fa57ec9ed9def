using System.Collections;

namespace Rackmoor;

/// <summary>Won matches bring the points, and twice as many with the level's crown.</summary>
public abstract class TournamentMatchWinningBase : Tournament
{
    private Routine? giveScorePointsRoutine;
    private bool isCounting;
    private bool hasWonCrown;

    protected static GameplayService Gameplay => GameplayService.Instance;

    /// <summary>A crown of this match doubles the points; while it goes on, one that can still be won does.</summary>
    protected bool HasCrown => Gameplay.CurrentMatchState is MatchState.Ongoing or MatchState.LossOutOfTurns or MatchState.OutOfTurnsAd
        ? CrownsService.Instance.isCurrentMatchCrownWorth
        : hasWonCrown;

    public override void RegisterListeners()
    {
        base.RegisterListeners();
        Gameplay.OnMatchAwakeEvent += OnMatchAwake;
        Gameplay.OnMatchEndedEvent += OnMatchEndedEvent;
        Gameplay.OnCurrentMatchStateChanged += OnMatchStateChanged;
        CrownsService.Instance.OnCrownEarnedEvent += OnCrownEarned;
    }

    public override void UnregisterListeners()
    {
        ResumableSurrogate.StopAndClear(ref giveScorePointsRoutine);
        isCounting = false;
        Gameplay.OnMatchAwakeEvent -= OnMatchAwake;
        Gameplay.OnMatchEndedEvent -= OnMatchEndedEvent;
        Gameplay.OnCurrentMatchStateChanged -= OnMatchStateChanged;
        CrownsService.Instance.OnCrownEarnedEvent -= OnCrownEarned;
        base.UnregisterListeners();
    }

    public override void JoinMatch() => OnMatchAwake();

    /// <summary>What the match that has just been won brings.</summary>
    protected abstract int CountScorePoints();

    protected virtual void OnMatchEndedEvent() => isCounting = false;

    /// <summary>The match with which the player has unlocked tournaments doesn't count for the first one.</summary>
    private void OnMatchAwake() => (isCounting, hasWonCrown) = (true, false);

    private void OnCrownEarned(int levelNumber) => hasWonCrown = true;

    private void OnMatchStateChanged(MatchState state)
    {
        if (isCounting && state == MatchState.Won && !IsCurrentLevelIneligible)
        {
            ResumableSurrogate.StopAndStart(ref giveScorePointsRoutine, WaitOneFrameAndGiveScorePoints(Profile.CurrentLevelNumberIndex));
        }
    }

    /// <summary>By then all others have noted what the win has brought.</summary>
    private IEnumerator WaitOneFrameAndGiveScorePoints(int levelIndex)
    {
        yield return null;
        if (CountScorePoints() is > 0 and var points)
        {
            LocalPlayer.AddScore(points);
            if (!Data.allowLevelReplay)
            {
                SetLevelAsIneligible(levelIndex);
            }

            PlayerDataService.Instance.SetPlayerDataDirty(true);
        }
    }
}
