using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Bits of coloured paper for great moments.</summary>
public static class Confetti
{
    private static readonly Gradient Colors = Either(Color.Hex("#FFCE2E"), Color.Hex("#FF4A62"), Color.Hex("#A95CFF"), Color.Hex("#3E9BFF"), Color.Hex("#4BD65A"), Color.Hex("#FF8FC8"));

    private static readonly Gradient Fading = new([new(Color.White, 0)], [new(1, 0.8f), new(0, 1)]);

    /// <summary>Shot up, and falling down again.</summary>
    public static readonly ParticleEffect Burst = new()
    {
        Picture = new Paper(),
        Burst = 130,
        Area = new(420, 10),
        Life = new(3, 4.6f),
        Direction = new(25, 155),
        Speed = new(900, 2500),
        Size = new(20, 36),
        Angle = new(0, 360),
        Spin = new(-220, 220),
        Flutter = 420,
        Gravity = new(0, -620),
        Drag = 2.3f,
        BirthColors = Colors,
        Colors = Fading,
    };

    /// <summary>It comes down slowly from above, as far as this to either side.</summary>
    public static ParticleEffect Rain(float reach, float rate) => new()
    {
        Picture = new Paper(),
        Rate = rate,
        Loops = true,
        Area = new(reach, 10),
        Life = new(4, 6),
        Direction = new(255, 285),
        Speed = new(110, 230),
        Size = new(17, 28),
        Angle = new(0, 360),
        Spin = new(-150, 150),
        Flutter = 300,
        BirthColors = Colors,
        Colors = Fading,
    };

    /// <summary>One of these, nothing between them.</summary>
    private static Gradient Either(params Color[] colors) =>
        new(colors.SelectMany((color, i) => new[] { new ColorKey(color, i / (float)colors.Length), new ColorKey(color, (i + 0.999f) / colors.Length) }), [new(1, 0)]);

    /// <summary>A strip, white for its colour to be laid over it; its foot lies in the shade.</summary>
    private sealed record Paper : Picture
    {
        public override void Paint(SKCanvas canvas, Vector2 size)
        {
            var (width, corner) = (size.Y * 0.58f, size.Y * 0.12f);
            using var sheet = Brush.Fill(Brush.Down(0, size.Y, (0, Color.White), (0.35f, Color.White), (1, new(0.72f, 0.72f, 0.76f))));
            canvas.DrawRoundRect((size.X - width) / 2, 0, width, size.Y, corner, corner, sheet);
        }
    }
}
