/*
 * Plays a few shots on one level and asks the match after each what was hit, whether the cushion
 * contact was valid and what was potted. It also follows whether the level counts as attempted and
 * whether the match is out of turns. The steps build on each other and can't be reordered.
 */
using Rackmoor;
using static Tests.Game.Match.PlayedLevel;

namespace Tests.Game.Match;

public sealed class MatchQueriesTests
{
    [Fact]
    public void AMatchTellsWhatTheLastShotDid()
    {
        // A diamond with the striped 12 at its tip, nearest to the cue ball, so a straight shot
        // meets a stripe first.
        var rack = new LevelBall[] { new() { Number = 12, At = new(60, 0) }, new() { Number = 1, At = new(67, 4) }, new() { Number = 2, At = new(67, -4) }, new() { Number = 3, At = new(74, 0) } };
        using var level = new PlayedLevel(Level(new(-60, 0), 5, rack));
        Assert.False(level.Match.HasAttempted());

        // Straight up and weak, this touches no other ball. Both questions for a ball then answer
        // with Cue, which stands for none.
        level.Shoot(new(-60, 50), 0.05f);
        Assert.Equal((BallType.Cue, false, BallType.Cue), Ask(level.Match));
        Assert.True(level.Match.HasAttempted());

        level.Shoot(new(60, 1), 1);
        Assert.Equal((BallType.Striped, true), (level.Match.FindFirstBallCollided(), level.Match.FindValidCushionsHit()));

        // After the break ball 3 may lie anywhere, so it gets a known place before it is potted.
        level.Match.CurrentTable.RespotBall(level.Ball(3), new(60, 20), RespotRule.AcceptCollision);
        level.Pot(level.Ball(3), TopRight);
        Assert.Equal((BallType.Solid, BallType.Solid), (level.Match.FindFirstBallCollided(), level.Match.FindFirstValidPocketedBall()));

        level.Match.ResetLevelAttempted();
        Assert.False(level.Match.HasAttempted());
        Assert.False(level.Match.IsOutOfTurnsState());
        level.Match.LoseMatch();
        Assert.True(level.Match.IsOutOfTurnsState());
    }

    private static (BallType, bool, BallType) Ask(Rackmoor.Match match) => (match.FindFirstBallCollided(), match.FindValidCushionsHit(), match.FindFirstValidPocketedBall());
}
