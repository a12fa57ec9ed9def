namespace Rackmoor;

/// <summary>For levels in which all balls count.</summary>
public sealed class PotGenericHUD : PotHUD
{
    public required Label hudLabel;
    public required IReadOnlyArrayVariable<Ball> balls;

    private int totalBalls;

    protected override void OnStart()
    {
        pottedTargets.OnValuesChanged += PocketedBallsChanged;
        balls.OnValuesChanged += BallsChanged;
        BallsChanged(balls.Values);
    }

    protected override void OnDestroy()
    {
        pottedTargets.OnValuesChanged -= PocketedBallsChanged;
        balls.OnValuesChanged -= BallsChanged;
    }

    private void BallsChanged(Ball[] now)
    {
        totalBalls = now.Count(ball => ball.Type != BallType.Cue);
        UpdateLabel();
    }

    private void PocketedBallsChanged(Ball[] now) => UpdateLabel();

    private void UpdateLabel() => hudLabel.Text = $"{pottedTargets.Values.Length}/{totalBalls}";
}
