namespace Korvelin.Core;

/// <summary>Hands work to the main thread, on which all of the game's state lives.</summary>
public static class RunaThreadDispatcher
{
    private static readonly PerGame<IRunaThreadDispatcher?> implementation = new(() => null);

    public static bool IsMainThread => Implementation.IsMainThread;

    public static bool IsMainThreadKnown => Implementation.IsMainThreadKnown;

    private static IRunaThreadDispatcher Implementation =>
        implementation.Value ?? throw new InvalidOperationException("The game's core has not started: see GameStart.");

    /// <summary>Called before the first scene loads.</summary>
    public static void Initialize()
    {
        var runtime = new RunaThreadDispatcherRuntime();
        implementation.Value = runtime;
        PersistentSingletonsParentObject.Node.Add(runtime);
    }

    /// <param name="action">Runs on the main thread.</param>
    /// <param name="runImmediately">On the main thread it then runs inside this call; else always from the queue.</param>
    public static void Invoke(Action action, bool runImmediately) => Implementation.Invoke(action, runImmediately);

    /// <summary>Returns when the action has run; what it throws reaches the caller.</summary>
    public static void InvokeAndWait(Action action) => Implementation.InvokeAndWait(action);
}
