using System.Numerics;
using Rackmoor;
using SkiaSharp;

namespace Tests.Game.World;

/// <summary>What lies behind and below the city on a postcard: sky, clouds, far roofs, land and water.</summary>
internal static class Backdrop
{
    public static void Sky(SKCanvas canvas, params ReadOnlySpan<(float At, Color Color)> tones)
    {
        using var sky = Brush.Fill(Brush.Down(0, Postcard.Height, tones));
        canvas.DrawRect(0, 0, Postcard.Width, Postcard.Height, sky);
    }

    public static void Sun(SKCanvas canvas, Vector2 at, float radius, Color disc, Color halo)
    {
        using (var glow = Brush.Fill(Brush.Around(at, radius * 5, (0, halo.WithAlpha(0.9f)), (0.35f, halo.WithAlpha(0.3f)), (1, halo.WithAlpha(0)))))
        {
            canvas.DrawCircle(at.X, at.Y, radius * 5, glow);
        }

        using var ball = Brush.Fill(disc);
        canvas.DrawCircle(at.X, at.Y, radius, ball);
    }

    /// <summary>Three to four balls on a flat foot.</summary>
    public static void Cloud(SKCanvas canvas, Vector2 at, float size, Color light, Color shade)
    {
        using var balls = Shapes.Build(path =>
        {
            foreach (var (x, y, radius) in new[] { (-0.9f, -0.2f, 0.4f), (-0.3f, -0.5f, 0.6f), (0.4f, -0.35f, 0.5f), (0.95f, -0.1f, 0.32f) })
            {
                path.AddCircle(at.X + x * size, at.Y + y * size, radius * size);
            }
        });
        canvas.Save();
        canvas.ClipRect(new(at.X - 2 * size, 0, at.X + 2 * size, at.Y), SKClipOperation.Intersect, true);
        using var vapour = Brush.Fill(Brush.Down(at.Y - size * 1.1f, at.Y, (0, light), (0.5f, Color.Lerp(light, shade, 0.25f)), (1, shade)));
        canvas.DrawPath(balls, vapour);
        canvas.Restore();
    }

    /// <summary>Roofs so far away that only their outline shows.</summary>
    public static void Skyline(SKCanvas canvas, int seed, float foot, (int Low, int High) heights, Color color, Color? windows = null)
    {
        var random = new Random(seed);
        using var wall = Brush.Fill(Brush.Down(foot - heights.High, foot, (0, color), (1, color.Lighter(0.3f))));
        using var light = Brush.Fill((windows ?? Color.White).WithAlpha(0.75f));
        for (float x = -8; x < Postcard.Width; x += random.Next(4))
        {
            var (width, height) = (12 + random.Next(18), random.Next(heights.Low, heights.High));
            canvas.DrawRect(x, foot - height, width, height + 4, wall);
            for (var y = foot - height + 5; windows is not null && y < foot; y += 7)
            {
                for (var column = x + 3; column < x + width - 3; column += 5)
                {
                    if (random.Next(3) == 0)
                    {
                        canvas.DrawRect(column, y, 2.4f, 3.4f, light);
                    }
                }
            }

            x += width;
        }
    }

    public static void Hills(SKCanvas canvas, float foot, float rise, Color color)
    {
        using var hills = Shapes.Build(path =>
        {
            path.MoveTo(0, Postcard.Height);
            path.LineTo(0, foot);
            for (var x = 0; x < Postcard.Width; x += 128)
            {
                path.QuadTo(x + 64, foot - rise * (1 + x % 3 * 0.3f), x + 128, foot);
            }

            path.LineTo(Postcard.Width, Postcard.Height);
            path.Close();
        });
        using var earth = Brush.Fill(color);
        canvas.DrawPath(hills, earth);
    }

    public static void Ground(SKCanvas canvas, float top, Color far, Color near)
    {
        using var meadow = Brush.Fill(Brush.Down(top, Postcard.Height, (0, far), (1, near)));
        canvas.DrawRect(0, top, Postcard.Width, Postcard.Height - top, meadow);
    }

    public static void Water(SKCanvas canvas, float top, Color far, Color near, Color glints)
    {
        Ground(canvas, top, far, near);
        var random = new Random(5);
        for (var i = 0; i < 44; i++)
        {
            var depth = random.NextSingle();
            var (x, y) = (random.Next((int)Postcard.Width), top + 6 + depth * (Postcard.Height - top));
            using var glint = Brush.Line(glints.WithAlpha(0.25f + random.NextSingle() * 0.4f), 1.4f + depth * 1.4f);
            canvas.DrawLine(x, y, x + 8 + depth * 22, y, glint);
        }
    }

    /// <summary>A wall of stone along the water.</summary>
    public static void Embankment(SKCanvas canvas, float top)
    {
        using (var wall = Brush.Fill(Brush.Down(top, top + 14, (0, Color.Hex("#E9D3B2")), (1, Color.Hex("#9A7568")))))
        {
            canvas.DrawRect(0, top, Postcard.Width, 13, wall);
        }

        using var edge = Brush.Fill(Color.Hex("#FFF3DA"));
        canvas.DrawRect(0, top - 2, Postcard.Width, 4, edge);
    }

    public static void Houses(SKCanvas canvas, HousePainter paint, int seed, params ReadOnlySpan<(float X, float Y, float Unit)> blocks)
    {
        var random = new Random(seed);
        foreach (var (x, y, unit) in blocks)
        {
            paint(canvas, new(x, y), unit, 3, 2, random, []);
        }
    }

    public static void Trees(SKCanvas canvas, Color leaves, params ReadOnlySpan<(float X, float Y, float Size)> trees)
    {
        foreach (var (x, y, size) in trees)
        {
            RoundTree.Paint(canvas, new(x, y), size, leaves);
        }
    }
}
