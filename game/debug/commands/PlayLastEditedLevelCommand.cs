namespace Rackmoor;

/// <summary>On the map: plays the level that was played last once more.</summary>
public sealed class PlayLastEditedLevelCommand : Command
{
    public required LevelSettingsVariable levelSettingsVariable;

    /// <summary>The map starts a match whenever a level is assigned, also if it is the same.</summary>
    public override void Execute() => levelSettingsVariable.Value = levelSettingsVariable.Value;
}
