using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A table's outlines as its painters need them: Y grows downwards, and a ball's radius is 19.</summary>
internal sealed class TableGeometry
{
    public const float CushionWidth = 17;
    public const float RailWidth = 46;
    private const float Scale = 19 / BallMotions.Radius;
    private const float CornerRadius = 40;

    public TableGeometry(TableShape shape)
    {
        Sides = new(shape.Outline.Select(ToPainter));
        Nose = new(Smooth(shape.Outline));
        CutOutline = Smooth(shape.CutOutline);
        Islands = [.. shape.Islands.Select(island => new CushionLoop(new(Smooth(island), isIsland: true), isIsland: true))];
        Pockets = [.. shape.Pockets.Select(pocket => new PocketHole(ToPainter(pocket.Centre), pocket.Radius * Scale))];
        Cushion = new(Nose);
        var inner = Cushion.Band.Edge;
        Cloth = [.. inner.SelectMany(corner => CloseCorner(corner.Place, corner.Before, corner.After))];
        HasClosedCorners = Cloth.Length > inner.Count;
        Frame = new(Nose, CushionWidth + RailWidth);
    }

    /// <summary>Where the balls bounce, as the straight pieces that it is made of.</summary>
    public Loop Sides { get; }

    /// <summary>The cushions' edge with rounded corners, as it is painted.</summary>
    public Loop Nose { get; }

    public CushionLoop Cushion { get; }

    /// <summary>Where the wood begins, also behind a pocket in a sharp corner.</summary>
    public Vector2[] Cloth { get; }

    public bool HasClosedCorners { get; }

    /// <summary>Cushions and wood around the cloth, before the corners are rounded.</summary>
    public Bevel Frame { get; }

    public Vector2[] CutOutline { get; }

    public IReadOnlyList<CushionLoop> Islands { get; }

    public IReadOnlyList<PocketHole> Pockets { get; }

    /// <summary>In the table's own units.</summary>
    public Rect Bounds
    {
        get
        {
            var area = PainterBounds;
            return new(area.Left / Scale, -area.Bottom / Scale, area.Width / Scale, area.Height / Scale);
        }
    }

    public SKRect PainterBounds
    {
        get
        {
            using var outer = CreateOuterPath();
            return outer.TightBounds;
        }
    }

    public SKPath CreateOuterPath() => Shapes.Rounded(CornerRadius, [.. Frame.Edge.Select(corner => corner.Place)]);

    /// <param name="corner">Of the wood.</param>
    /// <param name="before">The side before it.</param>
    /// <param name="after">The side behind it.</param>
    private Vector2[] CloseCorner(Vector2 corner, int before, int after)
    {
        var pocket = Pockets.FirstOrDefault(pocket => Vector2.Distance(pocket.Centre, Nose[after]) < 2 * pocket.Radius);
        return Vector2.Distance(pocket.Centre, corner) <= pocket.Radius || pocket.Radius == 0
            ? [corner]
            : [FootOn(Nose.GetDirection(before)), pocket.Centre, FootOn(Nose.GetDirection(after))];

        Vector2 FootOn(Vector2 side) => corner + side * Vector2.Dot(pocket.Centre - corner, side);
    }

    private Vector2[] Smooth(IEnumerable<Vector2> corners) => Curve.Smooth([.. corners.Select(ToPainter)]);

    private Vector2 ToPainter(Vector2 point) => new Vector2(point.X, -point.Y) * Scale;
}
