/*
 * Checks scoring rules one at a time, without rolling a ball. Each test builds pots and, where
 * needed, earlier collisions by hand, and Judge passes them to one rule of the level's ruleset.
 * The results are read from the shared ScoreVariables, which the rules fill as they judge.
 */
using Rackmoor;
using static Tests.Game.Match.PlayedLevel;

namespace Tests.Game.Match;

/// <summary>Single pots, judged by what came before them in the shot.</summary>
public sealed class ScoreRulesTests : IDisposable
{
    /// <summary>
    /// The test framework creates the class anew for each case, so each one starts with a fresh
    /// level and no pots remembered.
    /// </summary>
    private readonly PlayedLevel level = new(Level(new(-60, 0), 0, [new() { Number = 1, At = new(60, 20) }, new() { Number = 2, At = new(60, -20) }]));

    private static ScoreVariables Scoring => ScoreVariables.Instance;

    private Pocket Pocket => TableVariables.Instance.currentPockets.Values[0].PocketRepresentation;

    public void Dispose() => level.Dispose();

    /// <param name="before">A ball at a rail or in the pocket's jaws, or one that hits the first ball, which is then potted.</param>
    /// <param name="isCushionShot">What the pot is.</param>
    [Theory]
    [InlineData("hit0 rail1", true)]
    [InlineData("hit0 jaws1", false)]
    [InlineData("rail0 hit0", true)]
    [InlineData("hit0 rail0", false)]
    [InlineData("rail2 hit2 hit0", false)]
    public void ACushionCountsForTheBallAndForTheLastOneThatHitIt(string before, bool isCushionShot)
    {
        // In each word the last character is the ball and the rest is the event, and its position
        // gives the time. "hit0 rail1" means that ball 0 hits ball 1 at time 0 and ball 1 meets a
        // rail at time 1.
        var results = new ShotResults();
        foreach (var (time, what) in before.Split(' ').Index())
        {
            var ball = level.Ball(what[^1] - '0');
            switch (what[..^1])
            {
                case "hit":
                    results.BallBallCollision(new(time, 100, ball, level.Ball(1)));
                    break;
                case "rail":
                    results.BallCushionCollision(new BallLineCollision(time, 100, ball, new(-20, 63.5f), new(20, 63.5f)));
                    break;
                // This line starts at the pocket's own position, which marks it as part of the
                // jaws; touching it must not make a cushion shot.
                case "jaws":
                    results.BallCushionCollision(new BallLineCollision(time, 100, ball, Pocket.Position, new(20, 63.5f)));
                    break;
            }
        }

        // Time 9 puts the pot after the prepared events. In "rail2 hit2 hit0" ball 0 is the last
        // to hit ball 1 and has touched no rail, so the earlier rail of ball 2 does not count.
        var pot = new BallPocketCollision(9, 100, level.Ball(1), Pocket);
        Judge<ScoreRuleCushionShot>(pot, results);

        Assert.Equal(isCushionShot, Scoring.ballResults.GetResult(pot) is { IsCushion: true });
    }

    [Theory]
    [InlineData("12", 1)]
    [InlineData("102", 0)]
    public void ACueBallBetweenTwoPotsSpoilsTheMultiShot(string balls, int multiShots)
    {
        foreach (var number in balls)
        {
            // Each pot comes with empty results, so the rule itself has to remember the pots
            // before it. In "102" the cue ball breaks the run, and ball 2 starts over.
            Judge<ScoreRuleMultiShot>(new(9, 100, level.Ball(number - '0'), Pocket), new());
        }

        Assert.Equal(multiShots, Scoring.specialShots.Values.Length);
    }

    [Fact]
    public void OnlyAPotThatCountsIsShownAtItsPocket()
    {
        // The cue ball is potted first and ball 1 second, yet a single animation may appear.
        for (var number = 0; number <= 1; number++)
        {
            var pot = new BallPocketCollision(9, 100, level.Ball(number), Pocket);
            Judge<ScoreRuleTargetPocket>(pot, new());
            level.Match.Ruleset.VisualPottedBallRule.OnBallPocket(pot);
        }

        var shown = Assert.Single(Application.Scenes.FindAll<PottedBallAnimationHandler>());
        Assert.Equal(new(Pocket.Position, 0), shown.Transform.Position);
    }

    /// <summary>
    /// The limit is inclusive: 99 points win nothing, while exactly 100 win the first star.
    /// </summary>
    [Theory]
    [InlineData(99, 0)]
    [InlineData(100, 1)]
    [InlineData(1000, 2)]
    [InlineData(25000, 3)]
    public void AStarIsWonAsSoonAsTheScoreReachesIt(int score, int stars)
    {
        Scoring.currentScore.Value = score;
        Assert.Equal(stars, level.Match.Ruleset.MatchAwardsRule.CalculateStarsWon());
    }

    /// <summary>
    /// Single throws unless the ruleset holds exactly one rule of this type, so a missing or
    /// doubled rule fails here instead of being passed over.
    /// </summary>
    private void Judge<TRule>(BallPocketCollision pot, ShotResults results) where TRule : ScoreShotRule =>
        level.Match.Ruleset.ScoreShotRules.OfType<TRule>().Single().OnBallPocket(pot, results, 0);
}
