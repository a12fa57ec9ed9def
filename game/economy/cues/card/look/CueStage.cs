using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The lit field on which a cue lies, in a colour that goes with it.</summary>
/// <param name="Hue">As <see cref="GetHue"/> says.</param>
/// <param name="HasRays">Light stands behind the cue; else there is a quiet pattern.</param>
/// <param name="Radius">Of the upper corners.</param>
public sealed record CueStage(Color Hue, bool HasRays, float Radius = CueCardFrame.Radius - CueCardFrame.Border) : Picture
{
    /// <summary>That of the grip: it was chosen to go with the sleeve, and differs from it.</summary>
    public static Color GetHue(CueColors cue)
    {
        cue.Wrap.ToSkia().ToHsl(out var h, out var s, out _);
        var hue = h switch
        {
            // Brown becomes gold, else dark wood stands before wood.
            < 45 when s < 72 => SKColor.FromHsl(37, 84, 58),
            > 70 and < 170 => SKColor.FromHsl(h, Math.Clamp(s, 40, 48), 46),
            _ => SKColor.FromHsl(h, Math.Clamp(s, 40, 66), 56),
        };
        return new(hue.Red / 255f, hue.Green / 255f, hue.Blue / 255f, 1);
    }

    /// <summary>Rounds the upper corners off.</summary>
    public static void Clip(SKCanvas canvas, Vector2 size, float radius)
    {
        using var clip = new SKRoundRect(new(0, 0, size.X, size.Y + radius), radius);
        canvas.ClipRoundRect(clip, SKClipOperation.Intersect, true);
        canvas.ClipRect(new(0, 0, size.X, size.Y));
    }

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        Clip(canvas, size, Radius);
        using (var light = Brush.Fill(Brush.Around(size * new Vector2(0.28f, 0.2f), size.Y * 1.15f, (0, Hue.Shade(0, 0.9f, 1.48f)), (0.45f, Hue), (1, Hue.Shade(10, 1, 0.52f)))))
        {
            canvas.DrawRect(0, 0, size.X, size.Y, light);
        }

        if (HasRays)
        {
            Sunburst.PaintRays(canvas, size / 2, size.Y * 0.75f, Color.White.WithAlpha(0.42f), Color.White.WithAlpha(0.04f));
        }
        else
        {
            PaintDiamonds(canvas, size);
        }

        // The frame throws its shadow onto the stage.
        using var inner = Brush.Fill(Brush.Down(0, 22, (0, Color.Black.WithAlpha(0.3f)), (1, Color.Black.WithAlpha(0))));
        canvas.DrawRect(0, 0, size.X, 22, inner);
    }

    private static void PaintDiamonds(SKCanvas canvas, Vector2 size)
    {
        const float Step = 44;
        const float Reach = 19;
        using var white = Brush.Fill(Color.White.WithAlpha(0.06f));
        for (var y = 0f; y < size.Y + Reach; y += Step)
        {
            for (var x = 0f; x < size.X + Reach; x += Step)
            {
                using var diamond = Shapes.Polygon(new(x, y - Reach), new(x + Reach, y), new(x, y + Reach), new(x - Reach, y));
                canvas.DrawPath(diamond, white);
            }
        }
    }
}
