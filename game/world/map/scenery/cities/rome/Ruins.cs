using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>What is left of a temple: a floor, some columns, one that fell.</summary>
internal static class Ruins
{
    private static readonly Color Marble = Color.Hex("#F6E8DA");

    public static void Paint(SKCanvas canvas, Vector2 foot, float unit)
    {
        var solid = SolidPainter.InEvening(canvas, foot, unit);
        solid.Shadow(-2.4f, -1.3f, 2.9f, 1.7f);
        solid.Box(-2.4f, -1.3f, 2.4f, 1.3f, 0, 0.22f, Color.Hex("#DDB894"), null, Color.Hex("#FFEFD2"));
        using (var joint = Brush.Line(Color.Hex("#D2A57A").WithAlpha(0.7f), unit * 0.05f))
        {
            for (var x = -1.8f; x < 2.4f; x += 0.6f)
            {
                var (a, b) = (solid.At(x, -1.3f, 0.22f), solid.At(x, 1.3f, 0.22f));
                canvas.DrawLine(a.X, a.Y, b.X, b.Y, joint);
            }
        }

        foreach (var (x, z) in new[] { (-2f, 3f), (-1.05f, 3f), (-0.1f, 3f), (0.85f, 1.9f), (1.8f, 1.1f) })
        {
            RoundPainter.Column(canvas, solid, x, -0.85f, 0.22f, z, 0.23f, Marble, z == 3);
        }

        solid.Box(
            -2.35f, -1.16f, 0.22f, -0.54f, 3.15f, 3.62f, Marble,
            (c, w, h, sun) => c.Panel(0, 0.16f, w, 0.06f, sun ? Color.Hex("#D9A87C") : Color.Hex("#8C6A9A")));
        RoundPainter.Column(canvas, solid, -1.9f, 0.85f, 0.22f, 0.95f, 0.23f, Marble, false);
        // The fallen one, in three drums.
        for (var k = 0; k < 3; k++)
        {
            var (a, b, r) = (solid.At(-0.5f + k * 0.95f, 0.62f + k * 0.04f, 0.47f), solid.At(0.3f + k * 0.95f, 0.62f + k * 0.04f, 0.47f), unit * 0.26f);
            using (var l = Brush.Line(Brush.Down(a.Y - r, b.Y + r, (0, Color.White), (0.45f, Marble), (1, solid.Shade(Marble))), r * 2))
            {
                l.StrokeCap = SKStrokeCap.Butt;
                canvas.DrawLine(a.X, a.Y, b.X, b.Y, l);
            }

            using var end = Brush.Fill(solid.Shade(Marble).Lighter(0.25f));
            canvas.Save();
            canvas.Translate(b.X, b.Y);
            canvas.RotateDegrees(30);
            canvas.DrawOval(0, 0, r * 0.55f, r, end);
            canvas.Restore();
        }
    }
}
