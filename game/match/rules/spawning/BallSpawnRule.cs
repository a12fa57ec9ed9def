namespace Rackmoor;

/// <summary>Lets balls enter that wait beside the table. Each says what it waits for; the rule says what is counted.</summary>
public abstract class BallSpawnRule : RuleBase
{
    private readonly List<BallSpawner> spawners = [];

    /// <summary>The match is being set up with these balls: some of them have to leave the table again.</summary>
    public void PrepareSpawns(List<Ball> balls)
    {
        spawners.Clear();
        spawners.AddRange(balls.Select(ball => ball.BallSpawner).OfType<BallSpawner>().Where(spawner => spawner.SpawnBall));
        spawners.ForEach(spawner => spawner.PrepareSpawn());
    }

    public virtual void SpawnBalls()
    {
        foreach (var spawner in spawners)
        {
            if (!spawner.HasSpawned && ShouldSpawnBall(spawner))
            {
                spawner.Spawn(TableVariables.Instance.currentTable.Value!);
            }
        }
    }

    protected abstract bool ShouldSpawnBall(BallSpawner spawner);
}
