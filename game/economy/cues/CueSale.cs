namespace Rackmoor;

/// <summary>A cue can be bought.</summary>
/// <param name="Level">From this one on, as the player reads it.</param>
/// <param name="Deal">The name of the deal that holds it; null for the shop's own cues.</param>
public sealed record CueSale(int Level, string? Deal);
