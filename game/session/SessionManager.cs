using System.Collections;
using Korvelin.AppleSignIn;
using Korvelin.Holdry;
using Korvelin.Rackmoor.TimeManagement;
using Korvelin.VandrelEvents;
using SignInService = Korvelin.Rackmoor.AppleSignIn.AppleSignInService;

namespace Rackmoor;

/// <summary>Opens the player's session with the server as soon as that answers, and gives his account further logins.</summary>
/// <param name="reload">Leads to the game's beginning.</param>
public sealed partial class SessionManager(LoadSceneCommand reload) : BootstrapDataAsset
{
    private const int MAX_LINK_TRIES = 3;

    /// <summary>In seconds, until a server that hasn't answered is asked again: the network may come after the game. Then ever more rarely.</summary>
    private const float FirstPause = 5;
    private const float LongestPause = 60;

    public readonly GameSession gameSession = new(reload);

    private bool isWalletThere;
    private bool isOpening;

    public event Action? OnHoldrySessionsCreatedEvent;

    /// <summary>The player can be found by another login than the one in his saves.</summary>
    public event Action? OnNonGuestAccountLinkedWithHoldryEvent;

    /// <summary>A login couldn't be linked.</summary>
    public event Action? OnLinkFailedEvent;

    public bool HasHoldrySessionCreated { get; private set; }

    /// <summary>He has signed in with such a login.</summary>
    public bool LinkedWithHoldry { get; private set; }

    private static ProfileData ProfileData => PlayerDataService.Instance.PlayerData.Profile;

    private static SignInService SignIn => SignInService.Instance;

    public override void Initialize()
    {
        TimeService.Instance.OnTimeInformationTypeChangedEvent += OnFinishedLoadingTimeInformation;
        MapVariables.Instance.onEnterMapAnimationsEnd.OnTriggered += EnteredSagaMapAfterAnimations;
        SignIn.OnUserLoggedInEvent += OnUserLoginWithAppleSignIn;
        SignIn.OnUserLogoutEvent += () => LinkedWithHoldry = false;
        gameSession.Initialize();
        DebugMenu.RegisterDebuggableObject(this);
    }

    /// <summary>The wallet is there: from now on the first copy on the server would be whole.</summary>
    public void Begin()
    {
        isWalletThere = true;
        OnFinishedLoadingTimeInformation();
        if (gameSession.IsHoldryInitialized)
        {
            ResumableSurrogate.StartResumable(AskUntilAnswered());
        }
    }

    /// <summary>Returns at once.</summary>
    public void CreateHoldrySession(LoginType loginType, string? token) => OpenSession(loginType, token).ReportErrors(this);

    /// <summary>Returns at once.</summary>
    /// <param name="loginType">Which kind of login.</param>
    /// <param name="token">What proves that it is the player's.</param>
    /// <param name="successCallback">Called when the account has it.</param>
    /// <param name="loginOptions">What else the server should know of him.</param>
    public void LinkHoldryAsync(LoginType loginType, string token, Action? successCallback = null, IDictionary<string, string>? loginOptions = null) =>
        ResumableSurrogate.StartResumable(Link(loginType, token, successCallback, loginOptions));

    protected override void OnWake() => Load(gameSession);

    protected override void OnDestroy()
    {
        DebugMenu.UnregisterDebuggableObject(this);
        MapVariables.Instance.onEnterMapAnimationsEnd.OnTriggered -= EnteredSagaMapAfterAnimations;
        if (TimeService.Instance is { } time)
        {
            time.OnTimeInformationTypeChangedEvent -= OnFinishedLoadingTimeInformation;
        }
    }

    /// <summary>Each answer of the server is an occasion.</summary>
    private void OnFinishedLoadingTimeInformation()
    {
        if (!isWalletThere || !TimeService.Instance.IsServerThere)
        {
            return;
        }

        if (HasHoldrySessionCreated)
        {
            gameSession.Sync(SyncReason.FinishedLoadingTimeInformation, true);
        }
        else if (SignIn is { IsLoggedIn: true, AuthorizationCode: { } code })
        {
            CreateHoldrySession(LoginType.Apple, code);
        }
        else
        {
            CreateHoldrySession(LoginType.Guest, null);
        }
    }

    /// <summary>Only on the map: there another computer's game can still take the place of this one.</summary>
    private static IEnumerator AskUntilAnswered()
    {
        for (var pause = FirstPause; !TimeService.Instance.IsServerThere; pause = Math.Min(2 * pause, LongestPause))
        {
            yield return new WaitForSeconds(pause);
            if (StateIdentifier.SagaMapState.IsOpen())
            {
                TimeService.Instance.UpdateTimeFromServer();
            }
        }
    }

    private async Task OpenSession(LoginType loginType, string? token)
    {
        if (HasHoldrySessionCreated || isOpening)
        {
            return;
        }

        isOpening = true;
        NewSessionResult result;
        try
        {
            result = await gameSession.Login(loginType, token);
        }
        finally
        {
            isOpening = false;
        }

        HasHoldrySessionCreated = result is NewSessionResult.Success or NewSessionResult.UnlinkedAccount;
        if (result == NewSessionResult.Success)
        {
            OnHoldrySessionsCreatedEvent?.Invoke();
            if (loginType != LoginType.Guest)
            {
                TellOfLogin();
            }

            gameSession.Sync(SyncReason.NewHoldrySession, true);
        }
        else if (result == NewSessionResult.UnlinkedAccount && token is not null)
        {
            LinkSignedIn();
        }
    }

    private IEnumerator Link(LoginType loginType, string token, Action? successCallback, IDictionary<string, string>? loginOptions)
    {
        if (!TimeService.Instance.IsServerThere)
        {
            OnLinkFailedEvent?.Invoke();
            yield break;
        }

        var result = AccountLinkingResult.Busy;
        for (var tries = 0; result == AccountLinkingResult.Busy && tries <= MAX_LINK_TRIES; tries++)
        {
            // A sync that runs has an end.
            yield return tries > 0 ? new WaitForSeconds(1) : null;
            var link = LinkOnce(loginType, token, loginOptions);
            yield return link.AsResumable();
            result = link.Result;
        }

        switch (result)
        {
            case AccountLinkingResult.Success:
                successCallback?.Invoke();
                break;
            case AccountLinkingResult.Conflict:
                StateIdentifier.InfoPopupState.Exit();
                HasHoldrySessionCreated = false;
                CreateHoldrySession(loginType, token);
                break;
            case AccountLinkingResult.Forbidden:
                // Else the next start would try it again.
                SignIn.Logout();
                StateIdentifier.AccountAlreadyAssociatedState.Enter();
                break;
            default:
                // Without any session the server's next answer is another occasion.
                HasHoldrySessionCreated &= result != AccountLinkingResult.MustCreateSessionFirst;
                OnLinkFailedEvent?.Invoke();
                break;
        }

        if (gameSession.HasLinkConflict)
        {
            gameSession.Sync(SyncReason.Login, true);
        }
    }

    private async Task<AccountLinkingResult> LinkOnce(LoginType loginType, string token, IDictionary<string, string>? loginOptions)
    {
        var result = (await gameSession.Link(loginType, token, loginOptions)).result;
        return result == AccountLinkingResult.MustCreateSessionFirst && await gameSession.Login(LoginType.Guest, null) == NewSessionResult.Success
            ? (await gameSession.Link(loginType, token, null)).result
            : result;
    }

    private void OnUserLoginWithAppleSignIn()
    {
        // Who is still signed in from the last time gets his session with that login.
        if (isWalletThere)
        {
            LinkSignedIn();
        }
    }

    private void LinkSignedIn()
    {
        if (SignIn is { AuthorizationCode: { } code, UserCredential: { } credential })
        {
            LinkHoldryAsync(LoginType.Apple, code, () => OnAppleLinked(credential), new Dictionary<string, string> { ["name"] = credential.FirstName ?? "" });
        }
    }

    private void OnAppleLinked(Credential credential)
    {
        if (!string.IsNullOrEmpty(credential.FirstName) && ProfileData.HasDefaultName)
        {
            ProfileData.SetProfileName(credential.FirstName);
        }

        new ExternalIdUpdate(credential.UserId ?? "", null, "apple").Queue();
        TellOfLogin();
    }

    private void TellOfLogin()
    {
        LinkedWithHoldry = true;
        OnNonGuestAccountLinkedWithHoldryEvent?.Invoke();
    }

    /// <summary>The card of the next level would lie over the question.</summary>
    private void EnteredSagaMapAfterAnimations()
    {
        if (StateIdentifier.SyncPopupState.IsOpen())
        {
            SagaMapService.Instance.SuppressNextLevelInfoPopupDisplay();
        }
    }
}
