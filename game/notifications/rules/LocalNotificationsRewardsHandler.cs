using KVNotifications.LocalNotifications;

namespace Rackmoor;

/// <summary>Tells the player what he gets by waiting, and what he has not collected yet.</summary>
public sealed class LocalNotificationsRewardsHandler : LocalNotificationsLogicHandler
{
    public readonly NotificationsConfigEntityObserver dailyBonusNotificationConfig = new() { entityKey = "dailyBonus" };
    public readonly NotificationsConfigEntityObserver collectCoinsNotificationConfig = new() { entityKey = "collectCoins" };
    public readonly NotificationsConfigEntityObserver livesFullNotificationConfig = new() { entityKey = "livesFull" };
    public readonly NotificationsConfigEntityObserver progressiveRewardReady = new() { entityKey = "ladderReady" };
    public readonly NotificationsConfigEntityObserver progressiveRewardAboutToExpire = new() { entityKey = "ladderExpires" };

    private static DailyBonusOperation Gifts => StartUp.Instance.dailyBonus;

    private static bool WillComeGift => Gifts.IsEnabled && FTUETracker.FtueTutorialTracker.IsComplete;

    public override IEnumerable<Notification?> NotificationsToSchedule()
    {
        if (WillComeGift)
        {
            yield return dailyBonusNotificationConfig.NotificationFromConfig(Gifts.GetNextNotificationTimeInSeconds());
        }

        if (StarRoadSystem.Instance!.HasPrizeToCollect() || SagaMapService.Instance.HasWorldTourRewardsToCollect())
        {
            yield return collectCoinsNotificationConfig.NotificationFromConfig();
        }

        if (!LivesService.Instance.IsFull)
        {
            yield return livesFullNotificationConfig.NotificationFromConfig(LivesService.Instance.TimeForFullRefillSeconds);
        }

        var ladder = RewardedVideoAd.ProgressiveRewardRewardedVideo;
        var left = ladder.TimeLeftToReset.TotalSeconds;
        if (ladder.CurrentProgressionStep >= ladder.MaximumViews)
        {
            yield return progressiveRewardReady.NotificationFromConfig(left);
        }
        else if (ladder.HasBeganProgression && progressiveRewardAboutToExpire.NotificationFromConfig() is { } expires)
        {
            expires.SecondsDelay = (int)(left >= expires.SecondsDelay ? left - expires.SecondsDelay : left);
            yield return expires;
        }
    }
}
