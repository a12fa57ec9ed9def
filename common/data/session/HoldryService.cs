using System.Collections.Concurrent;

namespace Korvelin.Holdry;

/// <summary>The way to the game's server, where the player's things are kept too. There is no server yet: nothing is sent.</summary>
public static class HoldryService
{
    private static readonly PerGame<ConcurrentDictionary<string, (IHoldryable Record, string[]? RelevantEntries)>> registered = new(() => new());

    /// <summary>The record takes the place of an earlier one of the same id.</summary>
    public static void RegisterHoldryable(IHoldryable record, string[]? relevantEntries) =>
        registered.Value[record.HoldryID] = (record, relevantEntries);
}
