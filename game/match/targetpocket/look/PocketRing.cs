using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A ring of light around a pocket's hole, which is half as wide as the picture.</summary>
/// <param name="Width">Of the bright line, as a share of the hole's radius.</param>
/// <param name="Halo">How strongly it shines on what lies around it.</param>
public sealed record PocketRing(float Width, float Halo) : Picture
{
    public static readonly PocketRing Rim = new(0.14f, 1);
    public static readonly PocketRing Wave = new(0.07f, 0.4f);

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var hole = size.X / 4;
        canvas.Translate(size.X / 2, size.Y / 2);
        using (var halo = Brush.SoftLine(Color.Hex("#FFB21E").WithAlpha(0.65f * Halo), hole * 0.42f, hole * 0.2f))
        {
            canvas.DrawCircle(0, 0, hole * 1.02f, halo);
        }

        using (var glow = Brush.SoftLine(Color.Hex("#FFE27A"), hole * Width * 1.8f, hole * 0.06f))
        {
            canvas.DrawCircle(0, 0, hole, glow);
        }

        using var line = Brush.Line(Color.Hex("#FFFBE6"), hole * Width);
        canvas.DrawCircle(0, 0, hole, line);
    }
}
