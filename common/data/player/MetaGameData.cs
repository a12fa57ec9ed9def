using Rackmoor;
using Rackmoor.Highscores;

namespace Korvelin.Rackmoor;

/// <summary>What the player has reached in each level.</summary>
public sealed class MetaGameData
{
    public HighscoreData HighscoreData { get; } = new();

    public ToursData ToursData { get; } = new();

    public UnlockingLevel UnlockingLevel { get; } = new();

    public LevelAttemptsData LevelsAttemptsData { get; } = new();
}
