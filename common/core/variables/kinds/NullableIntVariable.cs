namespace Korvelin.Core;

/// <summary>A number or none, stored as a text. Assigning tells nobody.</summary>
public class NullableIntVariable : Variable<int?>
{
    public const string Null = "null";

    public string? serializableInitialValue = "0";
    public string? serializableValue;

    public override int? InitialValue => ParseInt(serializableInitialValue);

    public override int? Value
    {
        get => ParseInt(serializableValue);
        set => serializableValue = value?.ToString() ?? Null;
    }

    /// <summary>No value for "null"; 0 for a text that is no number.</summary>
    public static int? ParseInt(string? text)
    {
        if (string.Equals(text, Null, StringComparison.OrdinalIgnoreCase))
        {
            return null;
        }

        return int.TryParse(text, out var number) ? number : 0;
    }
}
