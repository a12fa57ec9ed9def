/*
 * Paints pockets in two separate passes: PaintHoles builds each hole from blurred and graded
 * circles, and PaintCollars lays a metal arc where a pocket has wood beside it. FindWood decides
 * where that arc runs by testing points around the rim against the cloth, and returns a start and
 * a sweep in whole degrees. Angles grow clockwise from the right, since y points down, and Skia's
 * arcs count the same way.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The holes, and the metal collars around them where they cut into the wood.</summary>
internal static class PocketPainter
{
    private const float CollarWidth = 10;

    public static void PaintHoles(SKCanvas canvas, IReadOnlyList<PocketHole> pockets)
    {
        foreach (var pocket in pockets)
        {
            PaintHole(canvas, pocket.Centre.X, pocket.Centre.Y, pocket.Radius);
        }
    }

    public static void PaintCollars(SKCanvas canvas, TableGeometry table, MetalColors metal)
    {
        using var cloth = Shapes.Polygon(table.Cloth);
        var middle = new Vector2(cloth.Bounds.MidX, cloth.Bounds.MidY);
        foreach (var pocket in table.Pockets)
        {
            // A sweep of zero, as for a pocket whose rim lies wholly on cloth, gets no collar.
            if (FindWood(cloth, pocket, middle) is var (from, sweep) && sweep > 0)
            {
                PaintCollar(canvas, pocket, from, sweep, metal);
            }
        }
    }

    private static void PaintHole(SKCanvas canvas, float x, float y, float radius)
    {
        // The cloth darkens where it bends into the hole.
        using (var bend = Brush.Soft(Color.Black.WithAlpha(0.55f), 7))
        {
            canvas.DrawCircle(x, y, radius + 3, bend);
        }

        var depth = Brush.Around(
            new(x, y - 2), radius, (0, Color.Hex("#05060A")), (0.62f, Color.Hex("#0B0C12")), (0.86f, Color.Hex("#1B1A20")), (1, Color.Hex("#3A3334")));
        using (var hole = Brush.Fill(depth))
        {
            canvas.DrawCircle(x, y, radius, hole);
        }

        // The lamp reaches the wall across from it: a crescent.
        canvas.Save();
        using (var clip = Shapes.Build(path => path.AddCircle(x, y, radius)))
        {
            canvas.ClipPath(clip, SKClipOperation.Intersect, true);
        }

        // Moved about 5 up and left, this ring enters the hole at the lower right, near radius -
        // 3.6, and is clipped away at the upper left. The dark ring is moved the other way and
        // shades the upper left.
        using var lit = Brush.SoftLine(Color.Hex("#8D7B72").WithAlpha(0.55f), 5, 2.4f);
        canvas.DrawCircle(x - 2.5f, y - 4.5f, radius + 1.5f, lit);
        using var dark = Brush.SoftLine(Color.Black, 12, 4);
        canvas.DrawCircle(x + 4, y + 8, radius + 5, dark);
        canvas.Restore();
    }

    /// <summary>The part of the rim, in degrees, that lies outside the cloth: it is one arc that looks away from the table.</summary>
    private static (float From, float Sweep) FindWood(SKPath cloth, PocketHole pocket, Vector2 middle)
    {
        // The search begins on the side away from the table's middle. If there is cloth, the first
        // wood in a full turn serves instead, and int.MinValue marks that there is none.
        var away = pocket.Centre - middle;
        var start = (int)float.RadiansToDegrees(MathF.Atan2(away.Y, away.X));
        if (!IsWood(start))
        {
            start = Enumerable.Range(0, 360).FirstOrDefault(IsWood, int.MinValue);
        }

        if (start == int.MinValue)
        {
            return default;
        }

        // The arc grows by single degrees, first one way and then the other, until it meets cloth.
        // Wood from -40 to 50 gives (-40, 90). The limit of 350 ends the search when the whole rim
        // lies on wood.
        var (from, to) = (start, start);
        while (to - from < 350 && IsWood(from - 1))
        {
            from--;
        }

        while (to - from < 350 && IsWood(to + 1))
        {
            to++;
        }

        return (from, to - from);

        bool IsWood(int degrees)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
            // Tested along the middle of the collar, not at the edge of the hole.
            var reach = pocket.Radius + CollarWidth / 2;
            return !cloth.Contains(pocket.Centre.X + cos * reach, pocket.Centre.Y + sin * reach);
        }
    }

    private static void PaintCollar(SKCanvas canvas, PocketHole pocket, float from, float sweep, MetalColors metal)
    {
        // Half a unit inwards: the collar reaches from 0.5 inside the hole's edge to 9.5 outside
        // it, so no gap shows between them.
        var radius = pocket.Radius + CollarWidth / 2 - 0.5f;
        using (var shadow = Brush.SoftLine(Color.Black.WithAlpha(0.6f), 12, 3))
        {
            DrawArc(canvas, pocket.Centre + new Vector2(1, 3), radius, from, sweep, shadow);
        }

        using (var shine = Polish(pocket.Centre, metal))
        using (var collar = Brush.Line(shine, CollarWidth))
        {
            DrawArc(canvas, pocket.Centre, radius, from, sweep, collar);
        }

        using var glint = Brush.Line(metal.Light.Lighter(0.6f).WithAlpha(0.85f), 1.4f);
        DrawArc(canvas, pocket.Centre, radius + 3.4f, from + 3, sweep - 6, glint);
        using var inner = Brush.Line(Color.Black.WithAlpha(0.55f), 1.6f);
        DrawArc(canvas, pocket.Centre, radius - 4.6f, from, sweep, inner);
    }

    /// <summary>Bands of light and dark around the middle look like polished metal.</summary>
    private static SKShader Polish(Vector2 centre, MetalColors metal)
    {
        var (plain, light, dark) = (metal.Plain.ToSkia(), metal.Light.ToSkia(), metal.Plain.Darker(0.45f).ToSkia());
        // The first and last colours are the same, so no seam shows where the turn closes. Each
        // colour needs its own stop, so change both lists together.
        return SKShader.CreateSweepGradient(
            new(centre.X, centre.Y),
            [plain, dark, plain, light, plain, dark, plain, metal.Light.Lighter(0.5f).ToSkia(), plain, dark, plain],
            [0, 0.09f, 0.2f, 0.3f, 0.4f, 0.5f, 0.58f, 0.66f, 0.76f, 0.9f, 1]);
    }

    private static void DrawArc(SKCanvas canvas, Vector2 centre, float radius, float from, float sweep, SKPaint paint) =>
        canvas.DrawArc(SKRect.Create(centre.X - radius, centre.Y - radius, 2 * radius, 2 * radius), from, sweep, false, paint);
}
