namespace Korvelin.Rackmoor;

/// <summary>All that the game remembers of the player. Every change goes through the records, which note that there is something to save.</summary>
public sealed class PlayerData
{
    public ProfileData Profile { get; } = new();

    public SagamapData Sagamap { get; } = new();

    public OptionsData Options { get; } = new();

    public MetaGameData MetaGame { get; } = new();

    /// <summary>Tells everyone of the options, after they were read anew.</summary>
    public void Refresh() => Options.NotifyOptionsChanged();
}
