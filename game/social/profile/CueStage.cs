/*
 * Paints a card from back to front: shadow, rim, face and highlight, then the lit stage, the cue
 * with its shadows, and a shade along the top. Two clips narrow the canvas on the way, first to
 * the rounded inside and then to the stage. They let the cue be laid larger than the card, and
 * keep the strip of PaperHeight at the bottom free.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A cue that leans in the light, cut by its card so that its best part lies in the middle. Below is paper for its name.</summary>
public sealed record CueStage(CueColors Cue, float PaperHeight) : Picture
{
    private const float Border = 8;
    private const float Radius = 28;
    private const float Thickness = 132;
    private const float Lean = 58;

    /// <summary>What lies in the middle, as a share of the cue's length from its tip.</summary>
    private const float Middle = 0.655f;

    private static readonly Color Frame = Color.Hex("#4A97F2");

    public override float Bleed => 50;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var whole = new SKRect(0, 0, size.X, size.Y);
        Round(canvas, whole.Lower(11), Radius, Brush.Soft(Color.Hex("#0A1A55").WithAlpha(0.4f), 10));
        Round(canvas, new(0, 0, size.X, size.Y + 6), Radius, Brush.Fill(Frame.Shade(4, 0.95f, 0.62f)));
        Round(canvas, whole, Radius, Brush.Fill(Brush.Down(0, size.Y, (0, Frame.Shade(-6, 1.1f, 1.22f)), (0.5f, Frame), (1, Frame.Shade(3, 1, 0.86f)))));
        Round(canvas, whole.Shrink(1.2f), Radius - 1, Brush.Line(Color.White.WithAlpha(0.6f), 1.8f));

        var inside = whole.Shrink(Border);
        // Fills the whole inside with paper; the stage is painted over all but its lowest part.
        Round(canvas, inside, Radius - Border, Brush.Fill(Brush.Down(inside.Top, inside.Bottom, (0, Color.White), (1, Color.Hex("#E6F0FD")))));
        // The radius shrinks with the border, 28 - 8 = 20, so that the inner corners run parallel
        // to the outer ones.
        using var clip = new SKRoundRect(inside, Radius - Border);
        canvas.ClipRoundRect(clip, SKClipOperation.Intersect, true);
        var stage = inside with { Bottom = inside.Bottom - PaperHeight };
        canvas.ClipRect(stage, SKClipOperation.Intersect, true);
        PaintLight(canvas, stage);
        PaintCue(canvas, stage);

        // The frame throws its shadow onto the stage.
        using var inner = Brush.Fill(Brush.Down(stage.Top, stage.Top + 22, (0, Color.Black.WithAlpha(0.3f)), (1, Color.Black.WithAlpha(0))));
        canvas.DrawRect(stage, inner);
    }

    private static void Round(SKCanvas canvas, SKRect area, float radius, SKPaint paint)
    {
        // Takes over the paint and disposes of it, so callers pass a new one each time and must
        // not use it again.
        using (paint)
        {
            canvas.DrawRoundRect(area, radius, radius, paint);
        }
    }

    private static void PaintLight(SKCanvas canvas, SKRect stage)
    {
        var (lamp, centre) = (new Vector2(stage.Left + stage.Width * 0.28f, stage.Top + stage.Height * 0.2f), new Vector2(stage.MidX, stage.MidY));
        using (var light = Brush.Fill(Brush.Around(lamp, stage.Height * 1.15f, (0, Color.Hex("#C9A2F7")), (0.45f, Color.Hex("#9A55E8")), (1, Color.Hex("#55209E")))))
        {
            canvas.DrawRect(stage, light);
        }

        Sunburst.PaintRays(canvas, centre, stage.Height * 0.75f, Color.White.WithAlpha(0.42f), Color.White.WithAlpha(0.04f));
    }

    private void PaintCue(SKCanvas canvas, SKRect stage)
    {
        // The length follows from the sprite's proportions: one ten times as long as it is high
        // would give 1320 by 132.
        var size = new Vector2(Thickness * CueData.SpriteSize.X / CueData.SpriteSize.Y, Thickness);
        using var outline = CuePicture.CreateOutline(size);
        // The far, blurred shadow comes first, and the near, sharper one lies over it.
        foreach (var (offset, blur, alpha) in new[] { (18f, 11f, 0.55f), (5, 3, 0.5f) })
        {
            using var shadow = Brush.Soft(Color.Hex("#2A0B55").WithAlpha(alpha), blur);
            // Lay changes the canvas matrix, so each pass is restored; otherwise the shifts and
            // turns would add up.
            canvas.Save();
            Lay(offset);
            canvas.DrawPath(outline, shadow);
            canvas.Restore();
        }

        canvas.Save();
        Lay(0);
        new CuePicture(Cue).Paint(canvas, size);
        canvas.Restore();

        void Lay(float offset)
        {
            // Read from the last step to the first: the cue's point at 1 - 0.655 = 0.345 from its
            // left end goes to the origin, is turned 58 degrees anticlockwise, and lands in the
            // stage's middle. The offset comes after the turn, so shadows fall down and to the
            // right however the cue leans: 18 gives 14.4 across and 18 down.
            canvas.Translate(stage.MidX + offset * 0.8f, stage.MidY + offset);
            canvas.RotateDegrees(-Lean);
            canvas.Translate(-size.X * (1 - Middle), -size.Y / 2);
        }
    }
}
