using Rackmoor.Services.Host;

namespace Rackmoor.Services.Accounts;

/// <summary>
/// A login of another provider that leads to an account. Whether the provider knows it isn't asked: any text is one, which
/// is why only testers have them.
/// </summary>
/// <param name="Realm">The provider.</param>
/// <param name="Name">A hash of what the login is known by.</param>
internal sealed record Login(string Realm, byte[] Name)
{
    private const string Apple = "apple";

    public static bool IsRealm(string name) => name is Apple or "facebook" or "google";

    /// <param name="records">Where logins are kept.</param>
    /// <param name="realm">The provider.</param>
    /// <param name="credentials">What the provider gave the player, or a refresh token of this server.</param>
    public static Login Read(Records records, string realm, string credentials)
    {
        var hash = Token.Hash(credentials);
        return records.Find($"SELECT name FROM refresh_tokens WHERE hash = {hash} AND realm = {realm}", row => new Login(realm, row.GetFieldValue<byte[]>(0)))
            ?? new(realm, hash);
    }

    public long? FindAccount(Records records) =>
        records.Find<long?>($"SELECT account FROM logins WHERE realm = {Realm} AND name = {Name}", row => row.GetInt64(0));

    /// <summary>Credentials of this provider work only once. From then on this token stands for them.</summary>
    /// <returns>Null for providers whose credentials can be used again.</returns>
    public string? CreateRefreshToken(Records records)
    {
        if (Realm != Apple)
        {
            return null;
        }

        var token = Token.Create();
        records.Change($"INSERT INTO refresh_tokens (hash, realm, name) VALUES ({Token.Hash(token)}, {Realm}, {Name})");
        return token;
    }
}
