/*
 * Collects wallet, profile and device values into typed events and sends them by different routes:
 * the two init events go straight to Vandrel's Transmit, a match goes to MatchAnalytics, and a
 * session event is queued by its own Queue call. The values are read anew at each call, through
 * the private properties or directly from the services, so an event shows the state at the moment
 * of its report. Only the client init looks at the answer, and raises OnClientInitFailedEvent from
 * it.
 */
using Korvelin.Rackmoor.AppleSignIn;
using Korvelin.VandrelEvents;

namespace Rackmoor;

/// <summary>Tells the collector of the player when a session begins, and when a stretch of it ends.</summary>
public sealed class VariableBasedVandrelBusinessLayer : IVandrelBusinessLayerDelegate
{
    /// <summary>The collector has dealt no groups, or doesn't answer.</summary>
    public event Action? OnClientInitFailedEvent;

    private static PlayerData Player => PlayerDataService.Instance.PlayerData;

    private static int Coins => (int)EconomyWrapper.GetProductAmountInWallet(ProductIds.Coins);

    private static string Lives => LivesService.Instance.GetLivesDisplayValueForBI();

    /// <summary>
    /// A launch id that is null or empty is sent as null, because the pattern asks for a length
    /// above zero; "abc" goes through unchanged.
    /// </summary>
    public void ReportInitEvent() => Vandrel.Instance.Transmit(new Init(
        CoinWallet: Coins,
        ConnectedAccounts: [AppleSignInService.Instance.IsLoggedIn ? "apple" : "guest"],
        ControlSettings: Player.Options.ControlTypeSetByUser,
        LivesWallet: Lives,
        MaxLevel: Player.Profile.MaximumUnlockedLevelIndex,
        NotificationId: NotificationVariables.Instance.launchMessageId.Value is { Length: > 0 } reminder ? reminder : null,
        Platform: VandrelDefaults.Platform));

    /// <summary>
    /// NotificationsEnabled is either true or null: a permission that is refused or not known yet
    /// becomes null, not false.
    /// </summary>
    public void ReportClientInitEvent() => Vandrel.Instance.Transmit(
        new ClientInit(
            AdvertisingTrackingEnabled: false,
            ClientGameVersion: VandrelDefaults.ClientGameVersion,
            ClientModuleVersion: VandrelDefaults.ClientModuleVersion,
            DeviceDisplayHeight: Application.Screen.Size.Y,
            DeviceDisplayWidth: Application.Screen.Size.X,
            DeviceId: VandrelDefaults.DeviceId,
            DeviceLanguage: VandrelDefaults.DeviceLanguage,
            DeviceName: VandrelDefaults.DeviceName,
            DeviceNrCores: VandrelDefaults.DeviceNrCores,
            DeviceRam: VandrelDefaults.DeviceRam,
            DeviceType: VandrelDefaults.DeviceType,
            NotificationsEnabled: PoolLocalNotifications.HasNotificationPermissions == true ? true : null,
            OsVersion: VandrelDefaults.OsVersion,
            Platform: VandrelDefaults.Platform,
            PushToken: null,
            Segment: Player.UserSegment,
            Timezone: VandrelDefaults.Timezone,
            VendorId: VandrelDefaults.VendorId),
        response =>
        {
            // The pattern fails for a null response, for null Contents and for a count of 0, so
            // all three raise the event. One entry is enough to pass.
            if (response is not { Contents.Count: > 0 })
            {
                OnClientInitFailedEvent?.Invoke();
            }
        });

    public void ReportMatchEvent(Guid matchId, long durationInSeconds) => MatchAnalytics.Report($"{matchId}", durationInSeconds);

    public void ReportSessionEvent(long durationInSeconds) => new Session(Coins, Lives, durationInSeconds).Queue();
}
