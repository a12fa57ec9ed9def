/*
 * Paints a star with 14 points in layers: a shadow, a golden fill and a light rim, all from one
 * rounded path.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A golden star with many points, behind a number that deserves one.</summary>
public sealed record StarBurst : Picture
{
    private const int Points = 14;

    /// <summary>
    /// The points reach the edge of the size, so the shadow, 5 lower and soft, falls outside it.
    /// </summary>
    public override float Bleed => 10;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var radius = size.X / 2;
        var corners = new Vector2[2 * Points];
        for (var i = 0; i < corners.Length; i++)
        {
            // The 28 corners lie about 12.9 degrees apart; even ones are points at the full
            // radius, odd ones notches at 0.82 of it.
            var (sin, cos) = MathF.SinCos(MathF.PI * i / Points);
            corners[i] = size / 2 + new Vector2(cos, sin) * (i % 2 == 0 ? radius : radius * 0.82f);
        }

        using var star = Shapes.Rounded(radius * 0.08f, corners);
        using (var shadow = Brush.Soft(Color.Black.WithAlpha(0.4f), 5))
        {
            canvas.DrawPath(star, shadow, 0, 5);
        }

        using (var gold = Brush.Fill(Brush.Down(0, size.Y, (0, Color.Hex("#FFE45C")), (0.5f, Color.Hex("#FFB21E")), (1, Color.Hex("#F07A0A")))))
        {
            canvas.DrawPath(star, gold);
        }

        using var rim = Brush.Line(Color.Hex("#FFF6C8"), radius * 0.05f);
        canvas.DrawPath(star, rim);
    }
}
