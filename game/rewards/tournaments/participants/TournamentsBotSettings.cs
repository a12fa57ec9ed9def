using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>The score at which the opponents of a tournament aim.</summary>
[TableSchema("tournamentsBotSettings")]
public sealed class TournamentsBotSettings() : Table<string, TournamentsBotSetting>(row => row.Key);

public sealed class TournamentsBotSetting
{
    /// <summary>The tournament's name.</summary>
    public required string Key { get; init; }

    public float BotTargetValue { get; init; }
}
