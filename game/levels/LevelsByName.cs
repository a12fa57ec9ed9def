using System.Text.Json;
using System.Text.Json.Serialization;

namespace Rackmoor;

/// <summary>Reads the levels that a city names from their own files.</summary>
internal sealed class LevelsByName : JsonConverter<LevelSettings[]>
{
    public override LevelSettings[] Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
        [.. (JsonSerializer.Deserialize<string[]>(ref reader, options) ?? []).Select(Load)];

    public override void Write(Utf8JsonWriter writer, LevelSettings[] value, JsonSerializerOptions options) =>
        JsonSerializer.Serialize(writer, value.Select(level => level.name), options);

    /// <summary>A broken level keeps its place on the map, and all others their numbers.</summary>
    private static LevelSettings Load(string name)
    {
        var address = $"levels/{name}.json";
        try
        {
            var level = Application.Content.ReadJson<LevelSettings>(address);
            level.name = name;
            return level.FindFaults() is [var fault, ..] ? throw new ContentException(address, fault) : level;
        }
        catch (ContentException e)
        {
            Application.Content.ReportBroken(e);
            return new() { name = name, RulesetIndexer = new(), IsBroken = true };
        }
    }
}
