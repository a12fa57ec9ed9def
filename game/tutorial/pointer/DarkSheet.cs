using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Dusk over everything, with a soft hole.</summary>
/// <param name="Hole">From the upper left corner; none when it is empty.</param>
/// <param name="Darkness">From 0 to 1.</param>
public sealed record DarkSheet(Rect Hole, float Darkness = 0.6f) : Picture
{
    private const float Softness = 9;
    private const float Roundness = 30;

    /// <summary>As large as the window. It is there before the step has faded in.</summary>
    public override bool IsSlow => true;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        canvas.Clear(Color.Hex("#0A1040").WithAlpha(Darkness).ToSkia());
        if (Hole.Width > 0)
        {
            using var hole = Brush.Soft(Color.White, Softness);
            hole.BlendMode = SKBlendMode.DstOut;
            canvas.DrawRoundRect(Hole.X, Hole.Y, Hole.Width, Hole.Height, Roundness, Roundness, hole);
        }
    }
}
