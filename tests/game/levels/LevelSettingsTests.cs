/*
 * Tests what a level's settings derive from their own values: the rule for turns, the price of
 * entry in coins and the number of balls to pot. Levels and layouts are built in code. The economy
 * is started because the price of entry is looked up among the transactions of the catalogue.
 */
using Rackmoor;
using static Rackmoor.RulesDatabase;

namespace Tests.Game.Levels;

public sealed class LevelSettingsTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public LevelSettingsTests()
    {
        game.Open();
        EconomyStart.Run();
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheRuleForTurnsFollowsTheirNumber()
    {
        var level = new LevelSettings { RulesetIndexer = new() };
        Assert.Equal(TurnDurationRuleId.Fixed, level.RulesetIndexer!.TurnRule);
        // Setting the number also changes the rule inside the level's RulesetIndexer: 0 turns
        // means no limit. The indexer therefore has to be there first.
        level.TurnConstraints = 0;
        Assert.Equal(TurnDurationRuleId.Unlimited, level.RulesetIndexer!.TurnRule);
    }

    /// <summary>
    /// The unknown name and coins_handful, which has no price in coins, are passed over; buy_undo
    /// then gives 100 and buy_aim_boost is not added. If no purchase has a price, or there is none
    /// at all, entry costs 0 and not -1.
    /// </summary>
    [Theory]
    [InlineData(100, "nothing of this name", "coins_handful", "buy_undo", "buy_aim_boost")]
    [InlineData(0, "nothing of this name")]
    [InlineData(0)]
    public void EnteringCostsWhatTheFirstKnownPurchaseCosts(long coins, params string[] purchases) =>
        Assert.Equal(coins, new LevelSettings { EnterTransactions = purchases }.CoinEntryCost());

    /// <summary>
    /// One ball is marked as a target and two have a place in the sequence, so the rule switched on
    /// decides between 1 and 2. With neither rule all 3 balls count.
    /// </summary>
    [Theory]
    [InlineData(TargetBallsRuleId.On, BallSequenceRuleId.Off, 1)]
    [InlineData(TargetBallsRuleId.Off, BallSequenceRuleId.On, 2)]
    [InlineData(TargetBallsRuleId.Off, BallSequenceRuleId.Off, 3)]
    public void OnlyTheBallsOfTheGoalHaveToBePotted(TargetBallsRuleId targets, BallSequenceRuleId sequence, int balls)
    {
        var layout = new LevelLayout
        {
            Table = "standard",
            CueBall = default,
            Balls = [new() { Number = 1, At = default, IsTarget = true }, new() { Number = 2, At = default, Sequence = 1 }, new() { Number = 3, At = default, Sequence = 1 }],
        };
        var level = new LevelSettings { RulesetIndexer = new() { TargetBallsRule = targets, SequenceRule = sequence } };
        Assert.Equal(balls, level.GetBallsToPot(layout));
    }
}
