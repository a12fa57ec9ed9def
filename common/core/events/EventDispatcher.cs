namespace Korvelin.Core;

public class EventDispatcher<E, T> : BaseEventDispatcher<E, Action<E, T>> where E : notnull
{
    public void Publish(E evt, T arg) => PublishImpl(evt, callback => callback(evt, arg));
}

public class EventDispatcher<E, T1, T2> : BaseEventDispatcher<E, Action<E, T1, T2>> where E : notnull
{
    public void Publish(E evt, T1 arg1, T2 arg2) => PublishImpl(evt, callback => callback(evt, arg1, arg2));
}

public class MultipleParametersEventDispatcher<E> : BaseEventDispatcher<E, Action<E, object?[]>> where E : notnull
{
    /// <summary>No array at all stands for one argument that is null.</summary>
    public void Publish(E evt, params object?[]? args)
    {
        var given = args ?? [null];
        PublishImpl(evt, callback => callback(evt, given));
    }
}

/// <summary>Events by any key, for packages that do not know each other.</summary>
public class EventDispatcher : MultipleParametersEventDispatcher<object>
{
    private static readonly PerGame<EventDispatcher> globalInstance = new(() => new());

    public static EventDispatcher GlobalInstance => globalInstance.Value;
}
