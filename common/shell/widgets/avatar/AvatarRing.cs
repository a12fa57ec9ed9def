/*
 * Paints three discs from back to front: a blurred shadow, the ring's gradient, and a sky that
 * leaves just the rim free.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The golden ring around a player's picture, with a bit of sky in it.</summary>
public sealed record AvatarRing(Color Upper, Color Lower) : Picture
{
    public static readonly AvatarRing Gold = new(Color.Hex("#FFE77A"), Color.Hex("#F79A0E"));

    public static readonly AvatarRing Silver = new(Color.Hex("#C9D8FF"), Color.Hex("#7C93D6"));

    /// <summary>Of other players.</summary>
    public static readonly AvatarRing White = new(Color.White, Color.Hex("#B4C2F2"));

    public override float Bleed => 24;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        // The radius comes from the height alone; the width only moves the centre.
        var (centre, radius) = (size / 2, size.Y / 2);
        using (var shadow = Brush.Soft(Color.Black.WithAlpha(0.4f), 6))
        {
            canvas.DrawCircle(centre.X, centre.Y + 5, radius, shadow);
        }

        using (var ring = Brush.Fill(Brush.Down(0, size.Y, (0, Upper), (1, Lower))))
        {
            canvas.DrawCircle(centre.X, centre.Y, radius, ring);
        }

        using var sky = Brush.Fill(Brush.Down(0, size.Y, (0, Color.Hex("#8FDBFF")), (1, Color.Hex("#2A7BE0"))));
        // At a height of 96 the radius is 48 and the sky's is 41, which leaves a rim about 7 wide.
        canvas.DrawCircle(centre.X, centre.Y, radius * 0.855f, sky);
    }
}
