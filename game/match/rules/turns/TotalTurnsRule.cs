using System.Collections;

namespace Rackmoor;

/// <summary>Counts the turns, ends the match when there are none left, and turns a met goal into a won match.</summary>
public abstract class TotalTurnsRule : RuleBase
{
    /// <summary>1 for the first turn.</summary>
    public static IntVariable CurrentTurn => TurnVariables.Instance.currentTurn;

    /// <summary>The match is being set up.</summary>
    public virtual void PrepareTurns()
    {
        CueVariables.Instance.currentCue.Value?.Prepare();
        CurrentTurn.Value = 1;
        GameplayService.Instance.OnCurrentMatchStateSet -= MatchStateSet;
        GameplayService.Instance.OnCurrentMatchStateSet += MatchStateSet;
    }

    /// <summary>Every other rule is ready for the turn.</summary>
    public virtual void StartTurn()
    {
    }

    public abstract bool HasUnlimitedTurns();

    public abstract int RemainingTurns();

    public virtual void OnShotTaken() => CurrentTurn.Value++;

    /// <param name="didFailShot">No ball that counts was potted, or the shot was taken back.</param>
    public virtual void OnShotResolved(bool didFailShot)
    {
    }

    public override void OnMatchEnd() => GameplayService.Instance.OnCurrentMatchStateSet -= MatchStateSet;

    protected static void Win() => RunWithoutMenu(() => GameplayService.Instance.SetCurrentMatchState(MatchState.Won));

    protected abstract void PrepareWin();

    /// <summary>At once, or as soon as the player has closed the menu.</summary>
    private static void RunWithoutMenu(Action action)
    {
        if (GameplayService.Instance.CurrentMatch is { IsMenuOpen: true } match)
        {
            ResumableSurrogate.StartResumable(RunAfterMenu(match, action), match);
        }
        else
        {
            action();
        }
    }

    private static IEnumerator RunAfterMenu(Match match, Action action)
    {
        yield return new WaitWhile(() => match.IsMenuOpen);
        if (GameplayService.Instance.CurrentMatchState == MatchState.PrepareWin)
        {
            action();
        }
    }

    private void MatchStateSet(MatchState state)
    {
        if (state == MatchState.PrepareWin)
        {
            RunWithoutMenu(PrepareWin);
        }
    }
}
