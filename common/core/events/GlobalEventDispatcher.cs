namespace Korvelin.Core;

/// <summary>Events that are known by what they carry.</summary>
public class TypedEventDispatcher : BaseEventDispatcher<Type, Action<Type, object>>
{
    public void Publish<T>(T obj) where T : notnull
    {
        var type = obj.GetType();
        PublishImpl(type, callback => callback(type, obj));
    }
}

public static class GlobalEventDispatcher
{
    private static readonly PerGame<TypedEventDispatcher> lazy = new(() => new());

    public static TypedEventDispatcher dispatcher => lazy.Value;

    public static void Publish<T>(T obj) where T : notnull => dispatcher.Publish(obj);
}
