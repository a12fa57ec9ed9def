using System.Numerics;

namespace Rackmoor;

/// <summary>Finds what would make a table unplayable, and names the piece and the rule that it breaks.</summary>
public sealed class TableCheck(TableDesign design)
{
    /// <summary>Nothing lies farther from the middle, and no measure is larger. The screen shows half as much.</summary>
    private const float Reach = 300;

    public IReadOnlyList<string> FindFaults()
    {
        string[] faults =
        [
            .. FindDoubles("cushion", design.Cushions.Select(cushion => cushion.Name)),
            .. FindDoubles("pocket", design.Pockets.Select(pocket => pocket.Name)),
            .. design.Pockets.Where(pocket => !design.PocketShapes.ContainsKey(pocket.Shape)).Select(pocket => $"pocket \"{pocket.Name}\" has the unknown shape \"{pocket.Shape}\""),
            .. design.PocketShapes.Where(shape => shape.Value.Measures.Any(IsBeyondReach)).Select(shape => $"pocket shape \"{shape.Key}\" has a measure that no table has room for"),
            .. design.Pockets.Where(pocket => IsOutside(pocket.At)).Select(pocket => $"pocket \"{pocket.Name}\" lies too far out"),
            .. design.Cushions.SelectMany(FindCushionFaults),
        ];
        // Only sound pieces can be cut.
        return faults.Length == 0 ? [.. FindPocketFaults()] : faults;
    }

    public static IEnumerable<string> FindDoubles(string what, IEnumerable<string> names) =>
        names.GroupBy(name => name).Where(group => group.Count() > 1).Select(group => $"more than one {what} is called \"{group.Key}\"");

    private IEnumerable<string> FindCushionFaults(CushionDesign cushion)
    {
        if (cushion.Points.Length < 3)
        {
            yield return $"cushion \"{cushion.Name}\" needs three points or more";
        }
        else if (cushion.Points.Any(IsOutside))
        {
            yield return $"cushion \"{cushion.Name}\" reaches too far out";
        }
        else if (IsCrossingItself(cushion.Points))
        {
            yield return $"cushion \"{cushion.Name}\" crosses itself";
        }
        else
        {
            var isIsland = design.Cushions.Any(other => other != cushion && IsWithin(cushion.Points[0], other.Points));
            if (IsClockwise(cushion.Points) == isIsland)
            {
                yield return $"cushion \"{cushion.Name}\" has to run {(isIsland ? "counter-clockwise, as an island" : "clockwise")}";
            }
        }
    }

    private IEnumerable<string> FindPocketFaults()
    {
        var model = design.Cut(out var cuts);
        for (var i = 0; i < cuts.Count; i++)
        {
            var check = new PocketCheck(design, design.Pockets[i], cuts[i], model);
            if (check.FindFault() is { } fault)
            {
                yield return $"pocket \"{design.Pockets[i].Name}\" {fault}";
            }
        }

        for (var i = 0; i < model.Cushions.Count; i++)
        {
            if (IsCrossingItself([.. model.Cushions[i].Segments.Select(segment => segment.PointA)]))
            {
                yield return $"the pockets in cushion \"{design.Cushions[i].Name}\" get into each other";
            }
        }
    }

    private static bool IsOutside(Vector2 point) => IsBeyondReach(point.X) || IsBeyondReach(point.Y);

    private static bool IsBeyondReach(float measure) => !(MathF.Abs(measure) <= Reach);

    private static bool IsClockwise(Vector2[] points) =>
        points.Select((point, i) => Geometry.Math.CalculateCrossProduct(point, points[(i + 1) % points.Length])).Sum() < 0;

    private static bool IsWithin(Vector2 point, Vector2[] loop) =>
        loop.Where((start, i) => Geometry.Math.IsLineRightOfPoint(start, loop[(i + 1) % loop.Length], point)).Count() % 2 == 1;

    private static bool IsCrossingItself(Vector2[] points)
    {
        // Points that lie on each other would make neighbours of segments that are none.
        var loop = points.Where((point, i) => Vector2.Distance(point, points[(i + 1) % points.Length]) > 0.001f).ToArray();
        for (var i = 0; i < loop.Length; i++)
        {
            for (var j = i + 2; j < loop.Length - (i == 0 ? 1 : 0); j++)
            {
                if (Geometry.Math.AreLinesIntersecting(loop[i], loop[i + 1], loop[j], loop[(j + 1) % loop.Length], out _))
                {
                    return true;
                }
            }
        }

        return false;
    }
}
