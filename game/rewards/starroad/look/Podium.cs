/*
 * Paints the stand from back to front: shadow, side, rim, then the top face, each covering part of
 * what came before. All ellipses share the width and the rise, so the parts meet without gaps.
 * StarRoadPrizeStand chooses the colours and the size.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A round stand in perspective, on which a prize waits.</summary>
internal sealed record Podium(Color Top, Color Side, Color Rim) : Picture
{
    public static readonly Podium Gold = new(Color.Hex("#FFD84A"), Color.Hex("#F2900E"), Color.Hex("#FFF2B0"));
    public static readonly Podium Blue = new(Color.Hex("#58C9F0"), Color.Hex("#2378D8"), Color.Hex("#BFF0FF"));
    public static readonly Podium Violet = new(Color.Hex("#8E7BFF"), Color.Hex("#5440D0"), Color.Hex("#D6CCFF"));
    public static readonly Podium Dim = new(Color.Hex("#7768C8"), Color.Hex("#4A3A9E"), Color.Hex("#A99BE8"));

    public override float Bleed => 40;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var (middle, rise) = (size.X / 2, size.X * 0.17f);
        // What the two half ellipses leave of the height. A size of 204 × 93.36 has a rise of
        // 34.68 and so a side 24 thick.
        var thick = size.Y - 2 * rise;
        using (var shadow = Brush.Soft(Color.Hex("#0B0A3A").WithAlpha(0.55f), 12))
        {
            canvas.DrawOval(middle + 8, rise + thick + 12, middle, rise, shadow);
        }

        using (var side = Shapes.Build(path =>
        {
            path.MoveTo(0, rise);
            path.LineTo(0, rise + thick);
            // Starts at the left and sweeps back through the bottom, which gives the side its
            // bulging front edge.
            path.ArcTo(new SKRect(0, thick, size.X, thick + 2 * rise), 180, -180, false);
            path.LineTo(size.X, rise);
            path.Close();
        }))
        using (var metal = Brush.Fill(Across(size.X, (0, Side), (0.26f, Top.Lighter(0.12f)), (0.6f, Side), (1, Side.Shade(6, 1, 0.62f)))))
        {
            canvas.DrawPath(side, metal);
        }

        using (var rim = Brush.Fill(Across(size.X, (0, Rim), (0.3f, Rim.Lighter(0.5f)), (1, Rim.Shade(-8, 1, 0.72f)))))
        {
            canvas.DrawOval(middle, rise, middle, rise, rim);
        }

        using var top = Brush.Fill(Brush.Around(new(middle * 0.8f, rise * 0.7f), middle, (0, Top.Lighter(0.42f)), (0.6f, Top), (1, Side)));
        // Smaller than the rim, which stays visible: 7 at the sides, 5 behind and 3 in front.
        canvas.DrawOval(middle, rise + 1, middle - 7, rise - 4, top);
    }

    private static SKShader Across(float width, params ReadOnlySpan<(float At, Color Color)> stops) => Brush.Along(default, new(width, 0), stops);
}
