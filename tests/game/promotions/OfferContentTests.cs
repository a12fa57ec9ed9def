/*
 * Checks the offers that ship and how the game copes with damaged or changed ones. The content
 * tests gather faults from the log, the filled cards and OfferSlips, and report them together,
 * with AddFile turning an offer's name into its path. Other tests give OfferSlips small made-up
 * offers, or use Start to run the game on a copy of the content with one text replaced. The last
 * test changes content under a running game and loads it again.
 */
using Korvelin.Localization;
using Korvelin.PromoSystem;
using Rackmoor;

namespace Tests.Game.Promotions;

/// <summary>
/// There is no shared game here, unlike in the neighbouring test classes. The tests need different
/// content, so each sets up its own and disposes of it.
/// </summary>
public sealed class OfferContentTests
{
    /// <summary>
    /// In expressions inside this class, System means this property and not the namespace.
    /// </summary>
    private static PromoSystem System => PromoSystem.Instance;

    /// <summary>
    /// More than one slash means a file in a campaign's folder: promotions/deals/starter_1.json is
    /// listed, promotions/CampaignsInfo.json isn't.
    /// </summary>
    private static string[] Files => [.. Application.Content.List("promotions").Where(file => file.Count(sign => sign == '/') > 1)];

    /// <summary>Every offer that ships is there, and whatever its cards ask for, too.</summary>
    [Trait("Checks", "Content")]
    [Fact]
    public void EachOfferFillsItsCards()
    {
        using var game = new HeadlessGame();
        var (log, faults) = (new List<string>(), new List<string>());
        // Attached before the start, because the offers are read during it and their faults are
        // logged then.
        Application.Log.Written += entry => log.Add(entry.Text);
        new StoreCustomer(game).Start(game.OpenWhole);
        // The name of a file without its extension has to equal the name of its offer. What
        // remains are files that yielded no offer.
        foreach (var file in Files.ExceptBy(System.Offers.Select(offer => offer.Config.OfferName), Path.GetFileNameWithoutExtension))
        {
            // A log line counts if it contains the path or begins with the offer's name and a
            // colon. If there is none, the file was probably never read, and the message points to
            // the list of campaigns instead.
            var told = log.Where(line => line.Contains(file, StringComparison.Ordinal) || line.StartsWith(Path.GetFileNameWithoutExtension(file) + ":", StringComparison.Ordinal)).Select(AddFile).ToArray();
            faults.AddRange(told.Length > 0 ? told : [$"{file} is not among the offers: is its campaign in promotions/CampaignsInfo.json?"]);
        }

        // One round for each pair of offer and display, since an offer may have a different card
        // in each place.
        foreach (var (config, display) in System.Offers.SelectMany(offer => offer.Config.DisplayConfigs.Value, (offer, display) => (offer.Config, display)))
        {
            PromoManager.DeliveryDelegate.LoadLayoutForOffer(config.CampaignId, config.OfferId, display.AssetPath, display.Type, (card, _, _) =>
            {
                var shown = card!.Create(new SceneNode("Canvas", Place.Fill()) { new Canvas() }.Enter());
                // Only some cards are popups, and those are shown under a popup's state before
                // they are filled.
                shown.GetComponent<Popup>()?.ShowAs(StateIdentifier.MainMenuPromoPopupState);
                var sets = shown.GetComponent<PromoSetComponent>()!;
                var filling = game.Call(() => sets.ProcessPromoSet(display.setsData));
                game.StepUntil(() => filling.IsCompleted);
                // Three faults are sought: a key that the card doesn't know, a text that comes
                // back from the localization unchanged, and a label that begins with a bracket, as
                // the placeholder [NoPrice] does.
                var found = display.setsData.Where(set => !sets.PromoSetDictionary.ContainsKey(set.Key)).Select(set => $"has no place for \"{set.Key}\"")
                    .Concat(display.setsData
                        .Where(set => sets.PromoSetDictionary.GetValueOrDefault(set.Key, []).Any(part => part.Target is LocalizedTextComponent) && LocalizationService.GetLocalizedText((string)set.Value!).Equals(set.Value))
                        .Select(set => $"finds no text {set.Value} for its \"{set.Key}\""))
                    .Concat(shown.GetComponentsInChildren<Label>().Where(label => label.Text.StartsWith('[')).Select(label => $"shows {label.Text}"))
                    .Distinct().ToList();
                // The plain failure is reported only if nothing more exact was found, so one cause
                // doesn't appear twice.
                if (found.Count == 0 && !filling.Result)
                {
                    found.Add("asks for something that isn't there");
                }

                // The offer's name goes first because AddFile looks for it there: "starter_1: its
                // card" becomes "promotions/deals/starter_1.json: its card", with a full stop at
                // the end.
                faults.AddRange(found.Select(fault => AddFile($"{config.OfferName}: its card {display.AssetPath} {fault}")));
                // Removed before the next card is built, so that the cards don't pile up in the
                // scene.
                shown.DestroyNow();
            });
        }

        // Faults are collected up to here so that one run names them all, and not just the first.
        Faults.ExpectNone(faults);
    }

    [Trait("Checks", "Content")]
    [Fact]
    public void NoOfferHasASlip()
    {
        using var game = new HeadlessGame();
        new StoreCustomer(game).Start(game.OpenWhole);
        Faults.ExpectNone(OfferSlips.Find([.. System.Offers.Select(offer => offer.Config)]).Select(AddFile));
        Faults.ExpectNone(WorldLayoutService.Instance.WorldLayoutData!.Tours.SelectMany(tour => tour.Cities)
            .Where(city => !Application.Content.Exists($"shops/themes/{city.ShopItems}.json"))
            .Select(city => $"world.json: {city.NameToLocalize} needs a shop, and there is no shops/themes/{city.ShopItems}.json."));
    }

    /// <summary>
    /// A row is the JSON of offer a and the slips expected, separated by "|". The circle of X and Y
    /// needs two, as each event leads back to itself. The last row collides with offer b, which has
    /// the same place and gives no priority either.
    /// </summary>
    [Theory]
    [InlineData("""{ "badgeEnd": { "after": "30m" } }""", "a: a span is under an hour")]
    [InlineData("""{ "startDate": "2026-05-02 00:00", "endDate": "2026-05-01 00:00" }""", "a: it ends before it starts")]
    [InlineData("""{ "resume": { "events": ["ON_LEVEL_WON_EVENT"] } }""", "a: nothing interrupts what is to resume")]
    [InlineData("""{ "start": { "events": ["ON_LEVEL_WON_7_EVENT", "ON_LEVEL_VON_EVENT"] } }""", "a: nobody publishes ON_LEVEL_VON_EVENT")]
    [InlineData("""{ "start": { "events": ["X"], "publishes": ["Y"] }, "kill": { "events": ["Y"], "publishes": ["X"] } }""", "X leads to itself|Y leads to itself")]
    [InlineData("""{ "badgeEnd": { "after": "1d" }, "actionConfigs": [{ "actionId": "buy", "methodName": "Purchase", "actionLimit": 1 }] }""", "a: it comes again, and then buy can't be pressed")]
    [InlineData("""{ "displayConfigs": [{ "type": "DealBadge", "assetPath": "Card", "setsData": { "transaction": "big", "transaction_2": "small" } }], "actionConfigs": [{ "actionId": "buy", "methodName": "Purchase", "parameter": "big" }, { "actionId": "buy_2", "methodName": "Purchase", "parameter": "big" }] }""", "a: a card shows small, but its button buys big")]
    [InlineData("""{ "displayConfigs": [{ "type": "ShopDeals", "assetPath": "DealCard" }] }""", "a and b: one place, one badgePriority")]
    public void SlipsAreNamed(string file, string slips)
    {
        using var stage = new OfferStage();
        // Offer b is the same in each row. The names are set by hand because the JSON has none,
        // and the slips begin with them.
        var (one, other) = (OfferStage.Read<OfferConfig>(file), OfferStage.Read<OfferConfig>("""{ "displayConfigs": [{ "type": "ShopDeals", "assetPath": "DealCard" }] }"""));
        (one.name, other.name) = ("a", "b");
        // The whole list is compared, so a row also fails if b or an unrelated rule adds a slip.
        Assert.Equal(slips.Split('|'), OfferSlips.Find([one, other]));
    }

    /// <summary>
    /// A row names a shipped file, the text to replace, its replacement and a part of the expected
    /// log entry. The text has to match the shipped file exactly, so a change to one of these
    /// offers may need a change here.
    /// </summary>
    [Theory]
    [InlineData("shop/22_coins_stack", "\"assetPath\": \"ShopCoinsCard\"", "\"assetPath\": \"NoCard\"", "22_coins_stack: there is no card NoCard")]
    [InlineData("shop/22_coins_stack", "\"picture\": \"coins_stack\"", "\"picture\": \"nothing\"", "22_coins_stack: there is no picture nothing")]
    [InlineData("shop/22_coins_stack", "\"parameter\": \"coins_stack\"", "\"parameter\": \"free_coins\"", "22_coins_stack: free_coins has no price")]
    [InlineData("shop/22_coins_stack", "\"parameter\": \"coins_stack\"", "\"parameter\": \"enter_level\"", "22_coins_stack: enter_level has no name")]
    [InlineData("shop/22_coins_stack", "\"type\": \"ShopCoins\"", "\"type\": \"Nowhere\"", "there is no display type Nowhere")]
    [InlineData("shop/22_coins_stack", "{", "", "22_coins_stack.json")]
    [InlineData("deals/starter_1", "\"ask\": \"MaxUnlockedLevel\"", "\"ask\": \"Password\"", "nobody answers \"Password\"")]
    [InlineData("deals/starter_1", "\"min\": 9, \"max\": 15", "\"is\": true", "a condition doesn't fit the answer to \"MaxUnlockedLevel\"")]
    [InlineData("deals/starter_1", "\"max\": 15", "\"max\": 8", "no answer to \"MaxUnlockedLevel\" lies between 9 and 8")]
    [InlineData("deals/starter_1", "\"after\": \"3d\"", "\"after\": \"3 days\"", "3 days is no span of time")]
    [InlineData("deals/starter_1", "\"events\"", "\"event\"", "a trigger has one of these")]
    [InlineData("deals/winter_2026", "2027-01-03 00:00", "2027-02-30 00:00", "2027-02-30 00:00 is no date")]
    public void OnlyADamagedOfferIsMissingAndTheLogNamesIt(string file, string text, string with, string fault)
    {
        // The damaged offer must be missing while another one still loads, which shows that one
        // bad file doesn't stop the rest.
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
        // The folder is declared before the game, so it is disposed of after it and outlasts the
        // game that reads from it.
        using var content = new DamagedContent();
        using var game = new HeadlessGame(content: content.Folder);
        new StoreCustomer(game).Start(game.OpenWhole);
        Win(opens: 9);
        // Three changes at once: a longer stay for a deal that is already running, a lower first
        // level for one that isn't, and a new offer without a start condition.
        content.Replace("promotions/deals/starter_1.json", "\"after\": \"3d\"", "\"after\": \"9d\"");
        content.Replace("promotions/deals/city_paris.json", "\"min\": 16", "\"min\": 9");
        content.Add("promotions/deals/extra.json", """{ "displayConfigs": [{ "type": "ShopDeals", "assetPath": "DealCard" }] }""");
        // The content has to notice the changed files before the second load, which would
        // otherwise have nothing new to read.
        Application.Content.LookAgain();
        var loading = StartUp.Instance.Load();
        game.StepUntil(() => loading.IsCompleted);
        // Level 9 now suits Paris, but its deal still waits for a win. The extra offer has no
        // trigger and is there at once.
        Assert.Equal("city_london extra starter_1", Deals());

        Win(opens: 10);
        Assert.Equal("city_london city_paris extra starter_1", Deals());
        // After 73 hours starter_1 is gone although its file now says nine days, because its end
        // was set when it began. The extra offer has no end and stays.
        Application.Clock.Shift += TimeSpan.FromHours(73);
        game.Step(2);
        Assert.Equal("extra", Deals());

        // Sorted by name, so the expected text doesn't depend on the order in which the deals
        // began.
        static string Deals() => string.Join(' ', System.ActiveOffers.Where(offer => offer.Config.CampaignId == "deals").Select(offer => offer.Config.OfferName).Order());

        static void Win(int opens)
        {
            PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(opens - 1);
            GameplayService.Instance.DispatchOnMatchStandsEvent(MatchState.Won);
        }
    }

    /// <summary>A fault begins with the offer's name. Whoever mends it looks for the file.</summary>
    private static string AddFile(string fault) =>
        Array.Find(Files, file => fault.StartsWith(Path.GetFileNameWithoutExtension(file) + ":", StringComparison.Ordinal)) is { } file
            ? $"{file}{fault[Path.GetFileNameWithoutExtension(file).Length..]}."
            : fault;

    /// <summary>
    /// The damage is done before the game exists, so the first load already meets it. The names are
    /// copied into an array because the game is disposed of on return.
    /// </summary>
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
