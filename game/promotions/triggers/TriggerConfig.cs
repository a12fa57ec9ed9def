/*
 * Holds the settings of a trigger as they stand in the JSON and builds the running trigger from
 * them. TriggerConfigReader picks the subclass, the serializer fills its properties, and
 * InstantiateTrigger hands the finished settings with a callback to the matching Trigger. Nested
 * kinds hold further settings, so a whole tree can come from one object. Parts walks that tree,
 * while Events names just what one node listens to itself: to gather the events of a tree, take
 * Events of each of its Parts.
 */
using System.Text.Json.Serialization;

namespace Korvelin.PromoSystem;

/// <summary>When something happens to an offer, as its file says it. The file's words choose the kind: see <see cref="TriggerConfigReader"/>.</summary>
[JsonConverter(typeof(TriggerConfigReader))]
public abstract class TriggerConfig
{
    /// <summary>0 for any number.</summary>
    public int MaxActivations { get; init; }

    /// <summary>It forgets all once nobody waits for it.</summary>
    public bool ResetOnDisable { get; init; }

    /// <summary>Events that it publishes each time.</summary>
    [JsonPropertyName("publishes")]
    public DataAccess<string[]> OnActivateEvents { get; init; } = Array.Empty<string>();

    [JsonPropertyName("resetBy")]
    public MultiTriggerEventInfo ResetEventInfo { get; init; } = new();

    [JsonPropertyName("enabledBy")]
    public MultiTriggerEventInfo EnableEventInfo { get; init; } = new();

    [JsonPropertyName("disabledBy")]
    public MultiTriggerEventInfo DisableEventInfo { get; init; } = new();

    /// <summary>Off: what would have happened doesn't.</summary>
    public DataAccess<bool> WillActivate { get; init; } = true;

    /// <summary>The trigger itself, and all within it.</summary>
    [JsonIgnore]
    public virtual IEnumerable<TriggerConfig> Parts => [this];

    /// <summary>All that it listens to.</summary>
    [JsonIgnore]
    public virtual IEnumerable<string> Events => [.. ResetEventInfo.EventsNames, .. EnableEventInfo.EventsNames, .. DisableEventInfo.EventsNames];

    /// <summary>
    /// A nested trigger calls this for its children with callbacks of its own, so a child's
    /// activation reaches the parent and not the caller that built the tree.
    /// </summary>
    public abstract Trigger InstantiateTrigger(TriggerCallback callback);
}

public sealed class TriggerOnEventConfig : TriggerConfig
{
    /// <summary>So many times the events must come; at least once.</summary>
    [JsonPropertyName("times")]
    public int MaxCount { get; init; } = 1;

    /// <summary>
    /// TriggerConfigReader knows this kind by the same word "events", so the two must change
    /// together.
    /// </summary>
    [JsonPropertyName("events")]
    public required MultiTriggerEventInfo ActivationEventInfo { get; init; }

    /// <summary>
    /// An event that both activates and resets is listed twice, since nothing removes duplicates.
    /// </summary>
    [JsonIgnore]
    public override IEnumerable<string> Events => ActivationEventInfo.EventsNames.Concat(base.Events);

    public override Trigger InstantiateTrigger(TriggerCallback callback) => new TriggerOnEvent(this, callback);
}

public sealed class TriggerOnDateConfig : TriggerConfig
{
    /// <summary>
    /// The dates may stand in any order: TriggerOnDate takes the smallest that is still ahead.
    /// </summary>
    [JsonPropertyName("at")]
    [JsonConverter(typeof(DatesByWords))]
    public required long[] ActivationDates { get; init; }

    public override Trigger InstantiateTrigger(TriggerCallback callback) => new TriggerOnDate(this, callback);
}

public sealed class TriggerOnRecurringDateConfig : TriggerConfig
{
    /// <summary>
    /// With an empty list there is no next date, and the trigger never activates.
    /// </summary>
    [JsonPropertyName("each")]
    public required RecurringDate[] RecurringDates { get; init; }

    public override Trigger InstantiateTrigger(TriggerCallback callback) => new TriggerOnRecurringDate(this, callback);
}

/// <summary>
/// A span of zero or less is accepted here, but the trigger then never activates.
/// </summary>
public sealed class TriggerOnDeltaTimeConfig : TriggerConfig
{
    /// <summary>Seconds.</summary>
    [JsonPropertyName("after")]
    [JsonConverter(typeof(SpanByWords))]
    public required int DeltaTime { get; init; }

    /// <summary>What was missed while the game was closed is made up for at once.</summary>
    public bool AllowTriggerMoreThanOnceOnUpdate { get; init; }

    public override Trigger InstantiateTrigger(TriggerCallback callback) => new TriggerOnDeltaTime(this, callback);
}

public abstract class TriggerOnNestedTriggersConfig : TriggerConfig
{
    /// <summary>
    /// Kept out of the JSON because the same array is already read under the subclass's own
    /// property.
    /// </summary>
    [JsonIgnore]
    public abstract TriggerConfig[] TriggerConfigs { get; }

    /// <summary>
    /// The parent comes first, then each child with all its own parts: an "all" with two event
    /// triggers gives three.
    /// </summary>
    [JsonIgnore]
    public override IEnumerable<TriggerConfig> Parts => TriggerConfigs.SelectMany(trigger => trigger.Parts).Prepend(this);
}

public sealed class TriggerOnNestedAndTriggersConfig : TriggerOnNestedTriggersConfig
{
    /// <summary>
    /// The reader looks for "all" in lower case and this property sets no JSON name, so the
    /// serializer options have to bring the two together. The same goes for Any and Sequence.
    /// </summary>
    public required TriggerConfig[] All { get; init; }

    [JsonIgnore]
    public override TriggerConfig[] TriggerConfigs => All;

    public override Trigger InstantiateTrigger(TriggerCallback callback) => new TriggerOnNestedAndTriggers(this, callback);
}

public sealed class TriggerOnNestedOrTriggersConfig : TriggerOnNestedTriggersConfig
{
    public required TriggerConfig[] Any { get; init; }

    [JsonIgnore]
    public override TriggerConfig[] TriggerConfigs => Any;

    public override Trigger InstantiateTrigger(TriggerCallback callback) => new TriggerOnNestedOrTriggers(this, callback);
}

public sealed class TriggerOnNestedSequencedTriggersConfig : TriggerOnNestedTriggersConfig
{
    /// <summary>
    /// The order in the file is the order in which the triggers are waited for.
    /// </summary>
    public required TriggerConfig[] Sequence { get; init; }

    [JsonIgnore]
    public override TriggerConfig[] TriggerConfigs => Sequence;

    public override Trigger InstantiateTrigger(TriggerCallback callback) => new TriggerOnNestedSequencedTriggers(this, callback);
}
