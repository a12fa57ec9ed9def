/*
 * Paints a temple from back to front and from the ground up, since nothing sorts the parts and
 * later ones cover earlier ones. Paint lays the shadow, three steps, the inner hall, two rows of
 * columns and the beam over them, then hands the roof to Gable. All of it goes through one
 * SolidPainter, whose At turns plan coordinates and a height into a point on the canvas.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A temple among its columns.</summary>
internal static class Temple
{
    private static readonly Color Cream = Color.Hex("#FFF0CE");
    private static readonly Color Tile = Color.Hex("#E47444");
    private static readonly Color Slate = Color.Hex("#7C8FC0");
    private static readonly Color Gold = Color.Hex("#FFC233");
    private static readonly Color Marble = Color.Hex("#F6E8DA");

    /// <param name="isSouthern">Under red tiles in the evening sun, else a museum under slate.</param>
    public static void Paint(SKCanvas canvas, Vector2 foot, float unit, bool isSouthern = true)
    {
        var solid = isSouthern ? SolidPainter.InEvening(canvas, foot, unit) : new SolidPainter(canvas, foot, unit);
        // X and Y are half the plan's sides. Low is the top of the steps, 3 * 0.25 = 0.75, and
        // High is where the columns end and the beam begins, so a change to the steps needs a
        // change here.
        const float X = 2.15f, Y = 2.9f, Low = 0.75f, High = 3.3f;
        solid.Shadow(-X - 0.4f, -Y, X + 1.9f, Y + 1, 0.3f, 0.5f);
        for (var s = 0; s < 3; s++)
        {
            // Each step juts out less than the one below it: 0.75, then 0.53, then 0.31.
            var g = 0.75f - s * 0.22f;
            solid.Box(-X - g, -Y - g, X + g, Y + g, s * 0.25f, s * 0.25f + 0.25f, Color.Hex("#E9CDB0"), null, Color.Hex("#FFF1DA"));
        }

        solid.Box(-X + 0.75f, -Y + 0.8f, X - 0.75f, Y - 0.9f, Low, High, Color.Hex("#E59A62"), (c, w, h, sun) =>
        {
            if (sun)
            {
                c.Panel(w * 0.3f, 0.5f, w * 0.4f, h, Color.Hex("#8C3F2E"), 0.05f);
                c.Panel(w * 0.36f, 0.6f, w * 0.28f, h, Color.Hex("#5A2A3C"), 0.05f);
            }
        });
        // The spacing divides by 7 though there are seven columns, so the row stops at y = 1.93
        // and leaves the corner at y = 2.7 to the next row, which ends there at x = 2. The corner
        // column is thus painted once.
        for (var k = 0; k < 7; k++)
        {
            RoundPainter.Column(canvas, solid, X - 0.15f, -Y + 0.2f + k * (2 * Y - 0.4f) / 7, Low, High, 0.2f, Marble);
        }

        for (var k = 0; k < 6; k++)
        {
            RoundPainter.Column(canvas, solid, -X + 0.15f + k * (2 * X - 0.3f) / 5, Y - 0.2f, Low, High, 0.2f, Marble);
        }

        solid.Box(-X - 0.08f, -Y - 0.08f, X + 0.08f, Y + 0.08f, High, High + 0.5f, Marble, (c, w, h, sun) =>
        {
            c.Panel(0, 0.2f, w, 0.05f, sun ? Color.Hex("#D9A87C") : Color.Hex("#8C6A9A"));
            if (sun)
            {
                for (var x = 0.2f; x < w - 0.1f; x += 0.3f)
                {
                    c.Panel(x, 0.29f, 0.13f, 0.13f, Color.Hex("#C98A5C"));
                }
            }
        });
        Gable(canvas, solid, isSouthern ? Tile : Slate, X + 0.25f, -Y - 0.2f, Y + 0.25f, High + 0.5f, High + 1.65f);
    }

    /// <summary>A low roof of tiles with its ridge along y, and the pediment before it.</summary>
    private static void Gable(SKCanvas canvas, SolidPainter solid, Color roof, float x, float y0, float y1, float low, float high)
    {
        // The slope on the -x side comes first, then the one on the +x side, which alone gets the
        // lines of tiles.
        solid.Face(
            SolidPainter.Lit(roof).Lighter(0.25f), SolidPainter.Lit(roof), solid.At(-x, y0, low), solid.At(0, y0, high), solid.At(0, y1, high),
            solid.At(-x, y1, low));
        solid.Face(roof, solid.Shade(roof), solid.At(0, y0, high), solid.At(0, y1, high), solid.At(x, y1, low), solid.At(x, y0, low));
        using (var row = Brush.Line(roof.Darker(0.5f).WithAlpha(0.42f), solid.Unit * 0.05f))
        {
            for (var y = y0 + 0.3f; y < y1; y += 0.34f)
            {
                var (a, b) = (solid.At(0, y, high), solid.At(x, y, low));
                canvas.DrawLine(a.X, a.Y, b.X, b.Y, row);
            }
        }

        using (var ridge = Brush.Line(roof.Lighter(0.6f), solid.Unit * 0.12f))
        {
            var (a, b) = (solid.At(0, y0, high), solid.At(0, y1, high));
            canvas.DrawLine(a.X, a.Y, b.X, b.Y, ridge);
        }

        // The pediment stands at y1 and covers the ends of both slopes, its peak 0.06 above the
        // ridge.
        solid.Face(Color.White, Cream, solid.At(-x, y1, low), solid.At(0, y1, high + 0.06f), solid.At(x, y1, low));
        var (dx, dz) = (x * 0.72f, (high - low) * 0.7f);
        solid.Face(
            Color.Hex("#E7A46C"), Color.Hex("#F6CB94"), solid.At(-dx, y1, low + 0.13f), solid.At(0, y1, low + 0.13f + dz),
            solid.At(dx, y1, low + 0.13f));
        // The disc sits 0.36 of the way up the inner triangle, near its centroid, where there is
        // room on each side.
        var p = solid.At(0, y1, low + 0.13f + dz * 0.36f);
        using var sun = Brush.Fill(Gold);
        canvas.DrawCircle(p.X, p.Y, solid.Unit * 0.17f, sun);
    }
}
