using System.Numerics;

namespace Rackmoor;

/// <summary>How the player's pin jumps from one level to another.</summary>
public sealed class LevelJumpClipSettings : DataAsset
{
    public AudioEvent? sound;

    /// <summary>How far above start and end the jump is drawn upwards.</summary>
    public float curveHeight = 10;

    /// <summary>From the share of the time to that of the way.</summary>
    public AnimationCurve easing = AnimationCurve.EaseInOut(0, 0, 1, 1);

    public Vector2 From { get; set; }

    public Vector2 To { get; set; } = Vector2.One;
}
