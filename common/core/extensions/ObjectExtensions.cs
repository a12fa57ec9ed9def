using System.Diagnostics.CodeAnalysis;

namespace Korvelin.Core;

/// <summary>Plain tests of a reference. Whether an engine object still lives is another question: see Exists.</summary>
public static class ObjectExtensions
{
    public static bool IsNull([NotNullWhen(false)] this object? obj) => obj is null;

    public static bool IsNotNull([NotNullWhen(true)] this object? obj) => obj is not null;
}
