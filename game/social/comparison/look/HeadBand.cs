using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The coloured head of a player's sheet, with rays behind his face.</summary>
/// <param name="Lit">Its colour around the face.</param>
/// <param name="Dark">Its colour far from it.</param>
/// <param name="Side">-1: the face is on the left; 1: on the right.</param>
internal sealed record HeadBand(Color Lit, Color Dark, int Side) : Picture
{
    private const float Radius = 22;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var whole = new SKRect(0, 0, size.X, size.Y);
        var face = size * new Vector2(0.5f + 0.324f * Side, 0.37f);
        canvas.Save();
        using (var shape = new SKRoundRect(whole, Radius))
        {
            canvas.ClipRoundRect(shape, antialias: true);
        }

        using (var ground = Brush.Fill(Brush.Around(face, size.X * 0.75f, (0, Lit), (1, Dark))))
        {
            canvas.DrawRect(whole, ground);
        }

        Sunburst.PaintRays(canvas, face, size.X * 0.6f, Color.White.WithAlpha(0.3f), Color.White.WithAlpha(0));
        canvas.Restore();
        using var edge = Brush.Line(Dark.Shade(0, 1, 0.8f), 2.5f);
        canvas.DrawRoundRect(whole.Shrink(1.2f), Radius - 1, Radius - 1, edge);
    }
}
