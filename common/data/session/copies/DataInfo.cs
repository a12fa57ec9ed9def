using Korvelin.Persistence;
using MessagePack;

namespace Korvelin.Holdry;

/// <summary>What is known of a copy of the player's records without reading it.</summary>
public class DataInfo : IPackedRecord
{
    internal const string Version = "__data_v__";

    /// <summary>One that doesn't exist.</summary>
    public DataInfo()
    {
    }

    public DataInfo(string? deviceId, string? digest, long timestamp, Dictionary<string, Dictionary<string, object?>>? summarizedState) =>
        (DeviceID, Digest, Timestamp, SummarizedState) = (deviceId, digest, timestamp, summarizedState);

    /// <summary>Where it was made.</summary>
    public string? DeviceID { get; private set; }

    /// <summary>Equal copies have the same.</summary>
    public string? Digest { get; private set; }

    /// <summary>When the server got it, in milliseconds since 1970; 0 for one of which nobody knows whether it has.</summary>
    public long Timestamp { get; private set; }

    /// <summary>A few values of each record, by its id.</summary>
    public Dictionary<string, Dictionary<string, object?>>? SummarizedState { get; private set; }

    public virtual int FieldCount => 4;

    /// <summary>Empty when there is none.</summary>
    public Dictionary<string, object?> GetSummary(string record) => SummarizedState?.GetValueOrDefault(record) ?? [];

    /// <summary>-1 when the record is not in it.</summary>
    public int GetDataVersion(string record) => GetSummary(record).GetValueOrDefault(Version) is int version ? version : -1;

    public virtual void WriteField(int place, ref MessagePackWriter writer) => PlainValues.Write(ref writer, place switch
    {
        0 => DeviceID,
        1 => Digest,
        2 => Timestamp,
        _ => SummarizedState,
    });

    public virtual void ReadField(int place, ref MessagePackReader reader)
    {
        switch (place)
        {
            case 0:
                DeviceID = reader.ReadString();
                break;
            case 1:
                Digest = reader.ReadString();
                break;
            case 2:
                Timestamp = reader.ReadInt64();
                break;
            default:
                SummarizedState = PlainValues.ReadMap(ref reader)?.ToDictionary(entry => entry.Key, entry => entry.Value as Dictionary<string, object?> ?? []);
                break;
        }
    }
}
