using SkiaSharp;

namespace Rackmoor;

/// <summary>One part of a relief: a flat drawing, and how it bulges.</summary>
/// <param name="Draw">Draws it in a square of 100 units.</param>
/// <param name="Bevel">Width of the rounded edge; wider than the shape makes a balloon of it.</param>
public sealed record ReliefLayer(Action<SKCanvas> Draw, float Bevel)
{
    /// <summary>1 is half round, 0.3 as shallow as a coin's edge.</summary>
    public float Height { get; init; } = 0.8f;

    public float Gloss { get; init; } = 0.8f;

    /// <summary>How far its shadows turn to red.</summary>
    public float Warmth { get; init; } = 0.024f;

    /// <summary>How dark a shadow it throws on the parts below.</summary>
    public float Shadow { get; init; } = 0.45f;

    /// <summary>Sunk in instead of raised.</summary>
    public bool IsCarved { get; init; }
}
