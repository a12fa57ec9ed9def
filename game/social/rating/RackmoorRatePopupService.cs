/*
 * Decides whether the rating popup may open, opens it, and notes in the player's data what came of
 * it. TryShowRatePopupOperation calls NoteVersion first, then CanShowRatePopup, then
 * ShowRatePopup; the order matters, since the number of tries must belong to the running version
 * before it is held against the limit. The limits themselves come from a settings entity. The
 * debug actions reach the same record, and those that force something skip the conditions.
 */
using Rackmoor;

namespace Korvelin.Rackmoor.RatePopup;

/// <summary>Asks the player for a rating, after a win and not often. His record remembers when.</summary>
[DebuggableClass("Rate Popup Service")]
public sealed class RackmoorRatePopupService : BootstrapServiceBase<RackmoorRatePopupService>
{
    private readonly StoreRateSettingsEntityObserver storeRateSettingsConfiguration = DataAsset.Load(new StoreRateSettingsEntityObserver { entityKey = "default" });

    public static string AppVersion { get; } = typeof(RackmoorRatePopupService).Assembly.GetName().Version!.ToString(3);

    public static RatePopupData RatePopupData => PlayerDataService.Instance.PlayerData.MetaGame.RatePopupData;

    /// <summary>
    /// In UTC, as are the dates stored from it, so a journey to another time zone does not change
    /// the interval.
    /// </summary>
    private static DateTime Now => Application.Clock.GetUtcNow().UtcDateTime;

    public override void Initialize() => DebugMenu.RegisterDebuggableObject(this);

    /// <summary>Another version may ask anew.</summary>
    public static void NoteVersion()
    {
        // The reset hands over the running version together with the zero. The date of the last
        // showing stays, so a new version still has to wait out the days between two showings.
        if (RatePopupData.CurrentVersion != AppVersion)
        {
            ResetNumberOfTriesInVersion();
        }
    }

    public bool CanShowRatePopup()
    {
        // The result is null when there is no last match to speak of. The pattern below then
        // fails, and the popup stays away.
        var (settings, result) = (storeRateSettingsConfiguration.Entity, LevelService.Instance.LastLevelPlayedResult);
        // All conditions must hold. Session time and limit per version are switched off by zero or
        // less, the interval by anything below 1. Days are counted by calendar date, not by hours:
        // with an interval of 1, a popup shown at 23:50 may come again at 00:10.
        return !DevelopmentSettings.NeverShowRatePopup
            && GameLink.LeadsSomewhere
            && PlayerDataService.Instance.PlayerData.Profile.MaximumUnlockedLevelIndex >= settings.MinUnlockedLevel
            && result is { AdvanceToNextLevel: true, Stars: > 0 }
            && (settings.MinimumSessionTime <= 0 || Application.Time.RealNow > settings.MinimumSessionTime)
            && (settings.LimitPerVersion <= 0 || RatePopupData.NumberOfTriesInVersion < settings.LimitPerVersion)
            && (settings.MinimumDaysInterval < 1 || (Now.Date - RatePopupData.LastShownDate.Date).TotalDays >= settings.MinimumDaysInterval);
    }

    /// <summary>He counts as asked once he sees it.</summary>
    [DebuggableAction("Force Show Rate Popup")]
    public void ShowRatePopup() => Popup.Open<RatePopup>(StateIdentifier.RatePopupState, popup =>
    {
        popup.Initialize(RegisterUserRated, RegisterUserCanceled);
        // Raises the count by one under the running version. With a limit of 1, the first showing
        // makes it 1, and 1 < 1 fails from then on. Forced showings count as well.
        RatePopupData.SetNumberOfTriesInVersion(AppVersion, RatePopupData.NumberOfTriesInVersion + 1);
        RatePopupData.SetLastShownRatePopup(Now);
    });

    [DebuggableAction("Force Rate Action")]
    private void RegisterUserRated() => UrlOpener.Open(GameLink.Address).ReportErrors(this);

    /// <summary>
    /// CanShowRatePopup does not look at this date: the interval runs from the last showing,
    /// whatever the answer was.
    /// </summary>
    private static void RegisterUserCanceled() => RatePopupData.SetLastCanceledRatePopup(Now);

    [DebuggableAction("Check Conditions to Show Rate Popup")]
    private void CheckConditions() => DebugMenu.Instance?.Log(CanShowRatePopup() ? "All clear, Rate Popup can be shown!" : "Not now.");

    /// <summary>
    /// The default date lies in the year 1, so any sensible interval has passed since then.
    /// </summary>
    [DebuggableAction("Reset Last Shown")]
    private static void ResetLastShown() => RatePopupData.SetLastShownRatePopup(default);

    [DebuggableAction("Reset Number Of Tries In Version")]
    private static void ResetNumberOfTriesInVersion() => RatePopupData.SetNumberOfTriesInVersion(AppVersion, 0);

    [DebuggableAction("Print Last Shown Date")]
    private static void PrintLastShownDate() => DebugMenu.Instance?.Log($"Rate popup last shown: {RatePopupData.LastShownDate}");

    [DebuggableAction("Print Last Canceled Date")]
    private static void PrintLastCanceledDate() => DebugMenu.Instance?.Log($"Rate popup last canceled: {RatePopupData.LastCanceledDate}");

    [DebuggableAction("Print Number Of Tries In Version")]
    private static void PrintNumberOfTries() => DebugMenu.Instance?.Log($"Number of tries in version {RatePopupData.CurrentVersion}: {RatePopupData.NumberOfTriesInVersion}");

    protected override void OnDestroy() => DebugMenu.UnregisterDebuggableObject(this);
}
