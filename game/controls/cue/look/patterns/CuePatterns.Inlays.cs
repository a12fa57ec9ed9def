using System.Numerics;

namespace Rackmoor;

/// <summary>What a cue maker sets into the wood.</summary>
internal static partial class CuePatterns
{
    private static void Diamonds(CueSkin skin, float length, CueColors c)
    {
        var count = Math.Max(1, (int)MathF.Round(length / 56));
        var step = length / count;
        for (var i = 0; i < count; i++)
        {
            var x = (i + 0.5f) * step;
            Set(x, 50, step * 0.44f, 21, c.Inlay);
            Set(x, 50, step * 0.24f, 11, c.Sleeve.Lighter(0.12f));
            Set(x, 50, step * 0.10f, 4.5f, c.Metal);
        }

        for (var i = 0; i <= count; i++)
        {
            foreach (var y in new[] { 14f, 86f })
            {
                Set(i * step, y, step * 0.26f, 10, c.Metal);
            }
        }

        void Set(float x, float y, float halfLength, float halfHeight, Color color)
        {
            using var shape = Diamond(x, y, halfLength, halfHeight);
            skin.Inlay(shape, color, color == c.Metal ? Stuff.Brass : Stuff.Inlay, 2.2f);
        }
    }

    private static void Rings(CueSkin skin, float length, CueColors c)
    {
        var groups = Math.Max(1, (int)MathF.Round(length / 62));
        var step = length / groups;
        for (var i = 0; i < groups; i++)
        {
            var x = i * step;
            skin.Ring(x + step * 0.10f, x + step * 0.20f, c.Inlay, Stuff.Brass);
            skin.Ring(x + step * 0.24f, x + step * 0.70f, i % 2 == 0 ? c.Metal : c.Metal.Shade(0, 1.1f, 0.82f), Stuff.Brass);
            skin.Ring(x + step * 0.74f, x + step * 0.84f, c.Inlay, Stuff.Brass);
            for (var k = 0; k < 7; k++)
            {
                skin.Dome(new(x + step * 0.47f, 2 + k * 16), step * 0.085f, c.Sleeve, Stuff.Lacquer, 0.3f);
            }
        }
    }

    private static void Checks(CueSkin skin, float length, CueColors c)
    {
        var count = Math.Max(2, (int)MathF.Round(length / 32));
        var (wide, tall) = (length / count, 25f);
        for (var i = 0; i <= count * 2; i++)
        {
            for (var k = -1; k <= 9; k++)
            {
                if (((i + k) & 1) != 0)
                {
                    continue;
                }

                var (x, y) = (i * wide / 2, k * tall / 2);
                using var patch = Shapes.Polygon(new(x - wide / 2, y), new(x, y - tall / 2), new(x + wide / 2, y), new(x, y + tall / 2));
                var color = (k & 3) switch { 0 => c.Inlay, 2 => c.Metal, _ => (i & 2) == 0 ? c.Sleeve : c.Sleeve.Shade(0, 1.1f, 0.6f) };
                skin.Inlay(patch, color, Stuff.Lacquer with { Height = (k & 1) == 0 ? 0.62f : 0.45f }, 1.6f, 0.6f);
            }
        }

        for (var i = 0; i <= count; i++)
        {
            for (var k = 0; k <= 3; k++)
            {
                skin.Dome(new((i + 0.5f) * wide, (k + 0.5f) * tall), 2.7f, c.Inlay.Lighter(0.35f), Stuff.Inlay);
            }
        }
    }

    private static void Dots(CueSkin skin, float length, CueColors c)
    {
        var count = Math.Max(1, (int)MathF.Round(length / 27));
        var step = length / count;
        for (var i = 0; i <= count * 2; i++)
        {
            for (var k = -1; k <= 4; k++)
            {
                var centre = new Vector2(i * step / 2, (k + (i & 1) * 0.5f) * 25 + 12.5f);
                var big = (i & 1) == 0;
                if (big)
                {
                    skin.Dome(centre, 9.6f, c.Metal, Stuff.Brass, 0.5f);
                    skin.Dome(centre, 6.4f, c.Inlay, Stuff.Inlay with { Metal = 0.5f, Height = 0.45f }, -0.25f);
                    using var star = Shapes.Star(centre, 4.6f, 0.5f, 0.5f);
                    skin.Fill(star, c.Metal.Shade(-8, 1.1f, 0.7f), Stuff.Brass);
                }
                else
                {
                    skin.Dome(centre, 3.1f, c.Metal, Stuff.Brass, 0.5f);
                }
            }
        }
    }
}
