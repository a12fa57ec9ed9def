/*
 * Plays random shots under several sets of rules and takes them back at random until each match
 * has seen enough undos. When a shot is taken, Describe turns the state of the match into one
 * text, which goes on a stack; after a redo, a fresh description must equal the text on top. The
 * stack has to stay in step with MatchHistory, which holds one entry more. Shoot makes the moves,
 * and StepUntil runs the frames until the match can go on.
 */
using Rackmoor;
using Rackmoor.Levels;

namespace Tests.Game.Match;

/// <summary>Matches in which shots are taken back at random. Each time everything must be as it was when the cue struck.</summary>
public sealed class RandomUndoTests
{
    private const int Undos = 250;

    /// <summary>
    /// Balls 1 to 6 stand at x = 10 to 110 in steps of 20, the odd ones at y = 30 and the even ones
    /// at -30.
    /// </summary>
    private static readonly LevelBall[] Balls = [.. Enumerable.Range(1, 6).Select(number => new LevelBall { Number = number, At = new(20 * number - 10, number % 2 * 60 - 30) })];

    private static TableVariables Table => TableVariables.Instance;

    public static TheoryData<string> Levels => [.. Make().Select(level => level.Key)];

    [Theory]
    [MemberData(nameof(Levels))]
    public void EveryShotCanBeTakenBack(string name)
    {
        using var level = new PlayedLevel(Make()[name]);
        // Seeds taken from the name make a failing match repeatable.
        var player = new LevelPlayer(name.Length);
        var random = new Random(name.Length);
        var before = new Stack<string>();
        var (undone, potted) = (0, 0);
        // Runs as the shot is taken, so a cue ball moved by hand and the cue angle of that moment
        // belong to the state to be restored.
        GameplayService.Instance.OnMatchShotTakenEvent += () => before.Push(Describe(level));
        while (undone < Undos)
        {
            if (level.State == MatchState.Won)
            {
                level.Replay();
                // A replay starts a new history, so the old descriptions no longer have a shot to
                // match.
                before.Clear();
            }

            // Undoes in three of five cases, and without a choice once the turns have run out,
            // since no shot can follow then.
            if (before.Count > 0 && (level.State == MatchState.LossOutOfTurns || random.Next(5) < 3))
            {
                // Has to be read before Redo, which brings balls back onto the table.
                potted += Table.pottedBalls.Values.Length;
                GameplayService.Instance.RedoTurnSystem!.Redo();
                StepUntil(level, () => !UndoVariables.Instance.isRedoTurnActive.Value);
                Assert.Equal(before.Pop(), Describe(level));
                // Pop has already shortened the stack: with two shots left, the history holds
                // three entries.
                Assert.Equal((MatchState.Ongoing, before.Count + 1), (level.State, MatchHistory.Instance.HistorySize));
                undone++;
            }
            else
            {
                Shoot(level, player, random);
            }
        }

        // Makes sure the undos had potted balls to bring back: 250 / 4 is 62, so at least 63 are
        // needed.
        Assert.True(potted > Undos / 4, $"Only {potted} potted balls were taken back.");
    }

    /// <summary>
    /// Builds new settings at each call, so matches do not share them. In the ordered level balls 1
    /// and 2 come first, then 3 and 4, then 5 and 6; in the late one balls 4, 5 and 6 have SpawnAt
    /// 2, 3 and 4.
    /// </summary>
    private static Dictionary<string, LevelSettings> Make() => new()
    {
        ["few turns"] = PlayedLevel.Level(new(-60, 0), 4, Balls),
        ["in order"] = PlayedLevel.Level(new(-60, 0), 9, [.. Balls.Select(ball => new LevelBall { Number = ball.Number, At = ball.At, Sequence = (ball.Number + 1) / 2 })],
            new() { SequenceRule = RulesDatabase.BallSequenceRuleId.On }),
        ["late balls"] = PlayedLevel.Level(new(-60, 0), 0, [.. Balls.Select(ball => new LevelBall { Number = ball.Number, At = ball.At, SpawnAt = ball.Number > 3 ? ball.Number - 2 : null })],
            new() { SpawnerRule = RulesDatabase.BallSpawnRuleId.OnTurnX }),
        ["lit pocket"] = PlayedLevel.Level(new(-60, 0), 0, Balls, new() { PocketRule = RulesDatabase.PocketRuleId.NewPerPot }),
    };

    private static void Shoot(PlayedLevel level, LevelPlayer player, Random random)
    {
        if (random.Next(4) == 0)
        {
            // Somewhere else than where the turn began.
            level.Match.CurrentTable.RespotBall(level.CueBall, new(random.Next(-100, 100), random.Next(-50, 50)), RespotRule.FindBestFit);
        }

        var (direction, force) = player.ChooseShot();
        // A random angle shows whether the undo restores it, which an unchanged one could not.
        CueVariables.Instance.currentCueAngle.Value = random.Next(360);
        level.Strike(level.CueBall.Position + direction, force);
        StepUntil(level, () => !level.Match.CurrentTable.Animating && (level.Match.IsReadyToPlay || level.State == MatchState.Won));
    }

    private static void StepUntil(PlayedLevel level, Func<bool> condition)
    {
        // Turns a match that hangs into a failure, after 2000 frames or about 167 seconds of play.
        for (var frames = 0; !condition(); frames++)
        {
            Assert.True(frames < 2000, "The match does not go on.");
            level.Game.Jump(TimeSpan.FromSeconds(1 / 12.0));
        }
    }

    /// <summary>
    /// Whatever is missing from this text is not checked by the undo test, so new state that an
    /// undo must restore belongs in here.
    /// </summary>
    private static string Describe(PlayedLevel level)
    {
        var balls = Table.currentBalls.Values.Select(ball => $"{ball.Number} {ball.Position} {ball.Node.IsActive} {ball.IsInPlay()} {ball.PocketOwner?.Position}");
        var groups = SequenceVariables.Instance.ballSequencesValues.Values.Select(List);
        return string.Join("; ", [.. balls, .. groups, List(Table.currentTargetBalls), List(Table.pottedBalls), List(Table.pottedTargetBalls), List(ScoreVariables.Instance.consecutiveBallsShot),
            TurnVariables.Instance.currentTurn.Value, TurnVariables.Instance.decreasedShotsVariable.Value, ScoreVariables.Instance.currentScore.Value, SequenceVariables.Instance.currentSequenceIndex.Value,
            CueVariables.Instance.currentCueAngle.Value]);
    }

    /// <summary>
    /// Keeps the order of the balls, so the same balls in another order count as a difference.
    /// </summary>
    private static string List(BallVariables balls) => string.Join(',', balls.Values.Select(ball => ball.Number));
}
