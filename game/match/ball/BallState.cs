namespace Rackmoor;

/// <summary>In play, in a pocket, pocketed, or waiting to enter. States are told apart by identity.</summary>
public sealed class BallState : DataAsset
{
    /// <summary>How deep a ball in this state is drawn.</summary>
    public float localZ;

    /// <summary>The ball can be seen, and physics cares for it.</summary>
    public bool onTable;
}

public class BallStateEnumeration : ArrayVariable<BallState>;
