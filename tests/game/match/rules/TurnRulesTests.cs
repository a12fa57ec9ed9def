/*
 * Plays one-ball levels to check what is held back until a turn or the match may go on: commands
 * switched on between turns, a win while the star bar fills, and the use of boosters while balls
 * roll. State is read from the level and from shared variable singletons, and some tests set those
 * variables by hand to stand for the screen or for bought shots.
 */
using Korvelin.Core;
using Rackmoor;
using Rackmoor.Scenes;
using static Tests.Game.Match.PlayedLevel;

namespace Tests.Game.Match;

/// <summary>What happens when a turn begins, and when the goal is met.</summary>
public sealed class TurnRulesTests
{
    private static readonly LevelBall[] Balls = [new() { Number = 1, At = new(60, 20) }];

    private static HudVariables Hud => HudVariables.Instance;

    [Fact]
    public void WhatIsSwitchedOnOutOfTurnsCountsForTheTurnThatFollows()
    {
        using var level = new PlayedLevel(Level(new(-60, 0), 1, Balls));
        var (isOn, runs) = (new BoolVariable(), 0);
        var rule = level.Match.Ruleset.TurnConditionalCommandRule;
        rule.onTurnStartCommands.Add(new(isOn, new TestCommand(() => runs++)));
        // Uses up the only turn, so the match is lost before the command is switched on.
        level.Shoot(new(-60, 50), 0.1f);

        isOn.Value = true;
        // Called by hand while the match is lost, these two must neither run the command nor clear
        // its switch.
        rule.OnTurnStart();
        rule.ResetCommands();
        Assert.Equal((MatchState.LossOutOfTurns, 0, true), (level.State, runs, isOn.Value));

        // Two shots are added so that one is still left after the next shot. That gives a further
        // turn, at whose start the switch is found cleared without a second run.
        TurnVariables.Instance.extraShots.Value += 2;
        GameplayService.Instance.SetCurrentMatchState(MatchState.Ongoing);
        Assert.Equal((1, true), (runs, isOn.Value));
        level.Shoot(new(-60, 50), 0.1f);
        Assert.Equal((1, false), (runs, isOn.Value));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheWinWaitsForAStarBarThatStillFills(bool isShown)
    {
        using var level = new PlayedLevel(Level(new(-60, 0), 3, Balls));
        // A star bar that is hidden cannot hold up the win, even while it is marked as animating.
        Hud.starMeter.Value = new SceneNode("Stars") { IsActive = isShown }.Enter().Transform;
        Hud.isStarMeterAnimating.Value = true;

        level.Pot(level.Ball(1), TopRight);
        Assert.Equal(isShown ? MatchState.PrepareWin : MatchState.Won, level.State);

        Hud.isStarMeterAnimating.Value = false;
        Assert.Equal([MatchState.PrepareWin, MatchState.Won], level.States);
    }

    [Fact]
    public void BoostersAreFreeWhileThereAreSomeAndCanBeUsedBetweenShots()
    {
        using var level = new PlayedLevel(Level(new(-60, 0), 3, Balls));
        var (undo, canUse) = (BoosterVariables.Instance.undoDefinition, BoosterVariables.Instance.canUseConsumables);
        Assert.Equal((0, true), (undo.PriceVariable.Value, canUse.Value));

        // Strike returns while the balls still roll, which is when boosters must be locked.
        level.Strike(new(-60, 50), 0.1f);
        Assert.False(canUse.Value);
        level.WaitForTurn();
        Assert.True(canUse.Value);

        // Empties the stock, which moves the price from 0 to the coin price.
        undo.WalletVariable.Debit(undo.WalletVariable.Value);
        undo.UsageVariable.Value++;
        Assert.Equal(EconomyWrapper.CoinPrice("buy_undo"), undo.PriceVariable.Value);
    }
}
