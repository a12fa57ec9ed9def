namespace Korvelin.Analytics;

/// <summary>What the collector has answered.</summary>
/// <param name="Contents">What it says of the player. Nothing of it was checked.</param>
public sealed record ServerResponse(IReadOnlyList<object?> Contents);
