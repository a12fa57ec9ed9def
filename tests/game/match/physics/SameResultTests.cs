/*
 * Plays random shots on differently shaped tables with the game's simulation and with
 * PlainSimulation side by side, comparing each ball before every step. Both seeds and draws are
 * fixed, so a failure comes back at the same shot and step.
 */
using System.Numerics;
using Rackmoor;

namespace Tests.Game.Match;

/// <summary>The simulation takes many short cuts. None of them may change a single bit of where the balls go.</summary>
public sealed class SameResultTests
{
    [Theory]
    [InlineData("standard")]
    [InlineData("island")]
    [InlineData("oval")]
    [InlineData("trapezium")]
    [InlineData("hexagon")]
    public void ShortCutsChangeNothing(string name)
    {
        using var game = new HeadlessGame();
        var random = new Random(7);
        var table = new TableSimulation(TableDesign.Load(name).Cut(), StandardTable.Rack().Balls, new(), new());
        var placement = new BallPlacement(table.Table, table.Balls);
        for (var shot = 0; shot < 8; shot++)
        {
            for (var i = 0; i < table.Balls.Count; i++)
            {
                // The balls start in the standard rack, which need not fit the other tables, and
                // later shots pocket some. Each shot thus begins with all of them in play on legal
                // spots.
                if (table.Balls[i].Phase != BallPhase.InPlay || !placement.IsLegalSpot(i, table.Balls[i].Position))
                {
                    placement.RespotBall(i, new(random.Next(-50, 50), random.Next(-50, 50)), RespotRule.FindBestFit);
                }
            }

            table.Shoot(shot % 2 == 0 ? 1 : random.NextSingle(), random.Next(360), new(random.NextSingle() - 0.5f, random.NextSingle() - 0.5f));
            // Must be made after Shoot, since it copies the velocities and spins that the shot has
            // just set.
            var plain = new PlainSimulation(table);
            // The single | steps both simulations even when the first reports movement; || would
            // leave the plain one behind. The loop ends when neither moves.
            for (var step = 0; Compare(table, plain, $"shot {shot}, step {step}") && table.Step() | plain.Step(); step++)
            {
            }
        }
    }

    /// <summary>
    /// Returns true only to fit into the loop's condition; a difference throws. Values are compared
    /// without any tolerance.
    /// </summary>
    private static bool Compare(TableSimulation table, PlainSimulation plain, string when)
    {
        for (var i = 0; i < table.Balls.Count; i++)
        {
            var (ball, expected) = (table.Balls[i], plain.Balls[i]);
            Assert.True(
                ball.Position == new Vector2(expected.X, expected.Y)
                    && ball.Velocity == new Vector2(expected.VelocityX, expected.VelocityY)
                    && ball.Spin == new Vector3(expected.SpinX, expected.SpinY, expected.SpinZ)
                    && ball.Phase == expected.Phase,
                $"Ball {i} at {ball.Position} ({ball.Phase}), not {expected.X}, {expected.Y} ({expected.Phase}): {when}");
        }

        return true;
    }
}
