namespace Korvelin.Core;

/// <summary>Refers to a scene by its path, whether it is loaded or not.</summary>
public sealed class SceneReference(string? scenePath)
{
    private Scene? scene;

    public string? ScenePath { get; } = scenePath;

    public bool IsValid => !string.IsNullOrEmpty(ScenePath);

    /// <summary>Null while the scene is not loaded.</summary>
    public Scene? Scene => scene is { IsLoaded: true } ? scene : scene = Application.Scenes.Open.FirstOrDefault(open => open.Path == ScenePath);

    public bool Equals(Scene? other) => Scene == other;

    /// <summary>A loaded scene can be compared with its reference; two references are equal only when they are one.</summary>
    public override bool Equals(object? obj) => obj is Scene other ? Equals(other) : ReferenceEquals(this, obj);

    public override int GetHashCode() => ScenePath?.GetHashCode() ?? 0;

    public override string ToString() => ScenePath ?? "";
}
