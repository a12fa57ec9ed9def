namespace Rackmoor;

/// <summary>No ball is late: all enter with the first turn.</summary>
public sealed class NoBallSpawnRule : BallSpawnRule
{
    protected override bool ShouldSpawnBall(BallSpawner spawner) => true;
}

/// <summary>A ball enters once so many balls that count are potted.</summary>
public sealed class BallSpawnSpawnAfterTarget : BallSpawnRule
{
    protected override bool ShouldSpawnBall(BallSpawner spawner) => TableVariables.Instance.pottedTargetBalls.Values.Length >= spawner.SpawnAt;
}

/// <summary>A ball enters with this turn.</summary>
public sealed class BallSpawnTurnRule : BallSpawnRule
{
    protected override bool ShouldSpawnBall(BallSpawner spawner) => TurnVariables.Instance.currentTurn.Value >= spawner.SpawnAt;
}

/// <summary>A ball enters once no more than so many are left on the table.</summary>
public sealed class BallSpawnRemaining : BallSpawnRule
{
    private int ballsLeft;

    public override void SpawnBalls()
    {
        // Counted before any of them enters: balls that wait for the same number come together.
        ballsLeft = TableVariables.Instance.currentBalls.Values.Count(ball => ball.Type != BallType.Cue && ball.IsInPlay());
        base.SpawnBalls();
    }

    protected override bool ShouldSpawnBall(BallSpawner spawner) => spawner.SpawnAt >= ballsLeft;
}
