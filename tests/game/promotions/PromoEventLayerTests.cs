/*
 * Records which promotion events the game publishes and compares them with what a test expects.
 * The constructor starts the game first and subscribes afterwards, so nothing from the start is in
 * the list. The tests then call the services that report matches, levels and the wallet, and read
 * the shortened names in the order heard.
 */
using Korvelin.PromoSystem;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Promotions;

/// <summary>What offers hear of the game.</summary>
public sealed class PromoEventLayerTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly List<string> heard = [];

    public PromoEventLayerTests()
    {
        new StoreCustomer(game).Start(game.OpenWhole);
        // Levels are counted from zero here and from one in event names: 11 is told as 12.
        PlayerDataService.Instance.PlayerData.Profile.SetCurrentLevelNumber(11);
        foreach (var name in PromoEventLayer.EventNames)
        {
            foreach (var variant in new[] { name, name.Replace("_EVENT", "_12_EVENT") })
            {
                // Cuts "ON_" and "_EVENT", so "ON_LEVEL_WON_12_EVENT" is kept as "LEVEL_WON_12".
                PromoEventDispatcher.Instance.AddSubscriber(variant, (known, _) => heard.Add(known[3..^6]), variant);
            }
        }
    }

    private static GameplayService Gameplay => GameplayService.Instance;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(MatchState.Won, 0, "LEVEL_WON LEVEL_WON_12")]
    [InlineData(MatchState.Quit, 0, "LEVEL_LOST LEVEL_LOST_12")]
    [InlineData(MatchState.LossOutOfTurns, 9999, "LEVEL_OUT_OF_SHOTS LEVEL_OUT_OF_SHOTS_12")]
    [InlineData(MatchState.LossOutOfTurns, 0, "LEVEL_OUT_OF_SHOTS LEVEL_OUT_OF_SHOTS_12 OUT_OF_SHOTS_NOT_ENOUGH_COINS_BUY_SHOTS")]
    [InlineData(MatchState.LossPopup, 0, "")]
    public void AMatchTellsHowItStands(MatchState state, int coins, string events)
    {
        // Credits the difference, which may be negative, so the purse holds exactly the wanted
        // number.
        TestWallet.Credit(ProductIds.Coins, coins - TestWallet.GetAmount(ProductIds.Coins));
        Gameplay.DispatchOnMatchStandsEvent(state);
        Assert.Equal(events, string.Join(' ', heard));
    }

    [Fact]
    public void OneMatchStartsAndEndsOnce()
    {
        // No match has begun yet, so this must tell nothing.
        Gameplay.DispatchOnMatchEndedEvent();
        Gameplay.DispatchOnLevelLoadedEvent();
        Gameplay.DispatchOnLevelLoadedEvent();
        PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(12);
        Gameplay.DispatchOnMatchEndedEvent();
        // Outside a match a newly unlocked level is not told; otherwise PLAYER_LEVEL_UP would be
        // heard twice.
        PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(13);
        Assert.Equal("LEVEL_STARTED LEVEL_STARTED_12 PLAYER_LEVEL_UP PLAYER_LEVEL_UP_12 LEVEL_FINISHED LEVEL_FINISHED_12", string.Join(' ', heard));
    }

    [Fact]
    public void TheTutorialEndsOnceHoweverOftenItWasBegun()
    {
        FTUETracker.FtueTutorialTracker.MarkIncomplete();
        // Had each level load added a listener of its own, the end would be heard three times.
        for (var i = 0; i < 3; i++)
        {
            Gameplay.DispatchOnLevelLoadedEvent();
            Gameplay.DispatchOnMatchEndedEvent();
        }

        heard.Clear();
        FTUETracker.FtueTutorialTracker.MarkComplete();
        Assert.Equal(["TUTORIAL_FINISHED"], heard);
    }

    [Theory]
    [InlineData(ProductIds.Undo, "NOT_ENOUGH_COINS_BUY_REDO")]
    [InlineData(ProductIds.ExtraShots, "NOT_ENOUGH_COINS_BUY_SHOTS")]
    [InlineData(ProductIds.Coins, "")]
    public void WhatIsTooDearIsTold(string product, string events)
    {
        // Setting the variable is what publishes the event. Coins have none.
        WalletVariables.Instance.unaffordableProduct.Value = product;
        Assert.Equal(events, string.Join(' ', heard));
    }
}
