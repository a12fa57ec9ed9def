using System.Numerics;
using Rackmoor;

namespace Tests;

/// <summary>The simulation takes many short cuts. None of them may change a single bit of where the balls go.</summary>
public sealed class SameResultTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void ShortCutsChangeNothing(int seed)
    {
        var random = new Random(seed);
        var table = StandardTable.Rack();
        for (var shot = 0; shot < 8; shot++)
        {
            var cue = table.Balls[0];
            if (cue.Phase != BallPhase.InPlay)
            {
                new BallPlacement(table.Table, table.Balls).RespotBall(0, new(-63.5f, 0), RespotRule.FindBestFit);
            }

            table.Shoot(shot == 0 ? 1 : random.NextSingle(), shot == 0 ? random.NextSingle() : random.Next(360), new(random.NextSingle() - 0.5f, random.NextSingle() - 0.5f));
            var plain = new PlainSimulation(table);
            for (var step = 0; Compare(table, plain, $"shot {shot}, step {step}") && table.Step() | plain.Step(); step++)
            {
            }
        }
    }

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
