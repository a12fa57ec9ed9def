namespace Korvelin.Analytics;

/// <summary>What the server has said of the player in this run: his groups, and whether he has paid.</summary>
public sealed class RuntimeProperties
{
    private static readonly PerGame<RuntimeProperties> instance = new(() => new());

    private readonly Dictionary<string, string?> properties = new(StringComparer.Ordinal);
    private readonly EventDispatcher<string, string?, string?> listeners = new();

    private RuntimeProperties() => EventDispatcher.GlobalInstance.AddSubscriber(
        UserProperty.Type,
        (_, args) =>
        {
            if (args is [UserProperty property])
            {
                SetStringUserProperty(property.Name, property.Value);
            }
        },
        this);

    public static RuntimeProperties Instance => instance.Value;

    /// <summary>Null for one that was withdrawn.</summary>
    public string? GetStringProperty(string propertyName, string defaultValue) => properties.TryGetValue(propertyName, out var value) ? value : defaultValue;

    /// <summary>Tells listeners also when the value stays the same.</summary>
    public void SetStringUserProperty(string propertyName, string? value)
    {
        var old = properties.GetValueOrDefault(propertyName);
        properties[propertyName] = value;
        listeners.Publish(propertyName, value, old);
    }

    /// <param name="propertyName">Of this one it hears.</param>
    /// <param name="handler">Gets the name, the new value and the old one.</param>
    /// <param name="subscriber">By this it is removed again; without one, by the object that the handler belongs to.</param>
    public void RegisterForStringProperty(string propertyName, Action<string, string?, string?> handler, object? subscriber = null) =>
        listeners.AddSubscriber(propertyName, handler, subscriber ?? handler.Target, ThreadPreference.MainThread);

    public void UnregisterSubscriber(object subscriber) => listeners.RemoveSubscriber(subscriber);
}
