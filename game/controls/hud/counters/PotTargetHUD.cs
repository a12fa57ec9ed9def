namespace Rackmoor;

/// <summary>For levels in which only marked balls count.</summary>
public sealed class PotTargetHUD : PotCountHUD
{
    protected override void OnStart()
    {
        base.OnStart();
        var objectBalls = balls.Values.Where(ball => ball.Exists() && ball.Type != BallType.Cue).ToArray();
        var marked = objectBalls.Count(ball => ball.GetComponent<BallTargetter>() is { IsTarget: true });

        // Without marks all balls count.
        Total = marked > 0 ? marked : objectBalls.Length;
    }
}
