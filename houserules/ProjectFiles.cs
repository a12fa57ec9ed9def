using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;

namespace HouseRules;

/// <summary>The rules go by where a file lies in its project.</summary>
internal static class ProjectFiles
{
    /// <summary>Below the project's folder, with forward slashes; null for what comes from elsewhere.</summary>
    public static string? FindPath(this AnalyzerOptions options, SyntaxTree? file) =>
        file is not null
        && options.AnalyzerConfigOptionsProvider.GlobalOptions.TryGetValue("build_property.ProjectDir", out var project)
        && file.FilePath.StartsWith(project, StringComparison.Ordinal)
            ? file.FilePath.Substring(project.Length).Replace('\\', '/')
            : null;

    /// <summary>The file in which something is declared first.</summary>
    public static SyntaxTree? File(this ISymbol symbol) => symbol.DeclaringSyntaxReferences.FirstOrDefault()?.SyntaxTree;
}
