using System.Numerics;
using Rackmoor;
using SkiaSharp;

namespace Tests.Game.Economy;

/// <summary>A fir under snow, with pool balls on its branches.</summary>
internal static class WinterTree
{
    private static readonly (float X, float Y, float Radius, string Color)[] Balls =
    [
        (37, 36, 4.6f, "#FFC21F"), (62, 34.5f, 4.6f, "#F0354F"),
        (27, 57, 5.4f, "#2F8BF5"), (50, 53.5f, 5.6f, "#F0354F"), (73, 56, 5.4f, "#FFC21F"),
        (20, 79, 6.2f, "#F0354F"), (41, 78, 6.2f, "#FFC21F"), (62, 79.5f, 6.2f, "#9B4DF0"), (81, 77, 6, "#2F8BF5"),
    ];

    public static readonly Relief Picture = new(
    [
        new ReliefLayer(canvas => CoinHolders.Box(canvas, 44, 82, 56, 97, 3, "#A8693A", "#5E3218"), 4) { Gloss = 0.2f },
        new ReliefLayer(PaintDrift, 8) { Gloss = 0.3f, Warmth = 0, Shadow = 0.3f },
        .. Tier(56, 91, 42),
        .. Tier(34, 68, 33),
        .. Tier(13, 46, 24),
        new ReliefLayer(canvas => PaintBalls(canvas, cord: true), 2) { Gloss = 0.6f, Shadow = 0.4f },
        new ReliefLayer(canvas => PaintBalls(canvas, cord: false), 6) { Height = 1, Gloss = 1, Warmth = 0.03f, Shadow = 0.6f },
        new ReliefLayer(PaintNumbers, 1) { Height = 0.3f, Gloss = 0.2f, Warmth = 0, Shadow = 0 },
        new ReliefLayer(PaintStar, 7) { Gloss = 0.9f, Shadow = 0.5f },
    ]);

    /// <summary>Branches with snow on them.</summary>
    private static ReliefLayer[] Tier(float top, float bottom, float reach) =>
    [
        new(canvas =>
        {
            using var branches = Shapes.Build(path => AddScallops(path, top, bottom, reach, 5, 5));
            CoinHolders.Fill(canvas, branches, "#4FE08A", "#0E7E56", top, bottom + 4);
        }, 8) { Gloss = 0.35f, Warmth = 0, Shadow = 0.55f },
        new(canvas =>
        {
            var height = bottom - top;
            using var snow = Shapes.Build(path => AddScallops(path, top - 1, top + height * 0.7f, reach * 0.74f, 5, 5.5f));
            CoinHolders.Fill(canvas, snow, "#FFFFFF", "#CFE2FF", top, top + height * 0.6f);
        }, 5) { Gloss = 0.3f, Warmth = 0, Shadow = 0.35f },
    ];

    /// <summary>A cone whose lower edge hangs in arcs.</summary>
    private static void AddScallops(SKPathBuilder path, float top, float bottom, float reach, int arcs, float depth)
    {
        path.MoveTo(50, top);
        path.QuadTo(50 + reach * 0.42f, top + (bottom - top) * 0.62f, 50 + reach, bottom);
        for (var i = 0; i < arcs; i++)
        {
            var (from, to) = (50 + reach - 2 * reach * i / arcs, 50 + reach - 2 * reach * (i + 1) / arcs);
            var sag = depth * (1 - MathF.Abs((from + to) / 2 - 50) / reach * 0.5f);
            path.QuadTo((from + to) / 2, bottom + 2 * sag, to, bottom);
        }

        path.QuadTo(50 - reach * 0.42f, top + (bottom - top) * 0.62f, 50, top);
        path.Close();
    }

    private static void PaintDrift(SKCanvas canvas)
    {
        using var snow = SKPath.ParseSvgPathData("M3 95 C4 89 18 88 28 90 C40 85 60 85 72 90 C84 87 97 90 97 95 C97 99 84 100 50 100 C16 100 3 99 3 95Z")!;
        CoinHolders.Fill(canvas, snow, "#FFFFFF", "#BFD6FF", 86, 100);
    }

    private static void PaintBalls(SKCanvas canvas, bool cord)
    {
        foreach (var (x, y, radius, color) in Balls)
        {
            using var paint = Brush.Fill(Color.Hex(cord ? "#FFD75A" : color));
            if (cord)
            {
                canvas.DrawRoundRect(x - 1.6f, y - radius - 2.2f, 3.2f, 4, 1, 1, paint);
            }
            else
            {
                canvas.DrawCircle(x, y, radius, paint);
            }
        }
    }

    private static void PaintNumbers(SKCanvas canvas)
    {
        using var white = Brush.Fill(Color.Hex("#FFFDF5"));
        foreach (var (x, y, radius, _) in Balls)
        {
            canvas.DrawCircle(x + radius * 0.12f, y + radius * 0.14f, radius * 0.38f, white);
        }
    }

    private static void PaintStar(SKCanvas canvas)
    {
        using var star = Shapes.Star(new Vector2(50, 12), 11, 0.56f, 2.5f);
        CoinHolders.Fill(canvas, star, "#FFE56A", "#F7A315", 1, 23);
    }
}
