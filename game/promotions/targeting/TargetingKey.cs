using System.Collections.Immutable;
using System.Text.Json;

namespace Korvelin.Rackmoor.Promos;

/// <summary>What the files of offers can ask about the player.</summary>
/// <param name="Id">By this <see cref="RKMPromoDataAccessDelegate"/> knows it.</param>
/// <param name="Name">By this the files do.</param>
/// <param name="Answer">The type of each answer.</param>
/// <param name="Parameters">The types of what is asked with it.</param>
public sealed record TargetingKey(int Id, string Name, Type Answer, params Type[] Parameters)
{
    public static readonly ImmutableArray<TargetingKey> All =
    [
        new(10, "MaxUnlockedLevel", typeof(int)),
        new(20, "UserIdLastDigit", typeof(int)),
        new(30, "UserIdAtPosition", typeof(int), typeof(int)),
        new(40, "ClientVersionMajor", typeof(string)),
        new(50, "ClientVersionMinor", typeof(string)),
        new(60, "ClientVersionPatch", typeof(string)),
        new(70, "CoinBalance", typeof(int)),
        new(80, "ProductAmount", typeof(int), typeof(string)),
        new(90, "OwnsCue", typeof(bool), typeof(string)),
        new(100, "Platform", typeof(string)),
        new(110, "Localization", typeof(string)),
        new(120, "LoginType", typeof(string)),
        new(130, "PlayerBuildNumber", typeof(int)),
        new(140, "ContentBuildNumber", typeof(int)),
        new(150, "LastPlayedLevel", typeof(int)),
        new(160, "FailsCounter", typeof(int)),
        new(170, "ABTest", typeof(string), typeof(string)),
        new(180, "MaxUnlockedLevelEntryFee", typeof(int)),
        new(190, "LastPlayedLevelEntryFee", typeof(int)),
        new(200, "IsInfiniteLivesActive", typeof(bool)),
        new(210, "RandomInteger", typeof(int), typeof(int), typeof(int)),
        new(220, "DaysSinceDeal", typeof(int)),
        new(400, "VandrelIntProperty", typeof(int), typeof(string)),
        new(410, "VandrelFloatProperty", typeof(float), typeof(string)),
        new(420, "VandrelStringProperty", typeof(string), typeof(string)),
        new(430, "VandrelBoolProperty", typeof(bool), typeof(string)),
    ];

    public static TargetingKey? Find(string name) => All.FirstOrDefault(key => key.Name == name);

    /// <param name="given">One value, or a list of them.</param>
    /// <exception cref="JsonException">They aren't those that the question needs.</exception>
    public IEnumerable<object> ReadParameters(JsonElement? given)
    {
        JsonElement[] values = given switch
        {
            null => [],
            { ValueKind: JsonValueKind.Array } list => [.. list.EnumerateArray()],
            { } one => [one],
        };
        return values.Length == Parameters.Length
            ? values.Zip(Parameters, static (value, type) => value.Deserialize(type) ?? throw new JsonException("a parameter is missing"))
            : throw new JsonException($"\"{Name}\" is asked with {Parameters.Length} values, not {values.Length}");
    }
}
