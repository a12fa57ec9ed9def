namespace Rackmoor;

public sealed class RepositionCueBallButton(ConsumableProductCommand consumable) : ConsumableCommandButton(consumable)
{
    protected override bool IsUseful => base.IsUseful && !BoosterVariables.Instance.isMoveCueBallActive.Value;

    public override bool ShouldAnimate() => !Service.TargetPocket.HasConvenientPocket && !Service.IsGoingToWin;
}
