using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using Rackmoor.Services.Host;

namespace Rackmoor.Services.Accounts;

/// <summary>The copy of a game as a client sends it: packed, with a description that can be read without it.</summary>
/// <param name="Data">The game's records.</param>
/// <param name="Metadata">A digest of the data, and a summary of each record.</param>
internal sealed record Package(string Data, string Metadata)
{
    private const int UnpackedLimit = 4 * 1024 * 1024;

    /// <summary>Refuses what no game could read again: it would keep its player from his account for good.</summary>
    /// <exception cref="BadInputException">The package is damaged.</exception>
    public static async Task<Package> Read(Input input)
    {
        var package = new Package(input.GetText("data"), input.GetText("metadata"));
        CheckRecords(await Unpack(package.Data, "data").ConfigureAwait(false), "data");
        var description = await Unpack(package.Metadata, "metadata").ConfigureAwait(false);
        var digest = Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(package.Data)));
        if (!description.TryGetProperty("digest", out var told) || told.ValueKind != JsonValueKind.String || !told.ValueEquals(digest))
        {
            throw new BadInputException("The digest is wrong.");
        }

        if (!description.TryGetProperty("summary", out var summary) || summary.ValueKind != JsonValueKind.Object)
        {
            throw new BadInputException("The summary is missing.");
        }

        CheckRecords(summary, "summary");
        return package;
    }

    private static void CheckRecords(JsonElement records, string name)
    {
        if (records.EnumerateObject().Any(record => record.Value.ValueKind != JsonValueKind.Object))
        {
            throw new BadInputException($"A record in \"{name}\" is none.");
        }
    }

    private static async Task<JsonElement> Unpack(string text, string name)
    {
        try
        {
            using var packed = new GZipStream(new MemoryStream(Convert.FromBase64String(text)), CompressionMode.Decompress);
            return Input.ReadObject(await Input.ReadAll(packed, UnpackedLimit, $"\"{name}\"").ConfigureAwait(false), $"\"{name}\"");
        }
        catch (Exception error) when (error is FormatException or InvalidDataException)
        {
            throw new BadInputException($"\"{name}\" can't be unpacked.");
        }
    }
}
