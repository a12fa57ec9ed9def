namespace Korvelin.Core;

/// <summary>
/// Inside the scope a thread can block on a task: what follows in the task is then not queued for the very thread that
/// waits. The wait must not need the main thread if that is the one.
/// </summary>
public static class NoSynchronizationContextScope
{
    public static Disposable Enter()
    {
        var scope = new Disposable(SynchronizationContext.Current);
        SynchronizationContext.SetSynchronizationContext(null);
        Application.Workers.BeginBlocking();
        return scope;
    }

    public readonly struct Disposable(SynchronizationContext? synchronizationContext) : IDisposable
    {
        public void Dispose()
        {
            Application.Workers.EndBlocking();
            SynchronizationContext.SetSynchronizationContext(synchronizationContext);
        }
    }
}
