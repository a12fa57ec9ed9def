using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>When a login is suggested after a match. 0 switches a condition off.</summary>
[TableSchema("suggestFacebookLoginSettings")]
public sealed class SuggestFacebookLoginSettings() : Table<string, SuggestFacebookLoginSetting>(row => row.Key);

public sealed class SuggestFacebookLoginSetting
{
    public required string Key { get; init; }

    public int MaximumSuggestions { get; init; }

    public int MinimumCoins { get; init; }

    public int MinimumDaysInterval { get; init; }

    public int MinimumMaxUnlockedLevel { get; init; }

    public int MinimumSessions { get; init; }
}
