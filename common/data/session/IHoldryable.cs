namespace Korvelin.Holdry;

/// <summary>Something of the player's that the game's server keeps a copy of.</summary>
public interface IHoldryable
{
    string HoldryID { get; }

    int HoldryDataVersion { get; }

    Dictionary<string, object?> ToHoldry();

    /// <summary>A few values by which two copies can be compared.</summary>
    Dictionary<string, object?>? HoldrySummary(string[]? relevantEntries);

    /// <summary>Takes the server's copy in place of what is there.</summary>
    void FromHoldry(Dictionary<string, object?> data, int version);
}
