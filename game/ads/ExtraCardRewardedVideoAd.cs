namespace Rackmoor;

/// <summary>One more booster out of a box. Only testers are offered one yet: their videos are over at once.</summary>
public sealed class ExtraCardRewardedVideoAd
{
    /// <summary>Gets whether the player has seen it to its end.</summary>
    public event Action<bool>? OnAdDismissed;

    /// <summary>Lets testers see it.</summary>
    public bool IsOpenToTesters { get; set; }

    /// <summary>Seconds in which the player can decide.</summary>
    public float TimeLimitToCollect => 60;

    /// <summary>What the last video has brought.</summary>
    public OpenBoxAnimationSettings.Card CardSetting { get; private set; }

    public bool IsMeetingRequirementsToShowCard() => IsOpenToTesters;

    public bool IsAdServiceReady() => true;

    /// <returns>False: there is none.</returns>
    public bool ShowAd()
    {
        var box = new RewardBoxData(BoxRewardType.Random, TransactionsContextKeys.EXTRA_CARD);
        box.AddConsumables(DailyBonusRewardHandler.GetRandomConsumables(1));
        box.AddToThePlayer();
        CardSetting = box.GenerateCards(false, false).FirstOrDefault();
        OnAdDismissed?.Invoke(box.HasPrizes);
        return true;
    }
}
