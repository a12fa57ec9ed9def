namespace Rackmoor;

/// <summary>Plays this level, whether the player has come that far or not.</summary>
public sealed class LoadLevelCommand : ChangeVariableCommand<LevelSettingsVariable, LevelSettings?>
{
    public override string Description => $"Load level: {intendedValue?.name}";

    public override void Execute() => new JumpToLevelCommand(intendedValue!).Execute();
}

/// <summary>Every level of the world.</summary>
public sealed class LoadLevelCommandNode : ChangeVariableCommandNode<LoadLevelCommand, LevelSettingsVariable, LevelSettings?>
{
    /// <summary>None while the world is not loaded.</summary>
    protected override IEnumerable<LevelSettings?> FindValues() =>
        WorldLayoutService.Instance.WorldLayoutData?.Tours.SelectMany(tour => tour.Cities).SelectMany(city => city.Levels) ?? [];
}
