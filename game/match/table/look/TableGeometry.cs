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
        Islands = [.. shape.Islands.Select(island => new Loop(Smooth(island), isIsland: true))];
        Pockets = [.. shape.Pockets.Select(pocket => new PocketHole(ToPainter(pocket.Centre), pocket.Radius * Scale))];
        Inner = Nose.Offset(CushionWidth);
        Outer = Nose.Offset(CushionWidth + RailWidth);
        Cloth = [.. Enumerable.Range(0, Inner.Length).SelectMany(CloseCorner)];
    }

    /// <summary>Where the balls bounce, as the straight pieces that it is made of.</summary>
    public Loop Sides { get; }

    /// <summary>The cushions' edge with rounded corners, as it is painted.</summary>
    public Loop Nose { get; }

    /// <summary>Where the wood begins.</summary>
    public Vector2[] Inner { get; }

    /// <summary>The same, but behind a pocket in a sharp corner there is wood too.</summary>
    public Vector2[] Cloth { get; }

    /// <summary>Where it ends, before the corners are rounded.</summary>
    public Vector2[] Outer { get; }

    public Vector2[] CutOutline { get; }

    public IReadOnlyList<Loop> Islands { get; }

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

    public SKPath CreateOuterPath() => Shapes.Rounded(CornerRadius, Outer);

    private Vector2[] CloseCorner(int i)
    {
        var corner = Inner[i];
        var pocket = Pockets.FirstOrDefault(pocket => Vector2.Distance(pocket.Centre, Nose[i]) < 2 * pocket.Radius);
        return Vector2.Distance(pocket.Centre, corner) <= pocket.Radius || pocket.Radius == 0
            ? [corner]
            : [FootOn(Nose.GetDirection(i - 1)), pocket.Centre, FootOn(Nose.GetDirection(i))];

        Vector2 FootOn(Vector2 side) => corner + side * Vector2.Dot(pocket.Centre - corner, side);
    }

    private Vector2[] Smooth(IEnumerable<Vector2> corners) => Curve.Smooth([.. corners.Select(ToPainter)]);

    private Vector2 ToPainter(Vector2 point) => new Vector2(point.X, -point.Y) * Scale;
}
