namespace Rackmoor;

/// <summary>What to do when a ball is put where another one lies.</summary>
public enum RespotRule
{
    /// <summary>The other one goes to the table's centre.</summary>
    RespotCollidingBall,
    MoveRight,
    MoveLeft,

    /// <summary>The nearest free place.</summary>
    FindBestFit,

    /// <summary>The same; a ball wanted beyond a cushion stays near where it was.</summary>
    FindBestFitConsiderBorder,
    AcceptCollision,
}
