using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The old arena, half in ruins.</summary>
internal static class Arena
{
    private static readonly Color Travertine = Color.Hex("#FFC983");
    private static readonly Color Cream = Color.Hex("#FFF0CE");

    public static void Paint(SKCanvas canvas, Vector2 foot, float unit)
    {
        const float A = 6, B = 5, Full = 5.55f, Ring = 2.75f, Thick = 0.5f, Back = 1.15f;
        const int Bays = 44;
        var solid = SolidPainter.InEvening(canvas, foot, unit);
        var m = Vector2.Zero;
        using (var s = Brush.Soft(EveningLight.Shadow.WithAlpha(0.5f), unit * 0.35f))
        {
            canvas.DrawOval(RoundPainter.Oval(solid, 1.2f, 0.5f, 0, A + 0.9f, B + 0.7f), s);
        }

        RoundPainter.Disc(canvas, solid, 0, 0, -0.16f, A + 0.8f, B + 0.8f, Color.Hex("#C99A68"), Color.Hex("#A9785A"));
        RoundPainter.Disc(canvas, solid, 0, 0, 0, A + 0.8f, B + 0.8f, Color.Hex("#FFEFCB"), Color.Hex("#EBCB98"));
        using (var joint = Brush.Line(Color.Hex("#C99A68").WithAlpha(0.6f), unit * 0.05f))
        {
            canvas.DrawOval(RoundPainter.Oval(solid, 0, 0, 0, A + 0.42f, B + 0.42f), joint);
        }

        // What the walls throw on the pavement.
        canvas.Save();
        using (var floor = Shapes.Build(p => p.AddOval(RoundPainter.Oval(solid, 0, 0, 0, A + 0.8f, B + 0.8f))))
        {
            canvas.ClipPath(floor, SKClipOperation.Intersect, true);
        }

        using (var s = Brush.Soft(Color.Hex("#8A4A3A").WithAlpha(0.62f), unit * 0.16f))
        {
            canvas.DrawOval(RoundPainter.Oval(solid, 0.62f, 0.05f, 0, A - 0.15f, B - 0.1f), s);
        }

        canvas.Restore();

        // The outer wall stands from the front over the left to the back; both its ends have crumbled, bay by bay.
        float[] front = [5.2f, 4.35f, 4.1f, 3.25f, 3.0f, 2.1f, 1.75f, 0.95f, 0.55f], behind = [5.2f, 4.75f, 4.2f, 3.85f, 3.2f];
        float Top(float t)
        {
            var d = (t * 180 / MathF.PI + 360) % 360;
            var step = 360f / Bays;
            return d < 112 ? front.ElementAtOrDefault((int)((112 - d) / step)) : d > 296 ? behind.ElementAtOrDefault((int)((d - 296) / step)) : Full;
        }

        void Attic(SKCanvas c, float w, float sun, int k)
        {
            c.Panel(-0.01f, -0.03f, w + 0.05f, 0.2f, EveningLight.Mix(sun, "#C9A0B4", "#FFF4D6"));
            c.Panel(0, 0.17f, w + 0.04f, 0.06f, EveningLight.Mix(sun, "#6A4068", "#C98A55").WithAlpha(0.6f));
            c.Panel(-0.005f, 0.2f, w * 0.1f, 1.2f, EveningLight.Mix(sun, "#B98FA8", "#FFE5B4"));
            if (k % 2 == 0)
            {
                c.Panel(w * 0.34f, 0.5f, w * 0.36f, 0.42f, EveningLight.Mix(sun, "#4A2C58", "#A2553A"));
                c.Panel(w * 0.6f, 0.5f, w * 0.1f, 0.42f, EveningLight.Mix(sun, "#9A6E8E", "#FFD79A"));
            }
        }

        void Storeys(SKCanvas c, float w, float from, int count, float each, float sun)
        {
            for (var s = 0; s < count; s++)
            {
                var y = from + s * each;
                c.DeepArchway(w * 0.2f, y + 0.36f, w * 0.6f, s == count - 1 ? each - 0.36f : each - 0.46f, sun);
                c.Panel(0, y, w + 0.04f, 0.14f, EveningLight.Mix(sun, "#C9A0B4", "#FFF4D6"));
                c.Panel(0, y + 0.14f, w + 0.04f, 0.06f, EveningLight.Mix(sun, "#6A4068", "#C98A55").WithAlpha(0.7f));
                c.Panel(-0.005f, y + 0.17f, w * 0.1f, each - 0.17f, EveningLight.Mix(sun, "#B98FA8", "#FFE5B4"));
                c.Panel(w * 0.93f, y + 0.17f, w * 0.07f + 0.01f, each - 0.17f, EveningLight.Mix(sun, "#8A5C80", "#E0A468"));
            }
        }

        RoundPainter.Wall(canvas, solid, m, A - Thick, B - Thick, Ring - 0.2f, Full, Bays, Color.Hex("#E6A870"), (c, w, h, sun, k) =>
        {
            c.DeepArchway(w * 0.26f, 1.45f, w * 0.48f, 0.95f, sun);
            c.Panel(w * 0.34f, 0.5f, w * 0.32f, 0.34f, EveningLight.Mix(sun, "#5A3560", "#B56A48"));
            c.Panel(0, 1.12f, w + 0.04f, 0.1f, EveningLight.Mix(sun, "#B98AA0", "#FFDCA8"));
        }, true, Top);
        RoundPainter.Rim(solid, m, A, B, Thick, Bays, Cream, true, Top, Ring);

        // The gallery behind the outer wall, and its open end.
        var last = MathF.PI + 19 * MathF.Tau / Bays;
        Vector2 End(float less, float z)
        {
            var g = RoundPainter.On(last, A - less, B - less);
            return solid.At(g.X, g.Y, z);
        }

        solid.Face(solid.Shade(Travertine).Lighter(0.2f), solid.Shade(Travertine), End(0, Ring), End(Back + 0.3f, Ring), End(Back + 0.3f, 0), End(0, 0));
        solid.Face(
            Color.Hex("#6E2F46"), Color.Hex("#A2553A"), End(0.42f, Ring - 0.5f), End(0.85f, Ring - 0.5f), End(0.85f, Ring - 1.25f),
            End(0.42f, Ring - 1.25f));
        solid.Face(Color.Hex("#6E2F46"), Color.Hex("#A2553A"), End(0.42f, 1.05f), End(0.85f, 1.05f), End(0.85f, 0), End(0.42f, 0));
        canvas.Save();
        using (var sector = Shapes.Build(p =>
        {
            var o = solid.At(0, 0, Ring);
            p.MoveTo(o.X, o.Y);
            for (var k = 0; k <= 60; k++)
            {
                var g = RoundPainter.On(MathF.PI / 2 + (last - MathF.PI / 2) * k / 60, A, B);
                var q = solid.At(g.X, g.Y, Ring);
                p.LineTo(q.X, q.Y);
            }

            p.Close();
        }))
        {
            canvas.ClipPath(sector, SKClipOperation.Intersect, true);
        }

        RoundPainter.Disc(canvas, solid, 0, 0, Ring, A - Thick, B - Thick, Color.Hex("#B9785A"), Color.Hex("#E2AE78"));
        canvas.Restore();

        // Rows of seats, each clipped to the one above: what lies behind the near rim stays hidden.
        canvas.Save();
        const int Rows = 8;
        const float Deep = 2.1f, Low = 1.75f;
        for (var k = 0; k <= Rows; k++)
        {
            var t = k / (float)Rows;
            var (a, b, z) = (A - Back - Deep * t, B - Back - Deep * t, Ring - Low * t);
            using var edge = Shapes.Build(p => p.AddOval(RoundPainter.Oval(solid, 0, 0, z, a, b)));
            canvas.ClipPath(edge, SKClipOperation.Intersect, true);
            var seat = k is 3 or 6 ? Color.Hex("#B56A42") : k % 2 == 0 ? Color.Hex("#F8D29A") : Color.Hex("#E2AC74");
            RoundPainter.Disc(canvas, solid, 0, 0, z, a, b, solid.Shade(seat), SolidPainter.Lit(seat).Lighter(0.16f));
        }

        using (var stairs = Brush.Line(Color.Hex("#A8643F").WithAlpha(0.5f), unit * 0.07f))
        {
            for (var k = 0; k < 22; k++)
            {
                var (p, q) = (
                    RoundPainter.On(k * MathF.Tau / 22, A - Back, B - Back),
                    RoundPainter.On(k * MathF.Tau / 22, A - Back - Deep, B - Back - Deep));
                var (u, v) = (solid.At(p.X, p.Y, Ring), solid.At(q.X, q.Y, Ring - Low));
                canvas.DrawLine(u.X, u.Y, v.X, v.Y, stairs);
            }
        }

        // The arena: passages below it, and a floor of sand over half of them.
        var pit = RoundPainter.Oval(solid, 0, 0, Ring - Low - 0.35f, A - Back - Deep - 0.1f, B - Back - Deep - 0.1f);
        using (var round = Shapes.Build(p => p.AddOval(pit)))
        {
            canvas.ClipPath(round, SKClipOperation.Intersect, true);
        }

        using (var deep = Brush.Fill(Color.Hex("#7A3A40")))
        {
            canvas.DrawOval(pit, deep);
        }

        using (var passage = Brush.Line(Color.Hex("#F0B47C"), unit * 0.1f))
        {
            for (var y = pit.Top + 2; y < pit.Bottom; y += unit * 0.27f)
            {
                canvas.DrawLine(pit.Left, y, pit.Right, y, passage);
            }

            for (var x = pit.Left; x < pit.Right; x += unit * 0.8f)
            {
                canvas.DrawLine(x, pit.Top, x - unit * 0.4f, pit.Bottom, passage);
            }
        }

        using (var floor = Shapes.Polygon(
            new(pit.Left, pit.Top), new(pit.MidX + unit * 0.7f, pit.Top), new(pit.MidX - unit * 0.9f, pit.Bottom), new(pit.Left, pit.Bottom)))
        using (var sand = Brush.Fill(Brush.Along(new(pit.Left, 0), new(pit.MidX, 0), (0, Color.Hex("#FFE9B4")), (1, Color.Hex("#FFD28A")))))
        {
            canvas.DrawPath(floor, sand);
        }

        canvas.Restore();

        // The near ring of arches, then what is left of the outer wall before it.
        RoundPainter.Wall(canvas, solid, m, A - Back, B - Back, 0, Ring, Bays, Travertine, (c, w, h, sun, k) => Storeys(c, w, 0.12f, 2, 1.32f, sun));
        RoundPainter.Rim(solid, m, A - Back, B - Back, 0.28f, Bays, Cream, false, _ => Ring);
        RoundPainter.Rim(solid, m, A, B, Thick, Bays, Cream, false, Top);
        RoundPainter.Wall(canvas, solid, m, A, B, 0, Full, Bays, Travertine, (c, w, h, sun, k) =>
        {
            Attic(c, w, sun, k);
            Storeys(c, w, 1.35f, 3, 1.4f, sun);
        }, false, Top);
        // Blocks that fell from it.
        foreach (var (angle, off, size) in new[] { (14f, -0.2f, 0.15f), (25, 0.1f, 0.2f), (28, -0.4f, 0.16f), (34, 0.2f, 0.13f) })
        {
            var g = RoundPainter.On(angle * MathF.PI / 180, A + off, B + off);
            solid.Box(g.X - size, g.Y - size, g.X + size, g.Y + size, 0, size * 1.3f, Travertine, null, Color.Hex("#F8D9A8"));
        }
    }
}
