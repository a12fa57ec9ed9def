/*
 * Draws the cushions in layers: shadows on the cloth, then the outer band, then each island with
 * its wooden top. Rounded paths serve as clips and give the outline, while the bevel pieces of a
 * CushionLoop carry the shading inside it. PaintSides does this for the outer band and the islands
 * alike. It floods whatever the clip lets through, so its caller must set the clip first.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The cushions: cloth over rubber, light on top and dark below, with gaps at the pockets.</summary>
internal static class CushionPainter
{
    /// <summary>Sides that look this way face the lamp.</summary>
    private static readonly Vector2 AwayFromLamp = new(0.42f, 0.90f);

    public static void Paint(SKCanvas canvas, TableGeometry table, TableColors colors)
    {
        using var cloth = Shapes.Polygon(table.Cloth);
        using var cushions = CreatePath(table, cloth);
        canvas.Save();
        canvas.ClipPath(cloth, SKClipOperation.Intersect, true);
        // Shadows come before the rubber, which then covers them except where they reach out over
        // the cloth.
        PaintShadow(canvas, cushions);
        foreach (var island in table.Islands)
        {
            using var whole = CreatePath(island.Nose);
            PaintShadow(canvas, whole);
        }

        canvas.Restore();
        canvas.Save();
        canvas.ClipPath(cushions, SKClipOperation.Intersect, true);
        PaintSides(canvas, table.Cushion, colors.Cloth);
        canvas.Restore();
        foreach (var island in table.Islands)
        {
            PaintIsland(canvas, island, colors);
        }
    }

    /// <summary>The band between the wood and the line where balls bounce, less the pockets' mouths.</summary>
    private static SKPath CreatePath(TableGeometry table, SKPath cloth)
    {
        using var free = Shapes.Polygon(table.CutOutline);
        using var sharp = cloth.Op(free, SKPathOp.Difference);
        return Round(sharp, 4);
    }

    private static SKPath CreatePath(Loop island)
    {
        using var sharp = island.ToPath();
        return Round(sharp, 9);
    }

    /// <summary>Rubber has no sharp corners.</summary>
    private static SKPath Round(SKPath sharp, float radius)
    {
        using var rounding = SKPathEffect.CreateCorner(radius);
        using var paint = new SKPaint { PathEffect = rounding };
        // Gives a new path with the corners rounded, which the caller must dispose.
        return paint.GetFillPath(sharp)!;
    }

    private static void PaintShadow(SKCanvas canvas, SKPath shape)
    {
        using var wide = Brush.Soft(Color.Black.WithAlpha(0.42f), 8);
        canvas.Save();
        canvas.Translate(5, 9);
        canvas.DrawPath(shape, wide);
        // Moves add up: the wide shadow lies at (5, 9), the tight one at (5 - 3.6, 9 - 6.4) =
        // (1.4, 2.6), close to the rubber.
        canvas.Translate(-3.6f, -6.4f);
        using var tight = Brush.Soft(Color.Black.WithAlpha(0.50f), 2.2f);
        canvas.DrawPath(shape, tight);
        canvas.Restore();
    }

    private static void PaintSides(SKCanvas canvas, CushionLoop cushion, ClothColors cloth)
    {
        // A middle tone first, for spots inside the clip that no piece reaches.
        using (var ground = Brush.Fill(Color.Lerp(cloth.Dark, cloth.Lit, 0.5f)))
        {
            canvas.DrawPaint(ground);
        }

        var nose = cushion.Nose;
        for (var i = 0; i < nose.Count; i++)
        {
            using var side = Shapes.Polygon(cushion.Band.GetPiece(i));
            using var paint = Brush.Fill(Shade(nose[i], nose.GetOutward(i), cushion.Width, cloth));

            // The pieces of a curve overlap a little, so that no seam shows.
            paint.Style = SKPaintStyle.StrokeAndFill;
            paint.StrokeWidth = 1;
            canvas.DrawPath(side, paint);
        }

        PaintGlints(canvas, cushion);
    }

    private static SKShader Shade(Vector2 nose, Vector2 outward, float width, ClothColors cloth)
    {
        // Both vectors are about one long, so this runs from nearly -1 to 1. At the bottom of the
        // table outward is (0, 1) and lit 0.90, so the edge takes 0.96 of the lit colour; at the
        // top lit is -0.90 and the share 0.28.
        var lit = Vector2.Dot(outward, AwayFromLamp);
        var top = Color.Lerp(cloth.Dark, cloth.Lit, 0.40f + 0.26f * lit);
        var edge = Color.Lerp(cloth.Dark, cloth.Lit, 0.62f + 0.38f * lit).Lighter(0.08f + 0.10f * Math.Max(0, lit));
        var under = cloth.Dark.Darker(0.30f - 0.25f * lit);
        // Stop 0 lies at the wood and stop 1 at the nose: dark at the joint, brightest at 0.70,
        // then falling into shade.
        return Brush.Along(
            nose + outward * width,
            nose,
            (0, top.Darker(0.42f)), (0.16f, top), (0.58f, edge), (0.70f, edge.Lighter(0.10f)), (0.80f, Color.Lerp(edge, under, 0.55f)), (1, under));
    }

    private static void PaintGlints(SKCanvas canvas, CushionLoop cushion)
    {
        var line = cushion.Glint.Edge;
        for (var i = 0; i < line.Count; i++)
        {
            // Short sides may be used up before this edge, so i need not be a side of the loop:
            // After names the one this line follows.
            var lit = Math.Max(0, Vector2.Dot(cushion.Nose.GetOutward(line[i].After), AwayFromLamp));
            var (from, to) = (line[i].Place, line[(i + 1) % line.Count].Place);
            using var glint = Brush.Line(Color.White.WithAlpha(0.10f + 0.12f * lit), 1.1f);
            glint.StrokeCap = SKStrokeCap.Butt;
            canvas.DrawLine(from.X, from.Y, to.X, to.Y, glint);
        }
    }

    /// <summary>A cushion all around, and wood on top.</summary>
    private static void PaintIsland(SKCanvas canvas, CushionLoop island, TableColors colors)
    {
        using var whole = CreatePath(island.Nose);
        canvas.Save();
        canvas.ClipPath(whole, SKClipOperation.Intersect, true);
        PaintSides(canvas, island, colors.Cloth);
        canvas.Restore();

        using var top = Shapes.Rounded(5, island.Back);
        var area = top.Bounds;
        using var wood = Brush.Fill(TableShaders.Wood(new(area.Left, area.Top), Vector2.UnitX, Vector2.UnitY, area.Height, 0.7f, colors.Wood));
        canvas.DrawPath(top, wood);
        using var edge = Brush.Line(Color.Black.WithAlpha(0.5f), 2);
        canvas.DrawPath(top, edge);
        using var rim = Brush.Line(Brush.Down(area.Top, area.Bottom, (0, colors.Wood.Light.Lighter(0.4f).WithAlpha(0.8f)), (0.5f, colors.Wood.Light.WithAlpha(0))), 1.4f);
        // The rim fades out at half height and lights only the upper part. This move must be
        // undone below, or later islands would be drawn 1.4 lower.
        canvas.Translate(0, 1.4f);
        canvas.DrawPath(top, rim);
        canvas.Translate(0, -1.4f);
    }
}
