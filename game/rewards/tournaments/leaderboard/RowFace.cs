/*
 * Paints a leaderboard row's tile at whatever size it is given. The player's own row uses the
 * shared gold Own; Of mixes the others from the tournament's tone, paler for the best places.
 * Paint lays its layers from back to front: glow or shadow, thick lower edge, face, then the shine
 * along the rim.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The sheet of a row on the leaderboard: thick like a tile, with a lit upper edge.</summary>
internal sealed record RowFace(Color Upper, Color Lower, Color Edge, bool Glows = false) : Picture
{
    /// <summary>The player's own.</summary>
    public static readonly RowFace Own = new(Color.Hex("#FFF3B0"), Color.Hex("#FFCB3D"), Color.Hex("#D98A0C"), Glows: true);

    private const float Radius = 22;

    /// <summary>
    /// The glow starts 7 outside the row and is blurred beyond that, so the picture needs room
    /// around its size.
    /// </summary>
    public override float Bleed => 30;

    /// <param name="tone">Of the tournament.</param>
    /// <param name="hasMedal">One of the best.</param>
    public static RowFace Of(Color tone, bool hasMedal) => hasMedal
        ? new(Color.White, tone.Lighter(0.93f), tone.Lighter(0.66f))
        : new(tone.Lighter(0.82f), tone.Lighter(0.74f), tone.Lighter(0.5f));

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var whole = new SKRect(0, 0, size.X, size.Y);
        if (Glows)
        {
            canvas.DrawRound(whole.Shrink(-7), Radius + 7, Brush.Soft(Color.Hex("#FFB81E").WithAlpha(0.85f), 9));
            canvas.DrawRound(whole.Shrink(-3), Radius + 3, Brush.Soft(Color.Hex("#FFB81E").WithAlpha(0.9f), 4));
        }
        else
        {
            canvas.DrawRound(whole.Lower(4), Radius, Brush.Soft(Color.Hex("#2A1F66").WithAlpha(0.2f), 3));
        }

        // Reaches 4 lower than the face painted over it, and that strip is what looks like the
        // tile's thickness.
        canvas.DrawRound(new(0, 0, size.X, size.Y + 4), Radius, Brush.Fill(Edge));
        canvas.DrawRound(whole, Radius, Brush.Fill(Brush.Down(0, size.Y, (0, Upper), (1, Lower))));
        canvas.DrawRound(whole.Shrink(1), Radius - 1, Brush.Line(Brush.Down(0, size.Y, (0, Color.White.WithAlpha(0.95f)), (0.5f, Color.White.WithAlpha(0.1f))), 2));
    }
}
