using System.Globalization;

namespace Korvelin.Configuration;

/// <summary>Numbers, booleans and texts stand for each other as far as they can. A text must be one.</summary>
internal static class ValueConvertor
{
    public static object ConvertValue(object? value, Type type) => value switch
    {
        null when type == typeof(string) => "",
        not (null or string) when type == typeof(string) => throw new InvalidCastException($"{value} is no text."),
        _ => Convert.ChangeType(value, type, CultureInfo.InvariantCulture)!,
    };
}
