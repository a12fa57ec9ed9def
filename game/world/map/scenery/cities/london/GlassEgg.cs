using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A slender egg of glass among the offices.</summary>
internal static class GlassEgg
{
    private const float High = 8.6f;

    private static readonly Color Frame = Color.Hex("#F3FAFF");

    public static void Paint(SKCanvas canvas, Vector2 foot, float unit)
    {
        var solid = new SolidPainter(canvas, foot, unit);
        solid.Shadow(-1.4f, -1.2f, 3.4f, 1.7f, 0.25f, 0.5f);
        solid.Box(-1.7f, -1.7f, 1.7f, 1.7f, 0, 0.2f, Color.Hex("#C9BFD8"), null, Color.Hex("#EDE8F3"));
        using var body = Shapes.Polygon([
            .. Enumerable.Range(0, 41).Select(i => At(solid, -1, i / 40f)), .. Enumerable.Range(0, 41).Select(i => At(solid, 1, 1 - i / 40f))
        ]);
        using var bottom = Shapes.Build(path => path.AddOval(RoundPainter.Oval(solid, 0, 0, 0.2f, Half(0), Half(0))));
        using var whole = body.Op(bottom, SKPathOp.Union)!;
        var half = 1.3f * 1.2247f * unit;
        using (var glass = Brush.Fill(Brush.Along(
            new(foot.X - half, 0), new(foot.X + half, 0), (0, Color.Hex("#D9F7FF")), (0.28f, Color.Hex("#7FCBF2")), (0.6f, Color.Hex("#3F86D0")),
            (1, Color.Hex("#3A3F94")))))
        {
            canvas.DrawPath(whole, glass);
        }

        canvas.Save();
        canvas.ClipPath(whole, SKClipOperation.Intersect, true);
        PaintSpirals(canvas, solid);
        canvas.Restore();
        var top = At(solid, 0, 0.985f);
        using var cap = Brush.Fill(Brush.Around(top - new Vector2(3, 3), unit * 0.6f, (0, Color.White), (1, Color.Hex("#6C83C8"))));
        canvas.DrawOval(top.X, top.Y + unit * 0.12f, unit * 0.42f, unit * 0.26f, cap);
    }

    /// <summary>Its radius, from the ground (0) to the top (1).</summary>
    private static float Half(float height) => 1.3f * MathF.Sqrt(Math.Max(
        0, 1 - MathF.Pow(Math.Abs(height - 0.34f) / (height > 0.34f ? 0.66f : 0.62f), 2.2f)));

    private static Vector2 At(SolidPainter solid, float aside, float height) =>
        solid.At(0, 0, 0.2f + height * High) + new Vector2(aside * Half(height) * 1.2247f * solid.Unit, 0);

    /// <summary>Bands of dark glass wind around it, between light frames.</summary>
    private static void PaintSpirals(SKCanvas canvas, SolidPainter solid)
    {
        foreach (var turn in new[] { -1, 1 })
        {
            for (var line = 0; line < 14; line++)
            {
                using var spiral = Shapes.Build(path =>
                {
                    var isDrawn = false;
                    for (var step = 0; step <= 60; step++)
                    {
                        var angle = line * MathF.Tau / 14 + turn * step / 60f * 3.4f;
                        var point = At(solid, MathF.Sin(angle), step / 60f);
                        if (MathF.Cos(angle) > 0 && isDrawn)
                        {
                            path.LineTo(point.X, point.Y);
                        }
                        else
                        {
                            path.MoveTo(point.X, point.Y);
                        }

                        isDrawn = MathF.Cos(angle) > 0;
                    }
                });
                using var stroke = line % 3 == 0 && turn > 0 ? Brush.Line(
                    Color.Hex("#2C4FA8").WithAlpha(0.7f), solid.Unit * 0.2f) : Brush.Line(Frame.WithAlpha(0.7f), solid.Unit * 0.05f);
                canvas.DrawPath(spiral, stroke);
            }
        }
    }
}
