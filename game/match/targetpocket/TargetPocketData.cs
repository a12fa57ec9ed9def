namespace Rackmoor;

/// <summary>What a ball offers in this turn.</summary>
/// <param name="VisualPockets">Those that it could be driven to, in the table's order.</param>
/// <param name="BallHasFreePathToCueBall">Nothing lies between the two.</param>
public readonly record struct TargetPocketData(Ball Ball, IReadOnlyList<VisualPocket> VisualPockets, bool BallHasFreePathToCueBall);
