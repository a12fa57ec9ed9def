/*
 * Paints one half of a stage curtain as drawn for the left side; the right half is the same
 * drawing mirrored. GetWidth decides the shape: the cloth's outline, the strips of the folds, the
 * golden hem and the end of the rope take their widths from it, so a change there moves them
 * together. Paint works from back to front: shadow, folds and shading clipped to the cloth, then
 * hem and rope without the clip.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Half of a velvet curtain, gathered by a golden rope. It hangs down from the whole upper edge.</summary>
internal sealed record Curtain(bool IsRight) : Picture
{
    private const int Folds = 5;
    private const int TonesOfFold = 12;
    private const float Band = 3;

    /// <summary>Where the rope is, as a share of the height.</summary>
    private const float Rope = 0.66f;

    private static readonly Color Depth = Color.Hex("#5E0A34");
    private static readonly Color Velvet = Color.Hex("#D8234F");
    private static readonly Color Shine = Color.Hex("#FF8A9A");
    private static readonly Color Gold = Color.Hex("#FFD45A");
    private static readonly Color DarkGold = Color.Hex("#B8690A");

    public override float Bleed => 40;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        // Mirrors around the middle, so x becomes size.X - x. It has to come before any drawing,
        // since the code below knows only the left half.
        if (IsRight)
        {
            canvas.Scale(-1, 1, size.X / 2, 0);
        }

        // The outline starts beyond the upper left corner, runs down the free edge and closes
        // along the left, outside the picture by Bleed, so that no border of the cloth shows
        // there.
        using var cloth = Shapes.Build(path =>
        {
            path.MoveTo(-Bleed, -Bleed);
            FollowEdge(path, size, 0);
            path.LineTo(-Bleed, size.Y + Bleed);
            path.Close();
        });
        using (var shadow = Brush.Soft(Color.Hex("#140A3A").WithAlpha(0.6f), 12))
        {
            canvas.DrawPath(cloth, shadow, 10, 8);
        }

        // The clip cuts the fold strips, which are drawn too wide, to the cloth. It is lifted
        // again before the hem and the rope, because both reach over the edge.
        canvas.Save();
        canvas.ClipPath(cloth, SKClipOperation.Intersect, antialias: true);
        PaintFolds(canvas, size);
        // Darkens the cloth over its height. The stops around Rope, at 0.54, 0.66 and 0.74, make a
        // narrow dark band where the cloth is tied, and they move with Rope.
        using (var shade = Brush.Fill(Brush.Down(
            0,
            size.Y,
            (0, Depth.WithAlpha(0.3f)),
            (0.25f, Depth.WithAlpha(0)),
            (Rope - 0.12f, Depth.WithAlpha(0)),
            (Rope, Depth.WithAlpha(0.62f)),
            (Rope + 0.08f, Depth.WithAlpha(0.1f)),
            (1, Depth.WithAlpha(0.6f)))))
        {
            canvas.DrawRect(-Bleed, -Bleed, size.X + 2 * Bleed, size.Y + 2 * Bleed, shade);
        }

        canvas.Restore();
        PaintHem(canvas, size);
        PaintRope(canvas, size);
    }

    /// <summary>How wide the cloth is there: gathered at the rope, and open again below it.</summary>
    private static float GetWidth(Vector2 size, float y)
    {
        // Heights in the bleed are clamped: above the top the cloth keeps its full width, below
        // the bottom its last one. For a width of 100 it is 100 at the top, 48 at the rope and 70
        // at the bottom. Both formulas give 0.48 at the rope, so the edge has no step there.
        var share = Math.Clamp(y / size.Y, 0, 1);
        return size.X * (share < Rope ? 1 - 0.52f * MathF.Pow(share / Rope, 2.2f) : 0.48f + 0.22f * MathF.Sin((share - Rope) / (1 - Rope) * MathF.PI / 2));
    }

    private static void FollowEdge(SKPathBuilder path, Vector2 size, float inside)
    {
        // Only adds lines, so the path needs a starting point first. The 40 matches Bleed and has
        // to change with it.
        for (var y = -40f; y <= size.Y + 40; y += 8)
        {
            path.LineTo(GetWidth(size, y) - inside, y);
        }
    }

    /// <summary>One row of tones, drawn as wide as the cloth is at each height.</summary>
    private void PaintFolds(SKCanvas canvas, Vector2 size)
    {
        // Gives 61 stops from 0 to 1, twelve steps to a fold. The remainder starts the place at 0
        // again for each fold, so the folds meet in their darkest tone.
        var tones = Enumerable.Range(0, Folds * TonesOfFold + 1).Select(i => (i / (float)(Folds * TonesOfFold), GetTone(i / (float)TonesOfFold % 1))).ToArray();
        using var folds = Brush.Fill(Brush.Along(new(0, 0), new(1, 0), tones));
        for (var y = -Bleed; y < size.Y + Bleed; y += Band)
        {
            canvas.Save();
            canvas.Translate(-30, 0);
            // The gradient is one unit wide and is stretched for each strip from -30 to the edge
            // of the cloth, so folds narrow towards the rope. The width is taken at the middle of
            // the strip. Strips are 0.5 higher than their step, so that they overlap and leave no
            // seams.
            canvas.Scale(GetWidth(size, y + Band / 2) + 30, 1);
            canvas.DrawRect(-0.2f, y, 1.4f, Band + 0.5f, folds);
            canvas.Restore();
        }
    }

    /// <param name="place">Across the fold, from 0 to 1. Light comes from the upper left on both sides.</param>
    private Color GetTone(float place)
    {
        // Dark at the border of a fold, full velvet at its middle. The place stays below 1, so the
        // sine isn't negative and the power is defined.
        var light = MathF.Pow(MathF.Sin(place * MathF.PI), 1.4f);
        // The right half is mirrored as a whole, so its glint sits at 1 - 0.38 = 0.62 and lands on
        // the same side of the fold on screen.
        var glint = MathF.Exp(-MathF.Pow((place - (IsRight ? 0.62f : 0.38f)) / 0.13f, 2));
        return Color.Lerp(Color.Lerp(Depth, Velvet, light), Shine, glint * 0.4f);
    }

    private static void PaintHem(SKCanvas canvas, Vector2 size)
    {
        using var hem = Shapes.Build(path =>
        {
            path.MoveTo(GetWidth(size, 0) - 5, -40);
            FollowEdge(path, size, 5);
        });
        using (var dark = Brush.Line(DarkGold, 11))
        {
            canvas.DrawPath(hem, dark);
        }

        using var gold = Brush.Line(Gold, 6);
        canvas.DrawPath(hem, gold);
    }

    private static void PaintRope(SKCanvas canvas, Vector2 size)
    {
        // Takes the width at the rope's own height, so the rope ends 3 beyond the gathered edge
        // whatever the size.
        var (y, end) = (size.Y * Rope, GetWidth(size, size.Y * Rope));
        using var rope = Shapes.Build(path =>
        {
            path.MoveTo(-20, y - 26);
            path.QuadTo(end * 0.6f, y + 18, end + 3, y - 6);
        });
        using (var shadow = Brush.SoftLine(Color.Hex("#3A0420").WithAlpha(0.7f), 20, 4))
        {
            canvas.DrawPath(rope, shadow, 3, 8);
        }

        using (var dark = Brush.Line(DarkGold, 20))
        {
            canvas.DrawPath(rope, dark);
        }

        using (var gold = Brush.Line(Color.Hex("#FFC93A"), 15))
        {
            canvas.DrawPath(rope, gold);
        }

        using var twist = Brush.Line(Color.Hex("#FFF0A8"), 7);
        twist.StrokeCap = SKStrokeCap.Butt;
        twist.PathEffect = SKPathEffect.CreateDash([5, 8], 0);
        canvas.DrawPath(rope, twist);
    }
}
