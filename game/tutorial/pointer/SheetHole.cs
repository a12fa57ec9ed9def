namespace Rackmoor;

/// <summary>A hole in a dark sheet.</summary>
/// <param name="Area">From the sheet's upper left corner.</param>
/// <param name="Roundness">The radius of its corners.</param>
public readonly record struct SheetHole(Rect Area, float Roundness);
