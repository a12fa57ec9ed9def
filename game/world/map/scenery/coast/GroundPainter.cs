using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>An island: surf, cliff, grass with flowers, and a beach.</summary>
internal sealed class GroundPainter(SKCanvas canvas, SKPath shore, GroundLook look)
{
    public const float Cliff = 34;

    public const float Beach = 46;

    private readonly SKRect area = shore.TightBounds;

    public void Paint(Random random, bool hasMeadows = true)
    {
        PaintSurf();
        PaintCliff();
        canvas.Save();
        canvas.ClipPath(shore, SKClipOperation.Intersect, true);
        using (var grass = Brush.Fill(Brush.Down(area.Top, area.Bottom, (0, look.Grass.High), (0.5f, look.Grass.Middle), (1, look.Grass.Low))))
        {
            canvas.DrawPath(shore, grass);
        }

        if (hasMeadows)
        {
            PaintMeadows(random);
            PaintBlades(random);
            PaintFlowers(random);
        }

        using (var hollow = Brush.SoftLine(look.Hollow.WithAlpha(0.45f), 72, 12))
        {
            canvas.DrawPath(shore, hollow);
        }

        canvas.Restore();
    }

    /// <param name="mouth">Where water meets the sea and no sand lies.</param>
    /// <param name="width">Of the beach, half of it.</param>
    public void PaintBeach(SKPath? mouth, float width = Beach)
    {
        canvas.Save();
        canvas.ClipPath(shore, SKClipOperation.Intersect, true);
        if (mouth is not null)
        {
            canvas.ClipPath(mouth, SKClipOperation.Difference, true);
        }

        using var sand = Brush.Line(Brush.Down(0, TourPlan.Height, (0, look.Sand.High), (1, look.Sand.Low)), width);
        canvas.DrawPath(shore, sand);
        canvas.Restore();
    }

    private Vector2 AnyPlace(Random random) => new(area.Left + random.NextSingle() * area.Width, area.Top + random.NextSingle() * area.Height);

    private int PerArea(float count) => (int)(count * area.Width / 2400);

    private void PaintSurf()
    {
        foreach (var (width, alpha) in new[] { (170, 0.12f), (110, 0.16f), (56, 0.42f) })
        {
            using var surf = Brush.Line(look.Surf.WithAlpha(alpha), width);
            canvas.DrawPath(shore, surf, 0, 20);
        }
    }

    private void PaintCliff()
    {
        for (var depth = Cliff; depth > 0; depth -= 2)
        {
            using var earth = Brush.Fill(Color.Lerp(look.Cliff.Edge, look.Cliff.Foot, depth / Cliff));
            canvas.DrawPath(shore, earth, 0, depth);
        }
    }

    private void PaintMeadows(Random random)
    {
        for (var i = PerArea(100); i > 0; i--)
        {
            var place = AnyPlace(random);
            using var meadow = Brush.Soft(look.Meadows[i % look.Meadows.Length], 16);
            canvas.DrawOval(place.X, place.Y, 50 + random.Next(70), 22 + random.Next(28), meadow);
        }
    }

    private void PaintBlades(Random random)
    {
        if (look.Blades.A <= 0)
        {
            return;
        }

        using var blade = Brush.Line(look.Blades, 1.8f);
        for (var i = PerArea(420); i > 0; i--)
        {
            var place = AnyPlace(random);
            for (var side = -1; side <= 1; side++)
            {
                canvas.DrawLine(place.X + side * 3, place.Y, place.X + side * 5, place.Y - 7 + Math.Abs(side) * 2, blade);
            }
        }
    }

    private void PaintFlowers(Random random)
    {
        for (var i = PerArea(130); i > 0; i--)
        {
            var place = AnyPlace(random);
            using var petals = Brush.Fill(look.Flowers[random.Next(look.Flowers.Length)].WithAlpha(0.92f));
            for (var flower = 0; flower < 5; flower++)
            {
                canvas.DrawCircle(place.X + random.Next(-17, 17), place.Y + random.Next(-8, 8), 2, petals);
            }
        }
    }
}
