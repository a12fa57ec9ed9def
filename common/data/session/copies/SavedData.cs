using Korvelin.Persistence;
using MessagePack;

namespace Korvelin.Holdry;

/// <summary>A copy of the player's records, on its way to the server or from it.</summary>
public sealed class SavedData : DataInfo
{
    /// <summary>One that doesn't exist.</summary>
    public SavedData()
    {
    }

    /// <param name="info">What is known of it.</param>
    /// <param name="timestamp">When the server got it.</param>
    /// <param name="gameState">The records in it.</param>
    /// <param name="encodedData">The text in which they travel.</param>
    public SavedData(DataInfo info, long timestamp, GameState? gameState = null, string? encodedData = null) : base(info.DeviceID, info.Digest, timestamp, info.SummarizedState) =>
        (GameState, EncodedData) = (gameState, encodedData);

    /// <summary>Null for one that comes from the disk.</summary>
    public GameState? GameState { get; }

    public string? EncodedData { get; private set; }

    public override int FieldCount => 6;

    public override void WriteField(int place, ref MessagePackWriter writer)
    {
        switch (place)
        {
            case 4:
                PackedRecords.Write(ref writer, GameState);
                break;
            case 5:
                writer.Write(EncodedData);
                break;
            default:
                base.WriteField(place, ref writer);
                break;
        }
    }

    public override void ReadField(int place, ref MessagePackReader reader)
    {
        switch (place)
        {
            case 4:
                reader.Skip();
                break;
            case 5:
                EncodedData = reader.ReadString();
                break;
            default:
                base.ReadField(place, ref reader);
                break;
        }
    }
}
