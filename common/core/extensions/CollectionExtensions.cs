using System.Diagnostics.CodeAnalysis;

namespace Korvelin.Core;

public static class CollectionExtensions
{
    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this IReadOnlyCollection<T>? collection) => collection is not { Count: > 0 };
}
