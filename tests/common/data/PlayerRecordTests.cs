/*
 * Checks the counters and best results in a player's record: stars and attempts per level,
 * highscores and accuracy. Each test opens a new game with the data and highscore services, so it
 * starts without earlier results, and reaches the record through the static Player.
 */
using Rackmoor.Highscores;

namespace Tests.Common.Data;

public sealed class PlayerRecordTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public PlayerRecordTests() => game.Open(new PlayerDataService(), new HighscoreService());

    private static PlayerData Player => PlayerDataService.Instance.PlayerData;

    public void Dispose() => game.Dispose();

    [Fact]
    public void StarsAreKeptByLevelAndSharedByToursOfOneName()
    {
        var tours = Player.MetaGame.ToursData;
        tours.SetStars("A__Tour2", 12, 3, keepMaximum: true);
        // With keepMaximum the lower 1 leaves the 3 in place.
        tours.SetStars("A__Tour2", 12, 1, keepMaximum: true);

        // What follows the double underscore decides: B__Tour2 shares the stars of A__Tour2, while
        // Tour21 is another tour and level 13 another level.
        Assert.Equal((3, 0, 0), (tours.GetStars("B__Tour2", 12), tours.GetStars("A__Tour21", 12), tours.GetStars("A__Tour2", 13)));
        Assert.Equal((1, 2), (tours.IncrementAttempts("A__Tour2", 3), tours.IncrementAttempts("A__Tour2", 3)));
        Assert.True(PlayerDataService.Instance.IsPlayerDataDirty);
    }

    [Fact]
    public void OnlyABetterScoreIsAHighscore()
    {
        var heard = new List<(int, int)>();
        HighscoreService.Instance.OnNewHighscoreForLevelEvent += (level, score) => heard.Add((level, score));
        // ToArray reports each score once and in order, before the events are compared.
        var answers = new[] { 0, 1000, 900, 1000, 1100 }.Select(score =>
        {
            HighscoreService.Instance.ReportScoreForLevel(4, score, out var isHighScore);
            return isHighScore;
        }).ToArray();

        // The first score counts even when it is 0, as there is none to beat. Equalling the 1000
        // isn't enough.
        Assert.Equal([true, true, false, false, true], answers);
        Assert.Equal([(4, 0), (4, 1000), (4, 1100)], heard);
    }

    [Fact]
    public void AttemptsAreCountedUntilTheLevelIsWon()
    {
        var attempts = Player.MetaGame.LevelsAttemptsData;
        attempts.Add(12);
        attempts.Add(12);
        Assert.True(attempts.TryGetLevelAttemptData(12, out var attempt));
        Assert.Equal(2, attempt!.Attempts);

        attempts.Remove(12);
        // Removing the level drops its whole entry, not one attempt.
        Assert.False(attempts.HasAttempted(12));
    }

    [Theory]
    [InlineData(0, 0, 0f)]
    [InlineData(3, 7, 42.9f)]
    [InlineData(1, 8, 12.5f)]
    public void AccuracyIsAPercentage(int potted, int shots, float accuracy)
    {
        Repeat(potted, Player.Profile.IncreaseTotalBallPottedForAccuracy);
        Repeat(shots, Player.Profile.IncreaseTotalShots);

        // 3 of 7 is 42.857, rounded to one decimal as 42.9. Without shots the result is 0, not the
        // NaN of dividing zero by zero.
        Assert.Equal(accuracy, Player.Profile.TotalAccuracy);
    }

    private static void Repeat(int times, Action action)
    {
        for (var i = 0; i < times; i++)
        {
            action();
        }
    }
}
