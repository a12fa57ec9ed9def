/*
 * Offers the booster while the match is ongoing and the cue ball can't be moved yet, and follows
 * isMoveCueBallActive to keep the button's at-work look current.
 */
namespace Rackmoor;

public sealed class RepositionCueBallButton(ConsumableProductCommand consumable) : ConsumableCommandButton(consumable)
{
    protected override bool IsUseful => base.IsUseful && !IsAtWork;

    protected override bool IsAtWork => BoosterVariables.Instance.isMoveCueBallActive.Value;

    public override bool ShouldAnimate() => !Service.TargetPocket.HasConvenientPocket && !Service.IsGoingToWin;

    protected override void OnEnable()
    {
        base.OnEnable();
        this.FollowChanges(BoosterVariables.Instance.isMoveCueBallActive, _ => ShowWhetherAtWork());
    }
}
