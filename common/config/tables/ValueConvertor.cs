using System.Globalization;

namespace Korvelin.Configuration;

/// <summary>Numbers, booleans and texts stand for each other as far as they can. A text must be one, and so must a list.</summary>
internal static class ValueConvertor
{
    public static object ConvertValue(object? value, Type type) => value switch
    {
        null when type == typeof(string) => "",
        null when type.IsArray => Array.CreateInstance(type.GetElementType()!, 0),
        List<object?> items when type.IsArray => ConvertItems(items, type.GetElementType()!),
        not (null or string) when type == typeof(string) => throw new InvalidCastException($"{value} is no text."),
        _ => Convert.ChangeType(value, type, CultureInfo.InvariantCulture)!,
    };

    private static Array ConvertItems(List<object?> items, Type type)
    {
        var converted = Array.CreateInstance(type, items.Count);
        for (var i = 0; i < items.Count; i++)
        {
            converted.SetValue(ConvertValue(items[i], type), i);
        }

        return converted;
    }
}
