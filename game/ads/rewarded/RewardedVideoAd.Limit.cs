/*
 * Keeps a stored count of the views left and the time of the last reset, and refills the count
 * once the configured hours have passed. The refill comes either when IsMeetingAdLimitRequirement
 * is asked or from a routine that sleeps until the time is over. Both go through ResetAdPlacement,
 * which also starts the next wait.
 */
using System.Collections;

namespace Rackmoor;

/// <summary>How often the video may be watched within some hours.</summary>
public partial class RewardedVideoAd
{
    private Routine? waitForResetTimerRoutine;

    /// <summary>The count and its time have begun anew.</summary>
    public event Action? OnResetEvent;

    public int MaximumViews => Row.AdLimit;

    public int RemainingViews => Data.GetPlacementLimitCount(placementId);

    public AdLimitCooldownTracker AdLimitCooldown => Data.GetPlacementCooldownTracker(placementId);

    public TimeSpan TimeLimitToReset => TimeSpan.FromHours(Row.AdLimitCooldown);

    /// <summary>Below zero once it is over.</summary>
    public TimeSpan TimeLeftToReset => TimeLimitToReset - AdLimitCooldown.GetTimePassedSinceLastReset();

    private static AdvertisingData Data => PlayerDataService.Instance.PlayerData.Advertising;

    public bool HasAdLimitCooldownExpired() => AdLimitCooldown.HasPassed(TimeLimitToReset);

    /// <summary>
    /// Asking may refill: a cooldown that was never started or is over resets the placement first,
    /// so the answer counts the new views.
    /// </summary>
    public virtual bool IsMeetingAdLimitRequirement()
    {
        if (!AdLimitCooldown.IsAssigned || HasAdLimitCooldownExpired())
        {
            ResetAdPlacement();
        }

        return RemainingViews > 0;
    }

    public virtual void ResetAdPlacement()
    {
        ResetAdLimitCooldown();
        ResetAdRemainingViews();
        // Comes last, so that listeners read the refilled count.
        OnResetEvent?.Invoke();
    }

    /// <summary>The time begins now.</summary>
    public void ResetAdLimitCooldown()
    {
        AdLimitCooldown.ResetTracker();
        StartWaitForResetResumable();
    }

    public void ResetAdRemainingViews() => Data.SetPlacementLimit(placementId, MaximumViews);

    public void StartWaitForResetResumable() => ResumableSurrogate.StopAndStart(ref waitForResetTimerRoutine, WaitForResetTimerEnumerator());

    private void OnApplicationPaused(bool paused)
    {
        // The wait is dropped in a pause and measured afresh on return from the stored reset time,
        // so hours spent away count.
        if (paused)
        {
            ResumableSurrogate.StopAndClear(ref waitForResetTimerRoutine);
        }
        else
        {
            StartWaitForResetResumable();
        }
    }

    /// <summary>Nobody may ask for it meanwhile: who shows the views that are left learns of the new ones.</summary>
    private IEnumerator WaitForResetTimerEnumerator()
    {
        // With a limit of 4 hours and 5 gone, the time left is -3600 seconds, which becomes a wait
        // of 0.
        yield return new WaitForSeconds((float)Math.Max(0, TimeLeftToReset.TotalSeconds));
        Ads.CheckIfConnected(TryResetAdPlacement, forceCheck: true, showOfflinePopup: false);
    }

    private void TryResetAdPlacement(bool isConnected)
    {
        if (isConnected && HasAdLimitCooldownExpired())
        {
            ResetAdPlacement();
        }
    }
}
