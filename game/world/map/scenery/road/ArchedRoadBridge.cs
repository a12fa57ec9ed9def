/*
 * Paints the bridge over the stretch of road between two distances along it, from and to. The
 * shadow comes first, then the wall with its arches, then the deck as ever narrower strokes, and
 * the lamps on top. At gives the wall and the lamps their places from a share of the span, so both
 * follow the bend. The measure belongs to the caller and must outlive the call to Paint.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A bridge whose wall follows the road's bend; three arches are cut out of it.</summary>
internal sealed class ArchedRoadBridge(SKCanvas canvas, SKPathMeasure road, float from, float to)
{
    private const int Arches = 3;
    private const float Side = 30;
    private const float Deep = 42;

    public void Paint(IReadOnlyList<Vector2> river, float width)
    {
        using var span = road.GetSegment(from, to, true)!;
        using (var shadow = Brush.SoftLine(Color.Hex("#083B78").WithAlpha(0.5f), 60, 7))
        {
            // Flat ends stop the stroke at the end of the span; round ones would bulge onto the
            // road.
            shadow.StrokeCap = SKStrokeCap.Butt;
            canvas.DrawPath(span, shadow, 8, 50);
        }

        PaintWall(river, width);
        void Line(Color color, float thickness, float lower)
        {
            using var stroke = Brush.Line(color, thickness);
            stroke.StrokeCap = SKStrokeCap.Butt;
            canvas.DrawPath(span, stroke, 0, lower);
        }

        Line(Color.Hex("#D9B58C"), 62, 5);
        Line(Color.Hex("#FFF8E6"), 62, 0);
        Line(Color.Hex("#D8BE9C"), 50, 1);
        Line(Color.Hex("#FFEBC2"), 46, 3);
        // Three arches need four lamps, one at each end and one over each pier. Their shares run
        // from 0.007 to 0.993, just inside the span.
        for (var i = 0; i <= Arches; i++)
        {
            Lamp.Paint(canvas, At((i + 0.02f) / (Arches + 0.04f), -26), 26);
        }
    }

    private Vector2 At(float share, float lower)
    {
        var point = road.GetPosition(from + (to - from) * share);
        return new(point.X, point.Y + lower);
    }

    private void PaintWall(IReadOnlyList<Vector2> river, float width)
    {
        // It ends where the quays begin.
        using var line = Paper.Line(river);
        using var bed = Brush.Line(Color.White, width + 6);
        using var water = bed.GetFillPath(line)!;
        canvas.Save();
        canvas.ClipPath(water, SKClipOperation.Intersect, true);
        // The full wall in dark blue goes under the stone one, so it shows through the openings as
        // the inside of the vaults.
        using (var vault = Wall(isOpen: false))
        using (var dark = Brush.Fill(Color.Hex("#2E4D9E").WithAlpha(0.85f)))
        {
            canvas.DrawPath(vault, dark);
        }

        using var wall = Wall(isOpen: true);
        using (var stone = Brush.Fill(Brush.Down(At(0.5f, Side).Y, At(0.5f, Side + Deep).Y, (0, Color.Hex("#F6DDB2")), (1, Color.Hex("#C79A86")))))
        {
            canvas.DrawPath(wall, stone);
        }

        using var rim = Brush.Line(Color.Hex("#FFF6E0"), 2.6f);
        canvas.DrawPath(wall, rim);
        canvas.Restore();
    }

    /// <summary>
    /// Runs along the upper edge from start to end, then back along the lower edge, which makes one
    /// closed outline. The caller disposes of the path.
    /// </summary>
    private SKPath Wall(bool isOpen)
    {
        var corners = new List<Vector2>();
        for (var i = 0; i <= 40; i++)
        {
            corners.Add(At(i / 40f, Side - 4));
        }

        for (var i = 120; i >= 0; i--)
        {
            var share = i / 120f;
            // Turns the share into a place within one arch, from 0 to 1, with 7.5 percent of the
            // span left solid at each end. At share 0.5 this gives 0.5, aside becomes 0 and the
            // edge rises by the full 33, from 72 to 39. Below 0.09 or above 0.91 aside is -1 or 1
            // and the edge stays at 72, which forms the piers.
            var arch = Math.Clamp((share - 0.075f) / 0.85f, 0, 0.9999f) * Arches % 1;
            var aside = Math.Clamp((arch - 0.09f) / 0.82f, 0, 1) * 2 - 1;
            corners.Add(At(share, Side + Deep - (isOpen ? (Deep - 9) * MathF.Sqrt(Math.Max(0, 1 - aside * aside)) : 0)));
        }

        return Shapes.Polygon([.. corners]);
    }
}
