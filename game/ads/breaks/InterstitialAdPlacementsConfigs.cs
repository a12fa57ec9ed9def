using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>When breaks with a video come between matches.</summary>
[TableSchema("interstitialAdPlacementsConfigs")]
public sealed class InterstitialAdPlacementsConfigs() : Table<string, InterstitialAdPlacementsConfig>(row => row.Key);

public sealed class InterstitialAdPlacementsConfig
{
    public required string Key { get; init; }

    public bool Enabled { get; init; }

    /// <summary>One is shown when the points of the session reach it.</summary>
    public int ShowScore { get; init; }

    /// <summary>The points of a match that was won.</summary>
    public int WinScore { get; init; }

    /// <summary>The points of any other match.</summary>
    public int LooseQuitScore { get; init; }

    /// <summary>Seconds of waiting before it begins.</summary>
    [AtLeast(0, AtMost = 60)]
    public float AdBreakInterval { get; init; }

    public int AdLimit { get; init; }

    /// <summary>After so long the count of shown advertisements begins anew.</summary>
    [AtLeast(1, AtMost = 2678400)]
    public int AdLimitCooldownInSeconds { get; init; }

    public int MinimumLevelOrganicUsers { get; init; }

    /// <summary>For players whom an advertisement has brought.</summary>
    public int MinimumLevelNonOrganicUsers { get; init; }

    public bool DontShowOnFirstSession { get; init; }

    public bool DisabledForPayers { get; init; }

    /// <summary>With commas between them. Empty for all.</summary>
    public string AvailableOnPlatform { get; init; } = "";

    /// <summary>With commas between them. Empty for all.</summary>
    public string CountryAvailability { get; init; } = "";
}
