using System.Numerics;

namespace Rackmoor;

/// <summary>What lies where when a level begins: a file of content/levels, beside the level's settings.</summary>
public sealed class LevelLayout : DataAsset
{
    /// <summary>The name of a file of content/tables. Levels may share one.</summary>
    public required string Table
    {
        get => GroupATable is not null && LevelService.Instance?.ShouldUseClassicTables() == true ? GroupATable : field;
        init;
    }

    /// <summary>The table for players who try the classic ones.</summary>
    public string? GroupATable { get; init; }

    public required Vector2 CueBall { get; init; }

    /// <summary>All but the cue ball.</summary>
    public required IReadOnlyList<LevelBall> Balls { get; init; }

    public int BallsAmount => Balls.Count + 1;

    /// <summary>Why the level can't be played on this table.</summary>
    public IReadOnlyList<string> FindFaults(TableModel table)
    {
        var placement = new BallPlacement(table, new(0));
        return
        [
            .. TableCheck.FindDoubles("ball", Balls.Select(ball => $"{ball.Number}")),
            .. Balls.Where(ball => ball.Number is < 1 or > 15).Select(ball => $"there is no ball {ball.Number}"),
            .. Balls.Select(ball => ball.At).Append(CueBall).Where(place => !placement.IsBallInBounds(place, 0)).Select(place => $"the ball at {place.X}, {place.Y} lies beyond the cushions"),
        ];
    }
}
