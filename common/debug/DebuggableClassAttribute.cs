namespace Korvelin.DebugTools;

/// <summary>Objects of this class offer actions to developers, on a page of the debug menu.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class DebuggableClassAttribute(string? categoryName = DebuggableClassAttribute.General, bool isUIDebuggable = false) : Attribute
{
    public const string General = "General";

    /// <summary>The page's name; classes may share one.</summary>
    public string? CategoryName => categoryName;

    /// <summary>A long press on the object opens the page.</summary>
    public bool IsUIDebuggable => isUIDebuggable;
}
