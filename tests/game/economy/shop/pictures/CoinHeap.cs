/*
 * Paints piles of coins, each coin drawn by CoinStamp. PaintStack makes a single column, while
 * Paint spreads coins over the rings of a cone, fills its inside through PaintGaps and then draws
 * them by depth. Both take chance from a seeded generator, so the same arguments give the same
 * picture, and adding or moving a random call changes it.
 */
using System.Numerics;
using Rackmoor;
using SkiaSharp;

namespace Tests.Game.Economy;

/// <summary>Coins on top of each other.</summary>
internal static class CoinHeap
{
    public static void PaintStack(SKCanvas canvas, Vector2 foot, float coin, int count, int seed)
    {
        var random = new Random(seed);
        for (var i = 0; i < count; i++)
        {
            // Each coin lies 0.145 of its width above the last and up to 0.045 to either side:
            // 14.5 and 4.5 for a coin of 100.
            CoinStamp.Lie(canvas, foot + new Vector2((random.NextSingle() - 0.5f) * coin * 0.09f, -i * coin * 0.145f), coin);
        }
    }

    /// <summary>A cone, painted from the back to the front.</summary>
    /// <param name="canvas">Where to paint.</param>
    /// <param name="foot">The middle of its ground.</param>
    /// <param name="radius">Of its ground.</param>
    /// <param name="height">Of its top.</param>
    /// <param name="coin">How wide a coin is.</param>
    /// <param name="seed">Chooses how they lie.</param>
    /// <param name="roundness">Above 1 its slope bulges.</param>
    public static void Paint(SKCanvas canvas, Vector2 foot, float radius, float height, float coin, int seed, float roundness)
    {
        var random = new Random(seed);
        var coins = new List<(float Depth, Vector2 At, float Angle)>();
        // Runs a little below zero so that the top gets its coin. With radius 100 and coin 50 the
        // rings are 100, 82, 64, 46, 28, 10 and -8, and the last is raised to 0.
        for (var r = radius; r > -coin * 0.2f; r -= coin * 0.36f)
        {
            var ring = Math.Max(r, 0);
            // One coin for each half width of the circumference, so neighbours overlap: 25 at
            // radius 100 with coin 50. Ring 0 would give none, hence the minimum of 1.
            var count = Math.Max(1, (int)(MathF.Tau * ring / (coin * 0.5f)));
            var turn = random.NextSingle();
            for (var i = 0; i < count; i++)
            {
                var (sin, cos) = MathF.SinCos(MathF.Tau * (i + turn + random.NextSingle() * 0.4f) / count);
                // Zero at the rim and the full height in the middle. Halfway in, roundness 1 gives
                // half the height and roundness 2 three quarters.
                var up = height * (1 - MathF.Pow(ring / radius, roundness)) + random.NextSingle() * coin * 0.07f;
                var lean = cos * ring / radius * 26 + (random.NextSingle() - 0.5f) * 34;
                var off = new Vector2(random.NextSingle() - 0.5f, random.NextSingle() - 0.5f) * coin * 0.22f;
                // The ground circle is flattened to 0.4, as if seen from above at a slant. Depth
                // grows towards the viewer, so sorting by it lets front coins cover those behind.
                coins.Add((sin * ring + random.NextSingle(), foot + off + new Vector2(cos * ring, sin * ring * 0.4f - up), lean));
            }
        }

        // Has to come before the coins, or it would cover them.
        PaintGaps(canvas, foot, radius, height, coin, roundness);
        foreach (var (_, at, angle) in coins.OrderBy(entry => entry.Depth))
        {
            CoinStamp.Lie(canvas, at, coin, angle);
        }
    }

    /// <summary>Gold in the shade between the coins.</summary>
    private static void PaintGaps(SKCanvas canvas, Vector2 foot, float radius, float height, float coin, float roundness)
    {
        using var core = Shapes.Build(path =>
        {
            path.MoveTo(foot.X - radius * 0.9f, foot.Y + coin * 0.1f);
            // The limit lies just above 0.9, because repeated steps of 0.1 do not add up exactly
            // and the last point could be missed.
            for (var x = -0.9f; x <= 0.91f; x += 0.1f)
            {
                // The same slope as in Paint, but only out to 0.9 of the radius, so the core stays
                // behind the coins at the rim.
                path.LineTo(foot.X + x * radius, foot.Y - height * (1 - MathF.Pow(Math.Abs(x), roundness)));
            }

            path.LineTo(foot.X + radius * 0.5f, foot.Y + radius * 0.34f);
            path.LineTo(foot.X - radius * 0.5f, foot.Y + radius * 0.34f);
            path.Close();
        });
        using var shade = Brush.Fill(Color.Hex("#B4640C"));
        canvas.DrawPath(core, shade);
    }
}
