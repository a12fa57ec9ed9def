using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The green lady on her stone.</summary>
internal static class Statue
{
    /// <summary>260 high at size 1.</summary>
    public static void Paint(SKCanvas canvas, Vector2 foot, float size)
    {
        var solid = new SolidPainter(canvas, foot, 24 * size);
        solid.Shadow(-1.4f, -1.4f, 2.5f, 1.9f, 0.2f, 0.5f);
        var stone = Color.Hex("#EBCB9C");
        solid.Box(-1.65f, -1.65f, 1.65f, 1.65f, 0, 0.6f, Color.Hex("#CDB4A8"), (c, w, h, sun) =>
        {
            for (var x = 0.2f; x < w - 0.2f; x += 0.52f)
            {
                c.Panel(x, 0.18f, 0.26f, 0.3f, SolidPainter.Lit(sun, Color.Hex("#94707E")), 0.1f);
            }
        }, Color.Hex("#E9F0C4"));
        solid.Box(-1.2f, -1.2f, 1.2f, 1.2f, 0.6f, 1.1f, stone);
        solid.Box(-0.92f, -0.92f, 0.92f, 0.92f, 1.1f, 3.2f, stone, (c, w, h, sun) =>
        {
            c.Panel(0.3f, 0.5f, w - 0.6f, h - 0.9f, SolidPainter.Lit(sun, Color.Hex("#C79563")));
            for (var k = 0; k < 3; k++)
            {
                c.Panel(0.4f + k * 0.38f, 0.62f, 0.26f, h - 1.14f, SolidPainter.Lit(sun, Color.Hex("#FFF0CF")), 0.04f);
            }
        });
        solid.Box(-1.08f, -1.08f, 1.08f, 1.08f, 3.2f, 3.5f, Color.Hex("#FFF0CF"));
        solid.Box(-0.7f, -0.7f, 0.7f, 0.7f, 3.5f, 3.72f, Color.Hex("#8FDCC0"));
        var at = solid.At(0, 0, 3.78f);
        canvas.Save();
        canvas.Translate(at.X, at.Y + 4 * size);
        canvas.Scale(size * 0.92f);
        StatueFigure.Paint(canvas);
        canvas.Restore();
    }
}
