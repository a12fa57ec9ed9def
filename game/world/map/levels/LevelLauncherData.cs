using System.Numerics;

namespace Rackmoor;

/// <summary>The place of a level on the map.</summary>
public sealed class LevelLauncherData(LevelSettings levelSettings, Vector2 position)
{
    public Vector2 Position => position;

    public LevelSettings LevelSettings => levelSettings;

    /// <summary>Its button; null while the view doesn't see it.</summary>
    public LevelLauncher? LevelLauncher { get; set; }
}
