namespace Korvelin.FetchableAssets;

public enum FetchStatus
{
    None,
    Succeeded,
    Failed,
}

/// <summary>Content on its way. A routine that yields it goes on when it has come, or failed.</summary>
public abstract class FetchOperation : IWaitInstruction
{
    public FetchStatus Status { get; protected set; }

    public bool IsDone => Status != FetchStatus.None;

    /// <summary>What went wrong.</summary>
    public Exception? OperationException { get; protected set; }

    public bool keepWaiting => !IsDone;

    internal abstract void Release();
}

public sealed class FetchOperation<T> : FetchOperation where T : class
{
    internal FetchOperation(Task<T> loading) => Task = Finish(loading);

    /// <summary>Ends without an error in any case: null when it failed.</summary>
    public Task<T?> Task { get; }

    public T? Result { get; private set; }

    internal bool OwnsResult { get; init; }

    internal override void Release()
    {
        if (OwnsResult)
        {
            (Result as SceneNode)?.Destroy();
        }

        Result = null;
    }

    private async Task<T?> Finish(Task<T> loading)
    {
        try
        {
            Result = await loading;
            Status = FetchStatus.Succeeded;
        }
        catch (Exception e)
        {
            OperationException = e;
            Status = FetchStatus.Failed;
            Application.Log.Warning(e.Message);
        }

        return Result;
    }
}
