using System.Numerics;

namespace Rackmoor;

/// <summary>A ball where a level begins.</summary>
public sealed record BallDesign(string Name, BallType Type, Vector2 Position)
{
    /// <summary>Finds what is wrong with the balls of a level, by name.</summary>
    public static IReadOnlyList<string> FindFaults(IReadOnlyList<BallDesign> balls, TableModel table)
    {
        var places = new BallMotions(balls.Count);
        for (var i = 0; i < balls.Count; i++)
        {
            var place = places[i];
            (place.Position, place.Phase) = (balls[i].Position, BallPhase.InPlay);
        }

        var placement = new BallPlacement(table, places);
        var cueBalls = balls.Count(ball => ball.Type == BallType.Cue);
        return
        [
            .. TableCheck.FindDoubles("ball", balls.Select(ball => ball.Name)),
            .. cueBalls == 1 ? Enumerable.Empty<string>() : [$"there are {cueBalls} cue balls, not one"],
            .. balls.Where((ball, i) => !placement.IsLegalSpot(i, ball.Position)).Select(ball => $"ball \"{ball.Name}\" is not free of cushions, pockets and other balls"),
        ];
    }
}
