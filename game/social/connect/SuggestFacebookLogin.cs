/*
 * Decides on waking whether to suggest a login, and opens the popup once the way back to the map
 * is complete. CanSuggestFacebookLogin checks whether a suggestion is allowed,
 * ShouldSuggestFacebookLogin whether there is a reason for one; both must agree. The count and
 * time of suggestions are kept on the device, so Load has to run before the check. Showing the
 * popup updates and saves them.
 */
using System.Collections;
using Korvelin.Configuration;
using Korvelin.Persistence;
using Korvelin.Rackmoor.AppleSignIn;
using Rackmoor;

namespace Korvelin.Rackmoor.Menus;

/// <summary>Now and then, when the player comes back from a match, suggests that he logs in.</summary>
[DebuggableClass("Facebook")]
public sealed class SuggestFacebookLogin : SceneComponent
{
    private const string CountKey = "suggestedCount";
    private const string TimeKey = "lastTimeSuggested";

    /// <summary>Seconds.</summary>
    public float intervalBetweenSuggestion = 0.4f;

    /// <summary>
    /// Goes up when the popup's callback runs, not when a suggestion is merely planned.
    /// </summary>
    private int suggestedCount;
    private DateTime? lastTimeSuggested;

    private static SuggestFacebookLoginSetting Settings => ConfigurationService.Get<SuggestFacebookLoginSettings>()["settings"];

    private static ProfileData Profile => PlayerDataService.Instance.PlayerData.Profile;

    private static DateTime Now => Application.Clock.GetUtcNow().UtcDateTime;

    /// <summary>
    /// A setting of 0 or less drops its condition. With an interval of 3 days, 2.9 days since the
    /// last suggestion are too few and 3.0 are enough; without an earlier suggestion the interval
    /// doesn't count.
    /// </summary>
    public bool CanSuggestFacebookLogin() =>
        AppleSignInService.IsAvailable && !AppleSignInService.Instance.IsLoggedIn
        && StateMachine.HasStateOnHistory(nameof(StateIdentifier.GameplayState))
        && (Settings.MinimumSessions <= 0 || Profile.SessionCount >= Settings.MinimumSessions)
        && (Settings.MinimumDaysInterval <= 0 || lastTimeSuggested is null || (Now - lastTimeSuggested.Value).TotalDays >= Settings.MinimumDaysInterval)
        && (Settings.MaximumSuggestions <= 0 || suggestedCount <= Settings.MaximumSuggestions);

    /// <summary>He is short of coins, or has something to lose.</summary>
    public static bool ShouldSuggestFacebookLogin() =>
        (Settings.MinimumCoins > 0 && WalletVariables.Instance.coins.Value < Settings.MinimumCoins)
        || (Settings.MinimumMaxUnlockedLevel > 0 && Settings.MinimumMaxUnlockedLevel < Profile.MaximumUnlockedLevelIndex);

    /// <summary>It counts once he sees it.</summary>
    [DebuggableAction("Force Open Popup")]
    public void ShowConnectWithFacebookPopup() => Popup.Open<FacebookUpgradePopup>(StateIdentifier.FacebookUpgradeState, _ =>
    {
        (suggestedCount, lastTimeSuggested) = (suggestedCount + 1, Now);
        Save();
    });

    public void Load()
    {
        suggestedCount = PersistenceService.Get<int>(CountKey, scope: PersistenceScope.Device);
        // The time is stored as a UTC file time. Without an entry it stays null, which means never
        // suggested.
        lastTimeSuggested = PersistenceService.GetNullableValue<long>(TimeKey, scope: PersistenceScope.Device) is { } time ? DateTime.FromFileTimeUtc(time) : null;
    }

    public void Save()
    {
        PersistenceService.Set(CountKey, suggestedCount, scope: PersistenceScope.Device);
        // With no time yet nothing is written, so the next Load finds null again.
        if (lastTimeSuggested is { } time)
        {
            PersistenceService.Set(TimeKey, time.ToFileTimeUtc(), scope: PersistenceScope.Device);
        }
    }

    [DebuggableAction("Reset Suggestion Data")]
    public void ResetStoreVariables()
    {
        PersistenceService.Delete(CountKey, scope: PersistenceScope.Device);
        PersistenceService.Delete(TimeKey, scope: PersistenceScope.Device);
        // Reads the emptied store back, or the fields would keep the old values and the next Save
        // would restore them.
        Load();
    }

    protected override void OnWake()
    {
        Load();
        if (CanSuggestFacebookLogin() && ShouldSuggestFacebookLogin())
        {
            // Subscribed only when both checks pass, so the decision is made here and not repeated
            // after the transition.
            StartUp.Instance.backToMap.OnSceneTransitionCompleted += Suggest;
            AtEnd(() => StartUp.Instance.backToMap.OnSceneTransitionCompleted -= Suggest);
        }
    }

    private void Suggest() => StartRoutine(SuggestSoon());

    private IEnumerator SuggestSoon()
    {
        // Gives other invitations a moment to appear first.
        yield return new WaitForSeconds(intervalBetweenSuggestion);
        // Checked after the wait, because one may have been shown in the meantime; then this
        // suggestion is dropped and not counted.
        if (!Invitations.Instance.HasAsked)
        {
            ShowConnectWithFacebookPopup();
        }
    }
}
