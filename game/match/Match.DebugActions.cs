namespace Rackmoor;

/// <summary>Lets developers end a match as they need it.</summary>
[DebuggableClass("Match")]
public sealed partial class Match
{
    /// <summary>As if the last ball had dropped.</summary>
    [DebuggableAction("Win")]
    private void WinNow()
    {
        if (Service.CurrentMatchState == MatchState.Ongoing)
        {
            BeginAttempt();
            Service.SetCurrentMatchState(MatchState.PrepareWin);
        }
    }

    [DebuggableAction("Win with 1 star")]
    private void WinWithOneStar() => WinWith(1);

    [DebuggableAction("Win with 2 stars")]
    private void WinWithTwoStars() => WinWith(2);

    [DebuggableAction("Win with 3 stars")]
    private void WinWithThreeStars() => WinWith(3);

    [DebuggableAction("Lose")]
    private void LoseNow()
    {
        if (Service.CurrentMatchState == MatchState.Ongoing)
        {
            LoseMatch();
        }
    }

    private void WinWith(int stars)
    {
        if (Service.CurrentMatchState == MatchState.Ongoing)
        {
            // Turns that are left would score.
            TotalTurnsRule.CurrentTurn.Value += Ruleset.TurnRule.RemainingTurns();
            ScoreVariables.Instance.currentScore.Value = CurrentLevel.ScoreProgression[stars - 1];
            WinNow();
        }
    }
}
