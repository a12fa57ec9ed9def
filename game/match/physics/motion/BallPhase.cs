namespace Rackmoor;

/// <summary>What a ball is to the table's physics.</summary>
public enum BallPhase
{
    /// <summary>Pocketed, or not on the table yet: nothing meets it.</summary>
    Off,
    InPlay,

    /// <summary>Caught by a pocket and rolling out of sight. Cushions still stop it, other balls don't meet it.</summary>
    InPocket,
}
