/*
 * Checks which ball and pocket TargetPocketSystem offers, which resolver made the choice, and
 * whether the offered shot really pots. Place builds a level from a flat list of coordinates, and
 * the system then keeps its choice until it is cleared. A test that moves balls or changes the
 * targets therefore calls ClearCachedVariables before it asks GetTargetPocket again. Scatter and
 * PlayOfferedShot serve the one test that tries the offers out in the physics. Balls and pockets
 * are reached through TableVariables.Instance, which needs a level in play.
 */
using System.Diagnostics;
using System.Numerics;
using Rackmoor;

namespace Tests.Game.Match;

/// <summary>Which ball and pocket a player is offered.</summary>
public sealed class TargetPocketTests
{
    /// <summary>
    /// Looked up at each use, so that no test holds on to the system of an earlier level.
    /// </summary>
    private static TargetPocketSystem TargetPocket => GameplayService.Instance.TargetPocket;

    /// <summary>
    /// In a row, places holds the cue ball first and then balls 1, 2 and so on. The first row puts
    /// the cue ball at (-60, -50), ball 1 at (-10, 40) and ball 2 at (-20, -20), and expects ball 1
    /// in the top pocket.
    /// </summary>
    [Theory]
    [InlineData("a straight way", "standard", new[] { -60f, -50, -10, 40, -20, -20 }, nameof(GetFirstTargetPocket), 1, "top")]
    [InlineData("over the pocket", "standard", new[] { 10f, -40, 120, 59, -40, 40 }, nameof(GetPocketForBallsTooCloseToPocket), 1, "top right")]
    [InlineData("along the cushion, with the first ball in the way of none", "standard", new[] { -90f, 0, -40, -59, -30, -59 }, nameof(GetPocketIfBallIsNearToCushion), 2, "bottom right")]
    [InlineData("a thin cut", "standard", new[] { 50f, -40, -100, 0, 50, 20 }, nameof(GetClosestPocketWithIncreasedAngleThreshold), 2, "top")]
    [InlineData("a ball in the way", "standard", new[] { 0f, 0, 10, -10, 60, -40 }, nameof(GetPocketWithLessBallsAsObstacle), 2, "bottom right")]
    [InlineData("a wall between the balls", "l", new[] { 50f, -10, -20, 20 }, nameof(GetClosestFreePocket), 1, "top left")]
    [InlineData("no way at all", "standard", new[] { -50f, -20, -80, -10, -60, -20 }, nameof(GetTheDefaultPocket), 1, "top left")]
    public void TheEasiestShotIsOffered(string _, string table, float[] places, string resolver, int ball, string pocket)
    {
        using var level = Place(table, places);

        // The tuple is read from left to right, so the resolver and the ball must already be known
        // from the start of the level, before GetTargetPocket is called here.
        Assert.Equal((resolver, ball, $"Pocket {pocket}"), (TargetPocket.LastResolver, TargetPocket.CachedSelectedBall?.Number, TargetPocket.GetTargetPocket()?.Node.name));
        // These three resolvers are the fallbacks: they still name a pocket, but it does not count
        // as convenient.
        Assert.Equal(resolver is not (nameof(GetPocketWithLessBallsAsObstacle) or nameof(GetClosestFreePocket) or nameof(GetTheDefaultPocket)), TargetPocket.HasConvenientPocket);
    }

    /// <summary>The finder only measures; here its shots are played.</summary>
    [Theory]
    [InlineData("standard")]
    [InlineData("hexagon")]
    [InlineData("island")]
    public void ShotsThatAreCalledEasyCanBePlayed(string table)
    {
        using var level = Place(table, -60, 20, -40, 20, -20, 20, -40, -20);
        // The fixed seed gives the same hundred tables in each run, so a failure can be repeated.
        var random = new Random(1);
        var (easy, potted) = (0, 0);
        for (var i = 0; i < 100; i++)
        {
            Scatter(level, random);
            // Without this the choice made for the previous places would be kept.
            TargetPocket.ClearCachedVariables();
            TargetPocket.GetTargetPocket();
            // Only what this resolver finds counts as easy; tables settled by a later one are
            // skipped.
            if (TargetPocket.LastResolver == nameof(GetFirstTargetPocket))
            {
                easy++;
                potted += PlayOfferedShot(level) ? 1 : 0;
            }
        }

        // Keeps the next check meaningful, which few easy shots, or none, could pass too lightly.
        Assert.InRange(easy, 70, 100);
        // With 80 easy shots, at least 76 have to be potted.
        Assert.InRange(potted, easy * 0.95, easy);
    }

    [Fact]
    public void AChoiceHoldsUntilItIsCleared()
    {
        using var level = Place("standard", -60, 0, 60, 40);
        var chosen = TargetPocket.GetTargetPocket()!;
        Assert.True(TargetPocket.IsTargetPocket(chosen.PocketRepresentation));

        level.Ball(1).SpotAt(new(60, -40));
        // The ball has moved to the other side of the table, yet the held choice is returned.
        Assert.Same(chosen, TargetPocket.GetTargetPocket());
        TargetPocket.ClearCachedVariables();
        // Clearing alone leaves no target; the next GetTargetPocket makes a new one.
        Assert.False(TargetPocket.IsTargetPocket(chosen.PocketRepresentation));
        Assert.Equal("Pocket bottom right", TargetPocket.GetTargetPocket()?.Node.name);

        // Neither this call nor ResetResolvers is followed by a clearing, so both have to drop the
        // held choice themselves.
        TargetPocket.ForceDefaultResolver();
        Assert.Equal("Pocket top left", TargetPocket.GetTargetPocket()?.Node.name);
        TargetPocket.ResetResolvers();
        Assert.Equal("Pocket bottom right", TargetPocket.GetTargetPocket()?.Node.name);
    }

    [Fact]
    public void ABallBesideTheCueBallIsOnlyOfferedWhenThereIsNoOther()
    {
        // The nearer one would drop at a touch.
        using var level = Place("standard", 100, 45, 107.5f, 49.2f, -60, 30);
        Assert.Equal(2, TargetPocket.CachedSelectedBall?.Number);

        // Ball 2 stays on the table and only stops being a target, which leaves ball 1 as the one
        // to offer.
        TableVariables.Instance.currentTargetBalls.RemoveValue(level.Ball(2));
        TargetPocket.ClearCachedVariables();
        TargetPocket.GetTargetPocket();
        Assert.Equal(1, TargetPocket.CachedSelectedBall?.Number);
    }

    [Theory]
    [InlineData(119, 0, "Pocket bottom right")]
    [InlineData(-119, 0, "Pocket bottom left")]
    [InlineData(60, 56, "Pocket top left")]
    [InlineData(60, -56, "Pocket bottom left")]
    public void ABallStraightBeforeACushionRunsDownOrLeft(float x, float y, string pocket)
    {
        using var level = Place("standard", 0, 20, 50, 20);
        level.Ball(1).SpotAt(new(x, y));
        // Puts the cue ball, the ball and the cushion on one line square to the cushion: (59.5, 0)
        // for a ball at (119, 0), and (60, 0) for one at (60, 56). In the latter case the top left
        // pocket is expected, though the top right one is nearer.
        level.CueBall.SpotAt(y == 0 ? new(x / 2, 0) : new(x, 0));
        TargetPocket.ClearCachedVariables();

        Assert.Equal((pocket, nameof(GetPocketIfBallIsNearToCushion)), (TargetPocket.GetTargetPocket()?.Node.name, TargetPocket.LastResolver));
    }

    [Theory]
    [InlineData(44.5f, true)]
    [InlineData(-44.5f, true)]
    [InlineData(45.5f, false)]
    public void ACutHasItsLimit(float degrees, bool isPossible)
    {
        using var level = Place("standard", -100, 0, 0, 0);
        var (ball, pocket) = (level.Ball(1), TableVariables.Instance.currentPockets.Values.Single(pocket => pocket.Node.name == "Pocket top"));
        // The point (0, -8) lies straight behind ball 1 as seen from the top pocket. The cue ball
        // is swung round it at a distance of 40, so the angle of the swing is the cut; 0 degrees
        // would put it at (0, -48).
        level.CueBall.SpotAt(new Vector2(0, -8) + Rackmoor.Geometry.Math.RotateVector(new(0, -40), degrees));

        // The rows hold the limit between 44.5 and 45.5 degrees, and show that a cut to the other
        // side is allowed as well.
        Assert.Equal(isPossible, TargetPocket.BallHasPossiblePocketAimPoint(ball, pocket.PocketRepresentation.AimPositions, TargetPocket.AngleThreshold, out _));
    }

    [Fact]
    public void AWayThatMeetsNothingLeadsToNoPocket()
    {
        using var level = Place("standard", -60, 0, 0, 0);

        // The point (20, 0) is straight ahead and nothing is in the way, but it lies on open
        // cloth, so a free line alone must not be enough.
        Assert.False(TargetPocket.BallHasPossiblePocketAimPoint(level.Ball(1), [new(20, 0)], TargetPocket.AngleThreshold, out _));
    }

    [Fact]
    public void DevelopersSeeWhatWasChosenAndWhy()
    {
        using var level = Place("standard", -60, -50, -10, 40);
        TargetPocket.CopyResolversSelectionLog();
        // The whole text is compared, including the blanks at the ends of its lines and the empty
        // lines after the result.
        Assert.Equal(
            """
            *** GetFirstTargetPocket resolver *** 

            Current Ball: BALL 1 
            Ball has free path to CueBall: True 
            Ball has any possible pocket: True 

            Checking POCKET TOP pocket:
            Success! Using the POCKET TOP pocket

            Final result: SUCCESS 


            """,
            Application.Host.Clipboard.Text);
        TargetPocket.CopyBallsPosition();
        Assert.StartsWith("Balls in level: 1\nType of selection: GetFirstTargetPocket \n\nBall 0\tPosition: ", Application.Host.Clipboard.Text, StringComparison.Ordinal);

        TargetPocket.ShowSelectedTargetPocketDebugPath();
        // Played away from the ball, to show that the lines are still there after a shot.
        level.Shoot(new(-60, 50), 0.1f);
        Assert.Equal(3, CountLines());
        TargetPocket.RemoveDebugLines();
        Assert.Equal(0, CountLines());

        // Finds the lines by name among the roots of the scene, so lines placed under another node
        // would not be counted.
        static int CountLines() => Application.Scenes.Active!.Roots.Count(node => node.name == "TargetPocketDebugLine");
    }

    [Fact]
    public void ChoosingTakesNoNoticeableTime()
    {
        // The cue ball and fifteen balls in a zigzag, from x = -60 to 66 in steps of 9 and at
        // heights of -9, 0 and 9.
        using var level = Place("cross", [-80, 0, .. Enumerable.Range(0, 15).SelectMany(i => new float[] { -60 + i * 9, i % 3 * 9 - 9 })]);
        Assert.Equal((8, 16), (TargetPocket.CurrentPockets.Length, TableVariables.Instance.currentBalls.Values.Length));

        var times = Enumerable.Range(0, 41).Select(_ =>
        {
            // Makes each run choose afresh instead of returning the held pocket, and stays outside
            // the measured time.
            TargetPocket.ClearCachedVariables();
            var start = Stopwatch.GetTimestamp();
            TargetPocket.GetTargetPocket();
            return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        });

        // Other work on the machine can only make it slower.
        Assert.InRange(times.Min(), 0, 2);
    }

    private static void Scatter(PlayedLevel level, Random random)
    {
        var (table, balls) = (level.Match.CurrentTable, TableVariables.Instance.currentBalls.Values);
        // Takes all balls out of play first, so that their old places do not stand in the way of
        // the new ones.
        Array.ForEach(balls, ball => ball.SetState(MatchAssets.Instance.ballStatePocketed));
        foreach (var ball in balls)
        {
            Vector2 place;
            do
            {
                // X falls between -125 and 125 and Y between -62.5 and 62.5; places that are not
                // legal are drawn again.
                place = new((random.NextSingle() - 0.5f) * 250, (random.NextSingle() - 0.5f) * 125);
            }
            while (!table.IsLegalSpot(ball, place));
            table.RespotBall(ball, place, RespotRule.AcceptCollision);
        }

        // Balls potted in an earlier round become targets again, but the cue ball must not be one.
        TableVariables.Instance.currentTargetBalls.SetValues([.. balls.Where(ball => ball != level.CueBall)]);
    }

    /// <summary>Drives the cue ball to where it sends the ball into the pocket.</summary>
    private static bool PlayOfferedShot(PlayedLevel level)
    {
        // Needs a choice already made, since the selected ball is read before GetTargetPocket is
        // called.
        var (physics, ball, pocket) = (level.Match.CurrentTable.TablePhysics!, TargetPocket.CachedSelectedBall!, TargetPocket.GetTargetPocket()!);
        // The centre of the cue ball at the moment of contact, two radii behind the ball on the
        // line to the pocket. For a ball at the origin and a pocket straight above, that is (0, -2
        // * Radius).
        var contact = ball.Position - TargetPocketSystem.DirectionBetween(ball.Position, pocket.SelectedAimPosition) * (2 * ball.Radius);
        physics.TakeShot(340, Rackmoor.Geometry.Math.CalculateAngle(contact - level.CueBall.Position), Vector2.Zero);
        // Process does the work in the condition. The loop ends when the ball has left play or the
        // physics has nothing more to do.
        while (ball.IsInPlay() && physics.Process())
        {
        }

        // A ball that drops into another pocket than the offered one counts as missed.
        var isPotted = ball.PocketOwner == pocket.PocketRepresentation;
        // Plays the shot to its end, so that nothing is still moving when the balls are scattered
        // next.
        while (physics.Process())
        {
        }

        return isPotted;
    }

    /// <param name="places">X and Y of the cue ball, then of each ball.</param>
    private static PlayedLevel Place(string table, params float[] places)
    {
        // Needs an even count of numbers, as a single one left over would throw at pair[1].
        var points = places.Chunk(2).Select(pair => new Vector2(pair[0], pair[1])).ToArray();
        return new(new()
        {
            name = "Level",
            RulesetIndexer = new(),
            ScoreProgression = [100, 1000, 10000],
            Layout = new() { Table = table, CueBall = points[0], Balls = [.. points.Skip(1).Select((at, i) => new LevelBall { Number = i + 1, At = at })] },
        });
    }
}
