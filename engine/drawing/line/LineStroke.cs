using System.Numerics;
using System.Runtime.InteropServices;

namespace Runa;

/// <summary>
/// Gives a path its width: cuts across it, joined by triangles. Along both edges the colour fades out over one pixel, which
/// makes them smooth.
/// </summary>
internal sealed class LineStroke
{
    private const float Fade = 0.5f;
    private const float LongestMitre = 3;
    private const float NearlyStraight = 0.97f;

    // Three strips between a cut's four corners and the next one's.
    private static ReadOnlySpan<int> BetweenCuts => [0, 1, 5, 0, 5, 4, 1, 2, 6, 1, 6, 5, 2, 3, 7, 2, 7, 6];

    private readonly List<Vector2> points = [];
    private readonly List<float> distances = [];
    private readonly List<Vertex> corners = [];
    private readonly List<int> order = [];
    private LineRenderer line = null!;
    private LinePath path = null!;
    private float pixelsPerUnit;
    private float textureLength;
    private bool isFirstCut;

    public ReadOnlySpan<Vertex> Corners => CollectionsMarshal.AsSpan(corners);

    public ReadOnlySpan<int> Order => CollectionsMarshal.AsSpan(order);

    public void Begin(LineRenderer drawn, LinePath along, float scale)
    {
        (line, path, pixelsPerUnit) = (drawn, along, scale);
        textureLength = line.TextureLength > 0 ? line.TextureLength * scale : path.Length;
        corners.Clear();
        order.Clear();
    }

    /// <summary>Adds the part of the path between two distances.</summary>
    public void Add(float from, float to, bool isClosed)
    {
        Take(from, to);
        isFirstCut = true;
        var last = points.Count - 1;
        if (isClosed)
        {
            // The last point is the first: it goes all the way around the corner, from where this one starts.
            Join(0, Direction(last - 1), Direction(0), onlyEnd: true);
        }
        else
        {
            Start(points[0], Direction(0));
        }

        for (var i = 1; i < last; i++)
        {
            Join(i, Direction(i - 1), Direction(i));
        }

        if (isClosed)
        {
            Join(last, Direction(last - 1), Direction(0));
        }
        else
        {
            End(points[last], Direction(last - 1));
        }
    }

    private void Take(float from, float to)
    {
        points.Clear();
        distances.Clear();
        Keep(path.At(from), from);
        for (var i = 0; i < path.Points.Length; i++)
        {
            if (path.Distances[i] > from + LinePath.Nearest && path.Distances[i] < to - LinePath.Nearest)
            {
                Keep(path.Points[i], path.Distances[i]);
            }
        }

        Keep(path.At(to), to);

        void Keep(Vector2 point, float distance)
        {
            points.Add(point);
            distances.Add(distance);
        }
    }

    private Vector2 Direction(int segment) => Vector2.Normalize(points[segment + 1] - points[segment]);

    private void Start(Vector2 end, Vector2 along)
    {
        var left = Left(along);
        if (line.Cap == LineCap.Butt)
        {
            Cut(end - along * Fade, distances[0], left, -left, isFaded: true);
            Cut(end + along * Fade, distances[0], left, -left);
            return;
        }

        for (int i = 0, steps = ArcSteps(distances[0], MathF.PI / 2); i <= steps; i++)
        {
            var (back, side) = MathF.SinCos(MathF.PI / 2 * (steps - i) / steps);
            Cut(end, distances[0], left * side - along * back, -left * side - along * back, along);
        }
    }

    private void End(Vector2 end, Vector2 along)
    {
        var left = Left(along);
        if (line.Cap == LineCap.Butt)
        {
            Cut(end - along * Fade, distances[^1], left, -left);
            Cut(end + along * Fade, distances[^1], left, -left, isFaded: true);
            return;
        }

        for (int i = 0, steps = ArcSteps(distances[^1], MathF.PI / 2); i <= steps; i++)
        {
            var (ahead, side) = MathF.SinCos(MathF.PI / 2 * i / steps);
            Cut(end, distances[^1], left * side + along * ahead, -left * side + along * ahead, along);
        }
    }

    private void Join(int index, Vector2 before, Vector2 after, bool onlyEnd = false)
    {
        var (point, distance) = (points[index], distances[index]);
        var (from, to) = (Left(before), Left(after));
        var straightness = Vector2.Dot(before, after);
        var mitre = (from + to) / Math.Max(1 + straightness, 0.001f);
        if (straightness > NearlyStraight || (line.Join == LineJoin.Mitre && mitre.Length() < LongestMitre))
        {
            Cut(point, distance, mitre, -mitre);
            return;
        }

        // The inner corner stays where it is while the outer edge goes around.
        var turnsLeft = before.X * after.Y - before.Y * after.X > 0;
        var inner = Shorten(turnsLeft ? mitre : -mitre, index);
        var angle = MathF.Acos(Math.Clamp(straightness, -1, 1));
        var steps = line.Join == LineJoin.Mitre ? 1 : ArcSteps(distance, angle);
        for (var i = onlyEnd ? steps : 0; i <= steps; i++)
        {
            var (sin, cos) = MathF.SinCos((turnsLeft ? angle : -angle) * i / steps);
            var outer = new Vector2(from.X * cos - from.Y * sin, from.X * sin + from.Y * cos);
            Cut(point, distance, turnsLeft ? inner : outer, turnsLeft ? -outer : inner);
        }
    }

    /// <summary>The inner corner can't lie beyond the ends of the segments that meet.</summary>
    private Vector2 Shorten(Vector2 inner, int index)
    {
        var before = index > 0 ? distances[index] - distances[index - 1] : distances[^1] - distances[^2];
        var after = index < distances.Count - 1 ? distances[index + 1] - distances[index] : distances[1] - distances[0];
        var longest = MathF.Max(1, Math.Min(before, after) / Math.Max(HalfWidth(distances[index]), 0.01f));
        var length = inner.Length();
        return length > longest ? inner * (longest / length) : inner;
    }

    /// <param name="left">From the middle to the left edge, in half widths.</param>
    /// <param name="right">The same on the other side.</param>
    /// <param name="along">The line's direction, where the edges don't lie beside the middle.</param>
    private void Cut(Vector2 middle, float distance, Vector2 left, Vector2 right, Vector2 along = default, bool isFaded = false)
    {
        var half = HalfWidth(distance);
        var solid = Math.Max(0, half - Fade);

        // A line thinner than a pixel is a fainter one of a pixel's width.
        var tint = line.Colors.Evaluate(distance / path.Length) * (line.Material?.Color ?? Color.White);
        var color = isFaded ? 0 : tint.WithAlpha(tint.A * Math.Min(1, 2 * half / (half + Fade))).ToPremultiplied();
        var fade = half > 0 ? 0.5f * (half + Fade) / half : 0.5f;
        var full = half > 0 ? 0.5f * solid / half : 0;
        Corner(left * (half + Fade), 0, 0.5f - fade);
        Corner(left * solid, color, 0.5f - full);
        Corner(right * solid, color, 0.5f + full);
        Corner(right * (half + Fade), 0, 0.5f + fade);
        if (!isFirstCut)
        {
            var first = corners.Count - 8;
            foreach (var corner in BetweenCuts)
            {
                order.Add(first + corner);
            }
        }

        isFirstCut = false;

        void Corner(Vector2 offset, uint shade, float across) =>
            corners.Add(new(middle + offset, shade, new((distance + Vector2.Dot(offset, along)) / textureLength, across)));
    }

    private float HalfWidth(float distance) => line.WidthAt(distance / path.Length) * pixelsPerUnit / 2;

    /// <summary>So many that the corners of an arc are not seen.</summary>
    private int ArcSteps(float distance, float angle)
    {
        var step = 2 * MathF.Acos(1 - Math.Min(1, 0.12f / Math.Max(HalfWidth(distance) + Fade, 0.12f)));
        return Math.Clamp((int)MathF.Ceiling(angle / step), 2, 32);
    }

    private static Vector2 Left(Vector2 along) => new(-along.Y, along.X);
}
