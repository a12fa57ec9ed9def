/*
 * Shapes a pocket mouth as a circle joined to a four-sided throat. A point is inside if either
 * part holds it, and GetCorners merges both into one outline by following the circle and turning
 * off into the throat where the two meet. The circle moves with PositionOffset, while the throat's
 * offsets count from the position itself.
 */
using System.Numerics;

namespace Rackmoor;

/// <summary>A round hole with a throat that opens towards the table, along the cut's own -Y.</summary>
public sealed class KeyholeCushionCutter : CircleCushionCutter
{
    /// <summary>
    /// Turns angle 0 to point along -Y, the way the throat opens.
    /// </summary>
    private const float HoleRotation = -90;

    public Vector2 RightOffset { get; set; } = new(20, 0);

    public Vector2 LeftOffset { get; set; } = new(-20, 0);

    /// <summary>How far the throat's sides spread, in degrees.</summary>
    public float RightAngle { get; set; } = 14;

    public float LeftAngle { get; set; } = 14;

    public float RightLength { get; set; } = 30;

    public float LeftLength { get; set; } = 30;

    /// <summary>The throat's corners, inner ones within the hole.</summary>
    public Vector2 GetBotLeftCorner() => ToTable(LeftOffset);

    public Vector2 GetBotRightCorner() => ToTable(RightOffset);

    /// <summary>
    /// The left angle is negated, so positive angles spread both sides outwards. Before the cut is
    /// turned and placed, the defaults put this corner near (-27.3, -29.1) and the right one near
    /// (27.3, -29.1).
    /// </summary>
    public Vector2 GetTopLeftCorner() => GenerateCorner(-LeftAngle, LeftLength, LeftOffset);

    public Vector2 GetTopRightCorner() => GenerateCorner(RightAngle, RightLength, RightOffset);

    public override bool IsPointContained(Vector2 point) => base.IsPointContained(point) || IsPointInTriangles(point);

    /// <summary>
    /// The throat is split along the diagonal from its top left to its bottom right corner. Edges
    /// count in both triangles, so no gap is left between them.
    /// </summary>
    public bool IsPointInTriangles(Vector2 point) =>
        Geometry.Math.IsPointInTriangle(point, GetTopLeftCorner(), GetTopRightCorner(), GetBotRightCorner())
        || Geometry.Math.IsPointInTriangle(point, GetTopLeftCorner(), GetBotRightCorner(), GetBotLeftCorner());

    /// <summary>
    /// The circle runs counter-clockwise from its top, so with the default offsets it meets the
    /// throat's left side first. Circle points within the throat are dropped, and an edge with one
    /// end in it is handed to AddThroat.
    /// </summary>
    public override List<Vector2> GetCorners()
    {
        var circle = GetRoundCorners(PointCount, 1);
        var corners = new List<Vector2>();
        for (var i = 0; i < circle.Count; i++)
        {
            var (from, to) = (circle[i], circle[(i + 1) % circle.Count]);
            var isFromInThroat = IsPointInTriangles(from);
            if (isFromInThroat != IsPointInTriangles(to))
            {
                AddThroat(corners, from, to, isFromInThroat);
            }
            else if (!isFromInThroat)
            {
                corners.Add(from);
            }
        }

        return corners;
    }

    /// <summary>Leads the outline from the circle into the throat or back.</summary>
    private void AddThroat(List<Vector2> corners, Vector2 from, Vector2 to, bool isFromInThroat)
    {
        var meetsLeft = Geometry.Math.AreLinesIntersecting(from, to, GetBotLeftCorner(), GetTopLeftCorner(), out var left);
        var meetsRight = Geometry.Math.AreLinesIntersecting(from, to, GetBotRightCorner(), GetTopRightCorner(), out var right);
        if (meetsLeft)
        {
            corners.AddRange([from, left, GetTopLeftCorner()]);
        }

        if (meetsRight)
        {
            corners.AddRange([GetTopRightCorner(), right, to]);
        }

        // The edge passes through the throat's inner end instead of a side, so the inner corner
        // takes the place of the crossing.
        if (!meetsLeft && !meetsRight && Geometry.Math.AreLinesIntersecting(from, to, GetBotLeftCorner(), GetBotRightCorner(), out _))
        {
            corners.AddRange(isFromInThroat ? [GetTopRightCorner(), GetBotRightCorner()] : [from, GetBotLeftCorner(), GetTopLeftCorner()]);
        }
    }

    private Vector2 GenerateCorner(float angle, float length, Vector2 offset) =>
        ToTable(offset + Geometry.Math.PointInCircle(Geometry.Math.ToRadians(angle + HoleRotation), length));
}
