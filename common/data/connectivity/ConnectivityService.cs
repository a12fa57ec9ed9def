using System.Collections;
using Korvelin.Rackmoor.TimeManagement;
using Rackmoor;

namespace Korvelin.Rackmoor.Connectivity;

/// <summary>Tells whether the game's server can be reached, for what needs it.</summary>
public sealed class ConnectivityService : BootstrapServiceBase<ConnectivityService>
{
    /// <summary>For so many seconds nobody asks again after the server has answered.</summary>
    private const double OnlineCheckValidThreshold = 5;

    private readonly Dictionary<Action<bool>, Routine> runningActions = [];
    private DateTime? lastValidOnlineCheckTime;

    private static DateTime DeviceTime => Application.Clock.GetUtcNow().UtcDateTime;

    public override void Initialize()
    {
    }

    /// <param name="isConnectedCallback">Gets the answer, once. Asked again, it gets only the later one.</param>
    /// <param name="forceCheck">Ask the server, however short ago it has answered.</param>
    /// <param name="showOfflinePopup">Tell the player when there is no connection.</param>
    public Routine? CheckIfConnected(Action<bool>? isConnectedCallback, bool forceCheck = false, bool showOfflinePopup = true)
    {
        if (isConnectedCallback is not null && runningActions.Remove(isConnectedCallback, out var earlier))
        {
            earlier.Stop();
        }

        var check = ResumableSurrogate.StartResumable(Check(isConnectedCallback, forceCheck || DevelopmentSettings.ConnectivityAlwaysForceCheck, showOfflinePopup));
        if (isConnectedCallback is not null && check is { IsRunning: true })
        {
            runningActions[isConnectedCallback] = check;
        }

        return check;
    }

    public void SetIsOnline(bool isOnline) => lastValidOnlineCheckTime = isOnline ? DeviceTime : null;

    private IEnumerator Check(Action<bool>? callback, bool forceCheck, bool showOfflinePopup)
    {
        var isOnline = !forceCheck && lastValidOnlineCheckTime is { } last && (DeviceTime - last).Duration().TotalSeconds < OnlineCheckValidThreshold;
        if (!isOnline)
        {
            if (!DevelopmentSettings.ConnectivityAlwaysOffline)
            {
                yield return TimeService.Instance.UpdateTimeFromServerEnumerator();
            }

            isOnline = TimeService.Instance.IsLastTimeFromServer && !DevelopmentSettings.ConnectivityAlwaysOffline;
            SetIsOnline(isOnline);
            if (!isOnline && showOfflinePopup)
            {
                ShowOfflinePopup();
            }
        }

        if (callback is not null)
        {
            runningActions.Remove(callback);
            callback(isOnline);
        }
    }

    private static void ShowOfflinePopup()
    {
        var state = StateIdentifier.ConnectionFailedPopupState;
        if (state.PopupBlueprint is null || state.IsOpen() || !state.MayEnter())
        {
            Debug.LogWarning($"Cannot display {state.name} ATM");
        }
        else
        {
            state.Enter();
        }
    }
}
