namespace Korvelin.AppleSignIn;

/// <summary>What the player has agreed to tell when he signed in.</summary>
public enum AuthorizationScope
{
    FullName = 0,
    Email = 1,
}

/// <summary>Who has signed in, and with what he proves it.</summary>
public sealed class Credential
{
    public string? Email { get; set; }

    public string? FirstName { get; set; }

    public string? FamilyName { get; set; }

    public string? UserId { get; set; }

    public string? UserData { get; set; }

    public HashSet<AuthorizationScope>? AuthorizedScopes { get; set; }

    public byte[]? IdentityToken { get; set; }

    public byte[]? AuthorizationCode { get; set; }

    public byte[]? RefreshToken { get; set; }

    public bool IsRealUser { get; set; }

    public bool IsValid => UserId is { Length: > 0 } && IdentityToken is { Length: > 0 } && AuthorizationCode is { Length: > 0 };

    /// <summary>Takes what is new. Names are told only once: a later answer without them doesn't take them away.</summary>
    public void UpdateFrom(Credential? other)
    {
        if (other is null || other == this)
        {
            return;
        }

        (Email, FirstName, FamilyName) = (Newer(other.Email, Email), Newer(other.FirstName, FirstName), Newer(other.FamilyName, FamilyName));
        (UserId, UserData) = (Newer(other.UserId, UserId), Newer(other.UserData, UserData));
        (IdentityToken, AuthorizationCode) = (Newer(other.IdentityToken, IdentityToken), Newer(other.AuthorizationCode, AuthorizationCode));
        (AuthorizedScopes, RefreshToken, IsRealUser) = (other.AuthorizedScopes, other.RefreshToken, other.IsRealUser);
    }

    /// <summary>The tokens belong in no log.</summary>
    public override string ToString() => "Somebody who has signed in";

    private static string? Newer(string? value, string? old) => string.IsNullOrEmpty(value) ? old : value;

    private static byte[]? Newer(byte[]? value, byte[]? old) => value is { Length: > 0 } ? value : old;
}
