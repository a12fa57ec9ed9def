using Korvelin.Rackmoor;

namespace Rackmoor.Levels;

/// <summary>One attempt at a level, by a player who has never played it before, in a game without a window.</summary>
/// <param name="Limit">How many turns the level gives.</param>
/// <param name="Turns">With so many he wins; null for who never does.</param>
/// <param name="BallsLeft">When the level's turns were used up; 0 for who needs fewer.</param>
/// <param name="Score">Of a match that is won.</param>
/// <param name="Stars">For that score.</param>
/// <param name="LeastScore">What each win brings.</param>
/// <param name="PlainScore">What a match without a miss brings.</param>
/// <param name="Seconds">Until the last ball or the last turn, with some time for each aim.</param>
/// <param name="Rewards">What he won in pockets.</param>
public sealed record LevelTry(int Limit, int? Turns, int BallsLeft, int Score, int Stars, int LeastScore, int PlainScore, double Seconds, IReadOnlyList<string> Rewards)
{
    private const double Frame = 1 / 12.0;
    private const double AimSeconds = 6;
    private const int MostShots = 60;

    public bool IsWon => IsWonWith(Limit);

    private static MatchState State => GameplayService.Instance.CurrentMatchState;

    /// <summary>Whether he wins if the level gives so many turns; 0 for as many as he likes.</summary>
    public bool IsWonWith(int limit) => limit == 0 ? Turns is not null : Turns <= limit;

    /// <param name="contentFolder">Holds the level.</param>
    /// <param name="levelNumber">Counts from 0.</param>
    /// <param name="player">Chooses the shots.</param>
    /// <param name="more">He plays on for so many turns after the last one.</param>
    /// <param name="lost">So many matches before this one.</param>
    public static LevelTry Play(string contentFolder, int levelNumber, LevelPlayer player, int more = 0, int lost = 0)
    {
        var folder = Directory.CreateTempSubdirectory("rackmoor-level-").FullName;
        try
        {
            string? trouble = null;
            LevelTry played;
            using (var game = new Application(new()
            {
                ContentFolder = contentFolder,
                DataFolder = Path.Combine(folder, "data"),
                ConfigFolder = Path.Combine(folder, "config"),
                CacheFolder = Path.Combine(folder, "cache"),
                WaitsForWork = true,
                Seed = player.Seed,
            }))
            {
                // Who throws while the game speaks leaves it half way, and it may never close.
                Application.Log.Written += entry => trouble ??= entry.Level == LogLevel.Error ? entry.ToString() : null;
                played = Play(
                    () =>
                    {
                        game.Step(Frame);
                        BreakOff();
                    },
                    levelNumber,
                    player,
                    more,
                    lost);
            }

            BreakOff();
            return played;

            void BreakOff()
            {
                if (trouble is not null)
                {
                    throw new InvalidOperationException(trouble);
                }
            }
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    private static LevelTry Play(Action step, int levelNumber, LevelPlayer player, int more, int lost)
    {
        var hands = EnterMatch(step, levelNumber, lost);
        var (match, level) = (GameplayService.Instance.CurrentMatch!, LevelVariables.Instance.currentLevel.Value!);
        var rewards = new List<string>();
        if (match.Ruleset.PocketRewardsRule is PocketRewardsRuleOn pockets)
        {
            pockets.OnRewardedEvent += rewards.Add;
        }

        var isLimited = level.TurnConstraints > 0;
        more = isLimited ? more : 0;
        TurnVariables.Instance.difficultySegmentationShots.Value += more;
        var (begin, turns, ballsLeft, seconds) = (Application.Time.Now, 0, 0, 0.0);
        for (var shots = 1; shots <= MostShots && State == MatchState.Ongoing; shots++)
        {
            // Pockets and the undo give some back.
            turns = Math.Max(turns, level.TurnConstraints + more - match.Ruleset.TurnRule.RemainingTurns() + 1);
            player.Prepare(hands);
            var (direction, force) = player.ChooseShot();
            hands.Shoot(direction, force);
            StepUntil(step, () => State != MatchState.Ongoing || hands.CanShoot);
            if (!isLimited || turns <= level.TurnConstraints)
            {
                seconds = Application.Time.Now - begin + AimSeconds * shots;
                ballsLeft = match.MatchTotalTargetBall - match.TotalPottedTargetBalls;
            }

            StepUntil(step, () => State is not (MatchState.Ongoing or MatchState.PrepareWin) || hands.CanShoot);
        }

        var isWon = State == MatchState.Won;
        var scoring = ScoringSystem.Instance;
        // The turns that were given on top have scored, too.
        var score = isWon ? match.CurrentScore - scoring.CalculatePlainScore(0, more) : 0;
        return new(
            level.TurnConstraints,
            isWon ? turns : null,
            ballsLeft,
            score,
            level.ScoreProgression.Count(step => score >= step),
            scoring.CalculatePlainScore(match.MatchTotalTargetBall, 0),
            new LevelCheck(level, match.LevelLayout!).PlainScore,
            seconds,
            rewards);
    }

    private static MouseHands EnterMatch(Action step, int levelNumber, int lost)
    {
        GameStart.Play(levelNumber);
        // Nobody listens, and each game would decode the sounds anew.
        PlayerDataService.Instance.PlayerData.Options.SetSoundFXEnabled(false);
        PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(levelNumber);
        PlayerDataService.Instance.PlayerData.Profile.SetFailsCounter(lost);
        var hands = new MouseHands(step);
        hands.ChooseControls();
        StepUntil(step, () => GameplayService.Instance.CurrentMatch is not null && hands.CanShoot);
        return hands;
    }

    private static void StepUntil(Action step, Func<bool> condition)
    {
        for (var frames = 0; !condition(); frames++)
        {
            if (frames > 2000)
            {
                throw new TimeoutException("The match does not go on.");
            }

            step();
        }
    }
}
