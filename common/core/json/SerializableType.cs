namespace Korvelin.Core;

/// <summary>A class that can be named in a file.</summary>
public sealed record SerializableType(Type? type)
{
    /// <summary>What the file holds.</summary>
    public string? dataStr => type?.AssemblyQualifiedName;

    /// <summary>Refers to nothing when the class is not known here.</summary>
    public static SerializableType Read(string? dataStr) => new(dataStr is null ? null : Type.GetType(dataStr));
}
