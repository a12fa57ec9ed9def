namespace Rackmoor;

/// <summary>Settings of the whole program. Frames follow the screen, and pictures smooth their own edges.</summary>
public sealed class ApplicationSettings : BootstrapDataAsset
{
    /// <summary>Log also the errors that nobody waits for on other threads.</summary>
    public bool activateNonMainExceptions = true;

    public override void Initialize()
    {
        if (activateNonMainExceptions)
        {
            AppDomain.CurrentDomain.UnhandledException += LogUnhandled;
            TaskScheduler.UnobservedTaskException += LogUnobserved;
        }
    }

    /// <summary>One process may run many games.</summary>
    protected override void OnDestroy()
    {
        AppDomain.CurrentDomain.UnhandledException -= LogUnhandled;
        TaskScheduler.UnobservedTaskException -= LogUnobserved;
    }

    private static void LogUnhandled(object? sender, UnhandledExceptionEventArgs e) => LogError(sender, e.ExceptionObject);

    internal static void LogUnobserved(object? sender, UnobservedTaskExceptionEventArgs e)
    {
        foreach (var error in e.Exception.Flatten().InnerExceptions)
        {
            LogError(sender, error);
        }
    }

    private static void LogError(object? sender, object error)
    {
        try
        {
            Korvelin.Core.Log.LogRelease(error is Exception exception
                ? $"UnhandledError in sender {sender} \nError: {exception.Message} \nStackTrace:\n {exception.StackTrace}"
                : $"Unhandled Error in sender {sender}");
        }
        catch (Exception)
        {
            // The game is over, and its log with it. On the system's own threads an error would end the whole program.
        }
    }
}
