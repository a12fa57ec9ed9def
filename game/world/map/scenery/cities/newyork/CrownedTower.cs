using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A tower that steps back again and again, under a crown of steel arches.</summary>
internal static class CrownedTower
{
    private static readonly Color Ivory = Color.Hex("#F6DFB4");
    private static readonly Color Gold = Color.Hex("#FFC233");
    private static readonly Color Steel = Color.Hex("#DCE8F8");

    public static void Paint(SKCanvas canvas, Vector2 foot, float unit)
    {
        var solid = new SolidPainter(canvas, foot, unit);
        using (var soft = Brush.Soft(Color.Hex("#2F2A6E").WithAlpha(0.42f), unit * 0.2f))
        {
            using var f = Shapes.Polygon(solid.At(-1.5f, -1.5f), solid.At(2.7f, -1.5f), solid.At(2.7f, 1.6f), solid.At(-1.5f, 1.6f));
            canvas.DrawPath(f, soft);
        }

        solid.Box(-1.75f, -1.75f, 1.75f, 1.75f, 0, 0.14f, Color.Hex("#C9BFD8"), null, Color.Hex("#EDE8F3"));
        // Tall glass between pillars that run up without a break: that is what makes it soar.
        void Shaft(SKCanvas c, float w, float h, bool sun, int bays, float head)
        {
            var (glass, lit, band) = sun ? (
                Color.Hex("#4C79CC"), Color.Hex("#FFE08A"), Color.Hex("#C98A4E")) : (Color.Hex("#3C448F"), Color.Hex("#E3A265"), Color.Hex("#7E4D78"));
            var step = (w - 0.2f) / bays;
            for (var k = 0; k < bays; k++)
            {
                var x = 0.1f + k * step + step * 0.2f;
                c.Panel(x, head, step * 0.6f, h - head, glass, step * 0.2f);
                for (var y = head + 0.34f; y < h - 0.1f; y += 0.36f)
                {
                    c.Panel(x, y, step * 0.6f, 0.11f, band);
                    if ((k * 7 + (int)(y * 10) * 3) % 5 == 0)
                    {
                        c.Panel(x + 0.03f, y - 0.2f, step * 0.6f - 0.06f, 0.17f, lit);
                    }
                }
            }

            c.Panel(0, 0, w, 0.1f, SolidPainter.Lit(sun, Color.Hex("#FFF6DF")));
            c.Panel(0, 0.15f, w, 0.05f, SolidPainter.Lit(sun, Gold));
        }

        solid.Box(-1.5f, -1.5f, 1.5f, 1.5f, 0.14f, 1.9f, Ivory, (c, w, h, sun) =>
        {
            Shaft(c, w, h, sun, 6, 0.36f);
            c.Panel(w / 2 - 0.42f, h - 0.95f, 0.84f, 0.95f, SolidPainter.Lit(sun, Gold), 0.3f);
            c.Panel(w / 2 - 0.31f, h - 0.83f, 0.62f, 0.83f, sun ? Color.Hex("#6B3A4E") : Color.Hex("#3A2458"), 0.24f);
        });
        solid.Box(-1.24f, -1.24f, 1.24f, 1.24f, 1.9f, 3.5f, Ivory, (c, w, h, sun) => Shaft(c, w, h, sun, 5, 0.34f));
        solid.Box(-1, -1, 1, 1, 3.5f, 8.4f, Ivory, (c, w, h, sun) => Shaft(c, w, h, sun, 4, 0.34f));
        // Eagles at the corners.
        foreach (var (x, y) in new[] { (-1f, 1f), (1f, -1f), (1f, 1f) })
        {
            solid.Box(x - 0.13f, y - 0.13f, x + 0.13f, y + 0.13f, 8.15f, 8.62f, Steel);
        }

        solid.Box(-0.92f, -0.92f, 0.92f, 0.92f, 8.4f, 9.1f, Ivory, (c, w, h, sun) => Shaft(c, w, h, sun, 4, 0.3f));
        // From the innermost arch, which stands highest, to the outermost.
        var needle = solid.At(0, 0, 11.9f);
        using (var n = Shapes.Polygon(needle + new Vector2(-0.13f, 0.2f) * unit, solid.At(0, 0, 14.6f), needle + new Vector2(0.13f, 0.2f) * unit))
        using (var f = Brush.Fill(Brush.Along(
            needle - new Vector2(0.12f * unit, 0), needle + new Vector2(0.12f * unit, 0), (0, Color.White), (0.5f, Gold),
            (1, Color.Hex("#B0623A")))))
        {
            canvas.DrawPath(n, f);
        }

        for (var k = 4; k >= 0; k--)
        {
            var (s, z) = (0.95f - k * 0.165f, 9.1f + k * 0.6f);
            Arch(canvas, solid, s, z, true);
            Arch(canvas, solid, s, z, false);
        }
    }

    private static void Arch(SKCanvas canvas, SolidPainter solid, float s, float z, bool sun)
    {
        canvas.Save();
        var corner = sun ? solid.At(-s, s, z) : solid.At(s, s, z);
        var m = new SKMatrix(0.866f * solid.Unit, 0, corner.X, (sun ? 0.5f : -0.5f) * solid.Unit, solid.Unit, corner.Y, 0, 0, 1);
        canvas.Concat(in m);
        var rise = s * 1.45f;
        SKPath Bow(float r, float up) => Shapes.Build(b =>
        {
            b.MoveTo(s - r, 0.02f);
            b.CubicTo(s - r, -up * 0.75f, s - r * 0.45f, -up, s, -up);
            b.CubicTo(s + r * 0.45f, -up, s + r, -up * 0.75f, s + r, 0.02f);
            b.Close();
        });
        var (rim, face, dark) = sun ? (Color.White, Color.Hex("#DCEBFF"), Color.Hex("#9DBDF0")) : (
            Color.Hex("#BFC8F2"), Color.Hex("#9AA2DC"), Color.Hex("#6C70BC"));
        using (var p = Bow(s, rise))
        {
            using var f = Brush.Fill(Brush.Down(-rise, 0, (0, sun ? Color.Hex("#FFE58A") : Color.Hex("#E9A65A")), (1, sun ? Gold : Color.Hex("#B8694E"))));
            canvas.DrawPath(p, f);
        }

        using (var p = Bow(s * 0.84f, rise * 0.84f))
        {
            using var f = Brush.Fill(Brush.Down(-rise, 0, (0, rim), (0.5f, face), (1, dark)));
            canvas.DrawPath(p, f);
        }

        // Rays: windows that point outwards.
        foreach (var a in new[] { -64f, -32f, 0f, 32f, 64f })
        {
            canvas.Save();
            canvas.Translate(s, 0.02f);
            canvas.RotateDegrees(a);
            using var t = Shapes.Polygon(new(-0.13f * s, -rise * 0.42f), new(0, -rise * 0.80f), new(0.13f * s, -rise * 0.42f));
            using var g = Brush.Fill(sun ? Color.Hex("#3D6BC8") : Color.Hex("#343C8C"));
            canvas.DrawPath(t, g);
            canvas.Restore();
        }

        canvas.Restore();
    }
}
