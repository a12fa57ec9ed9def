using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Outlines that several painters need.</summary>
public static class Shapes
{
    public static SKPath Build(Action<SKPathBuilder> draw)
    {
        using var builder = new SKPathBuilder();
        draw(builder);
        return builder.Detach();
    }

    public static SKPath Polygon(params ReadOnlySpan<Vector2> corners)
    {
        var points = ToPoints(corners);
        return Build(path => path.AddPoly(points, true));
    }

    /// <summary>A polygon whose corners are rounded, as far as its sides leave room.</summary>
    public static SKPath Rounded(float radius, params ReadOnlySpan<Vector2> corners)
    {
        var points = corners.ToArray();
        return Build(path =>
        {
            var start = (points[^1] + points[0]) / 2;
            path.MoveTo(start.X, start.Y);
            for (var i = 0; i < points.Length; i++)
            {
                var (before, corner, after) = (points[(i + points.Length - 1) % points.Length], points[i], points[(i + 1) % points.Length]);
                var end = (corner + after) / 2;
                path.ArcTo(new(corner.X, corner.Y), new(end.X, end.Y), Math.Min(radius, LargestRadius(before - corner, after - corner)));
            }

            path.Close();
        });
    }

    /// <summary>A star with five points, the first one upwards.</summary>
    /// <param name="centre">Its middle.</param>
    /// <param name="radius">From the middle to the points.</param>
    /// <param name="waist">From the middle to the inner corners, as a share of the radius.</param>
    /// <param name="rounding">Of the corners.</param>
    public static SKPath Star(Vector2 centre, float radius, float waist, float rounding)
    {
        Span<Vector2> corners = stackalloc Vector2[10];
        for (var i = 0; i < corners.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * (i / 5f - 0.5f));
            corners[i] = centre + new Vector2(cos, sin) * (i % 2 == 0 ? radius : radius * waist);
        }

        return Rounded(rounding, corners);
    }

    /// <summary>Four points with hollow sides, as light sparkles.</summary>
    /// <param name="middle">Its middle.</param>
    /// <param name="reach">From there to each point.</param>
    public static SKPath Spark(Vector2 middle, float reach) => Build(path =>
    {
        path.MoveTo(middle.X, middle.Y - reach);
        path.QuadTo(middle.X, middle.Y, middle.X + reach, middle.Y);
        path.QuadTo(middle.X, middle.Y, middle.X, middle.Y + reach);
        path.QuadTo(middle.X, middle.Y, middle.X - reach, middle.Y);
        path.QuadTo(middle.X, middle.Y, middle.X, middle.Y - reach);
        path.Close();
    });

    /// <summary>The same line or area, somewhat aside: its shadow, say.</summary>
    public static void DrawPath(this SKCanvas canvas, SKPath path, SKPaint paint, float dx, float dy)
    {
        canvas.Save();
        canvas.Translate(dx, dy);
        canvas.DrawPath(path, paint);
        canvas.Restore();
    }

    /// <summary>A rectangle with round corners. Its paint serves only this once.</summary>
    public static void DrawRound(this SKCanvas canvas, SKRect area, float radius, SKPaint paint)
    {
        using (paint)
        {
            canvas.DrawRoundRect(area, radius, radius, paint);
        }
    }

    public static SKRect Shrink(this SKRect area, float by) => new(area.Left + by, area.Top + by, area.Right - by, area.Bottom - by);

    public static SKRect Lower(this SKRect area, float by) => new(area.Left, area.Top + by, area.Right, area.Bottom + by);

    private static float LargestRadius(Vector2 a, Vector2 b)
    {
        // The arc must fit into half of the shorter side.
        var (lengthA, lengthB) = (a.Length(), b.Length());
        if (lengthA < 0.01f || lengthB < 0.01f)
        {
            return 0;
        }

        var cos = Math.Clamp(Vector2.Dot(a, b) / (lengthA * lengthB), -1, 1);
        return Math.Min(lengthA, lengthB) / 2 * MathF.Sqrt((1 - cos) / Math.Max(1e-6f, 1 + cos));
    }

    private static SKPoint[] ToPoints(ReadOnlySpan<Vector2> corners)
    {
        var points = new SKPoint[corners.Length];
        for (var i = 0; i < corners.Length; i++)
        {
            points[i] = new(corners[i].X, corners[i].Y);
        }

        return points;
    }
}
