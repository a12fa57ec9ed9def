/*
 * Converts times written for people into the seconds that triggers count in, and refuses malformed
 * text with a JsonException that shows the right form. DateByWords reads one date, DatesByWords
 * passes each text of a list to it, and SpanByWords reads a number with a unit.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Korvelin.PromoSystem;

/// <summary>"2026-12-18 00:00": a time as the player's clock shows it, in seconds since 1970.</summary>
internal sealed class DateByWords : JsonConverter<long>
{
    private const string Form = "yyyy-MM-dd HH:mm";

    public override long Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) => Read(reader.GetString());

    public override void Write(Utf8JsonWriter writer, long value, JsonSerializerOptions options) => writer.WriteStringValue(WallClock.ToDate(value).ToString(Form, CultureInfo.InvariantCulture));

    /// <summary>
    /// The whole text must have this form, so "2026-12-18" without a time is refused, and so is
    /// null.
    /// </summary>
    internal static long Read(string? text) => DateTime.TryParseExact(text, Form, CultureInfo.InvariantCulture, DateTimeStyles.None, out var date)
        ? WallClock.ToTimestamp(date)
        : throw new JsonException($"{text} is no date: write \"2026-12-18 00:00\"");
}

internal sealed class DatesByWords : JsonConverter<long[]>
{
    /// <summary>
    /// A JSON null gives an empty array, but one bad date fails the whole list.
    /// </summary>
    public override long[] Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
        [.. (JsonSerializer.Deserialize<string[]>(ref reader, options) ?? []).Select(DateByWords.Read)];

    public override void Write(Utf8JsonWriter writer, long[] value, JsonSerializerOptions options) => throw new NotSupportedException();
}

/// <summary>"3d", "12h", "90m" or "1w", in seconds.</summary>
internal sealed class SpanByWords : JsonConverter<int>
{
    public override int Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
    {
        var text = reader.GetString() ?? "";
        // Empty text yields the null character and so unit 0, which stops the check below before
        // it slices to a length of -1.
        var unit = text.LastOrDefault() switch
        {
            'w' => 7 * 86_400,
            'd' => 86_400,
            'h' => 3600,
            'm' => 60,
            _ => 0,
        };
        // NumberStyles.None allows digits alone, so "-3d" and "3 d" are refused, and "0d" fails
        // the range. "3d" gives 3 * 86,400 = 259,200. Multiplying as long catches overflow:
        // "3550w" still fits an int, "3551w" doesn't.
        return unit > 0 && int.TryParse(text.AsSpan(0, text.Length - 1), NumberStyles.None, CultureInfo.InvariantCulture, out var number) && (long)number * unit is > 0 and <= int.MaxValue and var seconds
            ? (int)seconds
            : throw new JsonException($"{text} is no span of time: write \"3d\", \"12h\", \"90m\" or \"1w\"");
    }

    /// <summary>
    /// Minutes suit whatever Read returns, as its units are all multiples of 60: "12h" is 43,200
    /// seconds and is written "720m".
    /// </summary>
    public override void Write(Utf8JsonWriter writer, int value, JsonSerializerOptions options) => writer.WriteStringValue($"{value / 60}m");
}
