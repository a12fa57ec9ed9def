using Korvelin.Persistence;
using MessagePack;

namespace Korvelin.Holdry;

/// <summary>The player's records as plain values.</summary>
public sealed class GameState(Dictionary<string, Dictionary<string, object?>>? gameElements) : IPackedRecord
{
    private GameState() : this(null)
    {
    }

    /// <summary>By the ids of the records.</summary>
    public Dictionary<string, Dictionary<string, object?>>? GameElements { get; private set; } = gameElements;

    int IPackedRecord.FieldCount => 1;

    /// <summary>Empty when the record is not in it.</summary>
    public Dictionary<string, object?> Get(string record) => GameElements?.GetValueOrDefault(record) ?? [];

    void IPackedRecord.WriteField(int place, ref MessagePackWriter writer) => PlainValues.Write(ref writer, GameElements);

    void IPackedRecord.ReadField(int place, ref MessagePackReader reader) =>
        GameElements = PlainValues.ReadMap(ref reader)?.ToDictionary(entry => entry.Key, entry => entry.Value as Dictionary<string, object?> ?? []);
}
