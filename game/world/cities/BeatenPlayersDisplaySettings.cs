using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>How many players one has left behind when a city opens.</summary>
[TableSchema("BeatenPlayersDisplaySettings")]
public sealed class BeatenPlayersDisplaySettings() : Table<string, BeatenPlayersDisplaySetting>(row => row.CityNameLocalizationKey);

public sealed class BeatenPlayersDisplaySetting
{
    [NamesText]
    public required string CityNameLocalizationKey { get; init; }

    public int BeatPlayersAmount { get; init; }
}
