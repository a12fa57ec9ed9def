using Korvelin.Localization;
using Korvelin.PromoSystem;
using Rackmoor;

namespace Tests.Game.Promotions;

public sealed class OfferContentTests
{
    private static PromoSystem System => PromoSystem.Instance;

    /// <summary>Every offer that ships is there, and whatever its cards ask for, too.</summary>
    [Trait("Checks", "Content")]
    [Fact]
    public void EachOfferFillsItsCards()
    {
        using var game = new HeadlessGame();
        new StoreCustomer(game).Start(game.OpenWhole);
        Assert.Equal(Directory.GetFiles(Path.Combine(DamagedContent.Shipped, "promotions"), "*", SearchOption.AllDirectories).Length - 1, System.Offers.Count);
        foreach (var (config, display) in System.Offers.SelectMany(offer => offer.Config.DisplayConfigs.Value, (offer, display) => (offer.Config, display)))
        {
            PromoManager.DeliveryDelegate.LoadLayoutForOffer(config.CampaignId, config.OfferId, display.AssetPath, display.Type, (card, _, _) =>
            {
                var shown = card!.Create(new SceneNode("Canvas", Place.Fill()) { new Canvas() }.Enter());
                shown.GetComponent<Popup>()?.ShowAs(StateIdentifier.MainMenuPromoPopupState);
                var sets = shown.GetComponent<PromoSetComponent>()!;
                var filling = game.Call(() => sets.ProcessPromoSet(display.setsData));
                game.StepUntil(() => filling.IsCompleted);
                Assert.True(filling.Result, $"{config.OfferName} asks its card {display.AssetPath} for something that isn't there.");
                Assert.DoesNotContain(shown.GetComponentsInChildren<Label>(), label => label.Text.StartsWith('['));
                Assert.All(display.setsData, set =>
                {
                    Assert.Contains(set.Key, sets.PromoSetDictionary.Keys);
                    Assert.All(sets.PromoSetDictionary[set.Key].Where(part => part.Target is LocalizedTextComponent), _ => Assert.NotEqual(set.Value, LocalizationService.GetLocalizedText((string)set.Value!)));
                });
                shown.DestroyNow();
            });
        }
    }

    [Trait("Checks", "Content")]
    [Fact]
    public void NoOfferHasASlip()
    {
        using var game = new HeadlessGame();
        new StoreCustomer(game).Start(game.OpenWhole);
        Assert.Empty(OfferSlips.Find([.. System.Offers.Select(offer => offer.Config)]));
        Assert.All(WorldLayoutService.Instance.WorldLayoutData!.Tours.SelectMany(tour => tour.Cities), city => Assert.NotNull(city.ShopItems));
    }

    [Theory]
    [InlineData("""{ "badgeEnd": { "after": "30m" } }""", "a: a span is under an hour")]
    [InlineData("""{ "startDate": "2026-05-02 00:00", "endDate": "2026-05-01 00:00" }""", "a: it ends before it starts")]
    [InlineData("""{ "resume": { "events": ["ON_LEVEL_WON_EVENT"] } }""", "a: nothing interrupts what is to resume")]
    [InlineData("""{ "start": { "events": ["ON_LEVEL_WON_7_EVENT", "ON_LEVEL_VON_EVENT"] } }""", "a: nobody publishes ON_LEVEL_VON_EVENT")]
    [InlineData("""{ "start": { "events": ["X"], "publishes": ["Y"] }, "kill": { "events": ["Y"], "publishes": ["X"] } }""", "X leads to itself|Y leads to itself")]
    [InlineData("""{ "badgeEnd": { "after": "1d" }, "actionConfigs": [{ "actionId": "buy", "methodName": "Purchase", "actionLimit": 1 }] }""", "a: it comes again, and then buy can't be pressed")]
    [InlineData("""{ "displayConfigs": [{ "type": "ShopDeals", "assetPath": "DealCard" }] }""", "a and b: one place, one badgePriority")]
    public void SlipsAreNamed(string file, string slips)
    {
        using var stage = new OfferStage();
        var (one, other) = (OfferStage.Read<OfferConfig>(file), OfferStage.Read<OfferConfig>("""{ "displayConfigs": [{ "type": "ShopDeals", "assetPath": "DealCard" }] }"""));
        (one.name, other.name) = ("a", "b");
        Assert.Equal(slips.Split('|'), OfferSlips.Find([one, other]));
    }

    [Theory]
    [InlineData("shop/22_coins_stack", "\"assetPath\": \"ShopCoinsCard\"", "\"assetPath\": \"NoCard\"", "22_coins_stack: there is no card NoCard")]
    [InlineData("shop/22_coins_stack", "\"picture\": \"coins_stack\"", "\"picture\": \"nothing\"", "22_coins_stack: there is no picture nothing")]
    [InlineData("shop/22_coins_stack", "\"parameter\": \"coins_stack\"", "\"parameter\": \"free_coins\"", "22_coins_stack: free_coins has no price")]
    [InlineData("shop/22_coins_stack", "\"parameter\": \"coins_stack\"", "\"parameter\": \"enter_level\"", "22_coins_stack: enter_level has no name")]
    [InlineData("shop/22_coins_stack", "\"type\": \"ShopCoins\"", "\"type\": \"Nowhere\"", "there is no display type Nowhere")]
    [InlineData("shop/22_coins_stack", "{", "", "22_coins_stack.json")]
    [InlineData("deals/starter_1", "\"ask\": \"MaxUnlockedLevel\"", "\"ask\": \"Password\"", "nobody answers \"Password\"")]
    [InlineData("deals/starter_1", "\"min\": 9, \"max\": 15", "\"is\": true", "a condition doesn't fit the answer to \"MaxUnlockedLevel\"")]
    [InlineData("deals/starter_1", "\"after\": \"3d\"", "\"after\": \"3 days\"", "3 days is no span of time")]
    [InlineData("deals/starter_1", "\"events\"", "\"event\"", "a trigger has one of these")]
    [InlineData("deals/winter_2026", "2027-01-03 00:00", "2027-02-30 00:00", "2027-02-30 00:00 is no date")]
    public void OnlyADamagedOfferIsMissingAndTheLogNamesIt(string file, string text, string with, string fault)
    {
        var (log, offers) = Start(content => content.Replace($"promotions/{file}.json", text, with));
        Assert.Contains(log, entry => entry.Contains(fault, StringComparison.Ordinal));
        Assert.DoesNotContain(Path.GetFileName(file), offers);
        Assert.Contains("23_coins_pile", offers);
    }

    /// <summary>The game starts all the same.</summary>
    [Theory]
    [InlineData("\"campaignId\": \"deals\"", "\"campaignId\": \"steals\"", 28)]
    [InlineData("\"campaignId\": \"deals\"", "\"campaignId\": \"deals\", \"expireDate\": \"2025-01-01 00:00\"", 28)]
    [InlineData("{", "", 0)]
    public void ACampaignThatIsNotThereCostsNoOther(string text, string with, int count) =>
        Assert.Equal(count, Start(content => content.Replace("promotions/CampaignsInfo.json", text, with)).Offers.Length);

    /// <summary>As it comes to a running game. The dates of a deal that the player has stay as they were.</summary>
    [Fact]
    public void NewContentBringsNewDealsAndChangesOldOnes()
    {
        using var content = new DamagedContent();
        using var game = new HeadlessGame(content: content.Folder);
        new StoreCustomer(game).Start(game.OpenWhole);
        Win(opens: 9);
        content.Replace("promotions/deals/starter_1.json", "\"after\": \"3d\"", "\"after\": \"9d\"");
        content.Replace("promotions/deals/city_paris.json", "\"min\": 16", "\"min\": 9");
        content.Add("promotions/deals/extra.json", """{ "displayConfigs": [{ "type": "ShopDeals", "assetPath": "DealCard" }] }""");
        Application.Content.LookAgain();
        var loading = StartUp.Instance.Load();
        game.StepUntil(() => loading.IsCompleted);
        Assert.Equal("city_london extra starter_1", Deals());

        Win(opens: 10);
        Assert.Equal("city_london city_paris extra starter_1", Deals());
        Application.Clock.Shift += TimeSpan.FromHours(73);
        game.Step(2);
        Assert.Equal("extra", Deals());

        static string Deals() => string.Join(' ', System.ActiveOffers.Where(offer => offer.Config.CampaignId == "deals").Select(offer => offer.Config.OfferName).Order());

        static void Win(int opens)
        {
            PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(opens - 1);
            GameplayService.Instance.DispatchOnMatchStandsEvent(MatchState.Won);
        }
    }

    private static (List<string> Log, string[] Offers) Start(Action<DamagedContent> damage)
    {
        using var content = new DamagedContent();
        damage(content);
        var log = new List<string>();
        using var game = new HeadlessGame(content: content.Folder);
        Application.Log.Written += entry => log.Add(entry.ToString());
        new StoreCustomer(game).Start(game.OpenWhole);
        return (log, [.. System.Offers.Select(offer => offer.Config.OfferName)]);
    }
}
