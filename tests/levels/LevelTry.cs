using Korvelin.Rackmoor;

namespace Rackmoor.Levels;

/// <summary>One attempt at a level, by a player who has never played before, in a game without a window.</summary>
public sealed record LevelTry(bool IsWon, int Stars, int Score)
{
    private const double Frame = 1 / 12.0;
    private const int MostTurns = 20;

    private static MatchState State => GameplayService.Instance.CurrentMatchState;

    /// <param name="contentFolder">Holds the level.</param>
    /// <param name="levelNumber">Counts from 0.</param>
    /// <param name="player">Chooses the shots.</param>
    public static LevelTry Play(string contentFolder, int levelNumber, LevelPlayer player)
    {
        var folder = Directory.CreateTempSubdirectory("rackmoor-level-").FullName;
        try
        {
            using var game = new Application(new()
            {
                ContentFolder = contentFolder,
                DataFolder = Path.Combine(folder, "data"),
                ConfigFolder = Path.Combine(folder, "config"),
                CacheFolder = Path.Combine(folder, "cache"),
                WaitsForWork = true,
            });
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
        GameStart.Play(levelNumber);
        // Nobody listens, and each game would decode the sounds anew.
        PlayerDataService.Instance.PlayerData.Options.SetSoundFXEnabled(false);
        var hands = new MouseHands(() => game.Step(Frame));
        hands.ChooseControls();
        StepUntil(game, () => GameplayService.Instance.CurrentMatch is not null && hands.CanShoot);
        for (var turn = 0; turn < MostTurns && State == MatchState.Ongoing; turn++)
        {
            player.Prepare(hands);
            var (direction, force) = player.ChooseShot();
            hands.Shoot(direction, force);
            StepUntil(game, () => State is not (MatchState.Ongoing or MatchState.PrepareWin) || hands.CanShoot);
        }

        var match = GameplayService.Instance.CurrentMatch!;
        return new(State == MatchState.Won, match.StarsAchieved, match.CurrentScore);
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
