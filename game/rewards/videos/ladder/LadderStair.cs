/*
 * Draws a stair in layers that rely on their order: soft shadow, front, side light, the shade
 * under the tread, and the tread last. Four colours make up a look, and the three ready looks
 * differ in nothing else. Ink isn't used in painting; the step takes it for the style of its
 * texts.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>One stair of the ladder: a lit tread, on which the prize stands, and a glossy front.</summary>
public sealed record LadderStair(Color Tread, Color Front, Color Low, Color Ink) : Picture
{
    /// <summary>Of the tread.</summary>
    public const float Depth = 40;

    public static readonly LadderStair Done = new(Color.Hex("#7FE3B0"), Color.Hex("#35B978"), Color.Hex("#15804F"), Color.Hex("#0C5A37"));

    public static readonly LadderStair Current = new(Color.Hex("#FFE680"), Color.Hex("#FFB51E"), Color.Hex("#E87E0A"), Color.Hex("#8A3D04"));

    public static readonly LadderStair Later = new(Color.Hex("#B9B4FF"), Color.Hex("#7E74EC"), Color.Hex("#4A3DBE"), Color.Hex("#2B1F86"));

    private const float Radius = 20;

    /// <summary>
    /// Paint goes beyond its size: the tread sticks out 5 on either side, and the blurred shadow
    /// lies 8 to the right.
    /// </summary>
    public override float Bleed => 40;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        // Its round corners end at 24, so the tread, 40 deep, hides them.
        var front = new SKRect(0, 4, size.X, size.Y);
        canvas.DrawRound(new(8, 12, size.X + 8, size.Y), Radius, Brush.Soft(Color.Hex("#0B2A6B").WithAlpha(0.45f), 12));
        canvas.DrawRound(front, Radius, Brush.Fill(Brush.Down(0, size.Y, (0, Front), (0.35f, Color.Lerp(Front, Low, 0.35f)), (1, Low))));

        // The right side turns away from the lamp, and the tread throws a shadow.
        var dark = Low.Shade(0, 1, 0.5f);
        canvas.DrawRound(front, Radius, Brush.Fill(Brush.Along(Vector2.Zero, new(size.X, 0), (0, Color.White.WithAlpha(0.26f)), (0.07f, Color.White.WithAlpha(0)), (0.9f, dark.WithAlpha(0)), (1, dark.WithAlpha(0.45f)))));
        using (var under = Brush.Fill(Brush.Down(Depth, Depth + 22, (0, dark.WithAlpha(0.55f)), (1, dark.WithAlpha(0)))))
        {
            canvas.DrawRect(0, Depth, size.X, 22, under);
        }

        var tread = new SKRect(-5, 0, size.X + 5, Depth);
        // The tread's shape again, 6 lower and darker. What the tread leaves uncovered looks like
        // its thickness.
        canvas.DrawRound(tread.Lower(6), 17, Brush.Fill(Brush.Along(Vector2.Zero, new(size.X, 0), (0, Front.Lighter(0.25f)), (1, Low))));
        canvas.DrawRound(tread, 17, Brush.Fill(Brush.Along(Vector2.Zero, new(size.X, Depth), (0, Tread.Lighter(0.45f)), (0.5f, Tread), (1, Color.Lerp(Tread, Front, 0.5f)))));
        // Moved in by 1.5, with the radius cut from 17 to 15.5 to stay parallel to the tread's
        // edge.
        canvas.DrawRound(tread.Shrink(1.5f), 15.5f, Brush.Line(Brush.Down(0, Depth, (0, Color.White.WithAlpha(0.9f)), (1, Color.White.WithAlpha(0.1f))), 2));
    }
}
