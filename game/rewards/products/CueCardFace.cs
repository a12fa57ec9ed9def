/*
 * Paints the card of a cue: a metal frame around a coloured field, and the cue lying diagonally
 * across it. Paint first fits the fixed measures of CardPrizeCue.Size into the given place, so
 * that PaintFrame and PaintCue can work with plain numbers. It then moves and turns the canvas for
 * the cue, which is why the frame has to come first. GetField chooses the field's colour from a
 * rating, for whoever creates the card.
 */
using System.Collections.Immutable;
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A lit field in a frame of metal, and across it a short, thick cue: at this size a true one would be a thread.</summary>
internal sealed record CueCardFace(CueColors Colors, Color Field) : Picture
{
    /// <summary>
    /// Ordered from the lowest rating to the highest. GetField goes by the length, so a fifth
    /// colour would serve ratings from 98.
    /// </summary>
    private static readonly ImmutableArray<Color> Fields = [Color.Hex("#4E9BF2"), Color.Hex("#A45CF0"), Color.Hex("#F2703C"), Color.Hex("#1FB59A")];

    public override float Bleed => 30;

    /// <summary>The better the cue, the rarer its colour.</summary>
    public static Color GetField(int rating) => Fields[Math.Clamp((rating - 42) / 14, 0, Fields.Length - 1)];

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        // As tall as the place allows, whatever its shape.
        var scale = Math.Min(size.X / CardPrizeCue.Size.X, size.Y / CardPrizeCue.Size.Y);
        // The smaller ratio fits both sides, and what is left over is split evenly, so the card
        // sits in the middle.
        canvas.Translate((size.X - CardPrizeCue.Size.X * scale) / 2, (size.Y - CardPrizeCue.Size.Y * scale) / 2);
        canvas.Scale(scale);
        PaintFrame(canvas, SKRect.Create(CardPrizeCue.Size.X, CardPrizeCue.Size.Y));
        // The butt goes to the lower left, and the turn points the cue up to the right. A length
        // of 152 covers about 107 each way, so the tip lies near (137, 41).
        canvas.Translate(30, 148);
        canvas.RotateDegrees(-45);
        PaintCue(canvas, 152);
    }

    private void PaintFrame(SKCanvas canvas, SKRect card)
    {
        var corner = new Vector2(card.Width, card.Height);
        // Each layer covers the middle of the one before, so of the metal and the groove only
        // their rims stay visible. The order can't be changed.
        using (var shadow = Brush.Soft(Color.Hex("#0B0A3A").WithAlpha(0.5f), 8))
        {
            canvas.DrawRoundRect(card.Lower(8), 20, 20, shadow);
        }

        using (var metal = Brush.Fill(Brush.Along(Vector2.Zero, corner, (0, Colors.Metal.Lighter(0.7f)), (0.4f, Colors.Metal), (0.6f, Colors.Metal.Shade(-4, 1, 0.72f)), (1, Colors.Metal))))
        {
            canvas.DrawRoundRect(card, 20, 20, metal);
        }

        using (var groove = Brush.Fill(Field.Shade(6, 1, 0.35f)))
        {
            canvas.DrawRoundRect(card.Shrink(7), 14, 14, groove);
        }

        using (var field = Brush.Fill(Brush.Around(corner * new Vector2(0.4f, 0.32f), card.Height * 0.75f, (0, Field.Lighter(0.12f)), (1, Field.Shade(8, 1.05f, 0.5f)))))
        {
            canvas.DrawRoundRect(card.Shrink(9), 12, 12, field);
        }

        using var gloss = Brush.Fill(Brush.Along(Vector2.Zero, corner * new Vector2(0.7f, 0.6f), (0, Color.White.WithAlpha(0.28f)), (1, Color.White.WithAlpha(0))));
        using var pane = Shapes.Polygon(new(14, 14), new(card.Width * 0.8f, 14), new(14, card.Height * 0.62f));
        canvas.DrawPath(pane, gloss);
    }

    /// <summary>From the butt, which lies at the origin, to the right.</summary>
    private void PaintCue(SKCanvas canvas, float length)
    {
        using (var shadow = Brush.SoftLine(Color.Hex("#0B0A3A").WithAlpha(0.4f), 9, 3))
        {
            // Lies 8 beside the axis. As the canvas is turned, that is towards the lower right of
            // the card.
            canvas.DrawLine(2, 8, length - 4, 8, shadow);
        }

        // Shares of the length, and later parts cover earlier ones. The wrap lies on the sleeve,
        // and the last ring, from 0.42 to 0.45, hides the joint of sleeve and shaft at 0.44.
        Part(0, 0.44f, Colors.Sleeve);
        Part(0.08f, 0.2f, Colors.Wrap);
        Part(0.44f, 0.95f, Colors.Shaft);
        Part(0.95f, 0.98f, Color.White);
        Part(0.98f, 1, Color.Hex("#3FA2FF"));
        foreach (var ring in new[] { 0.02f, 0.2f, 0.34f, 0.42f })
        {
            Part(ring, ring + 0.03f, Colors.Metal);
        }

        Part(0.26f, 0.31f, Colors.Inlay);

        void Part(float from, float to, Color color)
        {
            // Each piece is cut from the same taper, from half a thickness of 8 at the butt to 3.4
            // at the tip, so neighbours meet without a step. At 0.5 it is 5.7.
            var (thick, thin) = (GetHalf(from), GetHalf(to));
            using var part = Shapes.Polygon(new(from * length, -thick), new(to * length, -thin), new(to * length, thin), new(from * length, thick));
            using var paint = Brush.Fill(Brush.Down(
                -thick, thick, (0, color.Darker(0.12f)), (0.25f, color.Lighter(0.6f)), (0.5f, color), (1, color.Shade(6, 1, 0.5f))));
            canvas.DrawPath(part, paint);
        }

        static float GetHalf(float at) => float.Lerp(8, 3.4f, at);
    }
}
