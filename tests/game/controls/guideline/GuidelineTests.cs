/*
 * Compares the aiming guide with the physics, with fixed line lengths and with pockets. The random
 * test aims, reads the guide, swings, and then has FirstTouch run a copy of the table's simulation
 * to the cue ball's first contact. AssertSameWay compares the directions after that contact. The
 * other tests set up one ball and read the guide or its lines straight after aiming, without a
 * shot. The tables are reached through TableVariables.Instance, so each test keeps its PlayedTable
 * until it ends and then disposes it.
 */
using System.Numerics;
using Rackmoor;

namespace Tests.Game.Controls;

public sealed class GuidelineTests
{
    /// <summary>Random balls and aims on tables of several shapes: the guide is right about the first touch, and about both ways from there.</summary>
    [Theory]
    [InlineData("standard")]
    [InlineData("hexagon")]
    [InlineData("island")]
    public void TheGuideShowsTheShotThatWillBePlayed(string table)
    {
        // The length of the name is the seed (8, 7 and 6 here), so each table gets its own course
        // of shots, and a failing shot number can be repeated.
        var random = new Random(table.Length);
        LevelBall[] balls = [.. Enumerable.Range(1, 9).Select(i => new LevelBall { Number = i, At = new(-70 + 14 * i, i % 2 == 0 ? 30 : 45) })];
        using var played = new PlayedTable(new LevelLayout { Table = table, CueBall = new(-50, -30), Balls = balls });
        var ballsHit = 0;
        for (var shot = 0; shot < 40; shot++)
        {
            foreach (var ball in TableVariables.Instance.currentBalls.Values)
            {
                // X falls between -100 and 100, Y between -55 and 55. Places may coincide, which
                // is why the ball goes through RespotBall with a fitting rule and is not simply
                // set down.
                var place = new Vector2(random.NextSingle() * 200 - 100, random.NextSingle() * 110 - 55);
                TableVariables.Instance.currentTable.Value!.RespotBall(ball, place, RespotRule.FindBestFitConsiderBorder);
            }

            played.Cue.Prepare();
            // Next(1, 10) gives 1 to 9, so entry 0 is not aimed at.
            var aim = TableVariables.Instance.currentBalls.Values[random.Next(1, 10)].Position;
            // The aim is moved by up to 8 each way. Two balls touch when their centres are 7.6
            // apart, so this yields full hits, thin ones and some misses.
            played.Cue.LookAt(aim + new Vector2(random.NextSingle() * 16 - 8, random.NextSingle() * 16 - 8));
            // Read before the swing: these are the values the player sees while aiming, and the
            // shot must be measured against them.
            var (touch, hitBall) = (played.Guide.Data.CueBallStartPosition, played.Guide.Data.HitBall);
            var (cueBallWay, hitBallWay) = (played.Guide.Data.CueBallEndPosition - touch, played.Guide.Data.HitBallEndPosition - played.Guide.Data.HitBallStartPosition);

            played.Cue.SetSwingForceMultiplier(0.9f);
            Assert.True(played.Cue.Swing(false));
            // The swing has set the cue ball moving on the real table, but no step has been taken
            // yet. The search therefore starts from the very beginning of the shot.
            var first = FirstTouch.Find(TableVariables.Instance.currentTable.Value!.TablePhysics!, TableVariables.Instance.cueBall.Value!.Index);
            // A potted cue ball leaves FirstTouch.CueBall at zero, so there is no place to
            // compare. For a graze, guide and physics may differ on whether the ball is touched at
            // all.
            if (!first.IsPotted && !first.IsGraze)
            {
                Assert.True(Vector2.Distance(touch, first.CueBall) < 0.02f, $"Shot {shot} touches at {first.CueBall}, not at {touch}.");
                // Both sides are null when a cushion or a corner comes first.
                Assert.Equal(hitBall?.Index, first.HitBall);
            }

            if (hitBall is not null && !first.IsGraze)
            {
                ballsHit++;
                AssertSameWay(hitBallWay, first.HitBallVelocity);
                AssertSameWay(cueBallWay, first.CueBallVelocity);
            }

            // The shot itself is not played out. Stopping the balls lets the turn end early, and
            // the next round starts with a ball set at rest.
            Array.ForEach(TableVariables.Instance.currentBalls.Values, ball => ball.Stop());
            played.WaitForTurn();
        }

        // Without this the test could pass while comparing no directions. At least half of the 40
        // shots must count as hits on a ball, and at least one must not.
        Assert.InRange(ballsHit, 20, 39);
    }

    /// <summary>With the first cue, which makes 1.4 of each length. The balls are 3.8 in radius, and the cushion is at 127.</summary>
    /// <param name="ballAt">How far to the right the ball lies; the cue ball is at -60.</param>
    /// <param name="aside">How thinly it is hit: 0 is full, 1 a miss.</param>
    /// <param name="isNew">The guide of the new controls, whose lines are longer at least.</param>
    /// <param name="cueBallWay">The expected length.</param>
    /// <param name="hitBallWay">The expected length.</param>
    [Theory]
    [InlineData(40, 0, false, 0, 23.02f)]
    [InlineData(40, 0.5f, false, 9.53f, 15.55f)]
    [InlineData(40, 0.95f, false, 16.69f, 2.46f)]
    [InlineData(40, 0.5f, true, 16.5f, 21.45f)]
    [InlineData(115, 0, false, 0, 12)]
    public void ItsLinesTellHowFullTheHitIsAndEndAtCushions(float ballAt, float aside, bool isNew, float cueBallWay, float hitBallWay)
    {
        // An aside of 0.5 puts the ball 3.8 off the line of aim, half of the 7.6 at which the cue
        // ball would just pass it.
        using var table = new PlayedTable(new Vector2(-60, 0), new LevelBall { Number = 1, At = new(ballAt, aside * 2 * Table.StandardBallRadius) });
        table.UseNewControls(isNew);
        table.Cue.SetRotation(0, 0);
        Assert.Equal(cueBallWay, table.Guide.CueBallDirectionGuidelineSize, 0.02f);
        // The row with the ball at 115 shows the cut at the cushion: a full hit would give 23.02,
        // but 127 - 115 leaves 12.
        Assert.Equal(hitBallWay, table.Guide.HitBallDirectionGuidelineSize, 0.02f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void BeyondACushionItShowsNothing(bool isNew)
    {
        using var table = new PlayedTable(new Vector2(-60, 0), new LevelBall { Number = 1, At = new(40, 0) });
        table.UseNewControls(isNew);
        table.Cue.SetRotation(0, 0);
        Assert.Equal(["To the touch", "Cue ball's way", "Struck ball's way"], Lines());
        // Turned by 90 the cue points away from the ball at (40, 0), so a cushion comes first and
        // both lines beyond the touch must go.
        table.Cue.SetRotation(90, 0);
        Assert.Equal(["To the touch"], Lines());

        // The query is lazy: the scene is searched when Assert.Equal enumerates it, after the cue
        // has been turned.
        static IEnumerable<string> Lines() => new[] { "To the touch", "Cue ball's way", "Struck ball's way" }.Where(line => Application.Scenes.FindNode(line) is not null);
    }

    [Fact]
    public void ACueBallThatWillBePottedIsShownInThePocket()
    {
        using var table = new PlayedTable(new Vector2(-60, 0), new LevelBall { Number = 1, At = new(40, 0) });
        foreach (var pocket in TableVariables.Instance.currentPockets.GetRepresentations())
        {
            // Straight into the mouth, past its jaws.
            var way = new Vector2(MathF.Round(pocket!.Position.X / 100), MathF.Sign(pocket.Position.Y)) * 40;
            // The rounding picks the approach by the pocket's X: 120 / 100 rounds to 1 and gives a
            // diagonal way of (40, 40), while an X near 0 gives (0, 40), straight at a middle
            // pocket. The cue ball starts that far before the pocket.
            TableVariables.Instance.currentTable.Value!.RespotBall(TableVariables.Instance.cueBall.Value!, pocket.Position - way, RespotRule.FindBestFitConsiderBorder);
            table.Cue.Prepare();
            table.Cue.LookAt(pocket.Position);
            Assert.Equal(pocket.Position, table.Guide.Data.CueBallStartPosition, (a, b) => Vector2.Distance(a, b) < 0.1f);
            Assert.False(table.Guide.IsPointingToBall);
        }
    }

    private static void AssertSameWay(Vector2 shown, Vector2 velocity)
    {
        // A line that is all but hidden says nothing; nor does a ball that hardly moves.
        if (shown.Length() > 1 && velocity.Length() > 20)
        {
            // A dot product of 0.99999 allows about a quarter of a degree between the two
            // directions.
            Assert.True(Vector2.Dot(Vector2.Normalize(shown), Vector2.Normalize(velocity)) > 0.99999f, $"The guide shows {shown}, the ball goes {velocity}.");
        }
    }

    /// <summary>What the cue ball touches first when a shot is played on.</summary>
    private sealed class FirstTouch(TableSimulation table, int cueBall) : ISimulationListener
    {
        public bool IsFound { get; private set; }

        /// <summary>
        /// True only if the catch came before any other contact. CueBall and both velocities then
        /// keep their zero defaults.
        /// </summary>
        public bool IsPotted { get; private set; }

        /// <summary>Casts let go by what balls only brush: many lie against each other.</summary>
        public bool IsGraze => HitBall is not null && HitBallVelocity.Length() < 0.05f * CueBallVelocity.Length();

        public Vector2 CueBall { get; private set; }

        public Vector2 CueBallVelocity { get; private set; }

        /// <summary>
        /// The ball's index in the simulation, or null if a cushion, a corner or a pocket came
        /// first.
        /// </summary>
        public int? HitBall { get; private set; }

        public Vector2 HitBallVelocity { get; private set; }

        public static FirstTouch Find(TablePhysics physics, int cueBall)
        {
            // A copy, so that looking ahead moves nothing on the table in play.
            var table = physics.Simulation.Copy();
            var found = new FirstTouch(table, cueBall);
            table.Listener = found;
            // Step reports contacts to the listener while it runs, which sets IsFound. The loop
            // also ends when Step returns false, and then the result has IsFound false.
            while (!found.IsFound && table.Step())
            {
            }

            return found;
        }

        /// <summary>
        /// One of the two is taken to be the cue ball. That holds for the first contact, since the
        /// other balls lie still until then.
        /// </summary>
        public void OnBallsHit(int ballA, int ballB, float force) => Settle(ballA == cueBall ? ballB : ballA);

        public void OnCushionHit(int ball, LineSegment segment, float force) => Settle(null);

        public void OnCornerHit(int ball, Vector2 corner, float force) => Settle(null);

        public void OnBallCaught(int ball, Pocket pocket, float force)
        {
            // Must come before IsFound is set, or a catch would never count as the first contact.
            IsPotted |= !IsFound;
            IsFound = true;
        }

        public void OnBallGone(int ball)
        {
        }

        private void Settle(int? hitBall)
        {
            // Find can stop only between steps. If one step reports several contacts, the first
            // one must stay.
            if (IsFound)
            {
                return;
            }

            IsFound = true;
            HitBall = hitBall;
            (CueBall, CueBallVelocity) = (table.Balls[cueBall].Position, table.Balls[cueBall].Velocity);
            // Read inside the callback, so these are the velocities right at the contact, before
            // later steps change them.
            HitBallVelocity = hitBall is { } ball ? table.Balls[ball].Velocity : default;
        }
    }
}
