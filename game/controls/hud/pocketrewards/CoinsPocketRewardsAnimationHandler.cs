/*
 * Keeps the coin award as it stands when the reward starts, and on arrival creates a coin
 * increment at its own position to show it.
 */
using System.Numerics;

namespace Rackmoor;

/// <summary>Coins from a pocket: where they arrive, one reads how many they are.</summary>
public sealed class CoinsPocketRewardsAnimationHandler : BezierPocketRewardsAnimationHandler
{
    private long amount;

    public override void PlayRewardAnimation(Vector3 endPosition)
    {
        // Read before the base call, so the amount is set before any flight begins.
        amount = PocketRewardVariables.Instance.coinsAwardAmount.Value;
        base.PlayRewardAnimation(endPosition);
    }

    protected override void OnArrived()
    {
        base.OnArrived();
        var increment = PottedCoinIncrement.CreateBlueprint().Create();
        increment.Transform.Position = Transform.Position;
        increment.AnimateWithAmount(amount, useVerticalAnimation: true);
    }
}
