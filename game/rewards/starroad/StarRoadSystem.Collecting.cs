/*
 * Pays a prize of the star road by one of two ways and marks it as fetched. A cue is paid at once
 * as a box, while anything else is shown in a popup first and paid when that calls back. Both ways
 * end in NoteCollected, which runs together with the payment, so that the record and the goods are
 * saved as one.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>How prizes are paid: each once, whatever ends the game.</summary>
public sealed partial class StarRoadSystem
{
    /// <summary>Cues come out of it.</summary>
    private const string CueBox = "box_star_road_cue";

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
            CreateBox(prize).AddToPlayerAsBox(() => NoteCollected(prize));
        }
        else
        {
            var visual = RewardService.Instance.GetRewardVisualDataForProductID(prize.qelProductId, prize.quantity, prize.qelBundleKey);
            // The prize stays due until the callback runs, so GiveBundle has to check it again.
            Popup.Open<RewardCollectPopup>(StateIdentifier.StarRoadRewardState, popup => popup.ShowPopup(visual, () => GiveBundle(prize)));
        }
    }

    /// <summary>The box out of which a cue comes.</summary>
    public static RewardData CreateBox(StarRoadPrize prize)
    {
        var box = RewardService.Instance.productVisuals.GetVisualForProductByID(CueBox)!;
        var reward = new RewardData(TransactionsContextKeys.STAR_ROAD, CueBox) { StackCards = true };
        reward.AddProduct(prize.qelProductId, prize.qelBundleKey, prize.quantity);
        reward.SetAnimationSettings(new() { fadeoutOnComplete = true, showRibbon = true, ribbonTitle = new LocalizedKey(box.LocalizationKey).Localize(), boxSprite = box.Sprite });
        return reward;
    }

    /// <summary>
    /// GetPrize returns an empty prize for an unknown id, and that one needs 0 stars, so
    /// IsCollectable alone could let it pass; Contains stops it.
    /// </summary>
    private bool IsDue(StarRoadPrize prize) => Prizes is not null && Prizes.Contains(prize) && IsCollectable(prize);

    private void GiveBundle(StarRoadPrize prize) => PlayerDataService.Instance.SaveTogether(() =>
    {
        // The player may have clicked twice.
        if (!IsDue(prize))
        {
            return;
        }

        var reward = new RewardData(TransactionsContextKeys.STAR_ROAD);
        reward.AddBundle(prize.qelBundleKey);
        reward.AddToThePlayer();
        // Paying takes out of the reward what couldn't be given. If nothing is left, the prize
        // isn't marked and can be fetched later.
        if (reward.HasPrizes)
        {
            NoteCollected(prize);
        }
    });

    private void NoteCollected(StarRoadPrize prize)
    {
        Record.SetStarRoadCollectedPrizeId(prize.id);
        FTUETrackers.CompleteOutdated();
        shouldRefreshStarRoad.Value = true;
    }
}
