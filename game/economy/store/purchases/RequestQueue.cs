namespace Korvelin.InAppPurchases;

/// <summary>Requests of one kind. The store gets the next one when it has answered the last.</summary>
/// <typeparam name="T">The answer.</typeparam>
internal sealed class RequestQueue<T>
{
    private readonly Lock dataLock = new();
    private readonly Queue<QueueableAction> queue = [];

    /// <param name="action">Asks the store.</param>
    public Task<T> Add(Action action)
    {
        var request = new QueueableAction(action);
        bool isFirst;
        lock (dataLock)
        {
            isFirst = queue.Count == 0;
            queue.Enqueue(request);
        }

        if (isFirst)
        {
            action();
        }

        return request.promise.Task;
    }

    /// <summary>Answers the oldest request. Without any, nobody has asked.</summary>
    public void Finish(T result)
    {
        QueueableAction? next;
        lock (dataLock)
        {
            if (!queue.TryDequeue(out var done))
            {
                return;
            }

            RunaThreadDispatcher.Invoke(() => done.promise.TrySetResult(result), true);
            queue.TryPeek(out next);
        }

        next?.action();
    }

    private sealed class QueueableAction(Action action)
    {
        public readonly TaskCompletionSource<T> promise = new();
        public readonly Action action = action;
    }
}
