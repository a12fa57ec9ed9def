using System.Numerics;

namespace Rackmoor;

/// <summary>A round pocket mouth.</summary>
public class CircleCushionCutter : CushionCutter
{
    public float Radius { get; set; }

    /// <summary>Where the circle's centre lies, from the position, turned with it.</summary>
    public Vector2 PositionOffset { get; set; }

    /// <summary>Into how many straight pieces the outline is divided.</summary>
    public int PointCount { get; set; } = 14;

    public override bool IsPointContained(Vector2 point) => Vector2.Distance(ToLocal(point), PositionOffset) <= Radius;

    public override List<Vector2> GetCorners() => GetRoundCorners(PointCount, 1);

    /// <summary>The circle in so many steps, counter-clockwise from its top; the last point repeats the first.</summary>
    public List<Vector2> GetRoundCorners(int steps, float scale)
    {
        var corners = new List<Vector2>();
        for (var i = 0; i <= steps && steps > 0; i++)
        {
            var angle = Geometry.Math.ToRadians(90 + 360f * (i % steps) / steps);
            corners.Add(ToTable(Geometry.Math.PointInCircle(angle, Radius * scale) + PositionOffset));
        }

        return corners;
    }
}
