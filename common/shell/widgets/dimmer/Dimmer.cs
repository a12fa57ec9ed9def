using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Darkens everything behind a popup, and keeps the pointer off it.</summary>
public static class Dimmer
{
    /// <summary>Golden in the middle, for what was won.</summary>
    public static readonly Picture Golden = new Glow();

    public static SceneNode Create() => new("Dimmer", Place.Fill()) { new Image { Picture = new Dusk() } };

    private sealed record Glow : Picture
    {
        public override int Coarseness => 4;

        public override void Paint(SKCanvas canvas, Vector2 size)
        {
            using var light = Brush.Fill(Brush.Around(
                size * new Vector2(0.5f, 0.42f), size.Length() * 0.54f,
                (0, Color.Hex("#E08A24").WithAlpha(0.84f)), (0.38f, Color.Hex("#9A4A2C").WithAlpha(0.82f)), (0.70f, Color.Hex("#3A1C46").WithAlpha(0.80f)), (1, Color.Hex("#0A0A2A").WithAlpha(0.88f))));
            canvas.DrawRect(0, 0, size.X, size.Y, light);
        }
    }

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
