using System.Numerics;

namespace Rackmoor;

/// <summary>Where everything of a city lies on the map of its tour.</summary>
public sealed class CityPlan
{
    /// <summary>From the city's ends to its first and last level.</summary>
    private const float Margin = 130;

    private const int PointsPerBend = 24;

    internal CityPlan(CityDesign design)
    {
        (Name, From, To, Things) = (design.Name, design.From, design.To, design.Things);
        var step = (To - From - 2 * Margin) / Math.Max(1, design.Way.Length - 1);
        Levels = [.. design.Way.Select((height, i) => new Vector2(From + Margin + i * step, height))];
        Road = Smooth(Levels);
        River = design.River is [var start, var first, var second, var end] ? Bend(start, first, second, end) : [];
    }

    /// <summary>The key of the city's name.</summary>
    public string Name { get; }

    public float From { get; }

    public float To { get; }

    public IReadOnlyList<ThingDesign> Things { get; }

    public IReadOnlyList<Vector2> Levels { get; }

    /// <summary>A smooth line through all levels.</summary>
    public IReadOnlyList<Vector2> Road { get; }

    /// <summary>The middle of the river, from its spring to its mouth; empty where there is none.</summary>
    public IReadOnlyList<Vector2> River { get; }

    private static Vector2[] Smooth(IReadOnlyList<Vector2> points)
    {
        var line = new List<Vector2> { points[0] };
        for (var i = 0; i + 1 < points.Count; i++)
        {
            var (from, to) = (points[i], points[i + 1]);
            var (before, after) = (points[Math.Max(0, i - 1)], points[Math.Min(points.Count - 1, i + 2)]);
            line.AddRange(Bend(from, from + (to - before) / 6, to - (after - from) / 6, to).Skip(1));
        }

        return [.. line];
    }

    /// <summary>From a start to an end, drawn towards a handle of each.</summary>
    private static Vector2[] Bend(Vector2 start, Vector2 first, Vector2 second, Vector2 end) => [.. Enumerable.Range(0, PointsPerBend + 1).Select(i =>
    {
        var (t, u) = ((float)i / PointsPerBend, 1 - (float)i / PointsPerBend);
        return start * (u * u * u) + first * (3 * u * u * t) + second * (3 * u * t * t) + end * (t * t * t);
    })];
}
