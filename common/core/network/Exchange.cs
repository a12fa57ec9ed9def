namespace Korvelin.Core;

/// <summary>One request and its answer. Leaving it before the end breaks it off.</summary>
internal sealed class Exchange : IDisposable
{
    private readonly CancellationTokenSource end;

    public Exchange(bool finishesAtEnd)
    {
        end = CancellationTokenSource.CreateLinkedTokenSource(SharedHttp.GetEnd(finishesAtEnd));
        End = end.Token;
    }

    public Network Network { get; } = SharedHttp.Network;

    public CancellationToken End { get; }

    /// <summary>Waits for a step of it, but no longer than this, and not for one that doesn't hear of the end.</summary>
    public Task<T> Await<T>(Task<T> step, TimeSpan timeLimit)
    {
        step.IgnoreLateError();
        return Application.Workers.Await(step.WaitAsync(timeLimit, Application.Clock, End), Network.FramesWait);
    }

    public void Dispose()
    {
        end.Cancel();
        end.Dispose();
    }
}
