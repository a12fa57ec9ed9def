namespace Rackmoor;

/// <summary>The tour that is loaded.</summary>
/// <param name="Layout">Its cities and levels.</param>
/// <param name="Plan">Its map.</param>
public sealed record Tour(TourLayout Layout, TourPlan Plan)
{
    /// <summary>The parts of its map, named by tour and index: "Tour1_0".</summary>
    public IReadOnlyList<Blueprint> Slices { get; } =
        [.. Enumerable.Range(0, Plan.SliceCount).Select(i => new Blueprint($"{Layout.TourLabel}_{i}", () => TourScenery.CreateSlice(Plan, i)))];
}

public sealed class TourVariable : Variable<Tour?>;
