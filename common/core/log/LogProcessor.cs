using System.Runtime.CompilerServices;

namespace Korvelin.Core;

/// <summary>Keeps the latest entries, tells the listeners and passes each text on to the engine's log.</summary>
public static class LogProcessor
{
    private static readonly PerGame<State> state = new(() => new());

    public static int MaxMessagesToKeep { get => state.Value.maxMessagesToKeep; set => state.Value.maxMessagesToKeep = value; }

    public static bool ForwardMessages { get => state.Value.forwardMessages; set => state.Value.forwardMessages = value; }

    public static List<ILogListener> LogListeners => state.Value.logListeners;

    public static List<IFilter> Filters => state.Value.filters;

    /// <summary>The oldest first.</summary>
    public static LinkedList<LogInfo> RecentMessages => state.Value.recentMessages;

    /// <summary>Any thread may log. What a listener or a filter logs itself is dropped.</summary>
    [StackTraceIgnore]
    [MethodImpl(MethodImplOptions.NoInlining)]
    public static void Log(string channel, RunaObject? source, LogSeverity severity, object? message, params object?[] args)
    {
        var current = state.Value;
        lock (current.logListeners)
        {
            if (current.alreadyLogging)
            {
                return;
            }

            current.alreadyLogging = true;
            try
            {
                if (!current.filters.Exists(filter => filter.ShouldDiscardLog(channel, source, severity, message, args)))
                {
                    var callstack = LogStackFrame.Collect();
                    Record(current, new(
                        source,
                        channel,
                        severity,
                        args.Length > 0 && message is string format ? string.Format(format, args) : $"{message}",
                        callstack,
                        callstack.FirstOrDefault(),
                        Application.Clock.GetUtcNow().UtcDateTime));
                }
            }
            finally
            {
                current.alreadyLogging = false;
            }
        }
    }

    private static void Record(State current, LogInfo entry)
    {
        current.recentMessages.AddLast(entry);
        while (current.recentMessages.Count > current.maxMessagesToKeep)
        {
            current.recentMessages.RemoveFirst();
        }

        foreach (var listener in current.logListeners.ToArray())
        {
            listener.Log(entry);
        }

        if (current.forwardMessages)
        {
            ForwardToRuna(entry);
        }
    }

    private static void ForwardToRuna(LogInfo entry)
    {
        switch (entry.Severity)
        {
            case LogSeverity.Message or LogSeverity.ExternalLogger:
                Application.Log.Message(entry.Message, entry.Source);
                break;
            case LogSeverity.Warning:
                Application.Log.Warning(entry.Message, entry.Source);
                break;
            case LogSeverity.Error:
                Application.Log.Error(entry.Message, entry.Source);
                break;
        }
    }

    private sealed class State
    {
        public readonly List<ILogListener> logListeners = [];
        public readonly List<IFilter> filters = [];
        public readonly LinkedList<LogInfo> recentMessages = [];
        public int maxMessagesToKeep = 1000;
        public bool forwardMessages = true;
        public bool alreadyLogging;
    }
}
