/*
 * Builds the table and balls that the other physics tests share, and adds short ways to shoot and
 * to play a shot to its end. Rack goes through Cut and Place to a ready simulation; Shoot sets
 * ball 0 going, and PlayOut steps until nothing moves.
 */
using System.Numerics;
using Rackmoor;

namespace Tests.Game.Match;

/// <summary>A full-size table with measures known to play well, and things to do on it.</summary>
internal static class StandardTable
{
    public static TableModel Cut() => Design.Cut();

    /// <summary>
    /// A new design on each call. The outline runs clockwise, which puts the table on the right of
    /// each segment, and it begins at x = -60, well away from any pocket, so no hole covers its
    /// seam.
    /// </summary>
    public static TableDesign Design => new()
    {
        Cushions = [new("rails", [new(-60, 63.5f), new(0, 63.5f), new(127, 63.5f), new(127, -63.5f), new(0, -63.5f), new(-127, -63.5f), new(-127, 63.5f)])],
        PocketShapes = new()
        {
            ["corner"] = new() { Type = PocketType.CornerPocket, Form = HoleForm.Keyhole, Radius = 9, ThroatWidth = 10, ThroatAngle = 10, ThroatLength = 24 },
            ["side"] = new() { Type = PocketType.SidePocket, Form = HoleForm.Keyhole, Radius = 9, ThroatWidth = 12, ThroatAngle = 14, ThroatLength = 12 },
        },
        Pockets =
        [
            new("top right", "corner", new(131, 67.5f), -45),
            new("bottom right", "corner", new(131, -67.5f), -135),
            new("bottom left", "corner", new(-131, -67.5f), 135),
            new("top left", "corner", new(-131, 67.5f), 45),
            new("top", "side", new(0, 71.5f), 0),
            new("bottom", "side", new(0, -71.5f), 180),
        ],
    };

    /// <summary>Balls at rest; the first is the cue ball.</summary>
    public static TableSimulation Place(TableModel table, params Vector2[] places)
    {
        var balls = new BallMotions(places.Length);
        for (var i = 0; i < places.Length; i++)
        {
            var ball = balls[i];
            (ball.Position, ball.Phase) = (places[i], BallPhase.InPlay);
        }

        return new(table, balls, new(), new());
    }

    /// <summary>The cue ball and a full rack.</summary>
    public static TableSimulation Rack()
    {
        // A new source for each rack; the recorded shots need the same tiny shifts every time.
        var random = new RackRandom();
        var places = new List<Vector2> { new(-63.5f, 0) };
        for (var row = 0; row < 5; row++)
        {
            for (var i = 0; i <= row; i++)
            {
                // Rows hold 1 to 5 balls, 15 in all, centred on y = 0. In row 2 that gives x =
                // 76.7 and y = -7.62, 0 and 7.62, before a shift scaled by 0.01.
                places.Add(new Vector2(63.5f + row * 6.6f, (i - row / 2f) * 7.62f) + new Vector2(random.Next(), random.Next()) * 0.01f);
            }
        }

        return Place(Cut(), [.. places]);
    }

    /// <summary>
    /// Force is a share of the full 685, so 0.5 shoots with 342.5.
    /// </summary>
    public static void Shoot(this TableSimulation table, float force, float degrees, Vector2 spin = default) =>
        table.CalculateShot(0, force * 685, 685, float.DegreesToRadians(degrees), spin);

    /// <summary>Plays until all balls rest, and returns the number of steps.</summary>
    public static int PlayOut(this TableSimulation table)
    {
        var steps = 0;
        while (table.Step())
        {
            Assert.True(++steps < 10_000, "The shot never ends.");
        }

        return steps;
    }
}
