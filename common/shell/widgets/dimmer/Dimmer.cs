using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Darkens everything behind a popup, and keeps the pointer off it.</summary>
public static class Dimmer
{
    public static SceneNode Create() => new("Dimmer", Place.Fill()) { new Image { Picture = new Dusk() } };

    /// <summary>A little lighter in the middle, where the popup lies.</summary>
    private sealed record Dusk : Picture
    {
        public override int Coarseness => 4;

        public override void Paint(SKCanvas canvas, Vector2 size)
        {
            using var dusk = Brush.Fill(Brush.Around(size / 2, size.Length() / 2, (0, Color.Hex("#0B1238").WithAlpha(0.6f)), (1, Color.Hex("#060A24").WithAlpha(0.85f))));
            canvas.DrawRect(0, 0, size.X, size.Y, dusk);
        }
    }
}
