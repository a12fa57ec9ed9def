using SkiaSharp;

namespace Rackmoor;

/// <summary>The green lady herself.</summary>
internal static class StatueFigure
{
    private static readonly Color Gold = Color.Hex("#FFC233");

    public static void Paint(SKCanvas c)
    {
        var (light, body, deep) = (Color.Hex("#C4F9DF"), Color.Hex("#63D3AE"), Color.Hex("#267E8C"));
        SKPaint Robe(float x0, float x1) => Brush.Fill(Brush.Along(new(x0, 0), new(x1, 12), (0, light), (0.38f, body), (1, deep)));
        void Draw(SKPath path, SKPaint paint)
        {
            using (path)
            using (paint)
            {
                c.DrawPath(path, paint);
            }
        }

        void Fold(float width, Color color, params float[] q)
        {
            using var l = Brush.Line(color, width);
            using var p = Shapes.Build(b =>
            {
                b.MoveTo(q[0], q[1]);
                b.QuadTo(q[2], q[3], q[4], q[5]);
            });
            c.DrawPath(p, l);
        }

        // The arm with the torch.
        Draw(Shapes.Build(b =>
        {
            b.MoveTo(-20, -92);
            b.QuadTo(-27, -118, -25, -146);
            b.LineTo(-15, -146);
            b.QuadTo(-12, -122, -4, -104);
            b.Close();
        }), Robe(-28, -8));
        Draw(Shapes.Build(b =>
        {
            b.MoveTo(-22, -84);
            b.QuadTo(-30, -102, -27, -120);
            b.QuadTo(-18, -124, -11, -116);
            b.LineTo(-2, -96);
            b.Close();
        }), Robe(-30, 2));
        Draw(Shapes.Polygon(new(-23.5f, -140), new(-16.5f, -140), new(-14, -164), new(-26, -164)), Robe(-26, -12));
        Draw(
            Shapes.Build(b => b.AddRoundRect(new SKRoundRect(new(-30, -168, -10, -162), 2.4f))),
            Brush.Fill(Brush.Along(new(-30, 0), new(-10, 0), (0, Color.Hex("#FFF3B0")), (0.4f, Gold), (1, Color.Hex("#C2702A")))));
        using (var glow = Brush.Soft(Color.Hex("#FFE27A").WithAlpha(0.75f), 8))
        {
            c.DrawCircle(-20, -180, 15, glow);
        }

        Draw(Shapes.Build(b =>
        {
            b.MoveTo(-28, -167);
            b.CubicTo(-34, -180, -22, -184, -21, -200);
            b.CubicTo(-12, -190, -6, -180, -12, -167);
            b.Close();
        }), Brush.Fill(Brush.Down(-200, -166, (0, Color.Hex("#FF9A2E")), (0.5f, Color.Hex("#FFC233")), (1, Color.Hex("#FFF3B0")))));
        Draw(Shapes.Build(b =>
        {
            b.MoveTo(-24, -167);
            b.CubicTo(-26, -176, -20, -178, -20, -187);
            b.CubicTo(-15, -180, -13, -174, -16, -167);
            b.Close();
        }), Brush.Fill(Color.Hex("#FFFBE0")));

        // Robe, wider towards the hem.
        Draw(Shapes.Build(b =>
        {
            b.MoveTo(-19, -98);
            b.CubicTo(-25, -70, -24, -30, -29, 0);
            b.QuadTo(0, 8, 29, 0);
            b.CubicTo(26, -34, 27, -70, 20, -98);
            b.QuadTo(0, -112, -19, -98);
            b.Close();
        }), Robe(-30, 32));
        foreach (var (x, w) in new[] { (-20f, 3.2f), (-10, 4), (1, 3.6f), (11, 4), (20, 3.2f) })
        {
            Fold(w, deep.WithAlpha(0.55f), x * 0.7f + 3, -58, x * 0.86f, -28, x, -1);
            Fold(w * 0.6f, light.WithAlpha(0.75f), x * 0.7f - 1, -56, x * 0.86f - 4, -28, x - 4, -1);
        }

        // The cloth thrown over the shoulder.
        Draw(Shapes.Build(b =>
        {
            b.MoveTo(20, -100);
            b.CubicTo(14, -84, -10, -62, -25, -52);
            b.QuadTo(-26, -38, -24, -28);
            b.CubicTo(0, -36, 20, -56, 27, -74);
            b.Close();
        }), Robe(-30, 36));
        Fold(2.6f, deep.WithAlpha(0.6f), 21, -88, 4, -62, -23, -44);
        Fold(2.2f, deep.WithAlpha(0.5f), 24, -78, 8, -54, -22, -35);
        Fold(1.8f, light.WithAlpha(0.9f), 18, -95, 2, -70, -24, -51);

        // The tablet in the other arm.
        c.Save();
        c.Translate(24, -78);
        c.RotateDegrees(12);
        Draw(Shapes.Build(b => b.AddRoundRect(new SKRoundRect(new(-8, -20, 10, 16), 2))), Brush.Fill(deep));
        Draw(Shapes.Build(b => b.AddRoundRect(new SKRoundRect(new(-10, -21, 7, 14), 2))), Brush.Fill(Brush.Down(-21, 14, (0, light), (1, body))));
        foreach (var y in new[] { -14f, -8, -2 })
        {
            Fold(1.7f, deep.WithAlpha(0.7f), -6, y, -2, y, 3, y);
        }

        c.Restore();
        Draw(Shapes.Build(b =>
        {
            b.MoveTo(16, -98);
            b.QuadTo(32, -88, 30, -68);
            b.QuadTo(24, -60, 15, -64);
            b.QuadTo(20, -78, 10, -88);
            b.Close();
        }), Robe(8, 34));

        // Neck, head, hair and the crown with its seven rays.
        Draw(
            Shapes.Build(b => b.AddRoundRect(new SKRoundRect(new(-5, -114, 6, -98), 3))),
            Brush.Fill(Brush.Along(new(-5, 0), new(6, 0), (0, body), (1, Color.Hex("#3E9E9C")))));
        for (var k = -3; k <= 3; k++)
        {
            c.Save();
            c.Translate(0, -124);
            c.RotateDegrees(k * 27);
            Draw(
                Shapes.Polygon(new(-2.6f, -10), new(0, -31), new(2.6f, -10)),
                Brush.Fill(Brush.Along(new(-3, 0), new(3, 0), (0, light), (0.5f, body), (1, deep))));
            c.Restore();
        }

        using (var hair = Robe(-13, 14))
        {
            c.DrawOval(0.5f, -123, 13, 13.5f, hair);
        }

        using (var face = Brush.Fill(Brush.Around(new(-4, -124), 17, (0, Color.Hex("#DFFFF0")), (0.6f, Color.Hex("#86E3C3")), (1, Color.Hex("#3E9E9C")))))
        {
            c.DrawOval(0, -119, 9.2f, 11, face);
        }

        Fold(4.6f, Color.Hex("#3A9C98"), -11.5f, -127, 0, -134, 11.5f, -127);
        Fold(2, light, -11.5f, -128.5f, 0, -135.5f, 11.5f, -128.5f);
        using var ink = Brush.Fill(Color.Hex("#1F6674"));
        c.DrawOval(-3.7f, -120, 1.3f, 1.7f, ink);
        c.DrawOval(3.7f, -120, 1.3f, 1.7f, ink);
        Fold(1.3f, Color.Hex("#1F6674"), -2.6f, -113.5f, 0, -112, 2.6f, -113.5f);
    }
}
