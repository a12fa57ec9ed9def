/*
 * Plays whole matches in a headless game and compares the display with the state of the match.
 * Play starts a level and waits until it can be played. Pot sets a ball and the cue ball before a
 * pocket and shoots, and AssertTurnsAndStars and AssertGoal then read the labels and compare them
 * with the shared variables. Those must have settled first, so the random test waits for the end
 * of the shot or undo before it checks. Two more tests cover the score after a reload and a tap
 * after the winning shot.
 */
using System.Numerics;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Controls;

/// <summary>The display of a match that takes a random course: shots, pots, and turns taken back.</summary>
public sealed class MatchHudTests : IDisposable
{
    private readonly HeadlessGame game = new();

    private static MatchVariables Variables => MatchVariables.Instance;

    private static TableVariables Table => TableVariables.Instance;

    /// <summary>
    /// Looked up at each use, like the properties around it, because starting a level or loading
    /// the scene replaces the match and the nodes.
    /// </summary>
    private static Rackmoor.Match Match => GameplayService.Instance.CurrentMatch!;

    private static MatchState State => GameplayService.Instance.CurrentMatchState;

    private static SceneNode Hud => Application.Scenes.FindNode("HUD")!;

    public void Dispose() => game.Dispose();

    /// <summary>All balls, an order, an order of pairs, marked balls with a lit pocket, late balls with a lit pocket.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(5)]
    [InlineData(8)]
    [InlineData(11)]
    [InlineData(17)]
    public void ItAlwaysTellsHowTheMatchStands(int levelNumber)
    {
        Play(levelNumber);
        // More than the 25 rounds can use, so no undo has to be bought.
        TestWallet.Credit(ProductIds.Undo, 100);
        var random = new Random(levelNumber);
        for (var i = 0; i < 25 && State == MatchState.Ongoing; i++)
        {
            // About one round in four takes a turn back, the others shoot.
            if (random.Next(4) == 0)
            {
                Player.Click(Hud.GetComponentInChildren<RedoTurnButton>()!.Node);
                // Gives the click time to start the undo. Otherwise the wait below could find
                // everything at rest and end at once.
                game.Step(2);
            }
            else
            {
                Pot(random);
            }

            game.StepUntil(() => State != MatchState.Ongoing || (Match.IsReadyToPlay && !TurnVariables.Instance.ongoingShot.Value && !UndoVariables.Instance.isRedoTurnActive.Value), 60);
            // Waits 0 or 4, so the display is checked both right after the turn and some time
            // later.
            game.Pass(random.Next(2) * 4);
            // While the star meter is animating, its count may lag behind the score, so such a
            // round is not checked.
            if (State == MatchState.Ongoing && !HudVariables.Instance.isStarMeterAnimating.Value)
            {
                AssertTurnsAndStars();
                AssertGoal();
            }
        }
    }

    [Fact]
    public void ANewMatchDoesNotShowTheScoreOfTheLastOne()
    {
        Play(2);
        ScoreVariables.Instance.currentScore.Value = 500;
        game.Pass(2);
        Assert.Equal("500", Read());
        Application.Scenes.Load(GameplayScene.Name);
        // The last match was ready to play too and would satisfy the wait below if it were still
        // the current one.
        game.Step(2);
        game.StepUntil(() => GameplayService.Instance.CurrentMatch is { IsReadyToPlay: true });
        Assert.Equal("0", Read());

        static string Read() => Hud.GetComponentInChildren<ScoreCounter>()!.GetComponent<Label>()!.Text;
    }

    /// <summary>The cue ball follows the last ball into the pocket: while it comes back, the match takes no other input.</summary>
    [Fact]
    public void ATapEndsTheFlightOfTurnsAfterAWin()
    {
        Play(2);
        // A tap has to get through later, so the overlay of the start must be gone.
        game.StepUntil(() => !BlackOverlayService.Instance.IsBlockingInput);
        var last = Table.currentTargetBalls.Values[0];
        foreach (var ball in Table.currentBalls.Values.Where(ball => ball != last && ball != Table.cueBall.Value))
        {
            ball.SetState(MatchAssets.Instance.ballStatePocketed);
        }

        // With one target ball in total, potting the last one wins the match.
        Table.matchTotalTargetBalls.Value = 1;
        var pocket = Table.currentPockets.Values[0].PocketRepresentation.Position;
        var outwards = Vector2.Normalize(pocket);
        Match.CurrentTable.RespotBall(last, pocket - 14 * outwards, RespotRule.AcceptCollision);
        // Pocket, ball and cue ball lie on one line from the middle of the table, with the ball 14
        // and the cue ball 34 from the pocket.
        Match.CurrentTable.RespotBall(Table.cueBall.Value!, pocket - 34 * outwards, RespotRule.AcceptCollision);
        Match.OnBeforeTakeShot();
        Match.TakeShot(outwards, Vector2.UnitY, 0.5f);
        // The block begins once the win is being prepared, and the tap must fall within it.
        game.StepUntil(() => Variables.blockGameplayInput.Value);
        Assert.Equal(MatchState.PrepareWin, State);

        Player.Click(Application.Screen.Size / 2);
        // Far shorter than the flight of turns should need, so it is the tap that brings the state
        // to Won.
        game.Pass(0.2);
        Assert.Equal(MatchState.Won, State);
    }

    private void Play(int levelNumber)
    {
        GameStart.Play(levelNumber);
        // The pattern also fails while there is no match yet, so the wait covers both loading and
        // preparing.
        game.StepUntil(() => GameplayService.Instance.CurrentMatch is { IsReadyToPlay: true });
    }

    /// <summary>Tries to: the other rules of the level may put the ball back.</summary>
    private static void Pot(Random random)
    {
        var ball = Pick(Table.currentBalls.Values.Where(ball => ball.Type != BallType.Cue && ball.IsInPlay()));
        var pocket = Pick(Table.currentPockets.Values).PocketRepresentation.Position;
        // Aims at (0.01, 0.01) instead of the exact middle: for a pocket at the origin the
        // difference would be zero, and normalizing it would give NaN.
        var inwards = Vector2.Normalize(new Vector2(0.01f) - pocket);
        Match.CurrentTable.RespotBall(ball, pocket + 14 * inwards, RespotRule.AcceptCollision);
        Match.CurrentTable.RespotBall(Table.cueBall.Value!, pocket + 34 * inwards, RespotRule.AcceptCollision);
        // Shots here go to the match directly and not through the cue, so this call has to be made
        // by hand before TakeShot.
        Match.OnBeforeTakeShot();
        Match.TakeShot(-inwards, new(0, -0.5f), 0.5f);

        // Enumerates twice, once to count and once to pick. With nothing to pick from, ElementAt
        // throws.
        T Pick<T>(IEnumerable<T> all) => all.ElementAt(random.Next(all.Count()));
    }

    private static void AssertTurnsAndStars()
    {
        // The space after the number matters: without it, 1 would also match a label that starts
        // with 10.
        Assert.StartsWith($"{Match.Ruleset.TurnRule.RemainingTurns()} ", Hud.GetComponentInChildren<TurnStat>()!.turnLabel.Text, StringComparison.Ordinal);
        var meter = Hud.GetComponentInChildren<StarMeter>()!;
        var stars = LevelVariables.Instance.currentLevel.Value!.ScoreProgression.Count(score => ScoreVariables.Instance.currentScore.Value >= score);
        // The meter counts from zero: -1 stands for no star, and two scores reached give 1.
        Assert.Equal(stars - 1, meter.currentUnlockedStars.Value);
    }

    private static void AssertGoal()
    {
        if (Hud.GetComponentInChildren<PotSequenceHUDAnimationsManager>() is { } order)
        {
            // Up to three balls, in order, leaving out those no longer in play. With fewer than
            // three left, the spare places on the display must be inactive, or the lists differ in
            // length.
            var next = SequenceVariables.Instance.currentBallSequence.Values.Where(ball => ball.IsInPlay()).Take(3).Select(ball => ball.BallIndirectReference!.Ref);
            HUDBall[] shown = [order.hudBallOnFirstPosition, order.hudBallOnSecondPosition, order.hudBallOnThirdPosition];
            Assert.Equal(next, shown.Where(ball => ball.Node.IsActive).Select(ball => ball.DisplayedBall));
        }
        else
        {
            // Single also demands that the goal has exactly one label.
            var counter = Application.Scenes.FindNode("Goal")!.GetComponentsInChildren<Label>().Single();
            Assert.Equal($"{Table.pottedTargetBalls.Values.Length}/{Table.matchTotalTargetBalls.Value}", counter.Text);
        }
    }
}
