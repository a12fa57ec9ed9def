using Microsoft.AspNetCore.Http;
using Rackmoor.Services.Host;

namespace Rackmoor.Services.Accounts;

/// <summary>A device that has signed in.</summary>
/// <param name="Hash">Of its token.</param>
/// <param name="Account">The player's number.</param>
/// <param name="Device">The id that it gave itself.</param>
/// <param name="Shown">The stamp of the newest copy that it knows of.</param>
internal sealed record Session(byte[] Hash, long Account, string Device, long Shown)
{
    public static readonly TimeSpan Life = TimeSpan.FromHours(24);

    /// <returns>Null when the request comes with no token that is valid now.</returns>
    public static Session? Find(Records records, HttpRequest request, TimeProvider clock)
    {
        if (Token.Find(request) is not { } token)
        {
            return null;
        }

        var hash = Token.Hash(token);
        var now = clock.GetUtcNow().ToUnixTimeSeconds();
        return records.Find(
            $"SELECT account, device, shown FROM sessions WHERE hash = {hash} AND expires > {now}",
            row => new Session(hash, row.GetInt64(0), row.GetString(1), row.GetInt64(2)));
    }

    public void RememberShown(Records records, long stamp)
    {
        if (stamp > Shown)
        {
            records.Change($"UPDATE sessions SET shown = {stamp} WHERE hash = {Hash}");
        }
    }
}
