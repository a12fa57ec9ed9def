namespace Rackmoor;

/// <summary>For levels in which only marked balls count. It shows one of them.</summary>
public sealed class PotTargetHUD : PotHUD
{
    public required Label hudLabel;
    public required IReadOnlyArrayVariable<Ball> balls;
    public required HUDBall targetBall;

    private int totalTargets;

    protected override void OnStart()
    {
        this.Follow(pottedTargets, UpdateLabel);
        this.Follow(balls, UpdateLabel);
        CountTargets();
        UpdateLabel(balls.Values);
    }

    private void CountTargets()
    {
        var objectBalls = balls.Values.Where(ball => ball.Exists() && ball.Type != BallType.Cue).ToArray();
        var targets = objectBalls.Where(ball => ball.GetComponent<BallTargetter>() is { IsTarget: true }).ToArray();

        // Without marks all balls count.
        targets = targets.Length > 0 ? targets : objectBalls;
        totalTargets = targets.Length;
        targetBall.Setup(targets.FirstOrDefault()?.BallIndirectReference?.Ref);
    }

    private void UpdateLabel(Ball[] now) => hudLabel.Text = $"{pottedTargets.Values.Length}/{totalTargets}";
}
