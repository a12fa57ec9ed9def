namespace Rackmoor;

/// <summary>Several animations that play together for a potted ball. When the last one is done, their object has served its purpose.</summary>
public sealed class PottedBallAnimationHandler : Animatable
{
    public required Animatable[] animations;
    public bool destroyAfterComplete = true;

    private int animationsRunningCounter;

    public override void Animate()
    {
        // One that is done at once must not end the others.
        animationsRunningCounter += animations.Length;
        foreach (var animation in animations)
        {
            animation.OnAnimationComplete += DecreaseCompletedCounter;
            animation.Animate();
        }
    }

    private void DecreaseCompletedCounter()
    {
        if (--animationsRunningCounter == 0 && destroyAfterComplete)
        {
            DispatchOnAnimationComplete();
            Node.Destroy();
        }
    }
}
