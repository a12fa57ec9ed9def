using System.Text.Json;
using System.Text.Json.Serialization;

namespace Rackmoor.Services.Content;

/// <summary>What a catalogue says of a version.</summary>
internal sealed record PublishedVersion(int Version, ContentFile[] Files)
{
    private static readonly JsonSerializerOptions Format = new(JsonSerializerDefaults.Web);

    [JsonIgnore]
    public string CatalogueName => $"catalog_{Version}.json";

    /// <param name="folder">The version's own, on the server.</param>
    /// <param name="version">Its number.</param>
    public static PublishedVersion Read(string folder, int version) =>
        JsonSerializer.Deserialize<PublishedVersion>(File.ReadAllBytes(Path.Combine(folder, $"catalog_{version}.json")), Format)!;

    public byte[] Write() => JsonSerializer.SerializeToUtf8Bytes(this, Format);
}
