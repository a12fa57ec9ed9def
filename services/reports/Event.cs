using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using Rackmoor.Services.Host;

namespace Rackmoor.Services.Reports;

/// <summary>Something that a game reports.</summary>
/// <param name="Type">What kind of thing.</param>
/// <param name="Stamp">When it was, by the player's clock.</param>
/// <param name="Age">How long it took to be sent, in milliseconds.</param>
/// <param name="Members">All that is told of it: a JSON object.</param>
internal sealed record Event(string Type, long Stamp, long Age, string Members)
{
    public const int LongestType = 256;

    private const string StampName = "timestamp";
    private const string AgeName = "event_age";

    /// <summary>In characters.</summary>
    private const int Piece = 4 * 1024;

    /// <summary>So many pieces may it have that tells what went wrong in a game. All others have one.</summary>
    private const int LongestCrash = 8;

    public int Pieces => 1 + (Members.Length / Piece);

    /// <exception cref="BadInputException">It has another form, or is too long.</exception>
    public static Event Read(string type, JsonElement item)
    {
        var read = new Event(
            type,
            Package.GetNumber(item, StampName),
            Package.GetNumber(item, AgeName),
            $"{{{string.Join(',', item.EnumerateObject().Where(member => !member.NameEquals(StampName) && !member.NameEquals(AgeName)))}}}");
        return read.Pieces <= (type == "crash" ? LongestCrash : 1) ? read : throw new BadInputException($"An event is longer than {Piece} characters.");
    }

    /// <summary>By the server's clock: the player's may be wrong, and may have been set meanwhile.</summary>
    public long GetTime(long arrival) => arrival - Math.Clamp(Age, 0, arrival);

    /// <summary>The same event has the same one, however often it comes.</summary>
    public byte[] GetDigest(string? player) => SHA256.HashData(Encoding.UTF8.GetBytes($"{player} {Type} {Stamp} {Members}"))[..16];
}
