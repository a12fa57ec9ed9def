using System.Runtime.CompilerServices;

namespace Korvelin.Core;

/// <summary>For what players' builds must report too.</summary>
public static class Log
{
    [StackTraceIgnore]
    [MethodImpl(MethodImplOptions.NoInlining)]
    public static void LogRelease(string? message) => LogProcessor.Log("", null, LogSeverity.Message, message);
}
