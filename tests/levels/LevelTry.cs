using Korvelin.Rackmoor;

namespace Rackmoor.Levels;

/// <summary>One attempt at a level, by a player who has never played before, in a game without a window.</summary>
public sealed record LevelTry(bool IsWon, int Stars, int Score)
{
    private const double Frame = 1 / 12.0;
    private const int MostTurns = 20;

    /// <param name="contentFolder">Holds the level.</param>
    /// <param name="levelNumber">Counts from 0.</param>
    public static LevelTry Play(string contentFolder, int levelNumber, LevelPlayer player)
    {
        var folder = Directory.CreateTempSubdirectory("rackmoor-level-").FullName;
        using var game = new Application(new()
        {
            ContentFolder = contentFolder,
            DataFolder = Path.Combine(folder, "data"),
            ConfigFolder = Path.Combine(folder, "config"),
            CacheFolder = Path.Combine(folder, "cache"),
            WaitsForWork = true,
        });
        try
        {
            Application.Log.Written += entry =>
            {
                if (entry.Level == LogLevel.Error)
                {
                    throw new InvalidOperationException(entry.ToString());
                }
            };
            return Play(game, levelNumber, player);
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    private static LevelTry Play(Application game, int levelNumber, LevelPlayer player)
    {
        Open(game, levelNumber);
        var match = GameplayService.Instance.CurrentMatch!;
        for (var turn = 0; turn < MostTurns && GameplayService.Instance.CurrentMatchState == MatchState.Ongoing; turn++)
        {
            StepUntil(game, () => match.IsReadyToPlay);
            var (direction, force) = player.ChooseShot();
            match.OnBeforeTakeShot();
            match.TakeShot(direction, default, force);
            StepUntil(game, () => match.IsReadyToPlay || GameplayService.Instance.CurrentMatchState != MatchState.Ongoing);
        }

        return new(GameplayService.Instance.CurrentMatchState == MatchState.Won, match.StarsAchieved, match.CurrentScore);
    }

    private static void Open(Application game, int levelNumber)
    {
        Application.Scenes.Register(new("Level", () => []));
        GameStart.Run("Level", new());
        WorldLayoutService.Instance.LoadWorldLayoutAsync();
        StepUntil(game, () => WorldLayoutService.Instance.WorldLayoutData is not null);
        PlayerDataService.Instance.PlayerData.Profile.SetCurrentLevelNumber(levelNumber);
        MatchVariables.Instance.currentLevel.Value = WorldLayoutService.Instance.WorldLayoutData!.GetLevel(levelNumber);
        MatchVariables.Instance.turnsLeftAnimation.OnValueSet += FlyTurns;
        MatchTemplate.Compose().Enter();
        StepUntil(game, () => GameplayService.Instance.CurrentMatch!.IsReadyToPlay);
    }

    private static void FlyTurns(TurnsLeftAnimationData? turns)
    {
        for (var i = 0; i < turns!.TurnsLeft; i++)
        {
            ScoringSystem.Instance.OnMatchEndSingleTurnScore();
        }

        turns.OnFinished();
    }

    private static void StepUntil(Application game, Func<bool> condition)
    {
        for (var frames = 0; !condition(); frames++)
        {
            if (frames > 2000)
            {
                throw new TimeoutException("The match does not go on.");
            }

            game.Step(Frame);
        }
    }
}
