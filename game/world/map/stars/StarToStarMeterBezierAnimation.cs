namespace Rackmoor;

/// <summary>Follows a target that moves. It tells that it is there some time after its arrival, when what it trails has faded.</summary>
public sealed class StarToStarMeterBezierAnimation : BezierToTargetAnimation
{
    private const float TimeToFade = 2;

    public bool destroyAfterComplete = true;

    private Tween? callbackTween;

    protected override void UpdatePosition(float value)
    {
        if (targetTransform?.Value is { } target && target.Node.Exists())
        {
            MoveEnd(target.Position);
        }

        base.UpdatePosition(value);
    }

    protected override void OnBezierCompleted()
    {
        callbackTween?.Kill();
        callbackTween = Tween.After(TimeToFade, Finish).IgnoringTimeScale();
    }

    protected override void OnDestroy() => callbackTween?.Kill(complete: true);

    private void Finish()
    {
        callbackTween = null;
        DispatchOnAnimationComplete();
        if (destroyAfterComplete)
        {
            Node.Destroy();
        }
    }
}
