/*
 * Decides whether a break may be shown now, from the placement's configuration, the player's saved
 * data and the state of this session. IsMeetingRequirements chains the tests with short circuits,
 * and two of them change state: the ad limit test may refill the allowance, and the score test
 * uses up the session's free pass. Their place at the end of the chain therefore matters.
 * GetRequirementsLog runs the same limit test, so reading the log can refill the allowance too.
 */
using System.Globalization;

namespace Rackmoor;

/// <summary>Whether a break is due.</summary>
public sealed partial class InterstitialAd
{
    private readonly InterstitialAdPlacementEntityObserver interstitialPlacementsAbTest = new() { entityKey = "gameplay" };

    /// <summary>What the player's matches have brought since the last break.</summary>
    private int showScore;

    /// <summary>The first break of a session needs no points.</summary>
    private bool displayedFirstSessionAD;
    /// <summary>
    /// Lifts the country test alone, whereas Ads.BypassAdRequirements skips all that follows
    /// IsAdReady.
    /// </summary>
    private bool bypassCountryRequirements;

    public bool IsEnabled => Configuration.Enabled;

    private static PlayerData Player => PlayerDataService.Instance.PlayerData;

    private static AdvertisingData Data => Player.Advertising;

    private InterstitialAdPlacementsConfig Configuration => interstitialPlacementsAbTest.CurrentConfiguration;

    private AdLimitCooldownTracker Cooldown => Data.GetPlacementCooldownTracker(placementId);

    /// <summary>The tests run in this order, and end with the first that fails.</summary>
    public bool IsMeetingRequirements() =>
        !DevelopmentSettings.NeverShowInterstitialOnEditor
        && IsAdReady()
        && (Ads.BypassAdRequirements
            || (IsEnabled
                && Ads.HasReliableTime
                && MeetCountryRequirement()
                && MeetUserRequirement()
                && MeetSessionRequirement()
                && MeetPlatformRequirement()
                && MeetMinimumLevelRequirement()
                && MeetAdLimitRequirement()
                && MeetScoreRequirement()));

    public bool MeetCountryRequirement()
    {
        // An empty setting leaves no entries, and then every country passes. Case does not count:
        // "us,DE" admits a player from "US".
        var countries = Configuration.CountryAvailability.Split(',', StringSplitOptions.RemoveEmptyEntries);
        return bypassCountryRequirements || countries.Length == 0 || countries.Contains(Ads.UserCountry, StringComparer.OrdinalIgnoreCase);
    }

    public bool MeetUserRequirement() => !Configuration.DisabledForPayers || !Player.Profile.IsPayingUser;

    public bool MeetSessionRequirement() => !Configuration.DontShowOnFirstSession || !StartUp.Instance.appSession.FirstSessionEver;

    /// <summary>
    /// An empty setting admits every platform, else one matching name is enough: "Windows, Linux"
    /// passes on Linux, as the space is trimmed.
    /// </summary>
    public bool MeetPlatformRequirement() =>
        Configuration.AvailableOnPlatform.Length == 0 || Configuration.AvailableOnPlatform.Split(',', StringSplitOptions.TrimEntries).Any(OperatingSystem.IsOSPlatform);

    public bool MeetMinimumLevelRequirement() => Player.Profile.MaximumUnlockedLevelIndex >= GetMinimumUnlockedLevelRequirement();

    public bool MeetAdLimitRequirement()
    {
        // The refill comes before the count is read, so a used-up allowance passes again as soon
        // as the cooldown is over. With a limit of 3 and none left, it fails during the cooldown;
        // after it the count is set to 3 and the test passes. Nothing is deducted here.
        if (!Cooldown.IsAssigned || HasAdLimitCooldownExpired())
        {
            ResetAdLimit();
        }

        return Data.GetPlacementLimitCount(placementId) > 0;
    }

    public int GetMinimumScoreRequirement() => Configuration.ShowScore;

    public int GetMinimumUnlockedLevelRequirement() => Data.IsOrganicUser ? Configuration.MinimumLevelOrganicUsers : Configuration.MinimumLevelNonOrganicUsers;

    public bool HasAdLimitCooldownExpired() => Cooldown.HasPassed(TimeSpan.FromSeconds(Configuration.AdLimitCooldownInSeconds));

    public void ResetAdLimit()
    {
        // Both go together: the count holds for the period that the tracker measures.
        Cooldown.ResetTracker();
        Data.SetPlacementLimit(placementId, Configuration.AdLimit);
    }

    public void SetBypassCountryValidation(bool bypass) => bypassCountryRequirements = bypass;

    public void SetDebugABTest(string group) => interstitialPlacementsAbTest.OverrideDebugABTestGroup(group);

    /// <summary>For developers. One line for each requirement.</summary>
    public string GetRequirementsLog() => string.Create(CultureInfo.InvariantCulture, $"""
        Current AB Test Group: {interstitialPlacementsAbTest.CurrentABTestGroup}
        Is NOT paying user: {MeetUserRequirement()}
        Is NOT first session: {MeetSessionRequirement()}
        Platform Requirement: Current Platform: {Environment.OSVersion.Platform} -> {MeetPlatformRequirement()}
        Ad Limit:{MeetAdLimitRequirement()}| Remaining Views: {Data.GetPlacementLimitCount(placementId)}| Max Views:{Configuration.AdLimit}.
        Limit Reset | Time Passed: {Cooldown.GetTimePassedSinceLastReset()}| Reset at: {Configuration.AdLimitCooldownInSeconds}.
        Level Requirement: Max Unlocked level: {Player.Profile.MaximumUnlockedLevelIndex}: Necessary: {GetMinimumUnlockedLevelRequirement()} -> {MeetMinimumLevelRequirement()}
        Score Requirement: Current Score: {showScore}: Necessary: {GetMinimumScoreRequirement()} -> {showScore >= GetMinimumScoreRequirement()}
        Is AD Ready: AD ID: {placementId}: Is Ready: {IsAdReady()}
        Is in a valid country: {MeetCountryRequirement()}
        """);

    private bool MeetScoreRequirement()
    {
        // The pass is spent by asking, not by showing, so this test has to come last: before
        // another test that fails, it would be lost. With 100 points needed and a score of 0, the
        // first call gives true and the next ones false until the score reaches 100. The log
        // compares the score itself and leaves the pass alone.
        var isFirst = !displayedFirstSessionAD;
        displayedFirstSessionAD = true;
        return isFirst || showScore >= GetMinimumScoreRequirement();
    }
}
