namespace Rackmoor;

/// <summary>What the platform itself wants to know. A desktop asks nothing: it ends in the log.</summary>
public static class PlatformAnalytics
{
    public static void LogEvent(string name, string parameter, string value) => Application.Log.Message($"{name}: {parameter} is {value}");
}
