using System.Globalization;
using Korvelin.Rackmoor.TimeManagement;

namespace Rackmoor;

/// <summary>Whether the video may be offered now.</summary>
public partial class RewardedVideoAd
{
    private RewardedVideosAdPlacementsEntityObserver? row;

    protected static ProfileData Profile => PlayerDataService.Instance.PlayerData.Profile;

    protected RewardedVideoAdPlacementsConfigEntity Row => (row ??= new() { entityKey = placementId }).Entity;

    /// <summary>Seconds for which the offer stays open.</summary>
    public int TimeLimitToCollect => Row.TimeLimitToCollectSeconds;

    private static DateTime Now => TimeService.Instance.GetCurrentTime().UtcNow;

    private static double DaysSinceFirstSession => (Now - Profile.FirstPlayedSession).TotalDays;

    /// <summary>The tests run in this order, and end with the first that fails.</summary>
    public bool IsMeetingAllRequirements() => IsMeetingBaseRequirements() && IsMeetingAdSpecificRequirements();

    public bool IsMeetingUnlockedLevelRequirement() => Profile.MaximumUnlockedLevelIndex >= Row.MinUnlockedLevel;

    public bool IsMeetingRetainRequirement() => Profile.HasFirstPlayedSessionDate && DaysSinceFirstSession >= Row.MinRetainDays;

    /// <summary>For developers. One line for each requirement.</summary>
    public virtual string RequirementsToString() => string.Create(CultureInfo.InvariantCulture, $"""
        ********
        {placementId.ToUpperInvariant()}
        Rewarded Videos Enabled:{Ads.IsRewardedVideosEnabled}
        Is Ad Loaded:{IsAdReady()}
        Ad Limit:{IsMeetingAdLimitRequirement()}| Remaining Views: {RemainingViews}| Max Views:{MaximumViews}.
        Limit Reset | Time Passed: {Now - AdLimitCooldown.LastResetDateTime}| Reset at: {Row.AdLimitCooldown}.
        Min Unlocked:{IsMeetingUnlockedLevelRequirement()}| current:{Profile.MaximumUnlockedLevelIndex} target:{Row.MinUnlockedLevel}
        Min Retain:{IsMeetingRetainRequirement()} | TotalDays:{DaysSinceFirstSession} MinDays:{Row.MinRetainDays}

        """);

    /// <summary>What this offer alone asks for.</summary>
    protected virtual bool IsMeetingAdSpecificRequirements() => true;

    /// <summary>All but the video itself, which may still be loading.</summary>
    protected bool IsMeetingPlayerRequirements() =>
        Ads.HasReliableTime
        && IsMeetingAdLimitRequirement()
        && Ads.IsRewardedVideosEnabled
        && IsMeetingProbabilityRequirement()
        && IsMeetingUnlockedLevelRequirement()
        && IsMeetingRetainRequirement();

    private bool IsMeetingBaseRequirements() =>
        !DevelopmentSettings.NeverShowRewardedVideos && (Ads.BypassAdRequirements || (IsAdReady() && IsMeetingPlayerRequirements()));

    /// <summary>Drawn anew each time.</summary>
    private bool IsMeetingProbabilityRequirement() => Row.Probability >= 1 || Application.Random.NextSingle() <= Row.Probability;
}
