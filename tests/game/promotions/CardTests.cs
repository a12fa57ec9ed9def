/*
 * Checks how an offer's card gets its contents, from a single catalogue text up to a whole card
 * filled from JSON. The components look up products, prices and pictures in the running game, so
 * the constructor starts it before any test body runs. Load carries the asynchronous work: it
 * starts a task in the game, steps until the task is complete and hands back its result. The last
 * test needs no loading and calls PromoSetters directly, to pin down which names and values a file
 * may use.
 */
using Korvelin.PromoSystem;
using Rackmoor;

namespace Tests.Game.Promotions;

/// <summary>What an offer's card shows, and how the offer's file fills it.</summary>
public sealed class CardTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public CardTests() => new StoreCustomer(game).Start(game.OpenWhole);

    public void Dispose() => game.Dispose();

    /// <summary>
    /// A row gives the operation, the product, the transaction and the expected text. Where the
    /// catalogue has no answer, the text is a placeholder in square brackets, such as [NoPrice] for
    /// an unknown transaction. Numbers are grouped with a no-break space, so an ordinary space in
    /// an expected text would fail.
    /// </summary>
    [Theory]
    [InlineData(RKMProductInfoOperation.GetPrice, null, "coins_handful", "0.99$")]
    [InlineData(RKMProductInfoOperation.GetPrice, null, "buy_cue_tiger", "7\u00A0800 <sprite index=\"onecoin\">")]
    [InlineData(RKMProductInfoOperation.GetPrice, null, "starting_wallet", "[NoPrice]")]
    [InlineData(RKMProductInfoOperation.GetPrice, null, "no_such_thing", "[NoPrice]")]
    [InlineData(RKMProductInfoOperation.GetTransactionDescription, null, "pack_fun", "Fun pack")]
    [InlineData(RKMProductInfoOperation.GetTransactionDescription, null, "enter_level", "[NoTransactionDescription]")]
    [InlineData(RKMProductInfoOperation.GetProductDescription, "cue:jade", null, "Jade cue")]
    [InlineData(RKMProductInfoOperation.GetProductDescription, "life", null, "[NoProductDescription]")]
    [InlineData(RKMProductInfoOperation.GetAmount, "coin", "pack_grand", "62\u00A0000")]
    [InlineData(RKMProductInfoOperation.GetAmount, "cons:Shots", "pack_grand", "32")]
    [InlineData(RKMProductInfoOperation.GetAmount, "cons:InfiniteLives", "pack_grand", "1")]
    [InlineData(RKMProductInfoOperation.GetAmount, "cons:Undo", "coins_handful", "[NoAmount]")]
    [InlineData(RKMProductInfoOperation.GetDuration, "cons:InfiniteLives", "pack_grand", "12h")]
    [InlineData(RKMProductInfoOperation.GetDuration, "coin", "pack_grand", "[NoDuration]")]
    [InlineData(RKMProductInfoOperation.None, "coin", "pack_grand", "")]
    public void TheCatalogueIsWrittenForPlayers(RKMProductInfoOperation operation, string? product, string? transaction, string text)
    {
        var label = new Label();
        var component = new ProductGlyphTextComponent { Operation = operation, productId = product, transactionId = transaction };
        new SceneNode("Text", Place.Fill()) { label, component }.Enter();
        Load(component.ReloadComponentAsync);
        Assert.Equal(text, label.Text);

        // A non-empty text takes the place of {0}, so "0.99$" becomes "Only 0.99$!". An empty one,
        // as for None, must leave the label empty and not show "Only !".
        component.OriginalString = "Only {0}!";
        Load(component.ReloadComponentAsync);
        Assert.Equal(text.Length > 0 ? $"Only {text}!" : "", label.Text);
    }

    [Fact]
    public void AFileFillsTheCardAndTheNextOneFillsItAnew()
    {
        var (name, price, picture, ribbon) = (new Label(), new Label(), new Image(), new SceneNode("Ribbon"));
        var (nameText, priceText, sprite) = (
            new ProductGlyphTextComponent { Operation = RKMProductInfoOperation.GetTransactionDescription },
            new ProductGlyphTextComponent { Operation = RKMProductInfoOperation.GetPrice },
            new SpriteAssetComponent());
        // A key may have several targets: one transaction in the file feeds both the name and the
        // price. Each entry pairs the name of a setter with the object that it is called on.
        var card = new PromoSetComponent
        {
            PromoSetDictionary =
            {
                ["transaction"] = [new("SetTransactionId", nameText), new("SetTransactionId", priceText)],
                ["picture"] = [new("SetAssetName", sprite)],
                ["isBest"] = [new("SetActive", ribbon)],
            },
        };
        new SceneNode("Card", Place.Fill())
        {
            card,
            new SceneNode("Name", Place.Fill()) { name, nameText },
            new SceneNode("Price", Place.Fill()) { price, priceText },
            new SceneNode("Picture", Place.Fill()) { picture, sprite },
            ribbon,
        }.Enter();

        // The key "unknown" has no entry in the dictionary, and the filling still has to report
        // success.
        Assert.True(Load(() => card.ProcessPromoSet(Read("""{ "transaction": "coins_pile", "picture": "gift", "isBest": false, "unknown": 7 }"""))));
        Assert.Equal(("Pile of coins", "4.99$", "gift", false), (name.Text, price.Text, picture.Sprite!.name, ribbon.IsActive));

        // The same card is filled again without being built or entered anew, so the name, price
        // and picture of the first file must all give way.
        Assert.True(Load(() => card.ProcessPromoSet(Read("""{ "transaction": "coins_box", "picture": "coin" }"""))));
        Assert.Equal(("Box of coins", "9.99$", "coin"), (name.Text, price.Text, picture.Sprite!.name));
    }

    [Fact]
    public void APictureThatIsNotThereLeavesTheOldOne()
    {
        // Three kinds of picture component share one rule. Each row has a name that can be loaded
        // and one that can't.
        foreach (var (component, name, missing) in new (AssetComponent, string, string)[]
        {
            (new CueAssetComponent(), "cue:sheep", "cue:goat"),
            (new CityPolaroidAssetComponent(), "12", "London"),
            (new SpriteAssetComponent(), "gift", "gifts"),
        })
        {
            var image = new Image();
            new SceneNode("Picture", Place.Fill()) { image, component }.Enter();
            Assert.True(Show(name));
            var shown = image.Sprite;
            // A failed load returns false and clears IsReady, but the image keeps its sprite. The
            // check for null comes on top because two missing sprites would also be equal.
            Assert.False(Show(missing));
            Assert.Equal((shown, false), (image.Sprite, component.IsReady));
            Assert.NotNull(shown);

            bool Show(string asset)
            {
                component.SetAssetName(asset);
                return Load(component.ReloadComponentAsync);
            }
        }
    }

    /// <summary>An offer's file may come from elsewhere one day.</summary>
    [Fact]
    public void AFileSetsOnlyWhatIsMeantToBeSet()
    {
        // Three ways to be refused: a method of the node that isn't open to files, an open setter
        // with a value of the wrong type, and a setter that doesn't belong to this kind of target.
        var node = new SceneNode("Card");
        Assert.Throws<ArgumentException>(() => PromoSetters.Set("DestroyNow", node, true));
        Assert.Throws<ArgumentException>(() => PromoSetters.Set("SetActive", node, "yes"));
        Assert.Throws<ArgumentException>(() => PromoSetters.Set("SetBaseTag", node, "coin"));
    }

    /// <summary>
    /// The cast demands a JSON object at the root. A list or a bare value would fail here, before
    /// any card is touched.
    /// </summary>
    private static IReadOnlyDictionary<string, object?> Read(string json) => (Dictionary<string, object?>)Korvelin.Core.Json.Deserialize(json)!;

    /// <summary>
    /// Waiting is done by stepping the game, since the task can depend on frames. Result is read
    /// only after completion and so doesn't block.
    /// </summary>
    private T Load<T>(Func<Task<T>> work)
    {
        var task = game.Call(work);
        game.StepUntil(() => task.IsCompleted);
        return task.Result;
    }
}
