/*
 * Paints the river as strokes of one path, each narrower than the bank or water under it, so that
 * the wider ones show as edges. Paint clips these strokes and the waves to the land and its cliff,
 * then lifts the clip before PaintFoam, whose soft ovals spread over the sea as well. The line's
 * points are in the city's own measure and go through Paper before they are used.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A river that crosses the city from shore to shore.</summary>
internal sealed class RiverPainter(SKCanvas canvas, SKPath shore, IReadOnlyList<Vector2> line, RiverLook look)
{
    public void Paint()
    {
        using var river = Paper.Line(line);
        canvas.Save();
        // The water falls over the cliff into the sea.
        using (var fall = Shapes.Build(path =>
        {
            // Copies of the shore, each 6 lower than the last, add up to the land together with
            // its cliff face, so the water is cut off at the foot of the cliff and not at its
            // upper edge.
            for (var depth = 0f; depth <= GroundPainter.Cliff + 2; depth += 6)
            {
                var lower = SKMatrix.CreateTranslation(0, depth);
                path.AddPath(shore, in lower);
            }
        }))
        {
            canvas.ClipPath(fall, SKClipOperation.Intersect, true);
        }

        using (var shade = Brush.SoftLine(Color.Hex("#0F5A32").WithAlpha(0.45f), look.Width + 26, 7))
        {
            canvas.DrawPath(river, shade);
        }

        void Line(Color color, float width, float lower = 0)
        {
            using var stroke = Brush.Line(color, width);
            canvas.DrawPath(river, stroke, 0, lower);
        }

        if (look.HasQuays)
        {
            Line(Color.Hex("#FFF6E0"), look.Width + 30);
            Line(Color.Hex("#E4CFB0"), look.Width + 16);
            Line(Color.Hex("#C4A58C"), look.Width + 8, 2);
        }
        else
        {
            Line(Color.Hex("#EFE6D6"), look.Width + 22);
            Line(Color.Hex("#B8A791"), look.Width + 6);
        }

        // For a width of 60 the three tones are 60, 48 and 31.8 wide. They lie lower than the
        // bank, which leaves a strip of it visible above the water.
        Line(look.Water.Deep, look.Width, 5);
        Line(look.Water.Middle, look.Width - 12, 8);
        Line(look.Water.Bright, look.Width * 0.53f, 8);
        PaintWaves();
        canvas.Restore();
        PaintFoam();
    }

    private void PaintWaves()
    {
        using var wave = Brush.Line(Color.White.WithAlpha(0.55f), 2.4f);
        // The fixed seed puts the waves in the same places at each repaint.
        var random = new Random(3);
        // At a width of 60 this is 19, so a wave's middle moves by -19 to 18 sideways and keeps
        // off the banks of a river that runs down the map.
        var aside = (int)(look.Width * 0.32f);
        for (var i = 0; i < line.Count; i++)
        {
            SeaPainter.PaintWave(canvas, Paper.At(line[i]) + new Vector2(random.Next(-aside, aside), random.Next(-8, 8)), 7.5f, wave);
        }
    }

    /// <summary>Where the river meets the sea the water mixes.</summary>
    private void PaintFoam()
    {
        for (var i = 1; i < line.Count; i++)
        {
            var (before, after) = (Paper.At(line[i - 1]), Paper.At(line[i]));
            // Just one end on land means that this stretch crosses the shore. The foam goes to the
            // middle of the stretch, not to the exact crossing, so closer points place it better.
            if (shore.Contains(before.X, before.Y) != shore.Contains(after.X, after.Y))
            {
                using var foam = Brush.Soft(Color.Hex("#8FE0FF").WithAlpha(0.75f), 13);
                var middle = (before + after) / 2;
                canvas.DrawOval(middle.X, middle.Y + (middle.Y > TourPlan.Height / 2 ? 44 : -8), look.Width * 0.62f, 20, foam);
            }
        }
    }
}
