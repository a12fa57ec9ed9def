namespace Rackmoor;

public enum MatchState
{
    PrepareMatch,

    /// <summary>The player may shoot.</summary>
    Ongoing,

    /// <summary>The goal is met. What is left of the turns is still to be rewarded.</summary>
    PrepareWin,
    Won,

    /// <summary>More shots may still be had.</summary>
    LossOutOfTurns,
    LossPopup,
    Restarting,

    /// <summary>The player leaves.</summary>
    Quit,

    /// <summary>As out of turns, with an advertisement offered for more shots.</summary>
    OutOfTurnsAd,
}
