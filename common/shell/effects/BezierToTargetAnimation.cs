using System.Numerics;

namespace Rackmoor;

/// <summary>Flies in a curve to where something else is.</summary>
public class BezierToTargetAnimation : Animatable
{
    public float animationTime = 1;
    public float animationDelay;

    /// <summary>How far the curve bends at most.</summary>
    public float maximumOffset = 20;
    public AnimationCurve animationTween = AnimationCurve.EaseInOut(0, 0, 1, 1);
    public TransformVariable? targetTransform;

    private Vector3 startPosition;
    private Vector3 endPosition;
    private BezierHelper.BezierControlPoints controlPoints;
    private Tween<float>? movingTween;

    public override void Animate()
    {
        if (targetTransform?.Value is { } target)
        {
            Animate(target.Position);
        }
    }

    public void Animate(Vector3 targetPosition)
    {
        MoveEnd(targetPosition);
        Finish();
        var way = 0f;
        movingTween = Tween.To(() => way, value => UpdatePosition(way = value), 1, animationTime)
            .WithEase(animationTween).WithDelay(animationDelay).WithTarget(this).LinkedTo(this).Then(OnBezierCompleted);
    }

    /// <summary>Bends the rest of the way to where the target is now.</summary>
    protected void MoveEnd(Vector3 targetPosition)
    {
        endPosition = targetPosition with { Z = startPosition.Z };
        controlPoints = BezierHelper.GetControlPointsPositions(startPosition, endPosition, maximumOffset);
    }

    protected virtual void UpdatePosition(float value) =>
        Transform.Position = controlPoints.GetPosition(startPosition, endPosition, value);

    protected virtual void OnBezierCompleted() => DispatchOnAnimationComplete();

    protected override void OnEnable() => startPosition = Transform.Position;

    protected override void OnDisable() => Finish();

    /// <summary>Whoever waits for a flight that is cut short still hears of its end.</summary>
    private void Finish()
    {
        if (movingTween.IsValid())
        {
            movingTween.Kill(complete: true);
        }
    }
}
