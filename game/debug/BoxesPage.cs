using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The page for the boxes: each to open on the map, as often as needed, and what else brings them.</summary>
internal static class BoxesPage
{
    private const string LadderBox = "box_progressive_video_rewards";

    public static CommandNode Create() => new()
    {
        description = "Boxes",
        commands =
        [
            .. new[] { 5, 15, 25, 35 }.Select(level => Open($"Open the box of level {level}", () => MidCityRewardManager.CreateBox(level))),
            Open("Open one with a cue of the star road", CreateStarRoadBox),
            Open("Open one of the video ladder", CreateLadderBox),
            Open("Open a small daily one", () => DailyBonusRewardHandler.GetReward("small")),
            Open("Open a big daily one", () => DailyBonusRewardHandler.GetReward("big")),
            Open("Open two", CreateLadderBox, () => MidCityRewardManager.CreateBox(5)),
            new OpenBoxesCommand { name = "Open one, and another that comes while it closes", boxes = [CreateLadderBox], later = CreateLadderBox },
            .. new[] { 4, 14, 24, 34 }.Select(level => new WatchSequenceCommand { name = $"Win level {level}, with a box behind it", level = _ => level - 1, isNewest = true }),
            new EnterState(StateIdentifier.ProgressiveVideoRewardsPopupState) { name = "Show the video ladder" },
        ],
    };

    private static OpenBoxesCommand Open(string name, params Func<RewardData>[] boxes) => new() { name = name, boxes = boxes };

    private static RewardData CreateStarRoadBox() => StarRoadSystem.CreateBox(StarRoadSystem.Instance!.Prizes!.First(prize => prize.IsCue));

    private static RewardData CreateLadderBox()
    {
        var reward = new RewardData(TransactionsContextKeys.PROGRESSIVE_REWARDS, LadderBox);
        MysteryBoxesService.Instance.TryGetMysteryBoxRewardDataByBoxID(LadderBox, reward);
        reward.OpenBoxAnimationSettings!.SetTitleAndSubtitle(LocalizationKeys.MYSTERY_BOX_TITLE.Localize(), LocalizationKeys.MYSTERY_BOX_SUBTITLE.Localize());
        return reward;
    }
}
