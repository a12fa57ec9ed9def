/*
 * Paints a button in layers: a soft shadow, a dark outline, the lip, then the face with its glow,
 * gloss and hairline. Lip, travel and corners follow from the height, the shades from the colour
 * that GetTone gives for the state. ButtonLook uses the same GetTravel, GetLip and GetTone, so
 * that what lies on the face moves and changes colour along with it; a changed number here changes
 * both.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A thick glossy button. Pressed, its face sinks onto the lip below it.</summary>
public sealed record ButtonFace(Color Color, ControlState State = ControlState.Normal, bool IsRound = false) : Picture
{
    private const float Outline = 2.5f;

    public override float Bleed => 30;

    /// <summary>How far the face, and what lies on it, sinks when the button is pressed.</summary>
    public static float GetTravel(float height) => height * 0.06f;

    /// <summary>The visible thickness below the face.</summary>
    public static float GetLip(float height) => height * 0.095f;

    /// <summary>The colour that a button has in a state.</summary>
    public static Color GetTone(Color color, ControlState state) => state switch
    {
        ControlState.Disabled => Color.Lerp(color.Shade(0, 0.2f, 1.05f), Color.Hex("#8E99AF"), 0.7f),
        ControlState.Highlighted => color.Shade(0, 1.05f, 1.09f),
        ControlState.Pressed => color.Darker(0.07f),
        _ => color,
    };

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var whole = new SKRect(0, 0, size.X, size.Y);
        // Half the height makes a disc of a square place and a pill of a wider one.
        var radius = IsRound ? size.Y / 2 : size.Y * 0.36f;
        var lip = GetLip(size.Y);
        var sunk = State == ControlState.Pressed ? GetTravel(size.Y) : 0;
        var color = GetTone(Color, State);

        PaintShadow(canvas, whole, radius, sunk);
        var body = whole;
        body.Top += sunk;
        Fill(canvas, body, radius, color.Shade(6, 1.05f, 0.42f));
        body = body.Shrink(Outline);
        Fill(canvas, body, radius - Outline, color.Shade(5, 1.05f, 0.70f));
        // At a height of 100 the lip is 9.5 and the travel 6: the face spans 2.5 to 88 at rest and
        // 8.5 to 94 when pressed, so it moves without changing its height.
        body.Bottom -= lip - sunk;
        PaintFace(canvas, body, radius - Outline, size.Y, color);
    }

    private static void PaintShadow(SKCanvas canvas, SKRect whole, float radius, float sunk)
    {
        var height = whole.Height;
        using var wide = Brush.Soft(Color.Black.WithAlpha(0.36f), height * 0.07f);
        // The lower edge rises by the sunk distance, so a pressed button throws a shorter shadow.
        canvas.DrawRoundRect(new(whole.Left + 1, whole.Top + height * 0.12f, whole.Right - 1, whole.Bottom + height * 0.10f - sunk), radius, radius, wide);
    }

    private static void PaintFace(SKCanvas canvas, SKRect face, float radius, float height, Color color)
    {
        using (var body = Brush.Fill(Brush.Down(face.Top, face.Bottom, (0, color.Shade(-5, 1, 1.22f)), (0.5f, color), (1, color.Shade(4, 1.05f, 0.88f)))))
        {
            canvas.DrawRoundRect(face, radius, radius, body);
        }

        // The glow is drawn as a plain rectangle and would fill the corners without this clip.
        canvas.Save();
        using (var clip = new SKRoundRect(face, radius))
        {
            canvas.ClipRoundRect(clip, SKClipOperation.Intersect, true);
        }

        var bottom = new Vector2(face.MidX, face.Bottom + face.Height * 0.15f);
        using (var glow = Brush.Fill(Brush.Around(bottom, face.Width * 0.55f, (0, Color.White.WithAlpha(0.30f)), (1, Color.White.WithAlpha(0)))))
        {
            canvas.DrawRect(face, glow);
        }

        var gloss = new SKRect(face.Left + height * 0.07f, face.Top + height * 0.055f, face.Right - height * 0.07f, face.Top + face.Height * 0.48f);
        // For a round button 100 high, 0.8 of the radius is 38, but the gloss is only about 35.5
        // high, so half of that, 17.8, is taken.
        var glossRadius = Math.Min(radius * 0.8f, gloss.Height / 2);
        using (var shine = Brush.Fill(Brush.Down(gloss.Top, gloss.Bottom, (0, Color.White.WithAlpha(0.46f)), (1, Color.White.WithAlpha(0.09f)))))
        {
            canvas.DrawRoundRect(gloss, glossRadius, glossRadius, shine);
        }

        canvas.Restore();
        var rim = Brush.Down(face.Top, face.Bottom, (0, Color.White.WithAlpha(0.75f)), (0.4f, Color.White.WithAlpha(0.12f)), (1, Color.White.WithAlpha(0.05f)));
        using var hairline = Brush.Line(rim, 1.6f);
        // Half the line's width of 1.6 is taken off, so that the stroke stays within the face.
        canvas.DrawRoundRect(face.Shrink(0.8f), radius, radius, hairline);
    }

    private static void Fill(SKCanvas canvas, SKRect area, float radius, Color color)
    {
        using var paint = Brush.Fill(color);
        canvas.DrawRoundRect(area, radius, radius, paint);
    }
}
