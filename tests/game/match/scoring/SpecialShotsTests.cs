/*
 * Plays whole shots with real ball movement and checks which special shots they earn and what they
 * score. Each test places the balls so that one kind of shot comes about, and AssertShots compares
 * the recorded types in order and the total score. A pot is worth 500, and the sums in the tests
 * add the bonuses to it.
 */
using System.Numerics;
using Rackmoor;
using static Rackmoor.SpecialShotType;
using static Tests.Game.Match.PlayedLevel;

namespace Tests.Game.Match;

/// <summary>Special shots, played on the real table.</summary>
public sealed class SpecialShotsTests
{
    /// <summary>
    /// Lies away from the shots and stays on the table, so that potting the other balls does not
    /// clear it.
    /// </summary>
    private static readonly LevelBall Idle = new() { Number = 15, At = new(-110, -20) };

    [Fact]
    public void ABallThatAnotherPushesInIsACombination()
    {
        var place = new Vector2(90, 26.5f);
        // Ball 2 sits 12 units behind ball 1 on the line to the pocket, so a push towards ball 1
        // sends that ball in.
        var behind = place - Vector2.Normalize(TopRight - place) * 12;
        using var level = new PlayedLevel(Level(new(0, 0), 0, [new() { Number = 1, At = place }, new() { Number = 2, At = behind }]));

        level.Pot(level.Ball(2), place);

        AssertShots(level, 500 + 300, Combo);
    }

    [Fact]
    public void ABallPottedByWayOfACushionIsACushionShot()
    {
        using var level = new PlayedLevel(Level(new(100, 0), 0, [new() { Number = 1, At = new(121, 57.5f) }, Idle]));

        // The cue ball is sent down, away from ball 1, and reaches it after coming back off the
        // lower rail.
        level.Shoot(new(106, -60), 0.5f);

        AssertShots(level, 500 + 200, Cushion);
    }

    [Fact]
    public void TwoBallsInOneShotAreAMultiShotInARow()
    {
        using var level = new PlayedLevel(Level(new(-40, 0), 0, [new() { Number = 1, At = new(25.8f, 3.82f) }, new() { Number = 2, At = new(25.8f, -3.82f) }, Idle]));

        level.Shoot(Vector2.Zero, 0.6f);

        // Two pots give 1000, the multi shot 400 and the first step of the streak 200.
        AssertShots(level, 500 + 500 + 400 + 200, Multi, Consecutive);
    }

    [Fact]
    public void AStreakGrowsFromTurnToTurnUntilOneFails()
    {
        LevelBall[] balls = [.. Enumerable.Range(1, 4).Select(number => new LevelBall { Number = number, At = new(80, 60 - 24 * number) })];
        using var level = new PlayedLevel(Level(new(-40, 0), 0, [.. balls, Idle]));

        level.Pot(level.Ball(1), TopRight);
        level.Pot(level.Ball(2), TopRight);
        level.Pot(level.Ball(3), TopRight);
        // The streak bonus grows by 200 a step: the second pot adds 200 and the third 400.
        AssertShots(level, 3 * 500 + 200 + 2 * 200, Consecutive, Consecutive);

        level.Shoot(new(-60, 0), 0.05f);
        level.Pot(level.Ball(4), TopRight);
        // The miss has ended the streak, so the fourth pot adds its 500 and no bonus, while the
        // best streak stays at 3.
        AssertShots(level, 4 * 500 + 3 * 200, Consecutive, Consecutive);
        Assert.Equal(3, level.Player.Profile.HighestPotStreak);
    }

    private static void AssertShots(PlayedLevel level, int score, params SpecialShotType[] shots)
    {
        Assert.Equal(shots, ScoreVariables.Instance.specialShots.Values.Select(shot => shot.Type));
        Assert.Equal(score, level.Match.CurrentScore);
    }
}
