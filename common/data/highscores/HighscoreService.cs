namespace Rackmoor.Highscores;

/// <summary>Keeps the best score of each level. Levels count from 0.</summary>
public sealed class HighscoreService : BootstrapServiceBase<HighscoreService>
{
    /// <summary>Gets the level and its new best score.</summary>
    public event Action<int, int>? OnNewHighscoreForLevelEvent;

    private static HighscoreData Data => PlayerDataService.Instance.PlayerData.MetaGame.HighscoreData;

    public override void Initialize()
    {
    }

    /// <param name="isHighScore">The first score of a level is one; an equal score is none.</param>
    public void ReportScoreForLevel(int level, int score, out bool isHighScore)
    {
        isHighScore = !Data.TryGetScoreForLevel(level, out var previous) || previous < score;
        if (isHighScore)
        {
            Data.AddOrUpdateLevel(level, score);
            DispatchOnNewHighscore(level, score);
        }

        Application.Log.Message($"Report score for level {level} previous highscore: {previous} new score: {score} Is new Highscore: {isHighScore}");
    }

    public void ReportScoreForLevel(int level, int score) => ReportScoreForLevel(level, score, out _);

    public void DispatchOnNewHighscore(int level, int score) => OnNewHighscoreForLevelEvent?.Invoke(level, score);
}
