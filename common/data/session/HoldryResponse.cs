namespace Korvelin.Holdry;

/// <summary>How a request to the accounts server ended.</summary>
/// <param name="result">What came of it; the type's default where there is nothing.</param>
/// <param name="success">It did what it was asked to.</param>
/// <param name="reason">Why not. For the log: players don't see it.</param>
public readonly record struct HoldryResponse<T>(T result, bool success, string reason = "");
