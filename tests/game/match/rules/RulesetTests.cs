/*
 * Checks how a Ruleset is put together from a level's choices and the rules database. The tests
 * compare the rules picked for combined choices, make sure that AllRules lists each chosen rule,
 * and try the lookup with hand-made rule lists. Each test opens a PlayerDataService in the
 * headless game before it builds or looks up rules, and the game is disposed after each test.
 */
using Rackmoor;
using static Rackmoor.RulesDatabase;

namespace Tests.Game.Match;

public sealed class RulesetTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>Which balls come back, and which counter is shown, follows from all of a level's choices together.</summary>
    [Theory]
    [InlineData("", nameof(RespotRuleNone), nameof(HUDRuleGeneric))]
    [InlineData("targets", nameof(RespotRuleNone), nameof(HUDRuleTarget))]
    [InlineData("order", nameof(RespotBallsInSequence), nameof(HUDRuleSequence))]
    [InlineData("pocket", nameof(RespotTargetBallsInNonTargetPocket), nameof(HUDRuleGeneric))]
    [InlineData("pocket targets", nameof(RespotTargetBallsInNonTargetPocket), nameof(HUDRuleTarget))]
    [InlineData("pocket order", nameof(RespotAllButTargetsInTargetPockets), nameof(HUDRuleSequence))]
    public void RulesFollowFromTheLevelsChoices(string choices, string respotRule, string hudRule)
    {
        // Each word found in the choices switches one rule on, and a missing word leaves it off.
        // "pocket order" thus sets two rules, and the empty string sets none.
        game.Open(new PlayerDataService());
        var ruleset = new Ruleset(
            new()
            {
                TargetBallsRule = choices.Contains("targets") ? TargetBallsRuleId.On : TargetBallsRuleId.Off,
                SequenceRule = choices.Contains("order") ? BallSequenceRuleId.On : BallSequenceRuleId.Off,
                PocketRule = choices.Contains("pocket") ? PocketRuleId.NewPerTurn : PocketRuleId.Off,
            },
            RulesDatabase.Instance);

        Assert.Equal((respotRule, hudRule), (ruleset.RespotRule.name, ruleset.HUDRule.name));
    }

    /// <summary>One that is left out would never hear of a match's end.</summary>
    [Fact]
    public void AllRulesHoldsEachChosenRuleOnce()
    {
        game.Open(new PlayerDataService());
        var ruleset = new Ruleset(new(), RulesDatabase.Instance);
        // Reflection gathers the rules from the ruleset's other properties: arrays are flattened,
        // single rules are wrapped and values that are not rules are dropped. A rule property
        // added later is therefore covered without changing the test.
        var chosen = typeof(Ruleset).GetProperties()
            .Where(property => property.Name != nameof(Ruleset.AllRules))
            .Select(property => property.GetValue(ruleset))
            .SelectMany(value => value as RuleBase[] ?? (value is RuleBase rule ? [rule] : []));

        // Both name lists are sorted but not made distinct, so a missing rule and one listed twice
        // both fail.
        Assert.Equal(chosen.Select(rule => rule.name).Order(), ruleset.AllRules.Select(rule => rule.name).Order());
    }

    [Fact]
    public void TheFirstRuleThatFitsIsTakenElseTheUsualOneAndAFamilyWithoutOneIsRefused()
    {
        game.Open(new PlayerDataService());
        var rules = new RulesetIndexer { SpawnerRule = BallSpawnRuleId.OnTurnX };
        // No entry matches OnTurnX, so the one marked Off is taken, although it is not the first
        // in the list.
        var database = new RulesDatabase { ballSpawnRules = [new(BallSpawnRuleId.OnXRemaining, new BallSpawnRemaining()), new(BallSpawnRuleId.Off, new NoBallSpawnRule())] };
        Assert.IsType<NoBallSpawnRule>(database.GetBallSpawnRule(rules));

        // Two entries now match, and the earlier one has to win even though the Off entry stands
        // before both.
        database.ballSpawnRules = [.. database.ballSpawnRules, new(BallSpawnRuleId.OnTurnX, new BallSpawnTurnRule()), new(BallSpawnRuleId.OnTurnX, new BallSpawnRemaining())];
        Assert.IsType<BallSpawnTurnRule>(database.GetBallSpawnRule(rules));

        database.ballSpawnRules = [];
        Assert.Throws<InvalidOperationException>(() => new Ruleset(rules, database));
    }
}
