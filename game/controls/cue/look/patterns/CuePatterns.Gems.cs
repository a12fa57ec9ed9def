using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Cut stones, pearls and steel that lies well in the hand.</summary>
internal static partial class CuePatterns
{
    private static void Gems(CueSkin skin, float length, CueColors c)
    {
        var count = Math.Max(1, (int)MathF.Round(length / 40));
        var (wide, tall) = (length / count, 34f);
        for (var i = 0; i <= count * 2; i++)
        {
            for (var k = -1; k <= 3; k++)
            {
                Gem(new(i * wide / 2, (k + (i & 1) * 0.5f) * tall + 16), new(wide * 0.44f, tall * 0.44f));
            }
        }

        // Four facets around a flat table; the upper ones look into the light.
        void Gem(Vector2 at, Vector2 half)
        {
            using (var setting = Diamond(at.X, at.Y, half.X * 1.12f, half.Y * 1.12f))
            {
                skin.Inlay(setting, c.Metal, Stuff.Brass, 1.8f);
            }

            foreach (var (x, y, tone) in new[] { (-1, -1, 0.6f), (1, -1, 0.3f), (-1, 1, 0.05f), (1, 1, -0.3f) })
            {
                using var facet = Shapes.Polygon(at, at + new Vector2(half.X * x, 0), at + new Vector2(0, half.Y * y));
                skin.Fill(facet, tone > 0 ? Color.Lerp(c.Sleeve, c.Inlay, tone) : c.Sleeve.Darker(-tone), Stuff.Lacquer with { Height = 0.5f + tone * 0.3f });
            }

            using var table = Diamond(at.X, at.Y, half.X * 0.48f, half.Y * 0.48f);
            skin.Fill(table, Color.Lerp(c.Sleeve, c.Inlay, 0.38f), Stuff.Lacquer with { Height = 0.7f });
        }
    }

    private static void Pearls(CueSkin skin, float length, CueColors c)
    {
        var count = Math.Max(1, (int)MathF.Round(length / 22));
        var step = length / count;
        for (var i = 0; i <= count * 2; i++)
        {
            for (var k = -1; k <= 4; k++)
            {
                var centre = new Vector2(i * step / 2, (k + (i & 1) * 0.5f) * 25 + 12.5f);
                skin.Dome(centre, (i & 1) == 0 ? 7.4f : 4.2f, (i & 1) == 0 ? c.Inlay : c.Sleeve.Lighter(0.55f), Stuff.Lacquer, 0.85f);
            }
        }
    }

    /// <summary>Fields of tiny pyramids between rings.</summary>
    private static void Knurls(CueSkin skin, float length, CueColors c)
    {
        var fields = Math.Max(1, (int)MathF.Round(length / 50));
        var step = length / fields;
        const float Grain = 6.25f;
        for (var i = 0; i < fields; i++)
        {
            var (from, to) = (i * step + 7, (i + 1) * step - 7);
            skin.Fill(new SKRect(from, -1, to, High + 1), c.Wrap, Stuff.Lacquer);
            for (var x = from + Grain / 2; x < to; x += Grain / 2)
            {
                for (var y = (int)((x - from) / Grain * 2) % 2 * Grain / 2; y <= High; y += Grain)
                {
                    using var pyramid = Diamond(x, y, Grain * 0.42f, Grain * 0.42f);
                    skin.Fill(pyramid, c.Metal.Darker(0.18f), Stuff.Brass with { Metal = 0.6f });
                }
            }

            skin.Ring(i * step, i * step + 6, c.Metal, Stuff.Brass);
            skin.Ring((i + 1) * step - 6, (i + 1) * step, c.Metal, Stuff.Brass);
        }
    }

    private static SKPath Diamond(float x, float y, float halfLength, float halfHeight) =>
        Shapes.Polygon(new(x - halfLength, y), new(x, y - halfHeight), new(x + halfLength, y), new(x, y + halfHeight));
}
