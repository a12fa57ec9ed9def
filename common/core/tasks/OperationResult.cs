namespace Korvelin.Core;

/// <summary>Whether something worked, and what came of it.</summary>
public sealed class OperationResult<T>
{
    public static OperationResult<T> FailedOperationResult => new();

    public bool Success { get; set; }

    public T? Result { get; set; }
}
