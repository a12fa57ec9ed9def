/*
 * Follows the lit pocket through a match: which pocket is lit, what becomes of balls that drop
 * elsewhere, and when the light moves on or goes out. The system chooses a pocket together with a
 * ball, and the tests read both from it to pot the right ball in the right place. Under one rule
 * the choice is made anew each turn, under the other it lasts until a ball that counts drops into
 * the lit pocket.
 */
using System.Numerics;
using Korvelin.Localization;
using Rackmoor;
using static Tests.Game.Match.PlayedLevel;

namespace Tests.Game.Match;

/// <summary>Levels in which only the lit pocket counts.</summary>
public sealed class LitPocketTests
{
    private static TargetPocketSystem TargetPocket => GameplayService.Instance.TargetPocket;

    private static bool IsLit => TargetPocket.HighlightInstance.Node.IsActiveInScene;

    /// <summary>
    /// Null while the highlight is dark, even if the system still holds a pocket.
    /// </summary>
    private static string? Lit => IsLit ? TargetPocket.GetTargetPocket()?.Node.name : null;

    [Fact]
    public void EachTurnLightsAPocketAndBallsFromOthersComeBack()
    {
        using var level = Open(RulesDatabase.PocketRuleId.NewPerTurn);
        Assert.Equal("Pocket top right", Lit);
        // It shines out on the cloth.
        Assert.True(Vector3.Transform(-Vector3.UnitY, TargetPocket.HighlightInstance.Transform.Rotation) is { X: < -0.5f, Y: < -0.5f });

        level.Pot(level.Ball(2), MouthOf(level, "bottom right"));
        // The wrong pocket gives the ball back, without score and without counting it as potted.
        Assert.Equal((true, 0, 0), (level.Ball(2).IsInPlay(), level.Match.CurrentScore, level.Match.TotalPottedTargetBalls));
        Assert.Equal(LocalizationKeys.RULE_NODE_POT_ONLY_ON_TARGET_POCKETS.Localize(), level.Note);

        var lit = TargetPocket.GetTargetPocket()!;
        // The chosen ball is read after the first pot, because each turn may choose another.
        level.Pot(TargetPocket.CachedSelectedBall!, lit.PocketRepresentation.GetDefaultAimPosition());
        Assert.Equal(1, level.Match.TotalPottedTargetBalls);
        Assert.True(IsLit && TargetPocket.CachedSelectedBall!.IsInPlay());
    }

    [Fact]
    public void APocketStaysLitUntilABallDropsIntoIt()
    {
        using var level = Open(RulesDatabase.PocketRuleId.NewPerPot);
        var first = TargetPocket.GetTargetPocket()!;
        Assert.Equal("Pocket top right", Lit);

        // Neither a shot without a pot nor a ball in another pocket moves the light under this
        // rule.
        level.Shoot(new(-60, 50), 0.1f);
        level.Pot(level.Ball(2), MouthOf(level, "bottom right"));
        Assert.Equal((true, "Pocket top right"), (level.Ball(2).IsInPlay(), Lit));

        level.Pot(level.Ball(1), MouthOf(level, "top right"));
        Assert.Equal(1, level.Match.TotalPottedTargetBalls);
        Assert.Equal((true, level.Ball(2)), (IsLit, TargetPocket.CachedSelectedBall));
        Assert.NotSame(first, TargetPocket.GetTargetPocket());
    }

    [Fact]
    public void ABallThatDoesNotCountLeavesThePocketLit()
    {
        LevelBall[] balls = [new() { Number = 1, At = new(60, 40) }, new() { Number = 2, At = new(60, 0), IsTarget = true }];
        using var level = new PlayedLevel(Level(new(-60, 0), 0, balls, new() { PocketRule = RulesDatabase.PocketRuleId.NewPerPot, TargetBallsRule = RulesDatabase.TargetBallsRuleId.On }));
        var lit = TargetPocket.GetTargetPocket()!;

        // Ball 1 is no target: it drops into the lit pocket and stays off the table, but does not
        // use up the light.
        level.Pot(level.Ball(1), lit.PocketRepresentation.GetDefaultAimPosition());

        Assert.False(level.Ball(1).IsInPlay());
        Assert.Same(lit, TargetPocket.GetTargetPocket());
    }

    [Fact]
    public void APocketLightsUpAgainWhenALateBallCounts()
    {
        LevelBall[] balls =
        [
            new() { Number = 1, At = new(60, 40), IsTarget = true },
            new() { Number = 2, At = new(60, 0) },
            new() { Number = 3, At = new(60, -40), IsTarget = true, SpawnAt = 3 },
        ];
        // Ball 3 enters on turn 3. Until then, once ball 1 is potted, no target ball is on the
        // table.
        using var level = new PlayedLevel(Level(new(-60, 0), 0, balls, new()
        {
            PocketRule = RulesDatabase.PocketRuleId.NewPerPot,
            TargetBallsRule = RulesDatabase.TargetBallsRuleId.On,
            SpawnerRule = RulesDatabase.BallSpawnRuleId.OnTurnX,
        }));
        level.Pot(level.Ball(1), MouthOf(level, "top right"));
        // Ball 2 is still in play but does not count, so there is nothing to light a pocket for.
        Assert.Equal((1, null), (level.Match.TotalPottedTargetBalls, Lit));

        // The second shot begins turn 3, which brings in ball 3 and with it the light.
        level.Shoot(new(-60, 50), 0.1f);
        Assert.Equal((true, level.Ball(3)), (IsLit, TargetPocket.CachedSelectedBall));
        level.Pot(level.Ball(3), TargetPocket.GetTargetPocket()!.PocketRepresentation.GetDefaultAimPosition());
        // Won with ball 2 still on the table, since the target balls decide.
        Assert.Equal(MatchState.Won, level.State);
    }

    /// <summary>
    /// A match that was quit or ran out of turns can still go on, so its pocket stays lit; a win
    /// cannot be taken back that way.
    /// </summary>
    [Theory]
    [InlineData(MatchState.Quit, true)]
    [InlineData(MatchState.LossOutOfTurns, true)]
    [InlineData(MatchState.PrepareWin, false)]
    public void TheLightGoesOffOnlyWhenTheMatchIsDecided(MatchState state, bool isLit)
    {
        using var level = Open(RulesDatabase.PocketRuleId.NewPerPot);

        GameplayService.Instance.SetCurrentMatchState(state);

        Assert.Equal(isLit ? "Pocket top right" : null, Lit);
    }

    [Fact]
    public void TheLastBallOfAnOrderLeavesTheChoiceToTheNextTurn()
    {
        using var level = Open(RulesDatabase.PocketRuleId.NewPerPot, RulesDatabase.BallSequenceRuleId.On);

        level.Pot(level.Ball(1), MouthOf(level, "top right"));
        // Potting ball 1 makes ball 2 the next in order, and a pocket is lit for it at once.
        Assert.Equal((true, level.Ball(2)), (IsLit, TargetPocket.CachedSelectedBall));
        level.Pot(level.Ball(2), TargetPocket.GetTargetPocket()!.PocketRepresentation.GetDefaultAimPosition());
        // No ball is left to choose, so the light goes out with the win.
        Assert.Equal((MatchState.Won, false), (level.State, IsLit));
    }

    /// <summary>
    /// Two balls with places 1 and 2 in the order, and 0 turns, which sets no limit to the shots.
    /// </summary>
    private static PlayedLevel Open(RulesDatabase.PocketRuleId pocketRule, RulesDatabase.BallSequenceRuleId sequenceRule = RulesDatabase.BallSequenceRuleId.Off)
    {
        LevelBall[] balls = [new() { Number = 1, At = new(60, 40), Sequence = 1 }, new() { Number = 2, At = new(60, -40), Sequence = 2 }];
        return new(Level(new(-60, 0), 0, balls, new() { PocketRule = pocketRule, SequenceRule = sequenceRule }));
    }

    /// <summary>
    /// Looks the pocket up by the name of its node; Single throws if none or several match.
    /// </summary>
    private static Vector2 MouthOf(PlayedLevel level, string pocket) =>
        TableVariables.Instance.currentPockets.Values.Single(visual => visual.Node.name == $"Pocket {pocket}").PocketRepresentation.GetDefaultAimPosition();
}
