namespace Korvelin.Analytics;

/// <summary>An event that waits for the collector.</summary>
/// <param name="type">What kind of thing is told.</param>
/// <param name="parameters">Who the player is, and in which session: a JSON object.</param>
/// <param name="time">When it was, in ticks of UTC.</param>
/// <param name="write">Gives its members, as a JSON object. Called on a worker.</param>
internal sealed class QueuedEvent(string type, string parameters, long time, Func<string> write)
{
    private readonly Lazy<string> json = new(write);

    public string Type => type;

    public string Parameters => parameters;

    public string Json => json.Value;

    public long Time { get; set; } = time;

    /// <summary>The rest of them waits.</summary>
    public bool IsUrgent { get; set; }

    /// <summary>Gets the answer; null each time that none came.</summary>
    public Action<ServerResponse?>? Callback { get; set; }

    /// <summary>A line of the queue's file.</summary>
    public string ToLine(string collector) => Core.Json.Serialize(new Dictionary<string, object?>
    {
        ["globalParametersJson"] = Parameters,
        ["type"] = Type,
        ["json"] = Json,
        ["collector"] = collector,
        ["timeCreated"] = Time,
    });

    /// <summary>Null for a line that is damaged, or was meant for another collector.</summary>
    public static QueuedEvent? Read(string line, string collector)
    {
        try
        {
            return Core.Json.Deserialize(line) is Dictionary<string, object?> members
                && collector.Equals(members.GetValueOrDefault("collector"))
                && members.GetValueOrDefault("globalParametersJson") is string { Length: > 1 } parameters
                && members.GetValueOrDefault("type") is string type
                && members.GetValueOrDefault("json") is string { Length: > 1 } json
                && members.GetValueOrDefault("timeCreated") is long time
                    ? new(type, parameters, time, () => json)
                    : null;
        }
        catch (Exception e) when (e is FormatException or OverflowException)
        {
            return null;
        }
    }
}
