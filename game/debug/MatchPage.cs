namespace Rackmoor;

/// <summary>The page for the table: what lies in its pockets, and which of them is the target.</summary>
internal static class MatchPage
{
    public static CommandNode Create() => new()
    {
        description = "Match",
        commands =
        [
            .. new[]
            {
                PocketRewardIds.ExtraShot, PocketRewardIds.MoveCueBall, PocketRewardIds.AimBoost, PocketRewardIds.PocketGoodies,
                PocketRewardIds.Coins5Entry, PocketRewardIds.Coins7_5Entry, PocketRewardIds.Coins10Entry,
            }.Select(id => new ShowPocketRewardsDebugCommand { name = id, awardId = id }),
            new RemovePocketRewardCommand { name = "Take the reward out of its pocket" },
            new ShowConvenientPocketsDebugCommand { name = "Show why this pocket is the target" },
        ],
    };
}
