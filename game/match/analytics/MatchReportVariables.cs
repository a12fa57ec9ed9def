namespace Rackmoor;

/// <summary>What is reported of a match. It stays after the match, until the next one begins.</summary>
public sealed class MatchReportVariables
{
    private static readonly PerGame<MatchReportVariables> instance = new(() => Application.Assets.LoadAll(new MatchReportVariables()));

    public static MatchReportVariables Instance => instance.Value;

    public readonly StringVariable outcome = new();

    /// <summary>Of this level, with this one.</summary>
    public readonly IntVariable currentAttempts = new();
    public readonly StringVariable currentCityName = new();
    public readonly StringVariable currentDifficulty = new();

    /// <summary>The level's own name.</summary>
    public readonly StringVariable drevAntId = new();

    /// <summary>Those that the level gives; 0 without a limit.</summary>
    public readonly NullableIntVariable turnsAvailable = new();
    public readonly IntVariable turnsPlayed = new();

    /// <summary>How often the cue ball was potted.</summary>
    public readonly IntVariable ballsPottedDuringMatch = new();
    public readonly IntVariable missedBallsToPot = new();
    public readonly IntVariable starsObtained = new();

    /// <summary>Those that the player didn't have before.</summary>
    public readonly IntVariable starsCollected = new();

    /// <summary>The player's lives when the match began.</summary>
    public readonly StringVariable livesAvailable = new();
}
