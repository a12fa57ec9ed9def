using static Korvelin.Rackmoor.PlayerDataService;

namespace Korvelin.Rackmoor;

/// <summary>When the player was asked how he likes the game.</summary>
public sealed class RatePopupData : IRecord
{
    public string CurrentVersion { get; private set; } = "";

    /// <summary>How often he was asked in that version of the game.</summary>
    public int NumberOfTriesInVersion { get; private set; }

    public DateTime LastShownDate { get; private set; }

    public DateTime LastCanceledDate { get; private set; }

    public void NameFields(RecordFields fields)
    {
        CurrentVersion = fields.Value("currentVersion", CurrentVersion);
        NumberOfTriesInVersion = fields.Value("numberOfTriesInVersion", NumberOfTriesInVersion);
        LastShownDate = fields.Value("lastShownDate", LastShownDate);
        LastCanceledDate = fields.Value("lastCanceledDate", LastCanceledDate);
    }

    public void SetLastShownRatePopup(DateTime date) => LastShownDate = Changed(date);

    public void SetLastCanceledRatePopup(DateTime date) => LastCanceledDate = Changed(date);

    public void SetNumberOfTriesInVersion(string version, int tries) => (CurrentVersion, NumberOfTriesInVersion) = Changed((version, tries));
}
