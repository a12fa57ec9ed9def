namespace Korvelin.Core;

/// <summary>One entry of the log.</summary>
/// <param name="Source">What the entry is about.</param>
/// <param name="Channel">Empty for the general one.</param>
/// <param name="Callstack">The innermost call first.</param>
/// <param name="OriginatingSourceLocation">The line that logged.</param>
/// <param name="AbsoluteTimeStamp">In UTC, by the game's clock.</param>
public sealed record LogInfo(
    RunaObject? Source,
    string Channel,
    LogSeverity Severity,
    string Message,
    IReadOnlyList<LogStackFrame> Callstack,
    LogStackFrame? OriginatingSourceLocation,
    DateTime AbsoluteTimeStamp)
{
    public string AbsoluteTimeStampAsString => AbsoluteTimeStamp.ToString("yyyy-MM-dd HH:mm:ss.fff");
}

/// <summary>Hears of each entry, on the thread that logs.</summary>
public interface ILogListener
{
    void Log(LogInfo logInfo);
}

public interface IFilter
{
    bool ShouldDiscardLog(string channel, RunaObject? source, LogSeverity severity, object? message, object?[] args);
}
