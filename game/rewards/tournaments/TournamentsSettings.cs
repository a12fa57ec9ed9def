using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>How tournaments go.</summary>
[TableSchema("tournamentsSettings")]
public sealed class TournamentsSettings() : Table<string, TournamentsSetting>(row => row.Key);

public sealed class TournamentsSetting
{
    public required string Key { get; init; }

    /// <summary>From the level with this index on; 0 is the first.</summary>
    public int UnlockLevel { get; init; }

    public int UnlockFeatureLevel { get; init; }

    [AtLeast(0, AtMost = 23)]
    public int DefaultStartHour { get; init; }

    /// <summary>A month at most.</summary>
    [AtLeast(1, AtMost = 44640)]
    public int TotalDurationInMinutes { get; init; }

    [AtLeast(1)]
    public int TotalFakeParticipants { get; init; }

    /// <summary>How much weaker each opponent is than the one before him.</summary>
    public float BotPerformanceRate { get; init; }

    /// <summary>How much stronger all of them are with each tier.</summary>
    public float BotDifficultyRate { get; init; }

    public int InitialBotDifficultyTier { get; init; }

    [AtLeast(1)]
    public int MinimumBotDifficultyTier { get; init; }

    [AtLeast(1, NotBelow = nameof(MinimumBotDifficultyTier))]
    public int MaximumBotDifficultyTier { get; init; }

    /// <summary>Whoever ends before this place gets stronger opponents.</summary>
    public int TopPositionForIncreaseDifficultyTier { get; init; }

    /// <summary>Counts from the last place.</summary>
    public int BottomPositionForDecreaseDifficultyTier { get; init; }

    public float PocketGoodiesChance { get; init; }

    [AtLeast(0, AtMost = 1)]
    public float PocketGoodiesMinimumChance { get; init; }

    public float PocketGoodiesMaximumChanceMultiplier { get; init; }
}
