using System.Numerics;
using System.Runtime.InteropServices;

namespace Runa;

/// <summary>A line's points in pixels, each with its distance from the start.</summary>
internal sealed class LinePath
{
    /// <summary>Points nearer than this have no direction between them.</summary>
    public const float Nearest = 0.01f;

    private const int CurveSteps = 24;

    private readonly List<Vector2> raw = [];
    private readonly List<Vector2> points = [];
    private readonly List<float> distances = [];
    private readonly List<float> stops = [];

    public float Length { get; private set; }

    public ReadOnlySpan<Vector2> Points => CollectionsMarshal.AsSpan(points);

    public ReadOnlySpan<float> Distances => CollectionsMarshal.AsSpan(distances);

    public void Fill(LineRenderer line, in Matrix4x4 toPixels)
    {
        raw.Clear();
        Length = 0;
        for (var i = 0; i < line.Points.Count; i++)
        {
            Append(Vector3.Transform(line.Points[i], toPixels).AsVector2());
        }

        if (line.IsClosed && raw.Count > 2)
        {
            Append(raw[0]);
        }

        FindStops(line);
        Divide();
    }

    /// <summary>The point at this distance from the start.</summary>
    public Vector2 At(float distance)
    {
        var next = 1;
        while (next < points.Count - 1 && distances[next] < distance)
        {
            next++;
        }

        var length = distances[next] - distances[next - 1];
        return Vector2.Lerp(points[next - 1], points[next], length > 0 ? (distance - distances[next - 1]) / length : 0);
    }

    private void Append(Vector2 point)
    {
        var step = raw.Count > 0 ? Vector2.Distance(raw[^1], point) : float.MaxValue;
        if (step > Nearest)
        {
            Length += raw.Count > 0 ? step : 0;
            raw.Add(point);
        }
    }

    /// <summary>Where along the line a colour key lies or the width bends: there must be a point.</summary>
    private void FindStops(LineRenderer line)
    {
        stops.Clear();
        for (var i = 0; i < line.Colors.ColorKeys.Count; i++)
        {
            stops.Add(line.Colors.ColorKeys[i].Time * Length);
        }

        for (var i = 0; i < line.Colors.AlphaKeys.Count; i++)
        {
            stops.Add(line.Colors.AlphaKeys[i].Time * Length);
        }

        for (var i = 1; line.WidthCurve is not null && i < CurveSteps; i++)
        {
            stops.Add(i * Length / CurveSteps);
        }

        stops.Sort();
    }

    private void Divide()
    {
        points.Clear();
        distances.Clear();
        if (raw.Count < 2)
        {
            Length = 0;
            return;
        }

        var (distance, stop) = (0f, 0);
        Keep(raw[0], 0);
        for (var i = 1; i < raw.Count; i++)
        {
            var length = Vector2.Distance(raw[i - 1], raw[i]);
            for (; stop < stops.Count && stops[stop] < distance + length - Nearest; stop++)
            {
                if (stops[stop] > distances[^1] + Nearest)
                {
                    Keep(Vector2.Lerp(raw[i - 1], raw[i], (stops[stop] - distance) / length), stops[stop]);
                }
            }

            distance += length;
            Keep(raw[i], distance);
        }

        Length = distance;
    }

    private void Keep(Vector2 point, float distance)
    {
        points.Add(point);
        distances.Add(distance);
    }
}
