namespace Korvelin;

/// <summary>
/// Messages for developers. Players' builds drop them; a development build writes them to the game's log. Errors come
/// there as warnings, since the game goes on as intended after them; an exception is always a fault and stays an error.
/// </summary>
public static class Debug
{
    public static bool isDebugBuild => Application.IsPlaying && Application.Host.IsDevelopmentBuild;

    public static Runa.Log runaLogger => Application.Log;

    public static void Log(object? message)
    {
        if (isDebugBuild)
        {
            runaLogger.Message($"{message}");
        }
    }

    public static void LogWarning(object? message)
    {
        if (isDebugBuild)
        {
            runaLogger.Warning($"{message}");
        }
    }

    public static void LogWarningFormat(string format, params object?[] args)
    {
        if (isDebugBuild)
        {
            runaLogger.Warning(string.Format(format, args));
        }
    }

    public static void LogError(object? message, object? context = null)
    {
        if (isDebugBuild)
        {
            runaLogger.Warning($"{message}", context);
        }
    }

    public static void LogException(Exception exception)
    {
        if (isDebugBuild)
        {
            runaLogger.Exception(exception);
        }
    }
}
