/*
 * Plays small levels to check when a pocket offers a reward, what winning or losing it does, and
 * how often chance brings one. Open builds a level with three balls, unlocks the feature, replays
 * so that the ruleset is built with it, and forces one award; Rule then fetches the active rule.
 * The tests pot or miss through PlayedLevel and read the outcome from the turn rule, the test
 * wallet and the shared variable singletons. The chance tests open with the award "none", replace
 * the "default" configuration entry and start turns by shooting or by calling OnTurnStart.
 */
using Korvelin.Configuration;
using Rackmoor;
using Rackmoor.Scenes;
using static Rackmoor.RewardProbabilityHelper;
using static Tests.Game.Match.PlayedLevel;

namespace Tests.Game.Match;

public sealed class PocketRewardsTests
{
    private static TurnVariables Turns => TurnVariables.Instance;

    private static CueVariables Cue => CueVariables.Instance;

    private static BoosterVariables Booster => BoosterVariables.Instance;

    /// <summary>
    /// The level starts with 5 turns and the shot costs one, which leaves 4. ExtraShot gives that
    /// one back, hence 5, while the other rewards leave 4 and switch on their own booster.
    /// </summary>
    [Theory]
    [InlineData(PocketRewardIds.ExtraShot, 5, false, false)]
    [InlineData(PocketRewardIds.MoveCueBall, 4, true, false)]
    [InlineData(PocketRewardIds.AimBoost, 4, false, true)]
    public void ABallInThePocketWinsTheRewardForTheNextTurn(string awardId, int turns, bool canPlaceCueBall, bool isAimBoosted)
    {
        using var level = Open(awardId);
        // Ids are appended, not assigned, so an event raised twice would give a doubled id and
        // fail the comparison.
        var rewarded = "";
        Rule(level).OnRewardedEvent += id => rewarded += id;

        level.Pot(level.Ball(1), TopRight);

        Assert.Equal(
            (awardId, turns, canPlaceCueBall, isAimBoosted),
            (rewarded, level.Match.Ruleset.TurnRule.RemainingTurns(), Booster.isMoveCueBallActive.Value, Cue.currentAimBoost.Value > 0));
        Assert.Null(level.Match.Node.GetComponentInChildren<PocketRewardsAnimationHandler>());
    }

    [Fact]
    public void AWonBoosterIsUsedAtOnceAndComesBackWithItsTurn()
    {
        using var level = Open(PocketRewardIds.AimBoost);
        level.Pot(level.Ball(1), TopRight);
        Assert.Equal((1, 3), Spent());
        var boost = Cue.currentAimBoost.Value;

        // Cue ball and target share x = -60, so this soft shot runs clear of the other balls. The
        // boost is then reset by hand, so that the value found after the undo must have been
        // restored with the turn.
        level.Shoot(new(-60, 50), 0.1f);
        Cue.currentAimBoost.ResetVariable();
        Boosters.Instance.undo.Execute();
        level.WaitForTurn();
        Assert.Equal(boost, Cue.currentAimBoost.Value);
        // The same pair as before the undo shows that getting the boost back neither counts as a
        // second use nor takes another from the wallet.
        Assert.Equal((1, 3), Spent());

        (int Used, long Left) Spent() => (Booster.aimBoostDefinition.UsageVariable.Value, TestWallet.GetAmount(ProductIds.AimBoost));
    }

    [Fact]
    public void PlacingTheCueBallWonWithTheLastShotWaitsForMoreTurns()
    {
        using var level = Open(PocketRewardIds.MoveCueBall);
        // Brings the remaining turns down to exactly one: with 5 left the value is 1 - 5 = -4. The
        // winning pot therefore also uses up the last turn.
        Turns.difficultySegmentationShots.Value = 1 - level.Match.Ruleset.TurnRule.RemainingTurns();
        level.Pot(level.Ball(1), TopRight);
        Assert.Equal((MatchState.LossOutOfTurns, false), (level.State, Booster.isMoveCueBallActive.Value));

        // The extra shot has to be there before the state returns to Ongoing, since that change
        // begins the turn in which the kept reward is switched on.
        Turns.extraShots.Value++;
        GameplayService.Instance.SetCurrentMatchState(MatchState.Ongoing);
        Assert.True(Booster.isMoveCueBallActive.Value);
    }

    [Fact]
    public void CoinsArePaidOnceWhenTheShotIsOver()
    {
        using var level = Open(PocketRewardIds.AimBoost);
        var coins = TestWallet.GetAmount(ProductIds.Coins);
        (PocketRewardVariables.Instance.coinsAwardAmount.Value, PocketRewardVariables.Instance.awardPocketRewardsCoins.Value) = (50, true);

        // Two shots are played but a rise of 50 is expected, not 100, so the request for coins
        // must be used up by a single payment.
        level.Shoot(new(-60, 50), 0.1f);
        level.Shoot(new(-60, 50), 0.1f);

        Assert.Equal(coins + 50, TestWallet.GetAmount(ProductIds.Coins));
    }

    [Fact]
    public void AnotherPocketOrAPottedCueBallLosesTheReward()
    {
        using var level = Open(PocketRewardIds.ExtraShot);
        level.Pot(level.Ball(2), BottomRight);
        Assert.Equal((4, false), (level.Match.Ruleset.TurnRule.RemainingTurns(), Rule(level).PocketRewardAvailable));

        // Arms the reward again and lines up ball 1 near its pocket with the cue ball behind it.
        // The spin of (0, 1) makes the cue ball follow ball 1 in.
        Rule(level).DebugSelectAward(PocketRewardIds.ExtraShot);
        level.Match.CurrentTable.RespotBall(level.Ball(1), new(112, 49), RespotRule.AcceptCollision);
        level.Match.CurrentTable.RespotBall(level.CueBall, new(80, 20), RespotRule.AcceptCollision);
        level.Shoot(level.Ball(1).Position, 0.8f, new(0, 1));
        Assert.False(level.Ball(1).IsInPlay());
        // One shot takes the turns from 4 to 2, and extraShots stays at 0, so potting the right
        // ball earns nothing once the cue ball drops too.
        Assert.Equal((2, 0), (level.Match.Ruleset.TurnRule.RemainingTurns(), Turns.extraShots.Value));
    }

    [Fact]
    public void ATurnThatIsTakenBackDropsTheReward()
    {
        using var level = Open(PocketRewardIds.ExtraShot);
        // Switching the flag on must drop the reward for good: after it is off again, the pot
        // leaves 5 - 1 = 4 turns, not the 5 that a won extra shot would give.
        UndoVariables.Instance.isRedoTurnActive.Value = true;
        Assert.False(Rule(level).PocketRewardAvailable);
        UndoVariables.Instance.isRedoTurnActive.Value = false;

        level.Pot(level.Ball(1), TopRight);
        Assert.Equal(4, level.Match.Ruleset.TurnRule.RemainingTurns());
    }

    [Fact]
    public void AMatchLeftBeforeTheBallsRestSpoilsNoRewardOfTheNext()
    {
        using var level = Open(PocketRewardIds.ExtraShot);
        // Reports a potted cue ball straight to the rule without ending the shot. Whatever the
        // rule remembers of it has to be gone after Replay, or the later pot would lose its extra
        // shot and leave 4 turns.
        Rule(level).OnBallPocketed(level.CueBall, TableVariables.Instance.currentPockets.Values[0].PocketRepresentation);
        level.Replay();
        Rule(level).DebugSelectAward(PocketRewardIds.ExtraShot);

        level.Pot(level.Ball(1), TopRight);
        Assert.Equal(5, level.Match.Ruleset.TurnRule.RemainingTurns());
    }

    [Fact]
    public void RewardsComeOnlyOnceThePlayerHasGotSoFar()
    {
        // Builds the level without Open, so the profile's unlocked level is not raised and the
        // ruleset holds the rule's off variant.
        using var level = new PlayedLevel(Level(new(-60, 0), 5, [new() { Number = 1, At = new(60, 40) }]));
        Assert.IsType<PocketRewardsRuleOff>(level.Match.Ruleset.PocketRewardsRule);
    }

    [Fact]
    public void ChanceBringsRewardsWithinTheLimitsOfAMatch()
    {
        using var level = Open("none");
        // A fixed rate of 1 takes luck out of the test, so the appearance limit of 2 is what ends
        // the offers.
        ConfigurationService.Get<PocketRewards>()["default"] = new() { Key = "default", Enabled = true, FixedChanceRate = 1, TurnLimitMin = 1, MatchMaxAppearanceLimit = 2 };
        var offers = new List<bool>();
        for (var turn = 1; turn <= 4; turn++)
        {
            // Read before the shot, so the first entry belongs to a turn that began before the new
            // configuration was set. Two offers follow, and the fourth turn is past the limit.
            offers.Add(Rule(level).PocketRewardAvailable);
            level.Shoot(new(-60, 50), 0.1f);
        }

        Assert.Equal([false, true, true, false], offers);
    }

    [Fact]
    public void WhoLosesOftenIsOfferedMoreRewards()
    {
        using var level = Open("none");
        ConfigurationService.Get<PocketRewards>()["default"] = new() { Key = "default", Enabled = true, VariableChanceRate = 1, MatchMaxAppearanceLimit = 9 };
        // The sequence is lazy, so each step sets the fails counter, starts a turn and reads the
        // offer before the next. With just the variable rate set, zero fails give no chance and
        // one fail is enough.
        Assert.Equal([false, true], new[] { 0, 1 }.Select(fails =>
        {
            level.Player.Profile.SetFailsCounter(fails);
            Rule(level).OnTurnStart(2);
            return Rule(level).PocketRewardAvailable;
        }));
    }

    [Fact]
    public void HelpForTheNextTurnIsNotOfferedWithTheLastBall()
    {
        using var level = Open("none");
        ConfigurationService.Get<PocketRewards>()["default"] = new() { Key = "default", Enabled = true, FixedChanceRate = 1, MatchMaxAppearanceLimit = 9 };
        Rule(level).OnTurnStart(2);
        Assert.Equal((true, 2), (Rule(level).PocketRewardAvailable, Rule(level).CachedRewardsList.Count));

        // A turn with one ball left empties the list of possible rewards. The following turn with
        // two balls shows that it is not filled again within the match.
        Rule(level).OnTurnStart(1);
        Rule(level).OnTurnStart(2);
        Assert.Equal((false, 0), (Rule(level).PocketRewardAvailable, Rule(level).CachedRewardsList.Count));
    }

    [Theory]
    [InlineData(5, true)]
    [InlineData(0, false)]
    public void AnExtraShotIsOfferedOnlyWhereShotsRunOut(int turns, bool isOffered)
    {
        // Zero turns means a level without a shot limit, where an extra shot would be worthless.
        // Replay makes the rule build its list anew before it is read.
        using var level = Open("none", turns);
        level.Shoot(new(-60, 50), 0.1f);
        level.Replay();
        Assert.Equal(isOffered, Rule(level).CachedRewardsList.Any(reward => reward.Key == PocketRewardIds.ExtraShot));
    }

    [Fact]
    public void WeightsBecomeChancesThatGrowWithLostMatches()
    {
        RewardWeight[] weights = [new(0, "never", 0), new(0, "a", 1), new(1, "b", 1)];
        // Each weight grows by its first number times the fails, and the results are running
        // totals. With 2 fails "b" counts 1 + 1 × 2 = 3 against 1 for "a", so "a" ends at 1/4 and
        // "b" at 1; with 0 fails they share equally.
        Assert.Equal([new("never", 0), new("a", 0.25f), new("b", 1)], ProcessRewardProbabilities([.. weights], failsCounter: 2));
        Assert.Equal([new("never", 0), new("a", 0.5f), new("b", 1)], ProcessRewardProbabilities([.. weights], failsCounter: 0));
        // With a total weight of zero the result must fail even a comparison with 0, as NaN from
        // 0/0 does, so that a draw of 0 cannot pick this entry.
        Assert.False(ProcessRewardProbabilities([weights[0]], failsCounter: 2)[0].MaximumChance >= 0);
    }

    /// <summary>The reward lies in the upper right pocket.</summary>
    private static PlayedLevel Open(string awardId, int turns = 5)
    {
        var level = new PlayedLevel(Level(new(-60, 0), turns, [new() { Number = 1, At = new(60, 40) }, new() { Number = 2, At = new(60, -40) }, new() { Number = 3, At = new(-110, 0) }]));
        // The order matters: the profile exists once the level does, Replay builds the ruleset
        // from the raised progress, and the award has to be selected on that new rule.
        level.Player.Profile.SetMaximumUnlockedLevel(10);
        level.Replay();
        Rule(level).DebugSelectAward(awardId);
        return level;
    }

    /// <summary>
    /// The cast throws when the rule is off, so it needs a level whose player has got far enough,
    /// as Open ensures.
    /// </summary>
    private static PocketRewardsRuleOn Rule(PlayedLevel level) => (PocketRewardsRuleOn)level.Match.Ruleset.PocketRewardsRule;
}
