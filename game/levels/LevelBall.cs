using System.Numerics;

namespace Rackmoor;

/// <summary>A ball of a level, as its file tells it.</summary>
public sealed class LevelBall
{
    /// <summary>The number on the ball, 1 to 15.</summary>
    public required int Number { get; init; }

    public required Vector2 At { get; init; }

    /// <summary>It is marked. Where marked balls are the goal, only they count.</summary>
    public bool IsTarget { get; init; }

    /// <summary>Its place where balls have to be potted in an order; balls may share one.</summary>
    public int? Sequence { get; init; }

    public bool UseBallSequence => Sequence is not null;

    /// <summary>It enters later: the level's rule for late balls tells what is counted.</summary>
    public int? SpawnAt { get; init; }

    public bool SpawnBall => SpawnAt is not null;

    /// <summary>The width of the square in which it drops when it enters later.</summary>
    public float SpawnRadius { get; init; }
}
