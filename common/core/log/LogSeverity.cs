namespace Korvelin.Core;

public enum LogSeverity
{
    Message = 0,
    Warning = 1,
    Error = 2,
    ExternalLogger = 3,
}
