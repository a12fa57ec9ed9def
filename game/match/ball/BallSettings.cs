namespace Rackmoor;

/// <summary>How balls behave at pockets and cushions, and how exactly they are racked.</summary>
public sealed class BallSettings : DataAsset
{
    public float ballInPocketSpeed = 1.5f;
    public float ballTowardsPocketSpeed = 120;
    public float cushionSpinRatio = 0.54f;
    public float massDensity = 1.667f;
    public float ballPositionRandomOffset = 0.01f;

    /// <summary>How strongly a caught ball is pulled out of sight.</summary>
    public float BallInPocketSpeed => ballInPocketSpeed;

    /// <summary>How strongly a pocket draws a ball that reaches it.</summary>
    public float BallTowardsPocketSpeed => ballTowardsPocketSpeed;

    /// <summary>The spin that a ball takes from a cushion.</summary>
    public float CushionSpinRatio => cushionSpinRatio;

    public float MassDensity => massDensity;

    public float BallPositionRandomOffset => ballPositionRandomOffset;
}
