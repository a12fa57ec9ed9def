/*
 * Paints a round medal from back to front: soft shadow, golden disc, dark groove and a red face
 * lit from the upper left.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The red medal between two players who compare themselves.</summary>
internal sealed record VersusDisc : Picture
{
    /// <summary>
    /// Leaves room for the blurred shadow, which reaches beyond the size.
    /// </summary>
    public override float Bleed => 40;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var (centre, radius) = (size / 2, size.X / 2);
        using (var shadow = Brush.Soft(Color.Black.WithAlpha(0.5f), 9))
        {
            canvas.DrawCircle(centre.X, centre.Y + 9, radius, shadow);
        }

        using (var gold = Brush.Fill(Brush.Down(0, size.Y, (0, Color.Hex("#FFE77A")), (1, Color.Hex("#F08A0A")))))
        {
            canvas.DrawCircle(centre.X, centre.Y, radius, gold);
        }

        using (var groove = Brush.Fill(Color.Hex("#8E0C30")))
        {
            canvas.DrawCircle(centre.X, centre.Y + 1, radius * 0.83f, groove);
        }

        // At 108 by 108 the radius is 54, so the light sits at 37.8 across and 27 down.
        var light = centre - new Vector2(0.3f, 0.5f) * radius;
        using var face = Brush.Fill(Brush.Around(light, radius * 1.7f, (0, Color.Hex("#FF7F92")), (0.5f, Color.Hex("#F03E60")), (1, Color.Hex("#B4123A"))));
        canvas.DrawCircle(centre.X, centre.Y, radius * 0.81f, face);
    }
}
