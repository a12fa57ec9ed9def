using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Dusk over everything, with soft holes.</summary>
/// <param name="Darkness">From 0 to 1.</param>
/// <param name="Holes">Leave light on what is spoken of.</param>
public sealed record DarkSheet(float Darkness = 0.6f, params SheetHole[] Holes) : Picture
{
    private const float Softness = 9;

    /// <summary>As large as the window. It is there before the step has faded in.</summary>
    public override bool IsSlow => true;

    public bool Equals(DarkSheet? other) => other is not null && Darkness == other.Darkness && Holes.AsSpan().SequenceEqual(other.Holes);

    public override int GetHashCode() => HashCode.Combine(Darkness, Holes.Length, Holes.FirstOrDefault());

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        canvas.Clear(Color.Hex("#0A1040").WithAlpha(Darkness).ToSkia());
        using var light = Brush.Soft(Color.White, Softness);
        light.BlendMode = SKBlendMode.DstOut;
        foreach (var (area, roundness) in Holes)
        {
            canvas.DrawRoundRect(area.X, area.Y, area.Width, area.Height, roundness, roundness, light);
        }
    }
}
