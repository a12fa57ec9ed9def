/*
 * Supplies the particles that drift behind the shop, chosen by the name in a city's theme. ByName
 * holds the finished effects: Float gives most of them common values, and each entry overrides
 * what differs. Create puts the chosen effect on a node together with its graphic and ShopAirFill,
 * which runs the particle system ahead when it starts. The private pictures below draw single
 * particles at whatever size they are given.
 */
using System.Numerics;
using Rackmoor;
using SkiaSharp;

namespace Korvelin.Rackmoor.Shop;

/// <summary>What floats through a city's shop.</summary>
public static class ShopAir
{
    /// <summary>As the cities' files name them.</summary>
    public static IReadOnlyDictionary<string, ParticleEffect> ByName { get; } = new Dictionary<string, ParticleEffect>
    {
        ["petals"] = Float(new Petal(), new(14, 25)) with { Direction = new(205, 235), Speed = new(34, 70), Angle = new(0, 360), Spin = new(-70, 70) },
        ["bubbles"] = Float(new Bubble(), new(16, 44)) with { Direction = new(70, 110), Speed = new(22, 50) },
        ["confetti"] = Confetti.Rain(1150, 3.4f) with { Area = new(1150, 560), Speed = new(30, 70), Size = new(13, 22), Life = new(7, 11), Colors = Twinkle(1) },
        ["fireflies"] = Float(new Glow(Color.Hex("#FFE066")), new(26, 56)) with { Speed = new(8, 26), Colors = Twinkle(3) },
        ["stars"] = Float(new Twinkling(), new(10, 30)) with { Speed = new(1, 4), Colors = Twinkle(2) },
    };

    /// <summary>
    /// The name must be a key of ByName, in the same case: the lookup throws for an unknown one.
    /// ShopAirFill finds the particle system through this node, so the two must stay together.
    /// </summary>
    internal static SceneNode Create(string name) => new("Air", Place.Centre(10, 10))
    {
        new ParticleSystem { Effect = ByName[name] },
        new ParticleGraphic(),
        new ShopAirFill(),
    };

    /// <summary>All over the screen, and always about as many.</summary>
    private static ParticleEffect Float(Picture picture, FloatRange size) => new()
    {
        Picture = picture,
        Rate = 3.4f,
        Loops = true,
        Life = new(7, 11),
        Area = new(1150, 560),
        Size = size,
        Colors = Twinkle(1),
    };

    /// <summary>Comes and goes, so many times in a life.</summary>
    private static Gradient Twinkle(int times)
    {
        // Each key is an alpha and its moment in the life, from 0 to 1. Twinkle(2) gives alpha 0
        // at 0, 1 at 0.25, 0.25 at 0.5, 1 at 0.75 and 0 at 1.
        var keys = new List<AlphaKey>();
        for (var i = 0; i < times; i++)
        {
            // Only the first rise starts from nothing. Between two peaks the alpha falls just to
            // 0.25, so the particle dims without vanishing.
            keys.AddRange([new(i == 0 ? 0 : 0.25f, (float)i / times), new(1, (i + 0.5f) / times)]);
        }

        // The closing key brings the alpha to 0 at the end of the life, so that no particle
        // disappears abruptly.
        return new([new(Color.White, 0)], [.. keys, new(0, 1)]);
    }

    private sealed record Petal : Picture
    {
        public override void Paint(SKCanvas canvas, Vector2 size)
        {
            // The path is drawn around the origin in a box of 24, so the origin moves to the
            // middle first; after scaling, the same shift would be scaled too. A size of 48
            // doubles the petal.
            canvas.Translate(size.X / 2, size.Y / 2);
            canvas.Scale(size.X / 24);
            using var petal = SKPath.ParseSvgPathData("M0 -12 C9 -8 10 4 2 11 L0 8 L-2 11 C-10 4 -9 -8 0 -12Z")!;
            // The gradient runs in the path's units, from its top at -12 to its lowest points at
            // 11, because the canvas is scaled already.
            using var pink = Brush.Fill(Brush.Down(-12, 11, (0, Color.Hex("#FFF0F4")), (1, Color.Hex("#FF9FBC"))));
            canvas.DrawPath(petal, pink);
        }
    }

    private sealed record Bubble : Picture
    {
        public override void Paint(SKCanvas canvas, Vector2 size)
        {
            var (centre, radius) = (size / 2, size.X / 2 - 1);
            // Nearly clear in the middle and whitest at the edge, which makes the disc look like a
            // hollow skin.
            using (var skin = Brush.Fill(Brush.Around(centre, radius, (0, Color.White.WithAlpha(0.04f)), (0.75f, Color.Hex("#D8F4FF").WithAlpha(0.16f)), (1, Color.White.WithAlpha(0.6f)))))
            {
                canvas.DrawCircle(centre.X, centre.Y, radius, skin);
            }

            using var shine = Brush.Fill(Color.White.WithAlpha(0.85f));
            canvas.DrawOval(size.X * 0.33f, size.Y * 0.3f, size.X * 0.1f, size.Y * 0.07f, shine);
        }
    }

    private sealed record Glow(Color Color) : Picture
    {
        public override void Paint(SKCanvas canvas, Vector2 size)
        {
            // The light reaches alpha 0 just at the circle's radius, so no hard edge shows.
            using var light = Brush.Fill(Brush.Around(size / 2, size.X / 2, (0, Color.Hex("#FFFBD8")), (0.16f, Color.WithAlpha(0.75f)), (1, Color.WithAlpha(0))));
            canvas.DrawCircle(size.X / 2, size.Y / 2, size.X / 2, light);
        }
    }

    private sealed record Twinkling : Picture
    {
        public override void Paint(SKCanvas canvas, Vector2 size)
        {
            using var star = Shapes.Spark(size / 2, size.X / 2);
            using var white = Brush.Fill(Color.White);
            canvas.DrawPath(star, white);
        }
    }
}

/// <summary>The air is full already when the shop opens.</summary>
internal sealed class ShopAirFill : SceneComponent
{
    /// <summary>
    /// Lives last from 7 to 11, so after 9 some of the first particles have gone while others still
    /// float, and the air is as mixed as later on.
    /// </summary>
    protected override void OnStart() => GetComponent<ParticleSystem>()!.Simulate(9);
}
