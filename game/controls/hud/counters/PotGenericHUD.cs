namespace Rackmoor;

/// <summary>For levels in which all balls count.</summary>
public sealed class PotGenericHUD : PotHUD
{
    public required Label hudLabel;
    public required IReadOnlyArrayVariable<Ball> balls;

    private int totalBalls;

    protected override void OnStart()
    {
        this.Follow(pottedTargets, PocketedBallsChanged);
        this.Follow(balls, BallsChanged);
        BallsChanged(balls.Values);
    }

    private void BallsChanged(Ball[] now)
    {
        totalBalls = now.Count(ball => ball.Type != BallType.Cue);
        UpdateLabel();
    }

    private void PocketedBallsChanged(Ball[] now) => UpdateLabel();

    private void UpdateLabel() => hudLabel.Text = $"{pottedTargets.Values.Length}/{totalBalls}";
}
