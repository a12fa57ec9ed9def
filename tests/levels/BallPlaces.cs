using System.Numerics;
using System.Text.Json.Nodes;

namespace Rackmoor.Levels;

/// <summary>A level's layout as one remembers it: the table, and about where the balls lie.</summary>
internal sealed class BallPlaces
{
    private const int FewestBalls = 3;
    private const float Near = 8;

    private readonly string table;
    private readonly Vector2[] balls;

    public BallPlaces(string content, string level)
    {
        var layout = JsonNode.Parse(File.ReadAllText(Path.Combine(content, "levels", $"{level} Layout.json")))!;
        table = (string)layout["table"]!;
        balls = [.. layout["balls"]!.AsArray().Select(ball => new Vector2((float)ball!["at"]![0]!, (float)ball["at"]![1]!))];
    }

    /// <summary>Each ball of the one with fewer has one near its place in the other.</summary>
    public bool IsLike(BallPlaces other)
    {
        var (fewer, more) = balls.Length <= other.balls.Length ? (balls, other.balls) : (other.balls, balls);
        return table == other.table && fewer.Length >= FewestBalls && fewer.All(ball => more.Any(place => Vector2.Distance(ball, place) < Near));
    }
}
