using System.Text.Json;

namespace Rackmoor.Services.Content;

/// <summary>The levels of a world in their order, each with its tour. Players' stars are stored under both.</summary>
internal sealed class LevelOrder
{
    private static readonly JsonSerializerOptions Format = new(JsonSerializerDefaults.Web)
    {
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        RespectRequiredConstructorParameters = true,
        RespectNullableAnnotations = true,
    };

    private readonly (string Tour, string Level)[] levels;

    private LevelOrder(World world) =>
        levels = [.. from tour in world.Tours from city in tour.Cities from level in city.Levels select (tour.Name, level)];

    /// <exception cref="JsonException">This is no world.</exception>
    public static LevelOrder Read(byte[] world) => new(JsonSerializer.Deserialize<World>(world, Format) ?? throw new JsonException("It is empty."));

    /// <summary>What would cost players their stars if this came after the other one. Null: nothing.</summary>
    public string? FindLoss(LevelOrder before)
    {
        for (var number = 0; number < Math.Min(levels.Length, before.levels.Length); number++)
        {
            var (tour, level) = before.levels[number];
            if (Array.FindIndex(levels, now => now.Level == level) is >= 0 and var moved && moved != number)
            {
                return $"{level} was level {number + 1} and would be level {moved + 1}. New levels come at the end.";
            }

            if (levels[number].Tour != tour)
            {
                return $"Level {number + 1} was in {tour} and would be in {levels[number].Tour}.";
            }
        }

        return null;
    }

    private sealed record World(Tour[] Tours);

    private sealed record Tour(string Name, City[] Cities);

    private sealed record City(string[] Levels);
}
