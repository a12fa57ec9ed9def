/*
 * Adds debug menu actions to the ads service, and a short record of what the ads implementation
 * has answered. ListenForDevelopers subscribes to its events and registers this object with the
 * menu; from then on Note writes each event into the queue that Print Callbacks shows. The other
 * actions change or print the requirements, or ask for a video directly. They work on the same
 * adsImplementation, configuration and BypassAdRequirements as the rest of the service, so what
 * they change also holds for the running game.
 */
using System.Globalization;

namespace Rackmoor;

/// <summary>Lets developers see why a video is offered or not, and watch one at once.</summary>
[DebuggableClass("Ads Service")]
public sealed partial class AdsService
{
    /// <summary>
    /// The queue never holds more than this; Note drops the oldest line first.
    /// </summary>
    private const int RememberedCallbacks = 30;

    private readonly Queue<string> callbacks = [];

    private static InterstitialAd Gameplay => InterstitialAd.GameplayInterstitial;

    /// <summary>
    /// Moves the first session back, so the player seems to have come longer ago: first played 3
    /// days ago and given 10, it becomes 13. Repeated calls add up. A profile without a date counts
    /// from now.
    /// </summary>
    public static void IncreaseRetain(int days)
    {
        var profile = PlayerDataService.Instance.PlayerData.Profile;
        var first = profile.HasFirstPlayedSessionDate ? profile.FirstPlayedSession : Application.Clock.GetUtcNow().UtcDateTime;
        profile.SetFirstPlayedSessionDate(first - TimeSpan.FromDays(days));
    }

    [DebuggableAction("Setup Mediator")]
    private void SetupMediator() => TryToInitializeAdsImplementation();

    /// <summary>
    /// Oldest first, one to a line.
    /// </summary>
    [DebuggableAction("Print Callbacks")]
    private void PrintLastCallback() => Log(string.Join('\n', callbacks));

    /// <summary>
    /// Stays on until Enable requirements to show Ad is used.
    /// </summary>
    [DebuggableAction("Disable requirements to show Ad")]
    private void UnlockAds() => BypassAdRequirements = true;

    [DebuggableAction("Enable requirements to show Ad")]
    private void LockAds() => BypassAdRequirements = false;

    [DebuggableAction("Rewarded Videos | Print Rewarded Videos Requirements")]
    private void PrintRequirementsState() => Log(string.Concat(RewardedVideoAd.Values.Items.Select(video => video.RequirementsToString())));

    [DebuggableAction("Rewarded Videos | End limit cooldown")]
    private void EndRewardedVideosLimitCooldown()
    {
        foreach (var video in RewardedVideoAd.Values.Items)
        {
            video.ResetAdPlacement();
        }
    }

    [DebuggableAction("Rewarded Videos | Increase Retain +10 days")]
    private void ForceRetain() => IncreaseRetain(10);

    [DebuggableAction("Rewarded Videos | Print Limits")]
    private void PrintAdLimits() => Log(string.Concat(RewardedVideoAd.Values.Items.Select(video => video.AdLimitCooldown)));

    [DebuggableAction("Rewarded Videos | Preload Rewarded Video")]
    private void PreLoadRewardedVideo()
    {
        // Only asks for the load. The requirements printed next are those of this moment; the
        // outcome comes later as an event and is found under Print Callbacks.
        adsImplementation.LoadAd(RewardedVideoAd.FreeLifeRewardedVideo.PlacementId);
        PrintRequirementsState();
    }

    [DebuggableAction("Rewarded Videos | Show Free Lives Rewarded Video")]
    private void ShowFreeLiveRewardedVideo() => RewardedVideoAd.FreeLifeRewardedVideo.ShowAd();

    [DebuggableAction("Rewarded Videos | Show Extra Card Rewarded Video")]
    private void ShowExtraCardRewardedVideo() => RewardedVideoAd.ExtraCardRewardedVideo.ShowAd();

    [DebuggableAction("Rewarded Videos | Progressive Reward Rewarded Video")]
    private void ShowProgressiveRewardRewardedVideo() => RewardedVideoAd.ProgressiveRewardRewardedVideo.ShowAd();

    [DebuggableAction("Interstitial | Print Gameplay Requirements")]
    private void DebugGameplayInterstitialRequirements() => Log(Gameplay.GetRequirementsLog());

    [DebuggableAction("Interstitial | Show Gameplay")]
    private void ShowGameplayInterstitial()
    {
        // The switch is put back to what it was, not simply turned off, so a bypass chosen with
        // Disable requirements to show Ad outlasts this action.
        var before = BypassAdRequirements;
        BypassAdRequirements = true;
        Gameplay.ShowIfMetRequirements(null, true);
        BypassAdRequirements = before;
    }

    [DebuggableAction("ABTest Interstitial | Set to None")]
    private void SetInterstitialGameplayABTestToNone() => SetGroup("none");

    [DebuggableAction("ABTest Interstitial | Set to Normal")]
    private void SetInterstitialGameplayABTestToNormal() => SetGroup("normal");

    [DebuggableAction("ABTest Interstitial | Set to Aggressive")]
    private void SetInterstitialGameplayABTestToAggressive() => SetGroup("aggressive");

    [DebuggableAction("Interstitial | Bypass country validation")]
    private void SetBypassInterstitialCountryValidation() => Gameplay.SetBypassCountryValidation(true);

    [DebuggableAction("Interstitial | Remove Bypass country validation")]
    private void SetUseInterstitialCountryValidation() => Gameplay.SetBypassCountryValidation(false);

    [DebuggableAction("Interstitial | Preload Gameplay Interstitial")]
    private void PreloadGameplayInterstitial()
    {
        adsImplementation.LoadAd(Gameplay.PlacementId);
        DebugGameplayInterstitialRequirements();
    }

    /// <summary>
    /// Prints the ad unit ids of the two video kinds, which GetAdUnitId gives as the fixed names
    /// "rewarded" and "interstitial".
    /// </summary>
    [DebuggableAction("Print Ads App Key")]
    private void LogAdsAppKey() => Log(string.Create(CultureInfo.InvariantCulture, $"Rewarded: {configuration.GetAdUnitId(AdUnitType.Rewarded)}\nInterstitial: {configuration.GetAdUnitId(AdUnitType.Interstitial)}"));

    /// <summary>
    /// Without a debug menu the text is dropped.
    /// </summary>
    private static void Log(string text) => DebugMenu.Instance?.Log(text);

    /// <summary>
    /// Must run once for each implementation: the handlers are never taken off, so a second call
    /// would note every event twice.
    /// </summary>
    private void ListenForDevelopers()
    {
        adsImplementation.OnAdLoaded += (success, placement) => Note(placement, success ? "loaded" : "not loaded");
        adsImplementation.OnAdStarted += placement => Note(placement, "started");
        adsImplementation.OnAdShown += (success, placement) => Note(placement, success ? "shown" : "not shown");
        adsImplementation.OnAdClicked += placement => Note(placement, "clicked");
        adsImplementation.OnAdRewarded += placement => Note(placement, "rewarded");
        adsImplementation.OnAdDismissed += placement => Note(placement, "dismissed");
        DebugMenu.RegisterDebuggableObject(this);
    }

    /// <summary>
    /// Writes lines such as "14:05:09 rewarded: shown". A null placement leaves its place empty.
    /// </summary>
    private void Note(string? placement, string callback)
    {
        // Testing for equality is enough, because lines are added only below, one at a time. The
        // 31st pushes out the first.
        if (callbacks.Count == RememberedCallbacks)
        {
            callbacks.Dequeue();
        }

        callbacks.Enqueue(string.Create(CultureInfo.InvariantCulture, $"{Application.Clock.GetLocalNow():T} {placement}: {callback}"));
    }

    /// <summary>
    /// The group is set before the load and the printout, so both already go by the new one. The
    /// load is only asked for here, and its outcome is noted when the event comes.
    /// </summary>
    private void SetGroup(string group)
    {
        Gameplay.SetDebugABTest(group);
        adsImplementation.LoadAd(Gameplay.PlacementId);
        DebugGameplayInterstitialRequirements();
    }
}
