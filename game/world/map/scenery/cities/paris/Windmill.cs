using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The red windmill over a dance hall.</summary>
internal static class Windmill
{
    private static readonly Color Red = Color.Hex("#E8384C");
    private static readonly Color Cream = Color.Hex("#FFF1D2");

    public static void Paint(SKCanvas canvas, Vector2 foot, float unit)
    {
        var solid = new SolidPainter(canvas, foot, unit);
        solid.Shadow(-1.8f, -1.6f, 3.2f, 2.1f, 0.2f, 0.5f);
        solid.Box(-1.8f, -1.8f, 1.8f, 1.8f, 0, 0.14f, Color.Hex("#CDBFD0"), null, Color.Hex("#F3EADF"));
        solid.Box(-1.55f, -1.55f, 1.55f, 1.55f, 0.14f, 1.7f, Cream, (wall, width, height, isSunny) =>
        {
            wall.Panel(0, 0.12f, width, 0.4f, SolidPainter.Lit(isSunny, Red));
            for (var x = 0.2f; x < width - 0.1f; x += 0.3f)
            {
                wall.Panel(x, 0.25f, 0.13f, 0.13f, Color.Hex("#FFE27A"), 0.065f);
            }

            foreach (var x in new[] { 0.3f, 1.25f, 2.2f })
            {
                wall.Archway(x, 0.7f, 0.6f, height - 0.7f, isSunny ? Color.Hex("#7C2E48") : Color.Hex("#4A2458"));
            }
        }, Color.Hex("#F7DDBE"));
        // The tower grows narrower in three steps.
        foreach (var (radius, low, high) in new[] { (1.05f, 1.7f, 2.7f), (0.92f, 2.7f, 3.7f), (0.8f, 3.7f, 4.5f) })
        {
            RoundPainter.Wall(canvas, solid, Vector2.Zero, radius, radius, low, high, 20, Red, (bay, width, height, _, number) =>
            {
                bay.Panel(0, 0, width + 0.04f, 0.08f, Cream);
                if (number == 6)
                {
                    bay.Panel(0.02f, 0.34f, width - 0.04f, 0.42f, Color.Hex("#FFE08A"), 0.08f);
                }
            });
        }

        RoundPainter.Disc(canvas, solid, 0, 0, 4.5f, 0.95f, 0.95f, Cream, Color.Hex("#D9A87C"));
        RoundPainter.Dome(canvas, solid, Vector2.Zero, 0.86f, 4.5f, 0.95f, Color.Hex("#8A3A4E"), Color.Hex("#F3B0A8"), 5);
        PaintSails(canvas, solid.At(0.5f, 0.5f, 4.35f), unit);
    }

    private static void PaintSails(SKCanvas canvas, Vector2 hub, float unit)
    {
        canvas.Save();
        canvas.Translate(hub.X, hub.Y);
        canvas.Scale(unit);
        canvas.RotateDegrees(24);
        for (var sail = 0; sail < 4; sail++)
        {
            canvas.RotateDegrees(90);
            canvas.Panel(0.1f, -2.6f, 0.62f, 2.05f, Cream.WithAlpha(0.9f), 0.05f);
            using (var slats = Brush.Line(Red, 0.06f))
            {
                for (var y = -2.5f; y < -0.5f; y += 0.32f)
                {
                    canvas.DrawLine(0.1f, y, 0.72f, y, slats);
                }
            }

            using var arm = Brush.Line(Color.Hex("#8E2238"), 0.13f);
            canvas.DrawLine(0, 0, 0, -2.65f, arm);
        }

        using var gold = Brush.Fill(Color.Hex("#FFC233"));
        canvas.DrawCircle(0, 0, 0.24f, gold);
        canvas.Restore();
    }
}
