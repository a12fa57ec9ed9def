namespace Korvelin.Core;

/// <summary>
/// Free-form JSON: maps, lists, texts, numbers, booleans and null. It is lenient in what it reads; how it reads and writes
/// numbers is fixed, since saves and requests depend on it.
/// </summary>
public static partial class Json
{
    /// <summary>Reads the one value with which the text begins; null for no text.</summary>
    /// <exception cref="FormatException">The text is cut off or broken in a way that can't be passed over.</exception>
    public static object? Deserialize(string? text) => string.IsNullOrEmpty(text) ? null : new Parser(text).ParseValue();

    /// <summary>Writes the value without any white space.</summary>
    public static string Serialize(object? value)
    {
        var serializer = new Serializer();
        serializer.SerializeValue(value);
        return serializer.ToString();
    }
}
