using Korvelin.Rackmoor.TimeManagement;
using static Korvelin.Rackmoor.PlayerDataService;

namespace Korvelin.Rackmoor;

/// <summary>How many videos the player may still watch at each place, and what he has answered about his privacy.</summary>
public sealed class AdvertisingData : IRecord
{
    private readonly Dictionary<string, int> placementIDToLimitCount = [];
    private readonly Dictionary<string, AdLimitCooldownTracker> placementIDToCooldownTracker = [];

    public bool AnsweredPrivacyPolicyConsent { get; private set; }

    public bool AnsweredTargetedAdConsent { get; private set; }

    public bool TargetedAdConsent { get; private set; }

    public bool IsOrganicUser { get; private set; } = true;

    public void NameFields(RecordFields fields)
    {
        fields.Collection("placementIDToLimitCount", placementIDToLimitCount);
        fields.Collection("placementIDToCooldownTracker", placementIDToCooldownTracker);
        AnsweredPrivacyPolicyConsent = fields.Value("answeredPrivacyPolicyConsent", AnsweredPrivacyPolicyConsent);
        AnsweredTargetedAdConsent = fields.Value("answeredTargetedAdConsent", AnsweredTargetedAdConsent);
        TargetedAdConsent = fields.Value("targetedAdConsent", TargetedAdConsent);
        IsOrganicUser = fields.Value("isOrganicUser", IsOrganicUser);
    }

    public int GetPlacementLimitCount(string placementId) => placementIDToLimitCount.GetValueOrDefault(placementId);

    /// <summary>The first count of a place is no change worth saving.</summary>
    public void SetPlacementLimit(string placementId, int count)
    {
        if (!placementIDToLimitCount.TryAdd(placementId, count))
        {
            placementIDToLimitCount[placementId] = Changed(count);
        }
    }

    public void DecreaseAdLimitCount(string placementId, int amount) => SetPlacementLimit(placementId, GetPlacementLimitCount(placementId) - amount);

    public AdLimitCooldownTracker GetPlacementCooldownTracker(string placementId)
    {
        if (!placementIDToCooldownTracker.TryGetValue(placementId, out var tracker))
        {
            placementIDToCooldownTracker.Add(placementId, tracker = Changed(new AdLimitCooldownTracker()));
        }

        return tracker;
    }

    public void SetAnsweredPrivacyPolicyConsent(bool value) => AnsweredPrivacyPolicyConsent = Changed(value);

    public void SetAnsweredTargetedAdConsent(bool value) => AnsweredTargetedAdConsent = Changed(value);

    public void SetTargetAdConsent(bool value) => TargetedAdConsent = Changed(value);
}

/// <summary>When a place's count was last filled up again.</summary>
public sealed class AdLimitCooldownTracker : IRecord
{
    /// <summary>By so much a clock may be put right without any consequence.</summary>
    private static readonly TimeSpan SmallCorrection = TimeSpan.FromMinutes(1);

    public bool IsAssigned { get; private set; }

    public DateTime LastResetDateTime { get; private set; }

    private static DateTime Now => TimeService.Instance.GetCurrentTime().UtcNow;

    public void NameFields(RecordFields fields)
    {
        IsAssigned = fields.Value("isAssigned", IsAssigned);
        LastResetDateTime = fields.Value("lastResetDateTime", LastResetDateTime);
    }

    public void MoveTracker(TimeSpan by) => LastResetDateTime = Changed(LastResetDateTime + by);

    public void ResetTracker() => (IsAssigned, LastResetDateTime) = Changed((true, Now));

    /// <summary>One that was never filled up is now.</summary>
    public TimeSpan GetTimePassedSinceLastReset()
    {
        if (!IsAssigned)
        {
            ResetTracker();
        }

        return Now - LastResetDateTime;
    }

    /// <summary>
    /// Whether so much time has passed. Also when the count was filled up in the future: the clock was ahead then, and nobody has
    /// to wait for that day.
    /// </summary>
    public bool HasPassed(TimeSpan time) => GetTimePassedSinceLastReset() is var passed && (passed >= time || passed < -SmallCorrection);

    public override string ToString() => $"Available - Time since last Reset:{GetTimePassedSinceLastReset()} ";
}
