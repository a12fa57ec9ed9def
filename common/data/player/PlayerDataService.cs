using Rackmoor;

namespace Korvelin.Rackmoor;

/// <summary>Holds the player's records. They live as long as the game runs: nothing is written yet.</summary>
public sealed class PlayerDataService : BootstrapServiceBase<PlayerDataService>
{
    public PlayerData PlayerData { get; private set; } = new();

    /// <summary>Something has changed that is not saved.</summary>
    public bool IsPlayerDataDirty { get; private set; }

    /// <summary>The wallet tells how many cues the player owns.</summary>
    public Func<int> CountOwnedCues { get; set; } = static () => 0;

    /// <summary>Passes on the new value of a record, and notes that there is something to save.</summary>
    public static T Changed<T>(T value)
    {
        Instance.SetPlayerDataDirty(false);
        return value;
    }

    public override void Initialize()
    {
    }

    /// <param name="triggerSave">Save at once, as soon as there is a save.</param>
    public void SetPlayerDataDirty(bool triggerSave) => IsPlayerDataDirty = true;

    /// <summary>Begins anew, as a player who has never played.</summary>
    public void ResetLocalPlayer()
    {
        PlayerData = new();
        SetPlayerDataDirty(true);
    }
}
