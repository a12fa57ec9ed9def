/*
 * Paints a pocket in three layers, from back to front: a golden glow, the dark hole and the rim,
 * all sized from the picture's height.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A pocket with the golden light that it has on the table when it counts.</summary>
public sealed record LitPocketPicture : Picture
{
    /// <summary>
    /// At a height of 84 the hole's radius is 27.7 and the glow's 47.1, about 5 beyond the half
    /// height of 42.
    /// </summary>
    public override float Bleed => 10;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var (centre, hole) = (size / 2, size.Y * 0.33f);
        using (var light = Brush.Fill(Brush.Around(centre, hole * 1.7f, (0.5f, Color.Hex("#FFB21E")), (1, Color.Hex("#FFB21E").WithAlpha(0)))))
        {
            canvas.DrawCircle(centre.X, centre.Y, hole * 1.7f, light);
        }

        using (var dark = Brush.Fill(Brush.Down(centre.Y - hole, centre.Y + hole, (0, Color.Hex("#05060A")), (1, Color.Hex("#2B2624")))))
        {
            canvas.DrawCircle(centre.X, centre.Y, hole, dark);
        }

        // Moves the origin so that the rim's square, four hole radii wide, is centred on the
        // pocket.
        canvas.Translate(centre.X - 2 * hole, centre.Y - 2 * hole);
        PocketRing.Rim.Paint(canvas, new(4 * hole));
    }
}
