namespace Korvelin.Rackmoor;

/// <summary>The text in which a record is saved: JSON, with a member for each field that the record names.</summary>
public static class RecordText
{
    // Beside a record's own members: what class it has, and what else is this very object.
    internal const string Type = "$type";
    internal const string Id = "$id";
    internal const string Reference = "$ref";
    internal const string Elements = "$content";

    public static string Write(IRecord record) => Json.Serialize(WriteTree(record, record.GetType()));

    /// <summary>Reads the text over the record. Fields that the text lacks keep their value; what the record doesn't know is passed over.</summary>
    /// <exception cref="FormatException">The text is no record of this kind. The fields before the fault are read by then.</exception>
    public static void Read(string text, IRecord record) =>
        new RecordReader(Json.Deserialize(text) as Dictionary<string, object?> ?? throw new FormatException("The text holds no record."), []).ReadInto(record);

    internal static object? WriteTree(IRecord record, Type declared)
    {
        var shared = new SharedObjects();
        var tree = RecordWriter.Write(record, declared, shared);
        if (shared.WereFound)
        {
            // Only now it is known which of them need a number.
            shared.BeginAgain();
            tree = RecordWriter.Write(record, declared, shared);
        }

        return tree;
    }
}
