using System.Numerics;

namespace Rackmoor;

/// <summary>
/// The measures of a pocket whose mouth opens downwards. A round or rectangular hole lies across the rail itself; a keyhole
/// lies behind it, and its throat leads to the table.
/// </summary>
public sealed class PocketShape
{
    /// <summary>Of the hole that the player sees. Its edge lies where a ball begins to fall.</summary>
    private const float SeenRadius = 6.4f;

    public required PocketType Type { get; init; }

    public required HoleForm Form { get; init; }

    /// <summary>Of the hole, unless it is a rectangle.</summary>
    public float Radius { get; init; }

    /// <summary>Of a rectangle.</summary>
    public Vector2 Size { get; init; }

    /// <summary>How wide a keyhole's throat is within the hole.</summary>
    public float ThroatWidth { get; init; }

    /// <summary>How far each side of the throat opens towards the table, in degrees.</summary>
    public float ThroatAngle { get; init; }

    public float ThroatLength { get; init; }

    /// <summary>How near to the catching point a ball feels the pocket.</summary>
    public float CatchRadius { get; init; } = 4;

    /// <summary>How far before the middle of the hole the catching point lies.</summary>
    public float CatchDistance { get; init; } = 5;

    /// <summary>
    /// Cushions with an end within this circle are the pocket's jaws. It holds all of the hole but the corners of its mouth.
    /// </summary>
    public float JawRadius { get; init; } = 10;

    /// <summary>How far behind the middle of the hole that circle's middle lies.</summary>
    public float JawDistance { get; init; }

    /// <summary>How far behind the hole the point lies to which a caught ball rolls.</summary>
    public float PullDistance { get; init; } = 60;

    internal IEnumerable<float> Measures => [Radius, Size.X, Size.Y, ThroatWidth, ThroatAngle, ThroatLength, CatchRadius, CatchDistance, JawRadius, JawDistance, PullDistance];

    public CushionCutter CreateCut(Vector2 position, float rotation) => Form switch
    {
        HoleForm.Rectangle => new RectangleCushionCutter { Position = position, Rotation = rotation, Size = Size },
        HoleForm.Circle => new CircleCushionCutter { Position = position, Rotation = rotation, InvertBorderPoints = true, Radius = Radius },
        _ => new KeyholeCushionCutter
        {
            Position = position,
            Rotation = rotation,
            InvertBorderPoints = true,
            Radius = Radius,
            LeftOffset = new(-ThroatWidth / 2, 0),
            RightOffset = new(ThroatWidth / 2, 0),
            LeftAngle = ThroatAngle,
            RightAngle = ThroatAngle,
            LeftLength = ThroatLength,
            RightLength = ThroatLength,
        },
    };

    public PocketHole CreateHole(Vector2 position, float rotation)
    {
        var before = CatchDistance + CatchRadius - SeenRadius;
        return new(position + Geometry.Math.RotateVector(new(0, -before), rotation), SeenRadius);
    }

    /// <param name="cut">The pocket's own, after it has cut the cushions.</param>
    /// <param name="moreAims">Beside the middle of the mouth.</param>
    public Pocket CreatePocket(CushionCutter cut, params ReadOnlySpan<Vector2> moreAims)
    {
        var catchingPoint = cut.ToTable(new(0, -CatchDistance));

        // Balls that come at a slant fit between the jaws only if they are aimed there.
        var middleOfMouth = cut.BorderPoints is [var left, .., var right] ? (left + right) / 2 : catchingPoint;
        return new(catchingPoint, [middleOfMouth, .. moreAims], CatchRadius, cut.ToTable(new(0, PullDistance)), cut.BorderPoints, JawRadius, cut.ToTable(new(0, JawDistance)));
    }
}

public enum HoleForm
{
    Keyhole,
    Circle,
    Rectangle,
}
