namespace Rackmoor;

/// <summary>
/// How prizes are paid. The wallet comes first and the record of it second: whatever ends the game in between, no prize is
/// lost.
/// </summary>
public sealed partial class StarRoadSystem
{
    /// <summary>Does nothing for a prize that is not due, or was fetched.</summary>
    public void CollectPrize(int prizeId)
    {
        var prize = GetPrize(prizeId);
        if (!IsDue(prize))
        {
            return;
        }

        if (prize.IsCue)
        {
            GiveCue(prize);
        }
        else
        {
            var visual = RewardService.Instance.GetRewardVisualDataForProductID(prize.qelProductId, prize.quantity, prize.qelBundleKey);
            Popup.Open<RewardCollectPopup>(StateIdentifier.StarRoadRewardState, popup => popup.ShowPopup(visual, () => GiveBundle(prize)));
        }
    }

    private bool IsDue(StarRoadPrize prize) => Prizes is not null && Prizes.Contains(prize) && IsCollectable(prize);

    private void GiveCue(StarRoadPrize prize)
    {
        var reward = new RewardData(TransactionsContextKeys.STAR_ROAD, prize.visualBlueprint);
        reward.AddProduct(prize.qelProductId, prize.qelBundleKey, prize.quantity);
        reward.SetAnimationSettings(new());
        reward.AddToPlayerAsBox(() => NoteCollected(prize));
    }

    private void GiveBundle(StarRoadPrize prize)
    {
        // The player may have clicked twice.
        if (IsDue(prize) && EconomyWrapper.AwardBundle(prize.qelBundleKey, TransactionsContextKeys.STAR_ROAD))
        {
            LivesService.Instance.StartInfiniteLives(EconomyWrapper.GetBundle(prize.qelBundleKey));
            NoteCollected(prize);
        }
    }

    private void NoteCollected(StarRoadPrize prize)
    {
        Record.SetStarRoadCollectedPrizeId(prize.id);
        FTUETrackers.CompleteOutdated();
        PlayerDataService.Instance.SaveIfDirty();
        shouldRefreshStarRoad.Value = true;
    }
}
