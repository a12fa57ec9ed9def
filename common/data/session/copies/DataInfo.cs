namespace Korvelin.Holdry;

/// <summary>What is known of a copy of the player's records without reading it.</summary>
public class DataInfo
{
    internal const string Version = "__data_v__";

    /// <summary>Where it was made.</summary>
    public string? DeviceID { get; protected set; }

    /// <summary>Equal copies have the same.</summary>
    public string? Digest { get; protected set; }

    /// <summary>When the server got it, in milliseconds since 1970; 0 for one that it never had.</summary>
    public long Timestamp { get; protected set; }

    /// <summary>A few values of each record, by its id.</summary>
    public Dictionary<string, Dictionary<string, object?>>? SummarizedState { get; protected set; }

    /// <summary>Empty when there is none.</summary>
    public Dictionary<string, object?> GetSummary(string record) => SummarizedState?.GetValueOrDefault(record) ?? [];

    /// <summary>-1 when the record is not in it.</summary>
    public int GetDataVersion(string record) => GetSummary(record).GetValueOrDefault(Version) is int version ? version : -1;
}
