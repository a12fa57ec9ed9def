namespace Rackmoor;

/// <summary>For levels in which only marked balls count. It shows one of them.</summary>
public sealed class PotTargetHUD : PotCountHUD
{
    public required HUDBall targetBall;

    protected override void OnStart()
    {
        base.OnStart();
        CountTargets();
    }

    private void CountTargets()
    {
        var objectBalls = balls.Values.Where(ball => ball.Exists() && ball.Type != BallType.Cue).ToArray();
        var targets = objectBalls.Where(ball => ball.GetComponent<BallTargetter>() is { IsTarget: true }).ToArray();

        // Without marks all balls count.
        targets = targets.Length > 0 ? targets : objectBalls;
        Total = targets.Length;
        targetBall.Setup(targets.FirstOrDefault()?.BallIndirectReference?.Ref);
    }
}
