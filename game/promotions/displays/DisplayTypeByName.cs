/*
 * Stores a display type in JSON as its name and finds it again by that name; an unknown name ends
 * the reading with a JsonException.
 */
using System.Text.Json;
using System.Text.Json.Serialization;
using Korvelin.Rackmoor.Promos;

namespace Korvelin.PromoSystem;

internal sealed class DisplayTypeByName : JsonConverter<DisplayType>
{
    public override DisplayType Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
    {
        var name = reader.GetString();
        return RKMLayoutDelegateDisplayTypes.Find(name ?? "") ?? throw new JsonException($"there is no display type {name}");
    }

    /// <summary>
    /// A type that the layout delegate doesn't list is written as "Error".
    /// </summary>
    public override void Write(Utf8JsonWriter writer, DisplayType value, JsonSerializerOptions options) => writer.WriteStringValue(value.GetName());
}
