/*
 * Reads and writes colours as hex strings; a string that can't be parsed becomes a JsonException,
 * which the content readers catch and explain.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Runa;

/// <summary>Colours are written as "#RRGGBB" or "#RRGGBBAA".</summary>
internal sealed class ColorConverter : JsonConverter<Color>
{
    public override Color Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
    {
        try
        {
            return Color.Hex(reader.GetString() ?? "");
        }
        catch (Exception e) when (e is FormatException or OverflowException or InvalidOperationException)
        {
            throw new JsonException("A colour is written as \"#RRGGBB\".", e);
        }
    }

    /// <summary>
    /// Alpha is written even when it is full: opaque red gives "#FF0000FF".
    /// </summary>
    public override void Write(Utf8JsonWriter writer, Color value, JsonSerializerOptions options) =>
        writer.WriteStringValue($"#{Byte(value.R)}{Byte(value.G)}{Byte(value.B)}{Byte(value.A)}");

    /// <summary>
    /// Shares outside 0 to 1 are clamped first, so two digits suffice: 0.5 gives 128, "80".
    /// </summary>
    private static string Byte(float share) => ((int)MathF.Round(Math.Clamp(share, 0, 1) * 255)).ToString("X2");
}
