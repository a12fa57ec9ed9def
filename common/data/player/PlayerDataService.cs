using Korvelin.Holdry;
using Korvelin.Localization;
using Korvelin.Persistence;
using Korvelin.User;
using Rackmoor;

namespace Korvelin.Rackmoor;

/// <summary>
/// Holds the player's records. They are saved whenever he leaves a screen or popup, and when a match has its result, but
/// never while he plays: then a frame that takes longer would be seen.
/// </summary>
public sealed class PlayerDataService : BootstrapServiceBase<PlayerDataService>, IHoldryable
{
    private const string LocalStoragePersistenceDomain = "Korvelin_Rackmoor";
    private const string UserID = "LocalPlayer";
    private const string LocalStorageKey = "SaveGame";
    private const string UnreadableKey = "SaveGame_unreadable";

    private const string PlayerDataKey = "player_data";
    private const string PublicProgressionKey = "public_progression";

    private PlayerData? playerData;
    private string savedText = "";
    private bool beganAnew;

    public event Action? OnPlayerDataSavedEvent;

    /// <summary>Another copy was read in place of the player's records: what is derived from them is to be made anew.</summary>
    public event Action? OnPlayerDataReplacedEvent;

    public PlayerData PlayerData => playerData ??= Load();

    /// <summary>Something has changed that is not saved.</summary>
    public bool IsPlayerDataDirty { get; private set; }

    /// <summary>The player begins anew though he has played before: perhaps his game is online.</summary>
    public bool HasLostRecord { get; private set; }

    /// <summary>The wallet tells how many cues the player owns.</summary>
    public Func<int> CountOwnedCues { get; set; } = static () => 0;

    /// <summary>The wallet empties itself when the player begins anew.</summary>
    public Action ResetWallet { get; set; } = static () => { };

    string IHoldryable.HoldryID => "progression";

    int IHoldryable.HoldryDataVersion => PlayerData.VERSION;

    bool IHoldryable.IsOutdated => PlayerData is not null && (beganAnew || PersistenceService.IsOutdated(LocalStoragePersistenceDomain, userId: UserID));

    /// <summary>Passes on the new value of a record, and notes that there is something to save.</summary>
    public static T Changed<T>(T value)
    {
        Instance.SetPlayerDataDirty(false);
        return value;
    }

    public override void Initialize()
    {
        NamePlayer();
        HoldryService.RegisterHoldryable(this, null);
        HasLostRecord = beganAnew && UserService.User?.UserId is not null;
        if (StateMachine.Instance.Exists())
        {
            StateMachine.SubscribeToAnyStateExit(OnAnyStateExited);
        }
    }

    /// <param name="triggerSave">Save at once.</param>
    public void SetPlayerDataDirty(bool triggerSave)
    {
        IsPlayerDataDirty = true;
        if (triggerSave)
        {
            Save();
        }
    }

    public void SaveIfDirty()
    {
        if (IsPlayerDataDirty)
        {
            Save();
        }
    }

    /// <summary>
    /// For all who pay the player, or take from him: what he gets reaches the disk together with the note that he has got it.
    /// It may be called inside itself. After an exception, too, what was done until then is saved as one.
    /// </summary>
    public void SaveTogether(Action pay) => SaveTogether(() =>
    {
        pay();
        return true;
    });

    /// <inheritdoc cref="SaveTogether(Action)"/>
    /// <returns>What the action gives back, as whether it has paid.</returns>
    public T SaveTogether<T>(Func<T> pay)
    {
        PersistenceService.StartBulkSave();
        try
        {
            try
            {
                return pay();
            }
            finally
            {
                SaveIfDirty();
            }
        }
        finally
        {
            PersistenceService.StopBulkSave();
        }
    }

    /// <summary>Begins anew, as a player who has never played. Who listens to the old records hears nothing more.</summary>
    public void ResetLocalPlayer()
    {
        playerData = new();
        OnPlayerDataReplacedEvent?.Invoke();
        SetPlayerDataDirty(true);
    }

    /// <summary>Takes everything from the player. Who listens to his records goes on listening.</summary>
    public void ResetPlayerLocalData()
    {
        ResetWallet();
        Replace(RecordText.Write(new PlayerData()));
    }

    Dictionary<string, object?> IHoldryable.ToHoldry()
    {
        if (IsPlayerDataDirty || savedText.Length == 0)
        {
            Write();
        }

        return new() { [PlayerDataKey] = savedText };
    }

    Dictionary<string, object?> IHoldryable.HoldrySummary(string[]? relevantEntries) => new()
    {
        [PublicProgressionKey] = RecordText.Write(PlayerData.GeneratePublicProgress()),
        [ProfileSummary.Key] = RecordText.Write(PlayerData.GenerateSummary()),
    };

    /// <summary>Nobody keeps the end of his endless lives.</summary>
    bool IHoldryable.IsSameProgress(Dictionary<string, object?> before, Dictionary<string, object?> after) =>
        Equals(before.GetValueOrDefault(PublicProgressionKey), after.GetValueOrDefault(PublicProgressionKey))
        && ProfileSummary.TryRead(before) is { } old && ProfileSummary.TryRead(after)?.HasNothingBeyond(old) == true;

    bool IHoldryable.CanRead(Dictionary<string, object?> data, int version)
    {
        try
        {
            Read(data.GetValueOrDefault(PlayerDataKey) as string ?? "");
            return true;
        }
        catch (FormatException)
        {
            return false;
        }
    }

    /// <summary>A copy that can't be read changes nothing.</summary>
    void IHoldryable.FromHoldry(Dictionary<string, object?> data, int version)
    {
        if (data.GetValueOrDefault(PlayerDataKey) is not string text)
        {
            Application.Log.Warning($"Failed to load player data from json object with {string.Join(", ", data.Keys)}");
            return;
        }

        try
        {
            Replace(text);
        }
        catch (FormatException e)
        {
            Application.Log.Warning($"Failed to parse holdry Json to player data: {e.Message}");
        }
    }

    /// <summary>The end of a match and of the session change something after the game was told to quit.</summary>
    protected override void OnDestroy() => SaveIfDirty();

    private PlayerData Load()
    {
        savedText = PersistenceService.Get(LocalStorageKey, LocalStoragePersistenceDomain, userId: UserID, defaultValue: "")!;
        try
        {
            beganAnew = savedText.Length == 0;
            return beganAnew ? new() : Read(savedText);
        }
        catch (FormatException e)
        {
            // The next save takes its place, and perhaps somebody can mend it.
            PersistenceService.Set(UnreadableKey, savedText, LocalStoragePersistenceDomain, userId: UserID);
            PersistenceService.Troubles.Enqueue(SaveTrouble.Unreadable);
            Application.Log.Warning($"The player's record can't be read and is kept as {UnreadableKey}: {e.Message}");
            (savedText, beganAnew) = ("", true);
            return new();
        }
    }

    private static PlayerData Read(string text)
    {
        var record = new PlayerData();
        RecordText.Read(text, record);
        return record;
    }

    private void Save()
    {
        Write();
        OnPlayerDataSavedEvent?.Invoke();
    }

    private void Write()
    {
        savedText = RecordText.Write(PlayerData);
        PersistenceService.Set(LocalStorageKey, savedText, LocalStoragePersistenceDomain, userId: UserID);
        IsPlayerDataDirty = false;
    }

    private void OnAnyStateExited(StateIdentifier state)
    {
        if (!StateIdentifier.GameplayState.IsOpen())
        {
            SaveIfDirty();
        }
    }

    /// <summary>Once and for all: by these ids reports know him, and whoever helps him.</summary>
    private void NamePlayer()
    {
        if (PlayerData.VandrelUserID.Length == 0)
        {
            PlayerData.SetVandrelUserID(Guid.NewGuid().ToString());
        }

        if (PlayerData.VandrelProgressID.Length == 0)
        {
            PlayerData.SetVandrelProgressID(Guid.NewGuid().ToString());
        }
    }

    private void Replace(string text)
    {
        // Breaks off here when there is a fault in the text.
        Read(text);
        PlayerData.ResetCollections(PlayerData);
        RecordText.Read(text, PlayerData);
        OnPlayerDataReplacedEvent?.Invoke();
        SetPlayerDataDirty(true);
        RefreshPlayerDataAsync().ReportErrors(this);
    }

    private async Task RefreshPlayerDataAsync()
    {
        await LocalizationService.ChangeLanguageAsync(PlayerData.Options.Language);
        PlayerData.Refresh();
    }
}
