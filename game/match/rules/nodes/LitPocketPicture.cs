using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A pocket that shines, on a bit of cloth.</summary>
public sealed record LitPocketPicture : Picture
{
    public override float Bleed => 10;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var (centre, radius) = (size / 2, size.Y / 2);
        using (var cloth = Brush.Fill(Brush.Around(centre, radius, (0, Color.Hex("#2FBF6B")), (1, Color.Hex("#14874A")))))
        {
            canvas.DrawCircle(centre.X, centre.Y, radius, cloth);
        }

        using (var light = Brush.Soft(Color.Hex("#FFF3A6"), 7))
        {
            canvas.DrawCircle(centre.X, centre.Y, radius * 0.68f, light);
        }

        using (var ring = Brush.Fill(Brush.Down(0, size.Y, (0, Color.Hex("#FFE77A")), (1, Color.Hex("#F79A0E")))))
        {
            canvas.DrawCircle(centre.X, centre.Y, radius * 0.66f, ring);
        }

        using var hole = Brush.Fill(Brush.Down(centre.Y - radius / 2, centre.Y + radius / 2, (0, Color.Hex("#05080F")), (1, Color.Hex("#2A3350"))));
        canvas.DrawCircle(centre.X, centre.Y, radius * 0.52f, hole);
    }
}
