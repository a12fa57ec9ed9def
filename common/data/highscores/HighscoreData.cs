using static Korvelin.Rackmoor.PlayerDataService;

namespace Rackmoor.Highscores;

/// <summary>The best score of each level. Levels count from 0.</summary>
public sealed class HighscoreData : IRecord
{
    private readonly Dictionary<int, int> levelToHighscores = [];

    public void NameFields(RecordFields fields) => fields.Collection("levelToHighscores", levelToHighscores);

    public void AddOrUpdateLevel(int level, int score) => levelToHighscores[level] = Changed(score);

    public bool TryGetScoreForLevel(int level, out int score) => levelToHighscores.TryGetValue(level, out score);
}
