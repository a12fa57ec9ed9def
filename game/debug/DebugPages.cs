namespace Rackmoor;

/// <summary>The pages of the debug menu that are always there. Live objects add their own.</summary>
public static class DebugPages
{
    public static CommandNode Create(params CommandNode[] more) => new()
    {
        description = "Debug",
        nodes =
        [
            new LoadLevelCommandNode
            {
                description = "Levels",
                command = level => new() { variable = LevelVariables.Instance.currentLevel, intendedValue = level },
            },
            new()
            {
                description = "Progress",
                commands =
                [
                    new ChangeMaximumLockedLevel { name = "Unlock up to this level" },
                    new ChangeMaximumLockedLevel { name = "Unlock up to the next level", offsetToCurrentLevel = 1 },
                    new ChangeMaximumLockedLevel { name = "Unlock all levels", offsetToCurrentLevel = 1000 },
                    new UnlockCurrentCityCommand { name = "Unlock the whole city" },
                    new UnlockCurrentTourCommand { name = "Unlock the whole tour" },
                    new IncreaseSessionCountByOne(),
                    new SetFailsCounterCommand { increaseAmount = 1 },
                    new SetFailsCounterCommand { increaseAmount = -2 },
                    new AddAccuracyValue { name = "Miss ten shots", amount = 10 },
                    new ResetAccuracyVariableValue { name = "Forget all shots" },
                    new PlayLastEditedLevelCommand { name = "Play the last level again", levelSettingsVariable = LevelVariables.Instance.currentLevel },
                    new CleanDataCommand { name = "Delete all saves and quit", cleanPersistentData = true },
                    new CleanDataCommand { name = "Delete saves and cache and quit", cleanCachedData = true, cleanPersistentData = true },
                ],
            },
            .. more,
            JourneyPage.Create(),
            MatchPage.Create(),
            BoxesPage.Create(),
            LessonsPage.Create(),
            PrivacyPage.Create(),
            new()
            {
                description = "Wallet",
                commands =
                [
                    .. new[] { 0, 100, 100000 }.Select(amount => new SetCoinsCommand { coins = WalletVariables.Instance.coins, amount = amount }),
                    .. new[] { ProductIds.Undo, ProductIds.Reposition, ProductIds.AimBoost, ProductIds.ExtraShots }
                        .Select(booster => new ChangeProductCommand { productId = booster, amount = 5 }),
                    new ClearConsumablesCommand(),
                    new DepleteConsumablesCommand { name = "Use up all undos", walletProducts = [BoosterVariables.Instance.undoDefinition.WalletVariable] },
                    new ChangeBoolCommand { name = "Place the white ball", variable = BoosterVariables.Instance.isMoveCueBallActive, intendedValue = true },
                    .. new[] { "starting_wallet", "buy_undo", "buy_life_refill", "coins_handful" }
                        .Select(transaction => new PerformTransactionCommand { name = $"Perform {transaction}", transactionId = transaction }),
                ],
            },
            new()
            {
                description = "Shop",
                commands = [new LoseShopLookCommand { name = "Lose the look of the city's shop" }],
            },
            new()
            {
                description = "Offers",
                commands = [new OfferCommand("Forget all, and their clock", () => PromoSystem.Instance.ForgetAll()), new LoseLayoutCommand { name = "Lose the next card" }],
                nodes = [new OffersCommandNode { description = "All offers" }, new PublishEventCommandNode { description = "Publish an event" }],
            },
            new() { description = "Videos", commands = [.. CoreAds.Platforms.Desktop.VideoTroubles.Instance.All] },
            new()
            {
                description = "Content",
                commands =
                [
                    new PrintContentLogCommand { name = "What has come" },
                    new ToggleContentUpdateCommand { name = "Simulate new content", contentUpdateCheckOperation = StartUp.Instance.contentUpdateCheck },
                    new CleanDataCommand { name = "Forget what was fetched and quit", cleanCachedData = true },
                ],
            },
            new SetUserABTestGroupRootCommandNode
            {
                description = "Tests",
                commands = [new PrintABTestGroups { name = "The player's groups" }, new ListUserABTestGroupsCommand { name = "Groups of the tests with the player" }],
            },
            new()
            {
                description = "Time",
                commands =
                [
                    new ShiftClockCommand { name = "An hour on", by = TimeSpan.FromHours(1) },
                    new ShiftClockCommand { name = "A day on", by = TimeSpan.FromDays(1) },
                    new ShiftClockCommand { name = "A year on", by = TimeSpan.FromDays(365) },
                    new ShiftClockCommand { name = "An hour back", by = TimeSpan.FromHours(-1) },
                    new ShiftClockCommand { name = "A day back", by = TimeSpan.FromDays(-1) },
                    new ShiftClockCommand { name = "A year back", by = TimeSpan.FromDays(-365) },
                    new ShiftClockCommand { name = "Back to the real time" },
                ],
            },
        ],
    };
}
