/*
 * Simulates breaks of a full rack, 5,000 to warm up and 10,000 that count. For each shot Run has
 * Rack build a new simulation, sets a Counter as its listener and steps it until Step returns
 * false. All random numbers come from one generator with a fixed seed, so their order matters:
 * drawing one more anywhere changes every shot after it.
 */
using System.Diagnostics;
using System.Numerics;

namespace Rackmoor.Start;

/// <summary>How fast the hardest shot there is can be simulated: full-power breaks of a whole rack, until all balls rest.</summary>
internal static class PhysicsBench
{
    private const int Shots = 10_000;

    // The compiler improves what runs often, and takes a while for it.
    private const int WarmUp = 5000;

    public static int Run()
    {
        var table = TableFolder.Read("standard.json").Single();
        var random = new Random(1);
        var (steps, collisions, start) = (0L, 0L, 0L);
        for (var i = -WarmUp; i < Shots; i++)
        {
            // Drops what the warm-up added. From here on the clock also covers the building of the
            // racks.
            if (i == 0)
            {
                (steps, collisions, start) = (0, 0, Stopwatch.GetTimestamp());
            }

            var rack = Rack(table, random);
            var counter = new Counter();
            rack.Listener = counter;
            // The fourth value varies between -0.01 and 0.01 from shot to shot.
            rack.CalculateShot(0, 685, 685, (random.NextSingle() - 0.5f) * 0.02f, Vector2.Zero);
            while (rack.Step())
            {
                steps++;
            }

            collisions += counter.Collisions;
        }

        var wall = Stopwatch.GetElapsedTime(start).TotalSeconds;
        Console.WriteLine($"{{\"bench\":\"physics\",\"shots\":{Shots},\"simulated\":{steps * TableSimulation.StepTime:F1},\"wall\":{wall:F3},\"collisions\":{collisions}}}");
        return 0;
    }

    private static TableSimulation Rack(TableModel table, Random random)
    {
        // One ball at index 0 and 1 + 2 + 3 + 4 + 5 = 15 in the triangle; another row needs more
        // room here.
        var balls = new BallMotions(16);
        Place(0, new(-63.5f, 0));
        for (var (row, next) = (0, 1); row < 5; row++)
        {
            for (var i = 0; i <= row; i++)
            {
                var jitter = new Vector2(random.NextSingle() - 0.5f, random.NextSingle() - 0.5f) * 0.01f;
                // Neighbours in a row are 7.62 apart. The next row is shifted by half of that,
                // 3.81, and lies 6.6 further, which again makes about 7.62 from ball to ball. Row
                // 2 has its balls at y -7.62, 0 and 7.62, each moved by at most 0.005 on both
                // axes.
                Place(next++, new Vector2(63.5f + row * 6.6f, (i - row / 2f) * 7.62f) + jitter);
            }
        }

        return new(table, balls, new(), new());

        void Place(int index, Vector2 position)
        {
            var ball = balls[index];
            (ball.Position, ball.Phase) = (position, BallPhase.InPlay);
        }
    }

    /// <summary>
    /// Hits of balls, cushions and corners go into one sum; caught and gone balls don't count.
    /// </summary>
    private sealed class Counter : ISimulationListener
    {
        public int Collisions { get; private set; }

        public void OnBallsHit(int ballA, int ballB, float force) => Collisions++;

        public void OnCushionHit(int ball, LineSegment segment, float force) => Collisions++;

        public void OnCornerHit(int ball, Vector2 corner, float force) => Collisions++;

        public void OnBallCaught(int ball, Pocket pocket, float force)
        {
        }

        public void OnBallGone(int ball)
        {
        }
    }
}
