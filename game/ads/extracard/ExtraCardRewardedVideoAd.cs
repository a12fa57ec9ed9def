namespace Rackmoor;

/// <summary>One more booster out of a box.</summary>
public sealed class ExtraCardRewardedVideoAd : RewardedVideoAd
{
    /// <summary>What the last video has brought.</summary>
    public OpenBoxAnimationSettings.Card CardSetting { get; private set; }

    /// <summary>The video may still be loading: it is wanted only when all cards are dealt.</summary>
    public bool IsMeetingRequirementsToShowCard() => Ads.BypassAdRequirements || IsMeetingPlayerRequirements();

    protected override void OnReward()
    {
        var drawn = DailyBonusRewardHandler.GetRandomConsumables(1);
        var box = new RewardBoxData(BoxRewardType.Random, TransactionsContextKeys.EXTRA_CARD);
        box.AddConsumables(drawn);
        Rewards = [.. drawn.Select(product => new RewardedVideoRewardData(product, 1))];
        box.AddToThePlayer();
        CardSetting = box.GenerateCards(false, false).FirstOrDefault();
        base.OnReward();
    }
}
