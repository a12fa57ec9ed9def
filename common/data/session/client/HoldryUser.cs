using Korvelin.User;

namespace Korvelin.Holdry;

/// <summary>The player as the accounts server knows him.</summary>
/// <param name="UserId">The number of his account; null for none.</param>
/// <param name="UserDisplayName">What he is called there.</param>
/// <param name="Realm">The kind of login that opened the session.</param>
/// <param name="GdprToken">With it he asks for his data.</param>
internal sealed record HoldryUser(string? UserId, string? UserDisplayName, string? Realm, string? GdprToken) : IUser
{
    public override string ToString() => UserId ?? "nobody";
}
