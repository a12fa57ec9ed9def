namespace Korvelin.Analytics;

/// <summary>With what the collector knows the game.</summary>
/// <param name="ApiKey">Names the environment.</param>
/// <param name="HmacKey">Signs what is sent. It finds damage, not liars: it lies in every game.</param>
public sealed record EnvironmentProperties(string ApiKey, string HmacKey);

public static class EnvironmentsDefinition
{
    private const string FileName = "reports.json";

    /// <param name="name">Development, staging or production.</param>
    /// <returns>Null for any other name. The file always comes with the build.</returns>
    /// <exception cref="ContentException">The file can't be read.</exception>
    public static EnvironmentProperties? GetEnvironmentProperties(string name)
    {
        using var file = new StreamReader(Application.Content.Shipped.Open(FileName));
        return Json.Deserialize(file.ReadToEnd()) is Dictionary<string, object?> environments
            && environments.GetValueOrDefault(name) is Dictionary<string, object?> pair
            && pair.GetValueOrDefault("apiKey") is string apiKey
            && pair.GetValueOrDefault("hmacKey") is string hmacKey
                ? new(apiKey, hmacKey)
                : null;
    }
}
