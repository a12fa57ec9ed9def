/*
 * Converts by way of the raw JSON text, which goes to the Json class, so that class decides which
 * plain type each value becomes.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Korvelin.PromoSystem;

/// <summary>Reads named texts, numbers and switches as what they are.</summary>
internal sealed class PlainValues : JsonConverter<IReadOnlyDictionary<string, object?>>
{
    public override IReadOnlyDictionary<string, object?>? Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
    {
        using var document = JsonDocument.ParseValue(ref reader);
        // Text that doesn't yield a dictionary, such as a list, gives null here and no exception.
        return Json.Deserialize(document.RootElement.GetRawText()) as Dictionary<string, object?>;
    }

    public override void Write(Utf8JsonWriter writer, IReadOnlyDictionary<string, object?> value, JsonSerializerOptions options) =>
        writer.WriteRawValue(Json.Serialize(value));
}
