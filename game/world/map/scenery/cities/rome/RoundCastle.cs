using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>An emperor's tomb that became a castle: a wide drum with battlements, and a smaller one on it.</summary>
internal static class RoundCastle
{
    private static readonly Color Stone = Color.Hex("#F0B878");
    private static readonly Color Cream = Color.Hex("#FFF0CE");

    public static void Paint(SKCanvas canvas, Vector2 foot, float unit)
    {
        var solid = SolidPainter.InEvening(canvas, foot, unit);
        solid.Shadow(-3.4f, -3, 5.6f, 3.9f, 0.35f, 0.5f);
        solid.Box(-3.7f, -3.7f, 3.7f, 3.7f, 0, 0.9f, Stone, (wall, width, height, isSunny) =>
        {
            wall.Panel(0, 0, width, 0.12f, isSunny ? Cream : solid.Shade(Cream));
            wall.Archway(width / 2 - 0.5f, 0.2f, 1, height, isSunny ? Color.Hex("#8C3F2E") : Color.Hex("#5A2A4C"));
        }, Color.Hex("#E9D08C"));
        Drum(canvas, solid, 2.9f, 0.9f, 3.3f, 34);
        Drum(canvas, solid, 1.7f, 3.3f, 4.7f, 22);
        solid.Box(-0.62f, -0.62f, 0.62f, 0.62f, 4.7f, 5.6f, Cream, (wall, width, _, isSunny) =>
        {
            wall.Archway(0.2f, 0.25f, 0.32f, 0.6f, isSunny ? Color.Hex("#A2553A") : Color.Hex("#5A2A4C"));
            wall.Archway(width - 0.52f, 0.25f, 0.32f, 0.6f, isSunny ? Color.Hex("#A2553A") : Color.Hex("#5A2A4C"));
        });
        PaintAngel(canvas, solid.At(0, 0, 5.6f), unit);
    }

    private static void Drum(SKCanvas canvas, SolidPainter solid, float radius, float low, float high, int bays)
    {
        RoundPainter.Wall(canvas, solid, Vector2.Zero, radius, radius, low, high, bays, Stone, (bay, width, height, sun, number) =>
        {
            bay.Panel(0, 0.34f, width + 0.04f, 0.12f, EveningLight.Mix(sun, "#C9A0B4", "#FFF4D6"));
            if (number % 2 == 0)
            {
                bay.DeepArchway(width * 0.24f, 0.66f, width * 0.52f, Math.Min(0.8f, height - 0.8f), sun);
            }
        });
        RoundPainter.Disc(canvas, solid, 0, 0, high, radius, radius, Cream, Color.Hex("#D9A87C"));
        RoundPainter.Disc(canvas, solid, 0, 0, high, radius - 0.22f, radius - 0.22f, Color.Hex("#C98F62"), Color.Hex("#EBC08A"));
        // Battlements stand on the rim.
        for (var i = 0; i < bays; i += 2)
        {
            var place = RoundPainter.On(i * MathF.Tau / bays, radius - 0.12f, radius - 0.12f);
            solid.Box(place.X - 0.12f, place.Y - 0.12f, place.X + 0.12f, place.Y + 0.12f, high, high + 0.28f, Stone, null, Cream);
        }
    }

    private static void PaintAngel(SKCanvas canvas, Vector2 foot, float unit)
    {
        canvas.Save();
        canvas.Translate(foot.X, foot.Y);
        canvas.Scale(unit);
        using var gold = Brush.Fill(Brush.Along(
            new(-0.5f, 0), new(0.5f, 0), (0, Color.Hex("#FFF3B0")), (0.5f, Color.Hex("#FFC233")), (1, Color.Hex("#B0623A"))));
        foreach (var side in new[] { -1f, 1 })
        {
            using var wing = Shapes.Polygon(new(side * 0.08f, -0.75f), new(side * 0.62f, -1.25f), new(side * 0.5f, -0.6f), new(side * 0.1f, -0.4f));
            canvas.DrawPath(wing, gold);
        }

        using var robe = Shapes.Polygon(new(-0.12f, -0.95f), new(0.12f, -0.95f), new(0.26f, 0.05f), new(-0.26f, 0.05f));
        canvas.DrawPath(robe, gold);
        canvas.DrawCircle(0, -1.08f, 0.14f, gold);
        canvas.Restore();
    }
}
