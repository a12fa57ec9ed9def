using Korvelin.User;

namespace Korvelin.Holdry;

/// <summary>The player as the accounts server knows him.</summary>
/// <param name="UserId">The name of his account here; null for none.</param>
/// <param name="UserDisplayName">What he is called there.</param>
/// <param name="Realm">The kind of login that opened the session.</param>
/// <param name="GdprToken">With it he asks for his data.</param>
internal sealed record HoldryUser(string? UserId, string? UserDisplayName, string? Realm, string? GdprToken) : IUser
{
    public string? UserDisplayName { get; private set; } = UserDisplayName;

    public string? GdprToken { get; private set; } = GdprToken;

    /// <summary>Another server is asked. It learns nothing of the one before, and may know the player itself.</summary>
    public void GoTo(HoldryUser other) => (UserDisplayName, GdprToken) = (other.UserDisplayName, other.GdprToken);

    public override string ToString() => UserId ?? "nobody";
}
