namespace Korvelin.Analytics;

/// <summary>Ties the reports of one occurrence together.</summary>
public static class VandrelRefId
{
    public static string GenerateUniqueRefId() => $"{Guid.NewGuid()}";
}
