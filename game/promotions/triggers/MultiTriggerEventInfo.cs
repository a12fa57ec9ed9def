/*
 * Holds the names of the events and whether one of them is enough. The nested Reader takes both
 * from the shape of the JSON, and MultiTriggerEvent acts on them. An empty list subscribes to
 * nothing, so what waits on it never fires.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Korvelin.PromoSystem;

/// <summary>Events that somebody waits for. In files they stand as a list; { "all": [...] } waits for all of them.</summary>
[JsonConverter(typeof(Reader))]
public sealed class MultiTriggerEventInfo : IRecord
{
    public List<string> EventsNames { get; private init; } = [];

    /// <summary>Any of them will do.</summary>
    public bool ActivateOnFirstEvent { get; private set; } = true;

    /// <summary>
    /// Copies the names into a list of its own, so later changes to the caller's collection don't
    /// show here.
    /// </summary>
    public static MultiTriggerEventInfo Create(bool activateOnFirstEvent, params IEnumerable<string> events) => new() { EventsNames = [.. events], ActivateOnFirstEvent = activateOnFirstEvent };

    public void NameFields(RecordFields fields)
    {
        ActivateOnFirstEvent = fields.Value("ActivateOnFirstEvent", ActivateOnFirstEvent);
        // The list is handed over as it is and not assigned back, unlike the flag above.
        fields.List("EventsNames", EventsNames);
    }

    private sealed class Reader : JsonConverter<MultiTriggerEventInfo>
    {
        /// <summary>
        /// ["a", "b"] fires on either event; { "all": ["a", "b"] } fires once both have come.
        /// Anything that doesn't begin a list is read as the object.
        /// </summary>
        public override MultiTriggerEventInfo Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) => reader.TokenType == JsonTokenType.StartArray
            ? Create(true, JsonSerializer.Deserialize<string[]>(ref reader, options)!)
            : Create(false, JsonSerializer.Deserialize<Together>(ref reader, options)!.All);

        public override void Write(Utf8JsonWriter writer, MultiTriggerEventInfo value, JsonSerializerOptions options) => JsonSerializer.Serialize(writer, value.EventsNames, options);
    }

    private sealed record Together(string[] All);
}
