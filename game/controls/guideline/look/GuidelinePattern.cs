namespace Korvelin.Rackmoor.InGame;

/// <summary>The dashes that run along a glowing line.</summary>
internal static class GuidelinePattern
{
    private const int Length = 64;

    private static readonly PerGame<Texture2D> texture = new(Create);

    public static Texture2D Texture => texture.Value;

    private static Texture2D Create()
    {
        var pixels = new byte[Length * 4];
        for (var x = 0; x < Length; x++)
        {
            // Faint at the tail, full at the head.
            var wave = (x + 0.5f) / Length;
            pixels.AsSpan(x * 4, 4).Fill((byte)(255 * Math.Clamp(0.25f + wave, 0, 1)));
        }

        return new(Length, 1, pixels) { Repeats = true };
    }
}
