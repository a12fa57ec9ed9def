namespace Rackmoor;

/// <summary>For levels whose balls fall in an order. It shows the next three.</summary>
public sealed class PotSequenceHUD : PotHUD
{
    /// <summary>All balls of the order, also those potted already.</summary>
    public required BallVariables currentBallSequence;

    private PotSequenceHUDAnimationsManager animationsManager = null!;
    private int previousBallsPottedLength;

    public override void Restart() => OnBallsSequenceChanged([.. currentBallSequence.Values.Skip(pottedTargets.Values.Length)], cancelAnimation: true);

    protected override void OnStart()
    {
        animationsManager = GetComponent<PotSequenceHUDAnimationsManager>()!;
        pottedTargets.OnValuesChanged += OnPottedTarget;
        currentBallSequence.OnValuesChanged += OnBallsSequenceChanged;
        OnBallsSequenceChanged(currentBallSequence.Values);
    }

    protected override void OnDestroy()
    {
        pottedTargets.OnValuesChanged -= OnPottedTarget;
        currentBallSequence.OnValuesChanged -= OnBallsSequenceChanged;
    }

    private void OnPottedTarget(Ball[] ballsPotted)
    {
        if (ballsPotted.Length > previousBallsPottedLength)
        {
            animationsManager.PlayOrEnqueuePotAnimation(null);
        }

        previousBallsPottedLength = ballsPotted.Length;
    }

    private void OnBallsSequenceChanged(Ball[] ballsSequence) => OnBallsSequenceChanged(ballsSequence, cancelAnimation: false);

    private void OnBallsSequenceChanged(Ball[] ballsSequence, bool cancelAnimation) =>
        animationsManager.TrySetBallsSequence(ballsSequence, cancelAnimation);
}
