using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>What each place in a tournament brings. The others bring nothing.</summary>
[TableSchema("tournamentRewards")]
public sealed class TournamentRewards() : Table<int, TournamentReward>(row => row.Position);

public sealed class TournamentReward
{
    [AtLeast(1)]
    public int Position { get; init; }

    /// <summary>{0} stands for the league.</summary>
    public string RewardName { get; init; } = "";
}
