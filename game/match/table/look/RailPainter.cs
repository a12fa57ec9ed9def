using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The wooden frame: its shadow on the floor, a plank for each side, and the diamonds in them.</summary>
internal static class RailPainter
{
    private const float Thickness = 15;

    public static void Paint(SKCanvas canvas, TableGeometry table, WoodColors wood)
    {
        using var outer = table.CreateOuterPath();
        PaintShadows(canvas, outer);
        PaintFront(canvas, outer, wood);
        canvas.Save();
        canvas.ClipPath(outer, SKClipOperation.Intersect, true);
        if (table.HasClosedCorners)
        {
            // It shows between a pocket and the sharp corner behind it.
            using var ground = Brush.Fill(Color.Lerp(wood.Dark, wood.Plain, 0.6f));
            canvas.DrawPath(outer, ground);
        }

        PaintPlanks(canvas, table, wood);
        canvas.Restore();
        PaintEdge(canvas, outer, wood);
        DiamondInlays.Paint(canvas, table);
    }

    /// <summary>One plank for each side of the loop, mitred where the sides meet.</summary>
    private static void PaintPlanks(SKCanvas canvas, TableGeometry table, WoodColors wood)
    {
        var nose = table.Nose;
        var isRound = !Enumerable.Range(0, nose.Count).Any(nose.IsBend);
        var around = isRound ? Enumerable.Range(0, nose.Count).Sum(i => Vector2.Distance(nose[i], nose[i + 1])) : float.MaxValue;
        var (length, seed) = (0f, 0.3f);
        for (var i = 0; i < nose.Count; i++)
        {
            // On a curve the grain runs on from one piece to the next.
            if (nose.IsBend(i))
            {
                (length, seed) = (0, seed + 1.37f);
            }

            var (along, outward) = (nose.GetDirection(i), nose.GetOutward(i));
            var inner = nose[i] + outward * TableGeometry.CushionWidth;

            // All around without a joint, it comes back as it went, and meets itself.
            var (start, grain) = length < around / 2 ? (inner - along * length, along) : (inner + along * (around - length), -along);
            using var plank = Shapes.Polygon(table.Frame.GetPiece(i));
            using var paint = Brush.Fill(TableShaders.Wood(start, grain, outward, TableGeometry.RailWidth, seed, wood));
            paint.IsAntialias = false;
            canvas.DrawPath(plank, paint);
            length += Vector2.Distance(nose[i], nose[i + 1]);
        }

        PaintMitres(canvas, table.Frame, wood);
    }

    private static void PaintMitres(SKCanvas canvas, Bevel frame, WoodColors wood)
    {
        using var joint = Brush.Line(Color.Black.WithAlpha(0.45f), 1.6f);
        using var glint = Brush.Line(wood.Light.WithAlpha(0.35f), 1.1f);

        // All at once: where one goes on from another it would be darker.
        using var lines = new SKPathBuilder();
        foreach (var (from, to) in frame.Mitres)
        {
            lines.MoveTo(from.X, from.Y);
            lines.LineTo(to.X, to.Y);
        }

        using var seams = lines.Detach();
        canvas.DrawPath(seams, joint);
        DrawMoved(canvas, seams, glint, 1.4f, 0.6f);
    }

    private static void PaintShadows(SKCanvas canvas, SKPath outer)
    {
        using var wide = Brush.Soft(Color.Black.WithAlpha(0.50f), 34);
        DrawMoved(canvas, outer, wide, 10, 44);
        using var tight = Brush.Soft(Color.Black.WithAlpha(0.55f), 9);
        DrawMoved(canvas, outer, tight, 3, 20);
    }

    /// <summary>The side that looks at the player, below the frame.</summary>
    private static void PaintFront(SKCanvas canvas, SKPath outer, WoodColors wood)
    {
        for (var depth = Thickness; depth >= 1; depth--)
        {
            using var paint = Brush.Fill(Color.Lerp(wood.Dark.Darker(0.28f), wood.Dark.Darker(0.72f), depth / Thickness));
            DrawMoved(canvas, outer, paint, 0, depth);
        }
    }

    /// <summary>The lamp catches the upper left edge.</summary>
    private static void PaintEdge(SKCanvas canvas, SKPath outer, WoodColors wood)
    {
        var bounds = outer.TightBounds;
        using var paint = Brush.Line(
            Brush.Along(
                new(bounds.Left, bounds.Top),
                new(bounds.Left + 60, bounds.Bottom),
                (0, wood.Light.Lighter(0.5f).WithAlpha(0.75f)), (0.35f, wood.Light.WithAlpha(0.25f)), (1, Color.Black.WithAlpha(0.45f))),
            4.4f);

        // Only the inner half of the line shows.
        canvas.Save();
        canvas.ClipPath(outer, SKClipOperation.Intersect, true);
        canvas.DrawPath(outer, paint);
        canvas.Restore();
    }

    private static void DrawMoved(SKCanvas canvas, SKPath path, SKPaint paint, float x, float y)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.DrawPath(path, paint);
        canvas.Restore();
    }
}
