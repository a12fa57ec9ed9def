using System.Numerics;

namespace Rackmoor;

/// <summary>A closed loop of cushion.</summary>
public sealed class CushionDefinition
{
    /// <param name="points">At least one; the last is joined to the first.</param>
    public CushionDefinition(IReadOnlyList<Vector2> points)
    {
        Segments = new LineSegment[points.Count];
        for (var i = 0; i < points.Count; i++)
        {
            Segments[i] = new(points[i], points[(i + 1) % points.Count]);
        }
    }

    public LineSegment[] Segments { get; }
}
