namespace Korvelin.Core;

/// <summary>Asks a service in which country the player is.</summary>
public static class Ip2Country
{
    public static string Ip2CountryServiceUrl => BuildEnvironmentRouter.Instance.Settings.NetworkSettings.ip2CountryEndpoint;

    /// <summary>Each call asks anew. Without an answer of the right shape in time the task fails.</summary>
    public static async Task<OperationResult<CountryData>> GetCountryAsync(TimeSpan timeout)
    {
        var body = await SharedHttp.Client.GetTextAsync(Ip2CountryServiceUrl).TimeoutAfter(timeout, "");
        if (body.Length == 0)
        {
            return OperationResult<CountryData>.FailedOperationResult;
        }

        if (Json.Deserialize(body) is not Dictionary<string, object?> answer
            || answer.GetValueOrDefault("country") is not Dictionary<string, object?> country
            || !country.TryGetValue("code", out var code))
        {
            throw new FormatException("The answer names no country.");
        }

        var region = country.TryGetValue("region", out var given) ? given as string : "";
        return new() { Success = true, Result = new(code as string, region) };
    }

    /// <param name="Code">Two letters.</param>
    /// <param name="Region">Empty when the service knows none.</param>
    public sealed record CountryData(string? Code, string? Region);
}
