using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A ball of vapour, lit from the upper left. Many of them make a cloud.</summary>
/// <param name="Light">Where the lamp meets it.</param>
/// <param name="Shade">At its rim; the next ball lies over that.</param>
/// <param name="Size">The largest that it is shown at.</param>
public sealed record CloudPuff(Color Light, Color Shade, float Size) : Picture
{
    public static readonly CloudPuff Far = new(Color.Hex("#E4EEFF"), Color.Hex("#9DB5EC"), 290);

    public static readonly CloudPuff Middle = new(Color.Hex("#F4F8FF"), Color.Hex("#A9BFEF"), 350);

    public static readonly CloudPuff Near = new(Color.Hex("#FFFFFF"), Color.Hex("#ABBFF2"), 440);

    /// <summary>Of one that is neither large nor small.</summary>
    public float Radius => Size / 2.32f;

    public override float Bleed => Size * 0.16f;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var (middle, radius) = (size / 2, size.X / 2);
        using (var shadow = Brush.Soft(Color.Hex("#24408E").WithAlpha(0.13f), radius * 0.1f))
        {
            canvas.DrawCircle(middle.X + radius * 0.05f, middle.Y + radius * 0.08f, radius * 0.97f, shadow);
        }

        // A little blur at the rim makes vapour of what would be a pebble.
        using var ball = Brush.Fill(Brush.Around(
            middle - new Vector2(0.36f, 0.5f) * radius, radius * 1.62f, (0, Light), (0.42f, Color.Lerp(Light, Shade, 0.16f)), (0.8f, Color.Lerp(Light, Shade, 0.72f)), (1, Shade)));
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, radius * 0.015f);
        ball.MaskFilter = blur;
        canvas.DrawCircle(middle.X, middle.Y, radius * 0.98f, ball);
    }
}
