namespace Korvelin.Core;

/// <summary>A shared value for those who only read and hear it.</summary>
public interface IReadOnlyVariable<T>
{
    /// <inheritdoc cref="Variable{T}.OnValueSet"/>
    event Action<T>? OnValueSet;

    /// <inheritdoc cref="Variable{T}.OnValueChanged"/>
    event Action<T>? OnValueChanged;

    T Value { get; }
}

/// <summary>The same for a shared array.</summary>
public interface IReadOnlyArrayVariable<T>
{
    event Action<T[]>? OnValuesChanged;

    T[] Values { get; }
}

/// <summary>A shared signal for those who only hear it.</summary>
public interface IScriptableEvent
{
    event Action? OnTriggered;
}
