using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A whole pool table of any shape, but for its balls. Show it in the shape's <see cref="TableShape.Bounds"/>.</summary>
/// <param name="Shape">Where its cushions, pockets and islands are.</param>
/// <param name="Colors">Of cloth, wood and metal.</param>
/// <param name="Print">SVG path data of what shows faintly on the cloth, drawn as <see cref="Landmarks"/> are.</param>
public sealed record TablePicture(TableShape Shape, TableColors Colors, string? Print = null) : Picture
{
    /// <summary>How far the shadow falls, in ball radii.</summary>
    private const float ShadowReach = 6.6f;

    public override float Bleed => BallMotions.Radius * ShadowReach;

    public override bool IsSlow => true;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var geometry = new TableGeometry(Shape);
        var bounds = geometry.PainterBounds;
        var print = Print is null ? default : FreeSpot.Find(geometry);
        Strips.Paint(canvas, strip =>
        {
            strip.Scale(size.X / bounds.Width, size.Y / bounds.Height);
            strip.Translate(-bounds.Left, -bounds.Top);
            RailPainter.Paint(strip, geometry, Colors.Wood);
            ClothPainter.Paint(strip, geometry, Colors.Cloth);
            if (Print is not null)
            {
                ClothPainter.PaintPrint(strip, print, Print);
            }

            PocketPainter.PaintHoles(strip, geometry.Pockets);
            CushionPainter.Paint(strip, geometry, Colors);
            PocketPainter.PaintCollars(strip, geometry, Colors.Metal);
        });
    }
}
