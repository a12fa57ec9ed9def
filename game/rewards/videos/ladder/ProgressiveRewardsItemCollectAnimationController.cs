namespace Rackmoor;

/// <summary>Lets coins fly from a stair to the player's counter.</summary>
public sealed class ProgressiveRewardsItemCollectAnimationController : SceneComponent
{
    private const float BurstTime = 2;

    private readonly ItemsMoveWithEmphasisAnimation coinItemMoveAnimation = FlyingRewards.Create(Icons.Coin, new(0, 130));
    private readonly Blueprint explosionVFXBlueprint = new("Burst", FlyingRewards.ComposeBurst);

    public SceneNode Compose() => new("Coins", Place.Fill()) { this, coinItemMoveAnimation };

    /// <param name="count">Coins that fly, whatever they are worth.</param>
    /// <param name="start">Where they begin.</param>
    /// <param name="onFinished">All are there.</param>
    /// <param name="onItemArrival">Runs for each.</param>
    public void ClaimCoinPrizeAnimation(int count, RectTransform start, Action? onFinished, Action? onItemArrival)
    {
        var isFirst = true;
        coinItemMoveAnimation.startPosition = start;
        coinItemMoveAnimation.StartAnimation(count, onFinished, onItemArrival: () =>
        {
            AudioEvents.Coins.Trigger(1);
            onItemArrival?.Invoke();
            if (isFirst)
            {
                isFirst = false;
                SpawnExplosion();
            }
        });
    }

    protected override void OnStart() => coinItemMoveAnimation.endPosition = UIMark.Find(UITag.WalletCoinIcon) as RectTransform;

    private void SpawnExplosion()
    {
        var burst = explosionVFXBlueprint.Create(coinItemMoveAnimation.endPosition!.Node);
        Tween.After(BurstTime, burst.Destroy).LinkedTo(burst);
    }
}
