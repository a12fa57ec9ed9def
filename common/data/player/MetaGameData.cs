using Rackmoor;
using Rackmoor.Highscores;
using static Korvelin.Rackmoor.PlayerDataService;

namespace Korvelin.Rackmoor;

/// <summary>What the player has reached in each level, and when he last played.</summary>
public sealed class MetaGameData
{
    public HighscoreData HighscoreData { get; } = new();

    public ToursData ToursData { get; } = new();

    public UnlockingLevel UnlockingLevel { get; } = new();

    public LevelAttemptsData LevelsAttemptsData { get; } = new();

    public DateTime LastPlayedSessionDate { get; private set; }

    public bool HasLastPlayedSessionDate => LastPlayedSessionDate != default;

    public void SetLastPlayedSessionDate(DateTime date) => LastPlayedSessionDate = Changed(date);
}
