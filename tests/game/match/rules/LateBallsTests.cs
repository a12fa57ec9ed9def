/*
 * Checks when balls that are held back at the start come onto the table. Three balls are there
 * from the beginning and two, numbered 11 and 12, wait for a number whose meaning depends on the
 * spawn rule. The tests pot the first three in order and look after each pot whether the late ones
 * are in play.
 */
using System.Numerics;
using Rackmoor;
using static Rackmoor.RulesDatabase;
using static Tests.Game.Match.PlayedLevel;

namespace Tests.Game.Match;

public sealed class LateBallsTests
{
    /// <param name="spawnAt">The first ball waits for this, the second for one more pot or turn.</param>
    /// <param name="enters">After how many potted balls each of the two is on the table.</param>
    [Theory]
    [InlineData(BallSpawnRuleId.Off, 5, 5, "0 0")]
    [InlineData(BallSpawnRuleId.AfterXTarget, 1, 2, "1 2")]
    [InlineData(BallSpawnRuleId.OnTurnX, 1, 3, "0 2")]
    [InlineData(BallSpawnRuleId.OnXRemaining, 2, 2, "1 1")]
    public void BallsEnterWhenTheirTimeHasCome(BallSpawnRuleId rule, int spawnAt, int spawnNextAt, string enters)
    {
        // With 0 as the number of turns the match does not run out, so it is still ongoing after
        // three shots.
        using var level = new PlayedLevel(Level(new(-60, 0), 0, Balls(spawnAt, spawnNextAt), new() { SpawnerRule = rule }));
        var entered = new int?[2];
        for (var pots = 0; pots <= 2; pots++)
        {
            for (var i = 0; i < 2; i++)
            {
                // Keeps the first count at which the ball was seen and stays null until then.
                // Under OnTurnX with 1 and 3, the first is there before any pot and the second
                // once two shots have begun turn 3: "0 2".
                entered[i] ??= level.Ball(11 + i).IsInPlay() ? pots : null;
                Assert.Equal(level.Ball(11 + i).IsInPlay(), TableVariables.Instance.currentTargetBalls.Contains(level.Ball(11 + i)));
            }

            level.Pot(level.Ball(1 + pots), TopRight);
        }

        Assert.Equal(enters, string.Join(' ', entered));
        // The late balls belong to the total from the start: 3 + 2 = 5.
        Assert.Equal((5, MatchState.Ongoing), (level.Match.MatchTotalTargetBall, level.State));
    }

    [Fact]
    public void ABallThatWasTakenBackEntersAgainAtItsTime()
    {
        using var level = new PlayedLevel(Level(new(-60, 0), 0, Balls(2, 1), new() { SpawnerRule = BallSpawnRuleId.OnXRemaining }));
        for (var i = 0; i < 2; i++)
        {
            level.Pot(level.Ball(1), TopRight);
            Assert.True(level.Ball(11).IsInPlay());
            // The ball enters near its place, within its spawn radius, and not exactly on it.
            Assert.InRange(Vector2.Distance(level.Ball(11).Position, new(-90, 40)), 0.5f, 10);
            // Taking the shot back removes the late ball too; the second round proves that it can
            // then enter anew.
            MatchHistory.Instance.LoadPreviousMemento();
            Assert.False(level.Ball(11).IsInPlay());
        }

        level.Pot(level.Ball(1), TopRight);
        level.Pot(level.Ball(2), TopRight);
        // A ball that has entered counts as remaining: after two pots 3 and 11 are left, so 12
        // waits until the third pot leaves just one.
        Assert.False(level.Ball(12).IsInPlay());
        level.Pot(level.Ball(3), TopRight);
        Assert.True(level.Ball(12).IsInPlay());
    }

    private static LevelBall[] Balls(int spawnAt, int spawnNextAt) =>
    [
        new() { Number = 1, At = new(80, 40) },
        new() { Number = 2, At = new(80, 0) },
        new() { Number = 3, At = new(80, -40) },
        new() { Number = 11, At = new(-90, 40), SpawnAt = spawnAt, SpawnRadius = 14 },
        new() { Number = 12, At = new(-90, -40), SpawnAt = spawnNextAt },
    ];
}
