/*
 * Turns the callback-style system bindings into tasks and remembers credentials in three places:
 * the current one, a dictionary by user id, and the persistence domain. Signing in first asks for
 * the status of the remembered user, and turns to the system's own sign-in only when that yields
 * no credential with a refresh token. The bindings answer through the listener methods, which take
 * the waiting promise out of its field and complete it. The current credential is the same object
 * as its dictionary entry, so an update of one shows in the other.
 */
using Korvelin.Persistence;

namespace Korvelin.AppleSignIn;

/// <summary>Asks the system who the player is, and remembers what it has told of him.</summary>
public sealed class DefaultAppleSignInService : IAppleSignInService, AppleSignInBindingsListener
{
    private const string Domain = "KVAppleSignIn";
    private const string CurrentUserKey = "currentUserId";

    private readonly Dictionary<string, Credential> credentialCache = [];
    private readonly IPersistenceService? persistenceService;
    private TaskCompletionSource<SignInStatusOperationResult>? signInStatusPromise;
    private TaskCompletionSource<SignInOperationResult>? signInPromise;
    private Task<SignInOperationResult>? signIn;
    private Credential? currentCredential;

    /// <param name="persistenceService">Where logins outlive the game; null: nowhere.</param>
    public DefaultAppleSignInService(IPersistenceService? persistenceService)
    {
        this.persistenceService = persistenceService;
        AppleSignInBindings.SetListener(this);
    }

    /// <summary>The player has withdrawn his consent, in his system.</summary>
    public event Action? OnCredentialRevoked;

    /// <summary>Whoever isn't signed in leaves nothing behind.</summary>
    public bool ClearCredentialsWhenNotSignedIn { get; set; }

    public static bool IsSupported() => AppleSignInBindings.IsSupported();

    /// <summary>
    /// Calls made while a sign-in is running share its task. Once it has completed, even with an
    /// error, the next call starts a new attempt.
    /// </summary>
    public Task<SignInOperationResult> SignIn() => signIn is { IsCompleted: false } ? signIn : signIn = SignInOnce();

    public void SignOut()
    {
        if (ClearCredentialsWhenNotSignedIn)
        {
            ClearCredentials();
            return;
        }

        // Only the note of who is current is overwritten. His credential stays cached and stored
        // under his own id, to be merged with what a later sign-in tells.
        Set<string>(CurrentUserKey, null);
        currentCredential = null;
    }

    public Task<SignInStatusOperationResult> GetSignInStatus()
    {
        // There is one field for the waiting answer, so later callers join the question already
        // asked instead of replacing its promise.
        if (signInStatusPromise is { } pending)
        {
            return pending.Task;
        }

        if (GetCurrentCredential() is not { } current)
        {
            ClearWhenWanted();
            return Task.FromResult(new SignInStatusOperationResult(null, null));
        }

        // The promise is in place before the bindings are called. Should they answer within the
        // call, the listener finds it and empties the field, while the local still holds the task.
        var answer = (signInStatusPromise = new()).Task;
        AppleSignInBindings.GetSignInStatus(current.UserId!);
        return answer;
    }

    public void UpdateCredential(Credential credential)
    {
        if (UpdateCacheCredential(credential) is { } known)
        {
            Store(known);
        }
    }

    public void OnSignInCredentialRevoked()
    {
        // Read before the clearing, which can wipe it. Without a current user the event stays
        // silent.
        var current = GetCurrentCredential();
        ClearWhenWanted();
        if (current is not null)
        {
            OnCredentialRevoked?.Invoke();
        }
    }

    public void ClearCredentials()
    {
        currentCredential = null;
        credentialCache.Clear();
        persistenceService?.DeleteDomain(Domain, PersistenceScope.Device, null);
    }

    void AppleSignInBindingsListener.OnGetSignInState(string? userId, bool signedIn, int errorCode, string? errorMessage)
    {
        if (signInStatusPromise is not { } promise)
        {
            return;
        }

        // Emptied before SetResult, because awaiting code may run inside that call and ask again;
        // it must not find the finished promise.
        signInStatusPromise = null;
        // An error says nothing about the player, so only a clear "not signed in" may clear what
        // is remembered.
        if (errorCode == 0 && !signedIn)
        {
            ClearWhenWanted();
        }

        promise.SetResult(errorCode != 0 ? new(errorMessage ?? $"Error {errorCode}", null) : new(null, signedIn ? GetCredential(userId) : null));
    }

    void AppleSignInBindingsListener.OnSignIn(Credential? credential, int errorCode, string? errorMessage)
    {
        if (signInPromise is not { } promise)
        {
            return;
        }

        signInPromise = null;
        // A missing credential counts as a failure even with error code 0, and so does one that
        // UpdateCacheCredential rejects as invalid.
        promise.SetResult(errorCode != 0 || credential is null ? new(errorMessage ?? $"Error {errorCode}", null)
            : UpdateCurrentCredential(credential) is { } current ? new(null, current)
            : new("The system says too little of who has signed in.", null));
    }

    private async Task<SignInOperationResult> SignInOnce()
    {
        // An error of the status check is not passed on: its credential is null, so the system is
        // asked to sign in.
        if ((await GetSignInStatus()).Credential is { RefreshToken.Length: > 0 } known)
        {
            return new(null, known);
        }

        var answer = (signInPromise = new()).Task;
        AppleSignInBindings.SignIn();
        return await answer;
    }

    private void ClearWhenWanted()
    {
        if (ClearCredentialsWhenNotSignedIn)
        {
            ClearCredentials();
        }
    }

    private Credential? GetCurrentCredential() =>
        currentCredential ??= GetCredential(persistenceService?.Get<string>(CurrentUserKey, Domain, PersistenceScope.Device, null, null));

    private Credential? GetCredential(string? userId)
    {
        if (string.IsNullOrEmpty(userId))
        {
            return null;
        }

        // Storage is read only when the cache lacks the user, and what is stored enters the cache
        // only if valid.
        if (!credentialCache.ContainsKey(userId) && persistenceService?.Get<CredentialData>(userId, Domain, PersistenceScope.Device, null, null)?.GetCredential() is { IsValid: true } stored)
        {
            credentialCache[userId] = stored;
        }

        return credentialCache.GetValueOrDefault(userId);
    }

    private Credential? UpdateCacheCredential(Credential credential)
    {
        if (!credential.IsValid)
        {
            return null;
        }

        // Merges into the cached object instead of replacing it, so whoever holds that object sees
        // the new values.
        var known = credentialCache.GetValueOrDefault(credential.UserId!) ?? (credentialCache[credential.UserId!] = new());
        known.UpdateFrom(credential);
        return known;
    }

    private Credential? UpdateCurrentCredential(Credential credential)
    {
        // With what was told of him earlier.
        GetCredential(credential.UserId);
        if (UpdateCacheCredential(credential) is not { } known)
        {
            return null;
        }

        Store(known);
        Set(CurrentUserKey, known.UserId);
        return currentCredential = known;
    }

    private void Store(Credential credential) => Set(credential.UserId!, new CredentialData(credential));

    private void Set<T>(string key, T? value) => persistenceService?.Set(key, value, Domain, PersistenceScope.Device, null);
}
