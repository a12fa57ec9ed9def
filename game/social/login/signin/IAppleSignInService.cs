namespace Korvelin.AppleSignIn;

/// <summary>Signs the player in with an account that his system knows.</summary>
public interface IAppleSignInService
{
    Task<SignInOperationResult> SignIn();

    void SignOut();

    /// <summary>Whether he is still signed in from the last time.</summary>
    Task<SignInStatusOperationResult> GetSignInStatus();
}

/// <param name="Error">Null when it worked.</param>
public abstract record OperationResult(string? Error)
{
    public bool Success => Error is null;
}

/// <param name="Error">Null when it worked.</param>
/// <param name="Credential">Null when nobody is signed in.</param>
public sealed record SignInStatusOperationResult(string? Error, Credential? Credential) : OperationResult(Error)
{
    public bool IsSignedIn => Credential is not null;
}

/// <param name="Error">Null when it worked.</param>
/// <param name="Credential">Who has signed in.</param>
public sealed record SignInOperationResult(string? Error, Credential? Credential) : OperationResult(Error);
