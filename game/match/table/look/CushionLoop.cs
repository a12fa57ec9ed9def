using System.Numerics;

namespace Rackmoor;

/// <summary>Rubber along a loop, and how it is laid.</summary>
internal sealed class CushionLoop
{
    private const float UsualWidth = TableGeometry.CushionWidth;

    /// <summary>As much of a narrow island is wood.</summary>
    private const float LeastWood = 0.45f;

    public CushionLoop(Loop nose, bool isIsland = false)
    {
        Nose = nose;
        Width = isIsland ? MathF.Min(UsualWidth, new Bevel(nose, 2 * UsualWidth).Width * (1 - LeastWood)) : UsualWidth;
        Band = new(nose, Width);
        Glint = new(nose, Width * 0.33f);
    }

    /// <summary>Where balls bounce.</summary>
    public Loop Nose { get; }

    public float Width { get; }

    public Bevel Band { get; }

    /// <summary>Ends where the rubber shines.</summary>
    public Bevel Glint { get; }

    /// <summary>Where the wood begins.</summary>
    public Vector2[] Back => [.. Band.Edge.Select(corner => corner.Place)];
}
