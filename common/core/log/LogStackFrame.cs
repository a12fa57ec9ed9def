using System.Diagnostics;
using System.Reflection;

namespace Korvelin.Core;

/// <summary>Leaves a method out of the call stacks of the log.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class StackTraceIgnore : Attribute;

/// <summary>One call on the way to a line that logged.</summary>
public sealed record LogStackFrame(string MethodName, string DeclaringType, string ParameterSig, int LineNumber, string FileName)
{
    public string FormattedMethodName => $"{DeclaringType}.{MethodName}({ParameterSig})";

    public string FormattedFileName => $"{FileName}:{LineNumber}";

    public string FormattedMethodNameWithFileName => $"{FormattedMethodName} (at {FormattedFileName})";

    /// <summary>The calls that are under way, the innermost first.</summary>
    [StackTraceIgnore]
    internal static List<LogStackFrame> Collect()
    {
        var frames = new List<LogStackFrame>();
        foreach (var frame in new StackTrace(fNeedFileInfo: true).GetFrames())
        {
            if (frame.GetMethod() is { } method && !method.IsDefined(typeof(StackTraceIgnore)))
            {
                frames.Add(new(
                    method.Name,
                    method.DeclaringType?.Name ?? "",
                    string.Join(", ", method.GetParameters().Select(parameter => $"{parameter.ParameterType} {parameter.Name}")),
                    frame.GetFileLineNumber(),
                    frame.GetFileName() ?? ""));
            }
        }

        return frames;
    }
}
