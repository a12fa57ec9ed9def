/*
 * Checks what an undo brings back and what it leaves alone: the table, the turns, the score, extra
 * shots and coins. The tests play shots in a PlayedLevel, change shared variables between them and
 * then call LoadPreviousMemento, which goes back to the moment of the last shot. Whether an extra
 * shot counts as won or bought depends on a flag that is set while the number grows, so the order
 * of those assignments matters.
 */
using Rackmoor;
using Rackmoor.Scenes;
using static Tests.Game.Match.PlayedLevel;

namespace Tests.Game.Match;

public sealed class MatchHistoryTests
{
    private static TurnVariables Turns => TurnVariables.Instance;

    private static TableVariables Table => TableVariables.Instance;

    [Fact]
    public void EveryTurnCanBeTakenBackToTheMomentOfItsShot()
    {
        var rules = new RulesetIndexer { SequenceRule = RulesDatabase.BallSequenceRuleId.On };
        // The balls stand in a column at heights 36, 12, -12 and -36. Integer division gives them
        // the groups 1, 1, 2 and 2, so ball 3 is too early until 1 and 2 are down.
        LevelBall[] balls = [.. Enumerable.Range(1, 4).Select(number => new LevelBall { Number = number, At = new(80, 60 - 24 * number), Sequence = (number + 1) / 2 })];
        using var level = new PlayedLevel(Level(new(-40, 0), 9, balls, rules));
        var seen = new Stack<string>();
        // A pot, a ball whose time has not come, the end of a group, and the cue ball.
        Action[] turns =
        [
            () => level.Pot(level.Ball(1), TopRight),
            () => level.Pot(level.Ball(3), TopRight),
            () => level.Pot(level.Ball(2), TopRight),
            () => level.Shoot(TopRight, 0.5f),
        ];
        // The description is taken when the shot is reported, after Pot has moved the cue ball, so
        // an undo returns to that placement and not to where the previous turn ended.
        GameplayService.Instance.OnMatchShotTakenEvent += () => seen.Push(Describe(level));
        foreach (var turn in turns)
        {
            turn();
        }

        Assert.Equal((4, 5), (seen.Count, MatchHistory.Instance.HistorySize));
        // Balls 1 and 2 stay potted, which ends the first group and moves the index to 1. Ball 3
        // went down too early and isn't among them.
        Assert.Equal((2, 1, 1), (Table.pottedBalls.Values.Length, SequenceVariables.Instance.currentSequenceIndex.Value, Turns.decreasedShotsVariable.Value));
        // The stack hands out the latest description first, in the order in which the undos go
        // back.
        while (seen.TryPop(out var before))
        {
            MatchHistory.Instance.LoadPreviousMemento();
            Assert.Equal(before, Describe(level));
        }
    }

    [Fact]
    public void ShotsThatWereBoughtSurviveAndWonOnesDoNot()
    {
        using var level = new PlayedLevel(Level(new(-40, 0), 9, [new() { Number = 1, At = new(80, 0) }]));
        var shots = Turns.extraShots;
        level.Shoot(new(-40, 50), 0.1f);
        shots.Value += 2;
        // From here on a growing number counts as won, so of the three extra shots the undo takes
        // one and leaves the two bought before.
        PocketRewardVariables.Instance.pocketRewardGivingExtraShot.Value = true;
        shots.Value++;

        MatchHistory.Instance.LoadPreviousMemento();

        Assert.Equal(2, shots.Value);
    }

    [Fact]
    public void AWonShotThatStillFliesWhenItsMatchEndsTakesNoneThatAreBoughtInTheNext()
    {
        using var level = new PlayedLevel(Level(new(-40, 0), 9, [new() { Number = 1, At = new(80, 0) }]));
        PocketRewardVariables.Instance.pocketRewardGivingExtraShot.Value = true;
        // The flag is still set when the match ends. If it lasted into the next, the two shots
        // bought there would pass for won ones and the undo would take them.
        level.Replay();
        level.Shoot(new(-40, 50), 0.1f);
        Turns.extraShots.Value += 2;

        MatchHistory.Instance.LoadPreviousMemento();

        Assert.Equal(2, Turns.extraShots.Value);
    }

    /// <summary>What the player has bought with them is still his.</summary>
    [Fact]
    public void AnUndoChangesNoCoins()
    {
        using var level = new PlayedLevel(Level(new(-40, 0), 9, [new() { Number = 1, At = new(80, 0) }]));
        level.Shoot(new(-40, 50), 0.1f);
        TestWallet.Credit(ProductIds.Coins, 50);
        TestWallet.Debit(ProductIds.Coins, 200);

        MatchHistory.Instance.LoadPreviousMemento();

        // The wallet starts with 1000 coins: 1000 + 50 - 200 = 850, the same as before the undo.
        Assert.Equal(850, WalletVariables.Instance.coins.Value);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhereCoinsAreSavedTooThoseSpentComeBackAndThoseWonStay(bool isSecondMatch)
    {
        using var level = new PlayedLevel(Level(new(-40, 0), 9, [new() { Number = 1, At = new(80, 0) }]));
        MatchHistory.Instance.variables = [.. MatchHistory.Instance.variables, WalletVariables.Instance.coins];
        level.Replay();
        if (isSecondMatch)
        {
            // The coins are already in the list when this further match starts, and the result
            // must be no different.
            level.Replay();
        }

        level.Shoot(new(-40, 50), 0.1f);
        TestWallet.Credit(ProductIds.Coins, 50);
        TestWallet.Debit(ProductIds.Coins, 200);

        MatchHistory.Instance.LoadPreviousMemento();

        // From 850 the undo gives back the 200 spent but doesn't take the 50 won.
        Assert.Equal(1050, WalletVariables.Instance.coins.Value);
    }

    /// <summary>All that a player could miss.</summary>
    private static string Describe(PlayedLevel level)
    {
        // The owner is blank for a ball in no pocket. The rotation is included, so a ball must
        // also show the same side again.
        var balls = Table.currentBalls.Values.Select(ball => $"{ball.Number} {ball.Position} {ball.IsInPlay()} {ball.PocketOwner?.Position} {ball.rotatingVisuals!.LocalRotation}");
        var groups = SequenceVariables.Instance.ballSequencesValues.Values.Select(group => List(group));
        return string.Join("; ", [.. balls, .. groups, List(Table.pottedBalls), List(Table.pottedTargetBalls), List(ScoreVariables.Instance.consecutiveBallsShot),
            Turns.currentTurn.Value, Turns.decreasedShotsVariable.Value, ScoreVariables.Instance.currentScore.Value, SequenceVariables.Instance.currentSequenceIndex.Value]);
    }

    private static string List(BallVariables balls) => string.Join(',', balls.Values.Select(ball => ball.Number));
}
