using System.Collections.Concurrent;

namespace Korvelin.Holdry;

/// <summary>The way to the game's server, where the player's things are kept too. There is no server yet: nothing is sent.</summary>
public static class HoldryService
{
    private static readonly PerGame<ConcurrentDictionary<string, (IHoldryable Record, string[]? RelevantEntries)>> registered = new(() => new());
    private static readonly PerGame<Func<Task<double?>>> clock = new(() => static () => Task.FromResult<double?>(null));

    /// <summary>The record takes the place of an earlier one of the same id.</summary>
    public static void RegisterHoldryable(IHoldryable record, string[]? relevantEntries) =>
        registered.Value[record.HoldryID] = (record, relevantEntries);

    /// <summary>The server's time in seconds since 1970, or null when it doesn't answer.</summary>
    public static Task<double?> GetTimeAsync() => clock.Value();

    /// <summary>A test answers in the server's place.</summary>
    internal static void ReplaceClock(Func<Task<double?>> answer) => clock.Value = answer;
}
