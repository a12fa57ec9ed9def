using System.Numerics;

namespace Rackmoor.Scenes;

/// <summary>Fifteen balls in a triangle, and the cue ball across from them.</summary>
public static class PracticeRack
{
    private const float Spacing = 2 * BallMotions.Radius + 0.06f;

    /// <summary>No hand racks evenly: perfect rows would pass the stroke on to their last balls, and the rest would hardly move.</summary>
    private const float Unevenness = 0.04f;

    private static ReadOnlySpan<int> Order => [1, 9, 2, 10, 8, 3, 11, 4, 12, 5, 6, 13, 14, 7, 15];

    public static LevelLayout CreateLayout(string table, Vector2 cueBall, Vector2 tip) => new() { Table = table, CueBall = cueBall, Balls = CreateBalls(tip) };

    private static LevelBall[] CreateBalls(Vector2 tip)
    {
        var balls = new List<LevelBall>();
        var random = new RackRandom();
        for (var row = 0; row < 5; row++)
        {
            for (var i = 0; i <= row; i++)
            {
                var place = tip + new Vector2(row * MathF.Sqrt(0.75f), i - row / 2f) * Spacing;
                var shift = new Vector2(random.Next(), random.Next()) * Unevenness;
                balls.Add(new() { Number = Order[balls.Count], At = place + shift });
            }
        }

        return [.. balls];
    }
}
