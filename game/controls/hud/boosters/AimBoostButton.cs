/*
 * Runs the button of the aim booster from the shared currentAimBoost variable, which tells whether
 * a boost is at work, and from the service's target pocket, which decides whether the button
 * should draw attention to itself.
 */
using System.Numerics;

namespace Rackmoor;

public sealed class AimBoostButton(ConsumableProductCommand consumable) : ConsumableCommandButton(consumable)
{
    /// <summary>From here on a pot is far.</summary>
    private const float MIN_DISTANCE_FROM_BALL_TO_POCKET = 100;

    /// <summary>
    /// A boost at work rules out another until the value is back at 0.
    /// </summary>
    protected override bool IsUseful => base.IsUseful && !IsAtWork;

    protected override bool IsAtWork => CueVariables.Instance.currentAimBoost.Value > 0;

    public override bool ShouldAnimate() =>
        Service.TargetPocket.HasConvenientPocket && IsPocketAndTargetBallDistanceOutsideOfRange() && !Service.IsGoingToWin;

    protected override void OnEnable()
    {
        base.OnEnable();
        this.FollowChanges(CueVariables.Instance.currentAimBoost, _ => ShowWhetherAtWork());
    }

    /// <summary>
    /// Without a pocket or a selected ball the answer is false, and a distance of exactly 100
    /// doesn't count as far.
    /// </summary>
    private static bool IsPocketAndTargetBallDistanceOutsideOfRange() =>
        Service.TargetPocket.GetTargetPocket() is { } pocket
        && Service.TargetPocket.CachedSelectedBall is { } ball
        && Vector2.Distance(ball.Position, pocket.PocketRepresentation.Position) > MIN_DISTANCE_FROM_BALL_TO_POCKET;
}
