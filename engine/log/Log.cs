/*
 * Turns what is logged into a LogEntry through one private method and raises Written with it; an
 * entry prints as "Error: text [context]", or without the brackets when there is no context.
 */
namespace Runa;

public enum LogLevel
{
    Message,
    Warning,
    Error,
}

public sealed record LogEntry(LogLevel Level, string Text, object? Context)
{
    public override string ToString() => Context is null ? $"{Level}: {Text}" : $"{Level}: {Text} [{Context}]";
}

/// <summary>The engine's log. The host decides where its lines go.</summary>
public sealed class Log
{
    /// <summary>Raised on the thread that logs.</summary>
    public event Action<LogEntry>? Written;

    public void Message(string text, object? context = null) => Write(LogLevel.Message, text, context);

    public void Warning(string text, object? context = null) => Write(LogLevel.Warning, text, context);

    public void Error(string text, object? context = null) => Write(LogLevel.Error, text, context);

    public void Exception(Exception exception, object? context = null) => Write(LogLevel.Error, exception.ToString(), context);

    /// <summary>
    /// Subscribers run inside this call, so what one throws reaches the code that logged; without
    /// any, the entry is dropped.
    /// </summary>
    private void Write(LogLevel level, string text, object? context) => Written?.Invoke(new(level, text, context));
}
