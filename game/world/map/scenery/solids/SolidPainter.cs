using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Draws on a wall that lies flat: one unit of the canvas is one unit of the wall, y growing downwards.</summary>
/// <param name="canvas">The wall's own; (0, 0) is its upper left corner.</param>
/// <param name="isSunny">The wall to the lower left lies in the sun, the other one in the shade.</param>
public delegate void WallPainter(SKCanvas canvas, float width, float height, bool isSunny);

/// <summary>
/// Draws solid things as everything on the map stands: x runs to the lower right, y to the lower left, z up. The light comes
/// from the upper left.
/// </summary>
/// <param name="canvas">Takes the drawing.</param>
/// <param name="origin">Where (0, 0, 0) lies on it.</param>
/// <param name="unit">How long a unit is there.</param>
internal sealed class SolidPainter(SKCanvas canvas, Vector2 origin, float unit)
{
    private static readonly Color Sun = Color.Hex("#FFF3D6");
    private static readonly Color Violet = Color.Hex("#4B3A9A");

    private Color dusk = Violet;
    private Color ground = Color.Hex("#0F5A32");

    public float Unit => unit;

    /// <summary>A low sun has redder shade and browner shadows.</summary>
    public static SolidPainter InEvening(SKCanvas canvas, Vector2 origin, float unit) =>
        new(canvas, origin, unit)
        {
            dusk = Color.Hex("#93306A"),
            ground = EveningLight.Shadow
        };

    public static Color Lit(Color color) => Color.Lerp(color, Sun, 0.16f);

    public static Color Lit(bool isSunny, Color color) => isSunny ? color : Shaded(color);

    public static Color Shaded(Color color) => Shade(color, Violet);

    public Color Shade(Color color) => Shade(color, dusk);

    public Vector2 At(float x, float y, float z = 0) => origin + unit * new Vector2((x - y) * 0.866f, (x + y) * 0.5f - z);

    public void Box(float x0, float y0, float x1, float y1, float z0, float z1, Color color, WallPainter? wall = null, Color? roof = null)
    {
        Wall(true, At(x0, y1, z1), x1 - x0, z1 - z0, color, wall);
        Wall(false, At(x1, y1, z1), y1 - y0, z1 - z0, color, wall);
        var top = roof ?? color.Lighter(0.35f);
        Face(top.Lighter(0.12f), top, At(x0, y0, z1), At(x1, y0, z1), At(x1, y1, z1), At(x0, y1, z1));
    }

    /// <param name="top">How much of its base is left at the top.</param>
    public void Pyramid(float x0, float y0, float x1, float y1, float z0, float z1, Color color, float top = 0)
    {
        Vector2 middle = new((x0 + x1) / 2, (y0 + y1) / 2);
        Vector2 Top(float dx, float dy) => At(middle.X + dx * top, middle.Y + dy * top, z1);
        var lit = Lit(color);
        Face(lit.Lighter(0.22f), lit, Top(-1, 1), Top(1, 1), At(x1, y1, z0), At(x0, y1, z0));
        var dark = Shade(color);
        Face(dark.Lighter(0.08f), dark, Top(1, -1), Top(1, 1), At(x1, y1, z0), At(x1, y0, z0));
        using var ridge = Brush.Line(Color.White.WithAlpha(0.45f), unit * 0.035f);
        Line(ridge, Top(1, 1), At(x1, y1, z0));
    }

    /// <param name="high">The colour at its highest corner.</param>
    /// <param name="low">The colour at its lowest corner.</param>
    public void Face(Color high, Color low, params ReadOnlySpan<Vector2> corners)
    {
        var (top, bottom) = (float.MaxValue, float.MinValue);
        foreach (var corner in corners)
        {
            (top, bottom) = (Math.Min(top, corner.Y), Math.Max(bottom, corner.Y));
        }

        using var face = Shapes.Polygon(corners);
        using var paint = high == low ? Brush.Fill(high) : Brush.Fill(Brush.Down(top, bottom, (0, high), (1, low)));
        canvas.DrawPath(face, paint);
    }

    public void Line(SKPaint paint, Vector2 from, Vector2 to) => canvas.DrawLine(from.X, from.Y, to.X, to.Y, paint);

    /// <summary>On the ground, to the lower right.</summary>
    public void Shadow(float x0, float y0, float x1, float y1, float blur = 0.14f, float alpha = 0.45f)
    {
        using var soft = Brush.Soft(ground.WithAlpha(alpha), unit * blur);
        using var area = Shapes.Polygon(At(x0, y0), At(x1, y0), At(x1, y1), At(x0, y1));
        canvas.DrawPath(area, soft);
    }

    public void Ball(float x, float y, float z, float radius, Color color)
    {
        var middle = At(x, y, z);
        var size = radius * unit;
        using var light = Brush.Fill(Brush.Around(
            middle - new Vector2(0.35f, 0.45f) * size, size * 1.7f, (0, color.Lighter(0.6f)), (0.45f, color), (1, Shade(color))));
        canvas.DrawCircle(middle.X, middle.Y, size, light);
    }

    private static Color Shade(Color color, Color dusk) => Color.Lerp(color.Darker(0.1f), dusk, 0.3f);

    private void Wall(bool isSunny, Vector2 corner, float width, float height, Color color, WallPainter? wall)
    {
        canvas.Save();
        var flat = new SKMatrix(0.866f * unit, 0, corner.X, (isSunny ? 0.5f : -0.5f) * unit, unit, corner.Y, 0, 0, 1);
        canvas.Concat(in flat);
        var tone = isSunny ? Lit(color) : Shade(color);
        using (var paint = Brush.Fill(Brush.Down(0, height, (0, tone.Lighter(0.08f)), (1, tone.Darker(0.14f)))))
        {
            canvas.DrawRect(0, 0, width + 0.01f, height + 0.01f, paint);
        }

        wall?.Invoke(canvas, width, height, isSunny);
        canvas.Restore();
    }
}
