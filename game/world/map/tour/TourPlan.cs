using System.Numerics;

namespace Rackmoor;

/// <summary>
/// Where everything of a tour lies on its map. (0, 0) is the map's left end at half its height, x runs right, y up, and a
/// unit is one of the interface.
/// </summary>
public sealed class TourPlan
{
    public const float Height = 1200;

    /// <summary>Of every slice but the last.</summary>
    public const float SliceWidth = 1200;

    /// <summary>Between the last city and the map's right end.</summary>
    private const float SeaBehind = 300;

    /// <summary>The camera looks at the middle of so much road.</summary>
    private const float Sight = 600;

    private const float CameraStep = 100;

    /// <summary>Of a usual window, and of a wide one.</summary>
    private const float NarrowView = 1600;
    private const float WideView = 2150;

    public TourPlan(TourDesign design)
    {
        Seed = design.Seed;
        Cities = [.. design.Cities.Select(city => new CityPlan(city))];
        Levels = [.. Cities.SelectMany(city => city.Levels)];
        Road = [.. Cities.SelectMany(city => city.Road)];
        Width = Cities[^1].To + SeaBehind;
        CameraPath = CreateCameraPath();
    }

    /// <summary>From it comes all that is scattered by chance, the same each time.</summary>
    public int Seed { get; }

    public float Width { get; }

    public int SliceCount => (int)MathF.Ceiling(Width / SliceWidth);

    public float LastSliceWidth => Width - (SliceCount - 1) * SliceWidth;

    /// <summary>From left to right.</summary>
    public IReadOnlyList<CityPlan> Cities { get; }

    /// <summary>The places of all levels, in the order in which they are played.</summary>
    public IReadOnlyList<Vector2> Levels { get; }

    /// <summary>The roads of all cities, one behind the other. Between two cities lies the sea.</summary>
    public IReadOnlyList<Vector2> Road { get; }

    /// <summary>The height at which the camera looks at each place. It begins before the map and ends behind it.</summary>
    public IReadOnlyList<Vector2> CameraPath { get; }

    /// <summary>The most at which the camera looks when the map's right end is in view.</summary>
    public float HeightOfEnd => MathF.Max(GetHeight(CameraPath, Width - NarrowView / 2), GetHeight(CameraPath, Width - WideView / 2));

    /// <summary>At which the camera looks when the map's left end is in view, in a usual window.</summary>
    public float HeightOfStart => GetHeight(CameraPath, NarrowView / 2);

    /// <summary>Lives as long as the plan: what it has drawn takes much memory.</summary>
    internal TourPainting Painting => field?.Edition == Application.Content.Edition ? field : field = new(this);

    public float GetSliceWidth(int index) => index == SliceCount - 1 ? LastSliceWidth : SliceWidth;

    /// <summary>What lies on this line at a place; beyond its ends it goes on level.</summary>
    public static float GetHeight(IReadOnlyList<Vector2> line, float x)
    {
        var next = 0;
        while (next < line.Count && line[next].X <= x)
        {
            next++;
        }

        if (next == 0 || next == line.Count)
        {
            return line[Math.Min(next, line.Count - 1)].Y;
        }

        var (before, after) = (line[next - 1], line[next]);
        return float.Lerp(before.Y, after.Y, (x - before.X) / (after.X - before.X));
    }

    /// <summary>
    /// Where the lock of a closed city hangs: in the middle of the view of a player who stands before it. Higher it would run
    /// into the upper controls, and lower into those below.
    /// </summary>
    /// <param name="first">The place of the city's first level.</param>
    public float GetHeightOfLock(Vector2 first)
    {
        // The view comes here when the lock opens: its sign has to be in sight then, too.
        var here = GetHeight(CameraPath, MathF.Max(NarrowView / 2, first.X));
        return Math.Clamp(GetHeight(CameraPath, MathF.Max(NarrowView / 2, Levels.LastOrDefault(level => level.X < first.X).X)), here - 190, here + 190);
    }

    private Vector2[] CreateCameraPath()
    {
        var heights = new List<Vector2>();
        for (var x = -SliceWidth; x <= Width + SliceWidth; x += CameraStep)
        {
            var seen = 0f;
            for (var aside = -Sight / 2; aside <= Sight / 2; aside += Sight / 20)
            {
                seen += GetHeight(Road, x + aside) / 21;
            }

            heights.Add(new(x, seen));
        }

        return [.. heights];
    }
}
