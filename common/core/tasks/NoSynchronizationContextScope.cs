namespace Korvelin.Core;

/// <summary>
/// Inside the scope the main thread can block on a task: what follows in the task is then not queued for the very thread
/// that waits.
/// </summary>
public static class NoSynchronizationContextScope
{
    public static Disposable Enter()
    {
        var scope = new Disposable(SynchronizationContext.Current);
        SynchronizationContext.SetSynchronizationContext(null);
        return scope;
    }

    public readonly struct Disposable(SynchronizationContext? synchronizationContext) : IDisposable
    {
        public void Dispose() => SynchronizationContext.SetSynchronizationContext(synchronizationContext);
    }
}
