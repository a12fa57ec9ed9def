using System.Numerics;

namespace Rackmoor;

/// <summary>What one has seen at the beach and in the laboratory.</summary>
internal static partial class CuePatterns
{
    /// <summary>Bright strips from end to end, as on a ball of air.</summary>
    private static void Panels(CueSkin skin, float length, CueColors c)
    {
        Color[] strips = [c.Inlay, Color.White, c.Metal, Color.White, c.Sleeve, Color.White];
        const float Wide = 17;
        var twist = length * 0.34f;
        for (var i = -6; i < 9; i++)
        {
            var y = i * Wide;
            using var strip = Shapes.Polygon(new(-1, y), new(-1, y + Wide), new(length + 1, y + Wide + twist), new(length + 1, y + twist));
            skin.Inlay(strip, strips[(i + 6) % strips.Length], Stuff.Lacquer with { Height = 0.45f + i % 2 * 0.06f }, 1, 0.3f);
        }
    }

    /// <summary>They rise in a bright liquid.</summary>
    private static void Bubbles(CueSkin skin, float length, CueColors c)
    {
        using (var liquid = Brush.Fill(Brush.Along(Vector2.Zero, new(length, 0), (0, c.Sleeve.Lighter(0.35f)), (0.3f, c.Sleeve), (1, c.Wrap.Lighter(0.1f)))))
        {
            skin.Colors.DrawRect(-1, -1, length + 2, High + 2, liquid);
        }

        var random = new Random(8);
        for (var i = 0; i < length / 2.6f; i++)
        {
            // The higher they are, the larger.
            var share = random.NextSingle();
            var (centre, radius) = (new Vector2(share * length, random.NextSingle() * High), 1.6f + (1 - share) * 7.5f * random.NextSingle());
            skin.Dome(centre, radius, Color.Lerp(c.Sleeve, c.Inlay, 0.45f + 0.4f * random.NextSingle()), Stuff.Lacquer, 0.9f);
            using var glint = Brush.Fill(Color.White.WithAlpha(0.85f));
            skin.Colors.DrawCircle(centre.X - radius * 0.3f, centre.Y - radius * 0.35f, radius * 0.24f, glint);
        }
    }
}
