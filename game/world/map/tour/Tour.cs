namespace Rackmoor;

/// <summary>The tour that is loaded.</summary>
/// <param name="Layout">Its cities and levels.</param>
/// <param name="Plan">Its map.</param>
public sealed record Tour(TourLayout Layout, TourPlan Plan);

public sealed class TourVariable : Variable<Tour?>;
