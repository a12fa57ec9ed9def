using System.Numerics;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Rackmoor;

/// <summary>A picture that stands on the map. In the file: ["clock-tower", 920, -290, 380].</summary>
/// <param name="Foot">Where it stands.</param>
[JsonConverter(typeof(Converter))]
public sealed record ThingDesign(string Name, Vector2 Foot, float Size)
{
    private sealed class Converter : JsonConverter<ThingDesign>
    {
        public override ThingDesign Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
            JsonSerializer.Deserialize<JsonElement[]>(ref reader, options) is [{ ValueKind: JsonValueKind.String } name, { ValueKind: JsonValueKind.Number } x, { ValueKind: JsonValueKind.Number } y, { ValueKind: JsonValueKind.Number } size]
                ? new(name.GetString()!, new(x.GetSingle(), y.GetSingle()), size.GetSingle())
                : throw new JsonException("A thing has a name, a place and a size: [\"name\", x, y, size].");

        public override void Write(Utf8JsonWriter writer, ThingDesign value, JsonSerializerOptions options) =>
            JsonSerializer.Serialize(writer, new object[] { value.Name, value.Foot.X, value.Foot.Y, value.Size }, options);
    }
}
