namespace Rackmoor;

/// <summary>For levels in which all balls count.</summary>
public sealed class PotGenericHUD : PotCountHUD
{
    protected override void OnStart()
    {
        base.OnStart();
        this.Follow(balls, CountBalls);
        CountBalls(balls.Values);
    }

    private void CountBalls(Ball[] now) => Total = now.Count(ball => ball.Type != BallType.Cue);
}
