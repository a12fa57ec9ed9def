using Korvelin.Holdry;
using Korvelin.Rackmoor.Connectivity;

namespace Rackmoor;

/// <summary>
/// Keeps the player's progress and its online copy together: says when they are synced, and what happens when the online one
/// is newer, or another game.
/// </summary>
/// <param name="reload">Leads to the game's beginning.</param>
public partial class GameSession(LoadSceneCommand reload) : KVDataAsset
{
    /// <summary>In seconds. Who has been away for so long may have played on another computer.</summary>
    private const double LongestRest = 30;

    /// <summary>In seconds. A computer that wakes has no network yet.</summary>
    private const double PauseAfterFault = 5;

    private bool isBack;
    private double lastInput;
    private double nextQuestion;
    private bool syncInProgress;
    private bool hasPendingSync;

    /// <summary>Raised when this device and the server hold the same game: nothing that the player gets now can be replaced.</summary>
    public event Action? OnSyncedEvent;

    /// <summary>The game knows which server to ask, if any.</summary>
    public bool IsHoldryInitialized { get; set; }

    /// <summary>The login that was to be linked last belongs to another account, and so does the player now.</summary>
    public bool HasLinkConflict { get; private set; }

    public void Initialize()
    {
        PlayerDataService.Instance.OnPlayerDataSavedEvent += OnPlayerDataSaved;
        WalletServiceProvider.Implementation.OnChanged += OnWalletChanged;
        MapVariables.Instance.onRest.OnTriggered += SyncOnMap;
        MapVariables.Instance.willShowSagaMap.OnTriggered += OnMapComes;
        ApplicationEvents.Instance?.Paused += OnPaused;
        ApplicationEvents.Instance?.Updated += OnUpdated;
    }

    /// <summary>Asks for the player's progress to be synced, and returns at once. However often it is asked meanwhile, one more sync follows.</summary>
    public virtual void Sync(SyncReason reason, bool forceSync)
    {
        if (syncInProgress)
        {
            hasPendingSync = true;
        }
        else if (IsHoldryInitialized && (forceSync || IsMapAtRest))
        {
            SyncUntilDone().ReportErrors(this);
        }
    }

    public async Task<NewSessionResult> Login(LoginType loginType, string? token) => (await HoldryService.CreateSessionAsync(loginType, token, null)).result;

    public Task<HoldryResponse<AccountLinkingResult>> Link(LoginType loginType, string token, IDictionary<string, string>? loginOptions)
    {
        HasLinkConflict = false;
        return HoldryService.LinkLoginAsync(loginType, token, LoginLinkConflictResolutionWithRemote, loginOptions);
    }

    /// <summary>The game ends, and everything in it has come to its end: the last sync can only send it.</summary>
    protected override void OnRuntimeDisable()
    {
        PlayerDataService.Instance?.OnPlayerDataSavedEvent -= OnPlayerDataSaved;
        WalletServiceProvider.Implementation.OnChanged -= OnWalletChanged;
        if (IsHoldryInitialized)
        {
            HoldryService.SyncAsync((_, _, answer) => answer(ResolveConflictResult.Cancel), (_, _) => false).ReportErrors(this);
        }
    }

    private void OnPlayerDataSaved()
    {
        if (!StateIdentifier.GameplayState.IsOpen())
        {
            Sync(SyncReason.PlayerDataSaved, true);
        }
    }

    private void OnWalletChanged(IWallet wallet, IReadOnlyCollection<IProductAmountChange> changes)
    {
        if (changes.Any(change => change.Product.TextId is ProductIds.Coins or ProductIds.Life || change.Product.Type == "cue"))
        {
            Sync(SyncReason.WalletChange, true);
        }
    }

    /// <summary>A closing window is told so too. Its last sync comes later, when the match has ended as well.</summary>
    private void OnPaused(bool paused) => RunaThreadDispatcher.Invoke(
        () =>
        {
            if (!ApplicationEvents.IsQuitting)
            {
                Sync(paused ? SyncReason.ApplicationPause : SyncReason.ApplicationResume, true);
            }
        },
        runImmediately: false);

    /// <summary>A window that was left open hears nothing of its player but his hand, when he is back.</summary>
    private void OnUpdated()
    {
        if (Application.Input.Events.Count == 0)
        {
            return;
        }

        var now = Application.Time.RealNow;
        isBack |= now - lastInput > LongestRest;
        lastInput = now;
        if (isBack && now > nextQuestion && !StateIdentifier.GameplayState.IsOpen())
        {
            nextQuestion = now + PauseAfterFault;
            Sync(SyncReason.ApplicationResume, forceSync: true);
        }
    }

    private async Task SyncUntilDone()
    {
        syncInProgress = true;
        try
        {
            do
            {
                // Whoever has just paid a prize still has to tick it off: the server gets both.
                await Task.Yield();
                hasPendingSync = false;
                await SyncInternal();
            }
            while (hasPendingSync && !ApplicationEvents.IsQuitting);
        }
        finally
        {
            (syncInProgress, hasPendingSync) = (false, false);
        }
    }

    private async Task SyncInternal()
    {
        (wasAsked, isOtherGame, loadingCover) = (false, false, null);
        var wasPaying = PlayerDataService.Instance.PlayerData.Profile.IsLocalPayingUser;
        var response = default(HoldryResponse<SyncResult>);
        try
        {
            response = await HoldryService.SyncAsync(ConflictResolutionSavedData, MayReplace);
        }
        finally
        {
            End(response, wasPaying);
        }
    }

    private void End(HoldryResponse<SyncResult> response, bool wasPaying)
    {
        if (response.result == SyncResult.RestoreSuccess && wasPaying)
        {
            // What he has paid for counts in every game of his.
            LoadInAppPurchasesOperation.MakeCustomer();
        }

        if (response.result is not (SyncResult.Busy or SyncResult.Canceled))
        {
            ConnectivityService.Instance.SetIsOnline(response.success);
        }

        if (response.success)
        {
            OnSyncedEvent?.Invoke();
        }

        isBack &= response.result == SyncResult.Faulted;
        var isRestored = response.result == SyncResult.RestoreSuccess;
        if (isRestored)
        {
            FTUETrackers.Begin();
        }

        HasConflict.Value = false;
        isCopyWaiting = response.result == SyncResult.Canceled && !wasAsked && !ApplicationEvents.IsQuitting;
        if (isRestored)
        {
            ShowRestored();
        }
        else
        {
            loadingCover?.Destroy();
            if (isCopyWaiting)
            {
                SyncOnMap();
            }
        }
    }
}
