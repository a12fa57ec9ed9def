using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The piece of a cord that one card hangs on. It sags between the pegs, so that the pieces make one cord.</summary>
internal sealed record Cord : Picture
{
    private const float Sag = 13;

    public override float Bleed => 30;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        using var rope = Shapes.Build(path =>
        {
            path.MoveTo(-1, Sag);
            path.QuadTo(size.X * 0.25f, Sag, size.X / 2, 0);
            path.QuadTo(size.X * 0.75f, Sag, size.X + 1, Sag);
        });
        canvas.ClipRect(new(0, -Bleed, size.X, size.Y + Bleed));
        using (var shadow = Brush.SoftLine(Color.Hex("#0A1F66").WithAlpha(0.45f), 6, 3))
        {
            canvas.DrawPath(rope, shadow, 4, 9);
        }

        foreach (var (color, width) in new[] { ("#B9743A", 7), ("#FFE0A6", 4) })
        {
            using var strand = Brush.Line(Color.Hex(color), width);
            canvas.DrawPath(rope, strand);
        }

        using var twist = Brush.Line(Color.Hex("#C98A4B"), 4);
        using var dashes = SKPathEffect.CreateDash([2, 7], 0);
        (twist.StrokeCap, twist.PathEffect) = (SKStrokeCap.Butt, dashes);
        canvas.DrawPath(rope, twist);
    }
}

/// <summary>A wooden peg with a spring of metal.</summary>
internal sealed record Peg(Color Color) : Picture
{
    public override float Bleed => 10;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        using (var shadow = Brush.Soft(Color.Hex("#0A1F66").WithAlpha(0.5f), 3))
        {
            canvas.DrawRoundRect(3, 6, size.X, size.Y, 5, 5, shadow);
        }

        using (var wood = Brush.Fill(Brush.Along(default, new(size.X, 0), (0, Color.Lighter(0.45f)), (0.35f, Color), (1, Color.Shade(-8, 1, 0.62f)))))
        {
            canvas.DrawRoundRect(0, 0, size.X, size.Y, 5, 5, wood);
        }

        var (middle, reach) = (size.Y * 0.47f, size.X * 0.18f);
        using var spring = Brush.Fill(Brush.Down(middle - 5, middle + 5, (0, Color.White), (1, Color.Hex("#8C9CC0"))));
        canvas.DrawRoundRect(-reach, middle - 5, size.X + 2 * reach, 10, 4, 4, spring);
    }
}
