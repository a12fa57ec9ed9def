using System.Numerics;
using Rackmoor;

namespace Korvelin.Rackmoor.InGame;

/// <summary>What the guide shows of the coming shot, in places on the table.</summary>
public sealed class GuidelineData
{
    /// <summary>The cue ball.</summary>
    public Vector2 CueStartPosition { get; set; }

    /// <summary>Where the cue ball will touch something.</summary>
    public Vector2 CueBallStartPosition { get; set; }

    /// <summary>How far its further way is shown.</summary>
    public Vector2 CueBallEndPosition { get; set; }

    public Vector2 HitBallStartPosition { get; set; }

    public Vector2 HitBallEndPosition { get; set; }

    /// <summary>Null when a cushion comes first.</summary>
    public Ball? HitBall { get; set; }

    /// <summary>How much of the aim line shows while the lines grow.</summary>
    public float GuidelineLengthAnimationMultiplier { get; set; } = 1;

    /// <summary>How much of the ways after the touch shows.</summary>
    public float ExtensionLengthAnimationMultiplier { get; set; } = 1;
}
