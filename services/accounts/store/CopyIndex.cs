using System.Text.Json.Serialization;
using Rackmoor.Services.Host;

namespace Rackmoor.Services.Accounts;

/// <summary>What a client learns of the copy that the server holds, without loading it.</summary>
/// <param name="Device">The one that has sent it.</param>
/// <param name="Metadata">As it was sent.</param>
/// <param name="Stamp">When it came, in milliseconds since 1970; always higher than that of the copy before.</param>
internal sealed record CopyIndex(
    [property: JsonPropertyName("d")] string Device,
    [property: JsonPropertyName("m")] string Metadata,
    [property: JsonPropertyName("t")] long Stamp)
{
    public static CopyIndex? Find(Records records, long account) =>
        records.Find(
            $"SELECT device, metadata, stamp FROM copies WHERE account = {account}",
            row => new CopyIndex(row.GetString(0), row.GetString(1), row.GetInt64(2)));
}
