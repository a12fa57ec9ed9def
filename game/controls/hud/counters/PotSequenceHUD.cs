namespace Rackmoor;

/// <summary>For levels whose balls fall in an order. It shows the next three.</summary>
public sealed class PotSequenceHUD : PotHUD
{
    /// <summary>All balls of the order, also those potted already.</summary>
    public required IReadOnlyArrayVariable<Ball> currentBallSequence;

    private PotSequenceHUDAnimationsManager animationsManager = null!;
    private int previousBallsPottedLength;

    /// <summary>So many had been potted when the display began, and never were in it.</summary>
    private int pottedBefore;

    private IEnumerable<Ball> BallsToPot => currentBallSequence.Values.Except(pottedTargets.Values);

    public override void Restart()
    {
        pottedBefore = pottedTargets.Values.Length;
        animationsManager.TrySetBallsSequence([.. BallsToPot], cancelAnimation: true);
    }

    protected override void OnStart()
    {
        animationsManager = GetComponent<PotSequenceHUDAnimationsManager>()!;
        this.Follow(pottedTargets, OnPottedTarget);
        this.Follow(currentBallSequence, OnBallsSequenceChanged);
        OnBallsSequenceChanged(currentBallSequence.Values);
    }

    private void OnPottedTarget(Ball[] ballsPotted)
    {
        if (ballsPotted.Length > previousBallsPottedLength)
        {
            // Balls may share a place in the order: the one that fell leaves, and the others stay.
            animationsManager.ChangeOrder([.. ballsPotted.Skip(pottedBefore), .. BallsToPot]);
            animationsManager.PlayOrEnqueuePotAnimation(null);
        }

        previousBallsPottedLength = ballsPotted.Length;
    }

    private void OnBallsSequenceChanged(Ball[] ballsSequence)
    {
        if (animationsManager.TrySetBallsSequence(ballsSequence, cancelAnimation: false))
        {
            pottedBefore = 0;
        }
    }
}
