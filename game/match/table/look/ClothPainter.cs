/*
 * Fills the whole cloth with the lamp's gradient and outlines it, and separately lays a faint
 * print, given as SVG path data, over the spot that the caller passes in.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The cloth, lit by one lamp, and the faint print on it.</summary>
internal static class ClothPainter
{
    public static void Paint(SKCanvas canvas, TableGeometry table, ClothColors colors)
    {
        using var whole = Shapes.Polygon(table.Cloth);
        using var free = table.Nose.ToPath();
        var area = free.Bounds;
        var lamp = new Vector2(area.MidX - 20, area.MidY - 30);
        using (var cloth = Brush.Fill(TableShaders.Cloth(lamp, new(area.Width * 0.62f, area.Height * 0.74f), colors)))
        {
            canvas.DrawPath(whole, cloth);
        }

        using var edge = Brush.Line(Color.Black.WithAlpha(0.55f), 2);
        canvas.DrawPath(whole, edge);
    }

    public static void PaintPrint(SKCanvas canvas, FreeSpot place, string print)
    {
        using var outline = SKPath.ParseSvgPathData(print)!;
        // The print's square of Landmarks.Side becomes 1.2 radii wide: half its diagonal is about
        // 0.85 radii, so it stays within the round spot.
        var scale = place.Radius * 1.2f / Landmarks.Side;
        canvas.Save();
        canvas.Translate(place.Centre.X, place.Centre.Y);
        canvas.Scale(scale);
        canvas.Translate(-Landmarks.Side / 2, -Landmarks.Side / 2);
        using var shade = Brush.Fill(Color.Black.WithAlpha(0.07f));
        canvas.DrawPath(outline, shade);
        // The canvas scales strokes too; dividing leaves the rim 1.5 wide on the table.
        using var rim = Brush.Line(Color.White.WithAlpha(0.05f), 1.5f / scale);
        canvas.DrawPath(outline, rim);
        canvas.Restore();
    }
}
