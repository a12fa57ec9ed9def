namespace Korvelin.Analytics;

/// <summary>Something that the collector says of the player: his group in a test, say.</summary>
/// <param name="Name">Of the test.</param>
/// <param name="Value">Null: it no longer holds.</param>
public sealed record UserProperty(string Name, string? Value)
{
    /// <summary>Its name in answers, and of the event on the bus that tells of it.</summary>
    public const string Type = "user_property";

    /// <summary>Nobody deals longer names.</summary>
    private const int LongestText = 256;

    public bool Active => Value is not null;

    /// <summary>Null for what is none: it comes from outside.</summary>
    internal static UserProperty? Read(object? content) =>
        content is Dictionary<string, object?> members
        && Type.Equals(members.GetValueOrDefault("type"))
        && members.GetValueOrDefault("name") is string { Length: > 0 and <= LongestText } name
        && members.GetValueOrDefault("value") is string { Length: <= LongestText } value
            ? new(name, value)
            : null;

    internal Dictionary<string, object?> ToDictionary() => new() { ["type"] = Type, ["name"] = Name, ["value"] = Value };

    /// <summary>On the main thread.</summary>
    internal void Dispatch() => EventDispatcher.GlobalInstance.Publish(Type, this);
}
