using Rackmoor;

namespace Korvelin.Rackmoor.Shop;

/// <summary>What the cards of all offers have in common, and the names under which an offer fills them.</summary>
internal sealed class OfferCard
{
    private readonly SceneNode root = new("Card", new RectTransform());
    private readonly OfferCardGround ground = new();
    private readonly List<Label> labels = [];
    private readonly PromoSets sets = new();

    public void Add(params SceneNode[] parts) => root.Add(parts);

    /// <summary>White, with an outline in the colour of the card.</summary>
    public TextStyle Lettering(float size) => OfferCardFace.GetLettering(ButtonColor.Blue, size);

    /// <summary>The picture of the goods.</summary>
    public SceneNode Picture(RectTransform place)
    {
        var picture = new SpriteAssetComponent();
        Fill("picture", nameof(AssetComponent.SetAssetName), picture);
        return new("Picture", place) { new Image { IsHitTarget = false }, picture };
    }

    public SceneNode Name(float size, RectTransform place) => Text(new() { Operation = RKMProductInfoOperation.GetTransactionDescription }, Lettering(size), place);

    /// <summary>A text of the catalogue about what is sold.</summary>
    public SceneNode Text(ProductGlyphTextComponent text, TextStyle style, RectTransform place)
    {
        var label = new Label { Style = style, MinSize = 14 };
        if (style.LowerColor is null)
        {
            labels.Add(label);
        }

        return sets.Text(text, label, place);
    }

    /// <summary>A text that the offer chooses by its key.</summary>
    public SceneNode Words(string key, float size, RectTransform place)
    {
        var label = new Label { Style = Lettering(size), MinSize = 14 };
        labels.Add(label);
        return sets.Words(key, label, place);
    }

    public SceneNode Price(bool isInCoins, RectTransform place)
    {
        var price = new ProductGlyphTextComponent { Operation = RKMProductInfoOperation.GetPrice };
        Fill(PromoSets.Transaction, nameof(RKMProductTextComponent.SetTransactionId), price);
        var button = PriceButton.Create(price, new() { actionId = "buy" }, isInCoins, place);
        if (!isInCoins)
        {
            button.Add(NoAdsIcon.Create(Place.At(0, 1, 38, 38, -14, 14)));
        }

        return button;
    }

    /// <summary>Lets offers set a part of the card under this name.</summary>
    public void Fill(string key, string method, object target) => sets.Fill(key, method, target);

    public SceneNode Finish()
    {
        ground.labels = [.. labels];
        Fill("ground", nameof(AssetComponent.SetAssetName), ground);
        root.Add(new CanvasGroup());
        root.Add(sets.Component);
        var back = new SceneNode("Ground", Place.Fill()) { new Image(), ground };
        root.Add(back);
        back.SiblingIndex = 0;
        return root;
    }
}
