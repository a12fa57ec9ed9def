/*
 * Cuts a mouth as a rectangle centred on the position and turned with it.
 */
using System.Numerics;

namespace Rackmoor;

/// <summary>A pocket mouth with straight sides.</summary>
public sealed class RectangleCushionCutter : CushionCutter
{
    public Vector2 Size { get; set; }

    public override bool IsPointContained(Vector2 point)
    {
        var (local, half) = (ToLocal(point), Size / 2);
        // The lower edges belong to the shape, the upper ones do not: a width of 40 holds -20 but
        // not 20.
        return local.X >= -half.X && local.X < half.X && local.Y >= -half.Y && local.Y < half.Y;
    }

    public override List<Vector2> GetCorners()
    {
        var half = Size / 2;
        // Clockwise with Y upwards, against the round cutters' order.
        return [ToTable(-half), ToTable(new(-half.X, half.Y)), ToTable(half), ToTable(new(half.X, -half.Y))];
    }
}
