namespace Rackmoor;

/// <summary>Which level is played, and which one the player looks at.</summary>
public sealed class LevelVariables
{
    private static readonly PerGame<LevelVariables> instance = new(() => Application.Assets.LoadAll(new LevelVariables()));

    public static LevelVariables Instance => instance.Value;

    public readonly LevelSettingsVariable currentLevel = new();

    /// <summary>The level whose description is open.</summary>
    [WrittenByOthers]
    public readonly LevelSettingsVariable intendedLevel = new();
}
