using System.Numerics;

namespace Rackmoor;

/// <summary>A reward that flies in a curve to where it is of use: help to the cue ball, coins to the middle of the table.</summary>
public class BezierPocketRewardsAnimationHandler : PocketRewardsAnimationHandler
{
    public float animationTime = 1;

    /// <summary>How far the curve bends at most.</summary>
    public float maximumOffset = 20;
    public AnimationCurve animationTween = AnimationCurve.EaseInOut(0, 0, 1, 1);

    private const float FullBendLength = 75;

    private Vector2 startPosition;
    private Vector2 startControlPoint;
    private Vector2 endControlPoint;
    private Vector2 endPosition;
    private float currentTime;
    private bool isFlying;

    public override void PlayRewardAnimation(Vector3 endPosition)
    {
        AudioEvents.PocketRewardWooshAudioEvent.Trigger();
        Animator.SetTrigger("MoveToItem");
        PocketRewardAnimationRunning.Value = true;
        startPosition = Transform.Position.AsVector2();
        this.endPosition = endPosition.AsVector2();
        SetControlPoints();
        currentTime = 0;
        isFlying = true;
    }

    protected override void OnUpdate()
    {
        if (!isFlying)
        {
            return;
        }

        currentTime = Math.Min(currentTime + Application.Time.DeltaTime, animationTime);
        var progress = currentTime / animationTime;
        Transform.Position = new(BezierHelper.GetPositionInBezier(startPosition, startControlPoint, endPosition, endControlPoint, animationTween.Evaluate(progress)), 0);
        if (progress >= 1)
        {
            isFlying = false;
            OnArrived();
            DestroyAfter(PocketRewardVisual.ArriveItem.Length);
        }
    }

    protected virtual void OnArrived()
    {
        AudioEvents.PocketRewardCollectAudioEvent.Trigger();
        Animator.SetTrigger("ArriveInItem");
    }

    /// <summary>The way bends to one side or the other by its direction, so that it keeps away from the table's edge.</summary>
    private void SetControlPoints()
    {
        var way = endPosition - startPosition;
        var direction = TargetPocketSystem.DirectionBetween(startPosition, endPosition);
        var angle = MathF.Atan2(way.Y, way.X) + MathF.PI;
        var bend = Math.Clamp(maximumOffset * way.Length() / FullBendLength, 0, maximumOffset);
        var side = new Vector2(-MathF.Sin(angle), MathF.Cos(angle)) * (float.RadiansToDegrees(angle) / 45 % 2 < 1 ? -bend : bend);
        startControlPoint = startPosition + direction * (way.Length() / 3) + side;
        endControlPoint = startPosition + direction * (way.Length() * 2 / 3) + side;
    }
}
