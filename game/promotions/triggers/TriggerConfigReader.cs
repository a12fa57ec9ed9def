/*
 * Parses the whole trigger first, finds the first word of Kinds among its properties and then
 * deserializes it as the class paired with that word. Children of nested triggers are declared as
 * TriggerConfig, so each comes through here again.
 */
using System.Collections.Immutable;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Korvelin.PromoSystem;

/// <summary>Knows the kind of a trigger by the word that only this kind has.</summary>
internal sealed class TriggerConfigReader : JsonConverter<TriggerConfig>
{
    /// <summary>
    /// The order decides when several words are present: a trigger with both "events" and "after"
    /// becomes a TriggerOnEventConfig.
    /// </summary>
    private static readonly ImmutableArray<(string Word, Type Kind)> Kinds =
    [
        ("events", typeof(TriggerOnEventConfig)),
        ("after", typeof(TriggerOnDeltaTimeConfig)),
        ("at", typeof(TriggerOnDateConfig)),
        ("each", typeof(TriggerOnRecurringDateConfig)),
        ("all", typeof(TriggerOnNestedAndTriggersConfig)),
        ("any", typeof(TriggerOnNestedOrTriggersConfig)),
        ("sequence", typeof(TriggerOnNestedSequencedTriggersConfig)),
    ];

    public override TriggerConfig Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
    {
        using var document = JsonDocument.ParseValue(ref reader);
        var trigger = document.RootElement;
        // TryGetProperty throws on anything but an object, hence the check. Without a match
        // FirstOrDefault gives an empty pair, whose Kind is null.
        var kind = trigger.ValueKind == JsonValueKind.Object ? Kinds.FirstOrDefault(known => trigger.TryGetProperty(known.Word, out _)).Kind : null;
        // The converter attribute isn't inherited, so deserializing as the concrete class doesn't
        // lead back here.
        return kind is null
            ? throw new JsonException($"a trigger has one of these: {string.Join(", ", Kinds.Select(known => known.Word))}")
            : (TriggerConfig)trigger.Deserialize(kind, options)!;
    }

    public override void Write(Utf8JsonWriter writer, TriggerConfig value, JsonSerializerOptions options) => JsonSerializer.Serialize(writer, value, value.GetType(), options);
}
