namespace Korvelin.Holdry;

/// <summary>Something of the player's that the game's server keeps a copy of.</summary>
public interface IHoldryable
{
    string HoldryID { get; }

    int HoldryDataVersion { get; }

    /// <summary>
    /// What was saved last can't be read, or nothing was saved: the record is older than it should be. Then it must not take the
    /// place of the server's copy by itself.
    /// </summary>
    bool IsOutdated { get; }

    /// <summary>
    /// All of it, in texts and other plain values; equal records give equal maps. It lies in the saves by then: they must never
    /// be behind the server's copy.
    /// </summary>
    Dictionary<string, object?> ToHoldry();

    /// <summary>A few values by which two copies can be compared.</summary>
    Dictionary<string, object?>? HoldrySummary(string[]? relevantEntries);

    /// <summary>Whether the player has won, bought and spent nothing between two summaries. Lives come back by themselves: they don't count.</summary>
    bool IsSameProgress(Dictionary<string, object?> before, Dictionary<string, object?> after);

    bool CanRead(Dictionary<string, object?> data, int version);

    /// <summary>Takes the server's copy in place of what is there.</summary>
    void FromHoldry(Dictionary<string, object?> data, int version);
}
