namespace Korvelin.PromoSystem;

/// <summary>What happens to offers, told by name.</summary>
public static class PromoEventDispatcher
{
    private static readonly PerGame<EventDispatcher<string, object?>> instance = new(() => new());

    public static EventDispatcher<string, object?> Instance => instance.Value;

    public static void PublishPromoEvent(string eventName) => Instance.Publish(eventName, null);

    public static void CleanUp() => Instance.RemoveAllSubscribers();
}
