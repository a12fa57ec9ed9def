/*
 * Builds the blueprints from which the cards of a purchase are made. A blueprint holds a compose
 * function and a CardShape, whose width the list and the manager read to lay out the row. Each
 * card carries a CanvasGroup, through which it is faded in, and a PromoSetComponent, which passes
 * the ids of product and purchase on to the parts that show them. The keys "product" and
 * "transaction" match the default labels of PurchaseCompleteConfigurationData.
 */
using Korvelin.PurchaseComplete;
using Korvelin.Shop;
using Rackmoor;

namespace Korvelin.Rackmoor.PurchaseComplete;

/// <summary>The cards of what was bought: one for cues, one for time without end, one for all else.</summary>
internal static class PurchaseCompleteCards
{
    public const float Width = 224;
    public const float Height = 330;

    /// <summary>
    /// Keys are sought within the product's id in this order, and the first that fits wins; what
    /// fits neither gets the card of CreateDefault.
    /// </summary>
    public static KeyValuePair<string, PurchaseCompleteConfigurationData>[] CreateSpecial() =>
    [
        new(ProductIds.CuePrefix, new(CreateTemplate(ComposeCue))),
        new(ProductIds.InfiniteLives, new(CreateTemplate(() => Compose(Shop.OfferCardGround.Teal, RKMProductInfoOperation.GetDuration)))),
    ];

    public static PurchaseCompleteConfigurationData CreateDefault() => new(CreateTemplate(() => Compose(Shop.OfferCardGround.Gold, RKMProductInfoOperation.GetAmount)));

    /// <summary>
    /// Without the CardShape, reading the width of a card would fail, for its readers expect the
    /// setting to be there.
    /// </summary>
    private static Blueprint CreateTemplate(Func<SceneNode> compose) => new("Bought", compose) { Settings = [new CardShape(Width)] };

    private static SceneNode Compose(Color color, RKMProductInfoOperation amount)
    {
        // Made anew on each call, since the same objects stand both in the card's tree and in the
        // dictionary that feeds them.
        var picture = new ProductPicture();
        var name = new ProductGlyphTextComponent { Operation = RKMProductInfoOperation.GetProductDescription };
        var sum = new ProductGlyphTextComponent { Operation = amount };
        return new("Card", new RectTransform())
        {
            new CanvasGroup(),
            new Image { Picture = new Shop.OfferCardFace(color, 0.9f, 0.46f) },
            new PromoSetComponent
            {
                PromoSetDictionary = new()
                {
                    ["product"] = [new(nameof(AssetComponent.SetAssetName), picture), new(nameof(RKMProductTextComponent.SetProductId), name), new(nameof(RKMProductTextComponent.SetProductId), sum)],
                    ["transaction"] = [new(nameof(RKMProductTextComponent.SetTransactionId), name), new(nameof(RKMProductTextComponent.SetTransactionId), sum)],
                },
            },
            new SceneNode("Name", Place.At(0.5f, 1, Width - 28, 40, 0, -14)) { new Label { Style = Shop.OfferCardFace.GetLettering(color, 27), MinSize = 15 }, name },
            new SceneNode("Picture", Place.Centre(164, 164, 0, 14)) { new Image { IsHitTarget = false }, picture },
            new SceneNode("Amount", Place.At(0.5f, 0, Width - 24, 70, 0, 18)) { new Label { Style = Shop.ShopCards.Sum(54), MinSize = 26 }, sum },
        };
    }

    private static SceneNode ComposeCue()
    {
        // The frame is itself the card's root, so the CanvasGroup and the PromoSetComponent are
        // added to it afterwards. It is told the product's id alone.
        var card = BaseCueUIFrame.Create(Place.Centre(Width, Height));
        card.Add(new CanvasGroup());
        card.Add(new PromoSetComponent
        {
            PromoSetDictionary = new() { ["product"] = [new(nameof(BaseCueUIFrame.SetCue), card.GetComponent<BaseCueUIFrame>()!)] },
        });
        return card;
    }
}

/// <summary>Shows a product by its id.</summary>
internal sealed class ProductPicture : AssetComponent
{
    private readonly ProductVisuals visuals = new();

    /// <summary>
    /// The lookup is done at once and wrapped in a finished task; an id without a visual gives
    /// null.
    /// </summary>
    protected override Task<Sprite?> LoadAsset(string name) => Task.FromResult(visuals.GetVisualForProductByID(name)?.Sprite);
}
