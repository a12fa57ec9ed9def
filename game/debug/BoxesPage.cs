namespace Rackmoor;

/// <summary>The page for the boxes: each to open on the map, as often as needed, and what else brings them.</summary>
internal static class BoxesPage
{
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

    private static RewardData CreateLadderBox() => ProgressiveVideoRewardsRewardHandler.CreateBox();

    private static OpenBoxesCommand Open(string name, params Func<RewardData>[] boxes) => new() { name = name, boxes = boxes };

    private static RewardData CreateStarRoadBox() => StarRoadSystem.CreateBox(StarRoadSystem.Instance!.Prizes!.First(prize => prize.IsCue));
}
