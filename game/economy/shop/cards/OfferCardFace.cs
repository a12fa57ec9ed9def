/*
 * Paints the ground of an offer's card and the sunken plates that lie on it. OfferCardFace.Paint
 * works from back to front, with shadow, lip, frame, lit ground and hairline, so the order decides
 * what stays visible. PaintGround does the inner part under a clip of its own. Lip, frame and
 * ground take their shades from the one Color, as does the outline in GetLettering, whereas
 * CardInset has fixed tones and fits any card.
 */
using System.Numerics;
using Rackmoor;
using SkiaSharp;

namespace Korvelin.Rackmoor.Shop;

/// <summary>An offer's card: a thick frame around a lit ground.</summary>
/// <param name="Color">Of the ground.</param>
/// <param name="Light">How bright it is behind the goods, from 0 to 1: the more, the better.</param>
/// <param name="LightHeight">Where the light is, as a share of the height from the top.</param>
public sealed record OfferCardFace(Color Color, float Light, float LightHeight = 0.42f) : Picture
{
    private const float Radius = 28;
    private const float Border = 7;

    public override float Bleed => 34;

    /// <summary>What is written on the card.</summary>
    public static TextStyle GetLettering(Color card, float size) => TextStyles.Heading(size, Color.White, card.Shade(8, 1.05f, 0.36f)) with { OutlineWidth = 0.15f };

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var whole = new SKRect(0, 0, size.X, size.Y);
        using (var shadow = Brush.Soft(Color.Hex("#1A1450").WithAlpha(0.42f), 9))
        {
            canvas.DrawRoundRect(whole.Lower(9), Radius, Radius, shadow);
        }

        using (var lip = Brush.Fill(Color.Shade(5, 1.05f, 0.52f)))
        {
            canvas.DrawRoundRect(whole, Radius, Radius, lip);
        }

        var face = whole;
        // The face ends 7 above the lip's lower edge, so the lip shows beneath it as the card's
        // thickness.
        face.Bottom -= Border;
        using (var frame = Brush.Fill(Brush.Down(0, size.Y, (0, Color.Lighter(0.62f)), (0.5f, Color.Lighter(0.34f)), (1, Color.Lighter(0.12f)))))
        {
            canvas.DrawRoundRect(face, Radius, Radius, frame);
        }

        // A card of 284 by 400 has a face of 284 by 393 and, within the frame, a ground of 270 by
        // 379. The longer side, here 400, is the reach, so the light grows with the card.
        PaintGround(canvas, face.Shrink(Border), Math.Max(size.X, size.Y));
        using var hairline = Brush.Line(Brush.Down(0, 60, (0, Color.White.WithAlpha(0.9f)), (1, Color.White.WithAlpha(0.15f))), 2);
        canvas.DrawRoundRect(face.Shrink(1.5f), Radius - 1.5f, Radius - 1.5f, hairline);
    }

    private void PaintGround(SKCanvas canvas, SKRect inner, float reach)
    {
        // With a top of 7, a height of 300 and a LightHeight of 0.36, the light sits at 7 + 108 =
        // 115.
        var centre = new Vector2(inner.MidX, inner.Top + inner.Height * LightHeight);
        canvas.Save();
        // Without the clip, the ground and the rays would cover the frame's round corners. The
        // radius of 28 - 7 = 21 keeps both curves parallel, and Restore must follow, or the
        // hairline would be clipped as well.
        using (var clip = new SKRoundRect(inner, Radius - Border))
        {
            canvas.ClipRoundRect(clip, SKClipOperation.Intersect, true);
        }

        // A Light of 1 brightens the centre by 0.65, one of 0.25 by only 0.275; the dark rim is
        // the same for both.
        using (var ground = Brush.Fill(Brush.Around(centre, reach * 0.68f, (0, Color.Lighter(0.15f + 0.5f * Light)), (0.45f, Color.Lighter(0.1f * Light)), (1, Color.Shade(7, 1.05f, 0.62f)))))
        {
            canvas.DrawRect(inner, ground);
        }

        Sunburst.PaintRays(canvas, centre, reach * 0.75f, Color.White.WithAlpha(0.36f * Light), Color.White.WithAlpha(0));
        var dark = Color.Shade(8, 1, 0.35f);
        using (var shade = Brush.Fill(Brush.Down(inner.Top, inner.Top + 18, (0, dark.WithAlpha(0.55f)), (1, dark.WithAlpha(0)))))
        {
            canvas.DrawRect(inner, shade);
        }

        canvas.Restore();
    }
}

/// <summary>A sunken plate on a card.</summary>
internal sealed record CardInset : Picture
{
    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        // Half the height is the upper limit, so a low plate gets fully round ends: 30 high gives
        // 15, while 78 high stays at 20.
        var radius = Math.Min(20, size.Y / 2);
        var whole = new SKRect(0, 0, size.X, size.Y);
        using (var hole = Brush.Fill(Brush.Down(0, size.Y, (0, Color.Hex("#0A0636").WithAlpha(0.5f)), (1, Color.Hex("#0A0636").WithAlpha(0.3f)))))
        {
            canvas.DrawRoundRect(whole, radius, radius, hole);
        }

        using var rim = Brush.Line(Brush.Down(0, size.Y, (0, Color.Black.WithAlpha(0.15f)), (1, Color.White.WithAlpha(0.45f))), 2);
        canvas.DrawRoundRect(whole.Shrink(1), radius - 1, radius - 1, rim);
    }
}
