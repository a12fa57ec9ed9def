/*
 * Ties each reward id to a handler with its visual, and switches to the commands that give the
 * reward. A handler's Award only raises a BoolVariable; for coins and the extra shot, the
 * ConditionalCommand built here on that same variable does the giving. Handler and command meet
 * nowhere else, so both must name the same variable.
 */
namespace Rackmoor;

/// <summary>The rewards that pockets hold: how each looks there, and what it gives.</summary>
public static class PocketRewardKinds
{
    /// <summary>
    /// Looked up at each use, as the instance is kept per game.
    /// </summary>
    private static PocketRewardVariables Rewards => PocketRewardVariables.Instance;

    public static PocketRewardHandlerBase[] CreateHandlers() =>
    [
        new PocketRewardConsumableHandler(
            PocketRewardIds.ExtraShot,
            Rewards.awardPocketRewardsPlus1Shot,
            PocketRewardVisual.CreateBlueprint(PocketRewardIds.ExtraShot, Icons.ExtraShots, () => new ExtraShotPocketRewardsAnimationHandler())),
        new PocketRewardConsumableHandler(PocketRewardIds.MoveCueBall, Rewards.awardPocketRewardsMoveCueBall, CreateFlying(PocketRewardIds.MoveCueBall, Icons.MoveBall)),
        new PocketRewardConsumableHandler(PocketRewardIds.AimBoost, Rewards.awardPocketRewardsAimBoost, CreateFlying(PocketRewardIds.AimBoost, Icons.AimBoost)),
        new PocketRewardConsumableHandler(PocketRewardIds.PocketGoodies, Rewards.awardPocketGoodies, CreateFlying(PocketRewardIds.PocketGoodies, Icons.Gift)),
        CreateCoins(PocketRewardIds.Coins5Entry, 5),
        CreateCoins(PocketRewardIds.Coins7_5Entry, 7.5f),
        CreateCoins(PocketRewardIds.Coins10Entry, 10),
    ];

    /// <summary>Help for the turn that starts.</summary>
    public static List<ConditionalCommand> CreateTurnStartCommands() =>
    [
        new(Rewards.awardPocketRewardsPlus1Shot, new GivePocketRewardPlus1ShotCommand(Rewards.wonExtraShotDefinition, new Plus1ShotCommand())),
        Boosters.Instance.givenReposition,
        Boosters.Instance.givenAimBoost,
    ];

    /// <summary>Rewards that are given as soon as the shot is over.</summary>
    public static List<ConditionalCommand> CreateTurnEndCommands() => [new(Rewards.awardPocketRewardsCoins, new GiveAwardCoinsCommand())];

    /// <summary>
    /// All coin kinds share one switch and one amount, so a single command pays them. Award cuts
    /// off fractions: a cost of 25 times 7.5 gives 187. A second Award before the payout replaces
    /// the amount and does not add to it.
    /// </summary>
    private static PocketRewardEntryFeeHandler CreateCoins(string awardId, float multiplier) =>
        new(awardId, multiplier, Rewards.awardPocketRewardsCoins, Rewards.coinsAwardAmount, PocketRewardVisual.CreateBlueprint(awardId, Icons.Coin, () => new CoinsPocketRewardsAnimationHandler()));

    /// <summary>
    /// Passes a function, not a finished handler, so that each call of it makes a new one.
    /// </summary>
    private static Blueprint CreateFlying(string awardId, Picture icon) =>
        PocketRewardVisual.CreateBlueprint(awardId, icon, () => new BezierPocketRewardsAnimationHandler());
}
