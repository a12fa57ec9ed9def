using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A ferry with its wake, on its way to the lower right.</summary>
internal static class Ferry
{
    public static void Paint(SKCanvas canvas, Vector2 at, float unit, Color? paint = null)
    {
        var solid = new SolidPainter(canvas, at, unit);
        using (var wake = Brush.Soft(Color.White.WithAlpha(0.7f), unit * 0.16f))
        {
            using var f = Shapes.Polygon(
                solid.At(-4.6f, -1.5f), solid.At(2.4f, -0.8f), solid.At(3, 0), solid.At(2.4f, 0.9f), solid.At(-4.6f, 1.7f), solid.At(-2.6f, 0));
            canvas.DrawPath(f, wake);
        }

        var orange = paint ?? Color.Hex("#FF8A2A");
        solid.Box(
            -2.3f, -0.75f, 2.3f, 0.75f, 0, 0.62f, orange,
            (c, w, h, sun) => c.Panel(0, h - 0.2f, w, 0.2f, SolidPainter.Lit(sun, Color.Hex("#2E4C9A"))), Color.Hex("#FFE4BC"));
        solid.Box(-1.9f, -0.6f, 1.9f, 0.6f, 0.62f, 1.2f, orange, (c, w, h, sun) =>
        {
            for (var x = 0.14f; x < w - 0.2f; x += 0.36f)
            {
                c.Panel(x, 0.14f, 0.25f, 0.28f, sun ? Color.Hex("#FFF6DC") : Color.Hex("#8E86C8"), 0.05f);
            }
        }, Color.Hex("#FFF1DA"));
        solid.Box(-1.2f, -0.42f, 1.2f, 0.42f, 1.2f, 1.62f, Color.White, (c, w, h, sun) =>
        {
            for (var x = 0.12f; x < w - 0.2f; x += 0.34f)
            {
                c.Panel(x, 0.1f, 0.24f, 0.2f, sun ? Color.Hex("#6FB6F0") : Color.Hex("#5061B4"), 0.04f);
            }
        });
        solid.Box(-0.25f, -0.2f, 0.2f, 0.2f, 1.62f, 2.2f, Color.Hex("#3E6FD0"), (c, w, h, _) => c.Panel(0, 0, w, 0.14f, Color.White.WithAlpha(0.8f)));
    }
}
