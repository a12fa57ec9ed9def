/*
 * Paints a shadow, a sky, the glow of a sun, three landmarks and a light rim, each over the one
 * before. The landmarks' places and heights are shares of the banner's size, so they grow with it.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A strip of sky behind a player's name, with the cities of the journey on the horizon.</summary>
public sealed record NameBanner : Picture
{
    private const float Radius = 28;

    public override float Bleed => 24;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var whole = new SKRect(0, 0, size.X, size.Y);
        using (var shadow = Brush.Soft(Color.Hex("#0A1A55").WithAlpha(0.35f), 8))
        {
            canvas.DrawRoundRect(whole.Lower(7), Radius, Radius, shadow);
        }

        using (var sky = Brush.Fill(Brush.Down(0, size.Y, (0, Color.Hex("#2F6FE8")), (0.55f, Color.Hex("#5AA9F8")), (1, Color.Hex("#BFE6FF")))))
        {
            canvas.DrawRoundRect(whole, Radius, Radius, sky);
        }

        // Centred on the upper edge, it fades out at half the banner's width. Drawing it with the
        // sky's own rounded shape keeps it off the corners.
        using (var sun = Brush.Fill(Brush.Around(new(size.X * 0.2f, 0), size.X * 0.5f, (0, Color.Hex("#FFF1C4").WithAlpha(0.65f)), (1, Color.White.WithAlpha(0)))))
        {
            canvas.DrawRoundRect(whole, Radius, Radius, sun);
        }

        ReadOnlySpan<string> places = ["clock-tower", "arc-triomphe", "coliseum"];
        for (var i = 0; i < places.Length; i++)
        {
            // They stand on the lower edge at 0.48, 0.635 and 0.79 of the width; the middle one is
            // lower, 0.8 of the height against 0.94.
            PaintLandmark(canvas, places[i], new(size.X * (0.48f + 0.155f * i), size.Y), size.Y * (i % 2 == 0 ? 0.94f : 0.8f));
        }

        using var rim = Brush.Line(Color.White.WithAlpha(0.75f), 2.5f);
        // Shrinking by 1.5 is more than half the line's 2.5, so the rim stays within the edge.
        canvas.DrawRoundRect(whole.Shrink(1.5f), Radius - 1.5f, Radius - 1.5f, rim);
    }

    /// <param name="foot">Its lower left corner.</param>
    private static void PaintLandmark(SKCanvas canvas, string name, Vector2 foot, float height)
    {
        using var outline = SKPath.ParseSvgPathData(Landmarks.GetOutline(name))!;
        using var tower = Brush.Fill(Brush.Down(0, Landmarks.Side, (0, Color.Hex("#2458C8").WithAlpha(0.55f)), (1, Color.Hex("#3C86E8").WithAlpha(0.25f))));
        canvas.Save();
        // Moves the origin to the landmark's upper left corner before scaling. The gradient is
        // given in the outline's units, so it is scaled along.
        canvas.Translate(foot.X, foot.Y - height);
        canvas.Scale(height / Landmarks.Side);
        canvas.DrawPath(outline, tower);
        canvas.Restore();
    }
}
