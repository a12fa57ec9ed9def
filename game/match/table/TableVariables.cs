namespace Rackmoor;

/// <summary>The table of a match and the balls on it.</summary>
public sealed class TableVariables
{
    private static readonly PerGame<TableVariables> instance = new(() => Application.Assets.LoadAll(new TableVariables()));

    public static TableVariables Instance => instance.Value;

    public readonly TableVariable currentTable = new();
    public readonly PocketVariables currentPockets = new();
    public readonly BallVariable cueBall = new();
    public readonly TransformVariable cueBallTransform = new();

    /// <summary>Every ball of the match, wherever it is.</summary>
    public readonly BallVariables currentBalls = new();

    /// <summary>The balls that count in this turn.</summary>
    public readonly BallVariables currentTargetBalls = new();

    /// <summary>Balls that were potted and stayed so.</summary>
    public readonly BallVariables pottedBalls = new();
    public readonly BallVariables pottedTargetBalls = new();
    public readonly BallVariable lastPocketedBall = new();

    /// <summary>How many balls the player has to pot in all.</summary>
    public readonly MatchTotalTargetBalls matchTotalTargetBalls = new();
}
