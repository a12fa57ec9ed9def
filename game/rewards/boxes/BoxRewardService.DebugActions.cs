namespace Rackmoor;

/// <summary>Lets developers see several boxes in a row.</summary>
public sealed partial class BoxRewardService
{
    /// <summary>The daily one comes last, and opens first.</summary>
    [DebuggableAction("Add 2 box rewards and Daily Bonus")]
    private void DebugAddTestRewards()
    {
        AddRewardToQueue(DailyBonusRewardHandler.GetReward());
        AddRewardToQueue(DailyBonusRewardHandler.GetReward());
        var daily = DailyBonusRewardHandler.GetReward();
        daily.SetConsecutiveRewardAnimationSettings(DailyBonusOperation.GetConsecutiveRewardSettings(1, skipIntro: false));
        daily.SetPriority(RewardData.BoxRewardOpeningPriority.High);
        AddRewardToQueue(daily);
    }
}
