using Korvelin.PromoSystem;
using Korvelin.Rackmoor.Shop;
using Korvelin.Shop;
using Rackmoor;
using static Korvelin.Rackmoor.Promos.RKMLayoutDelegateDisplayTypes;

namespace Tests.Game.Economy;

/// <summary>The shop as the player sees it, in a game without a window.</summary>
internal sealed class OpenedShop(HeadlessGame game)
{
    private static StateIdentifier State => StateIdentifier.ShopPopupState;

    public ShopDisplayComponent List => Application.Scenes.FindAll<ShopDisplayComponent>().Single();

    /// <summary>In their order on the screen.</summary>
    public ShopTab[] Tabs => [.. State.StateSceneNode!.GetComponent<RKMShopManager>()!.ShopTabs];

    public string? LitTab => Array.Find(Tabs, tab => tab.Node.GetComponent<Toggle>()!.IsOn)?.SectionNameTag;

    /// <param name="section">Where it opens.</param>
    public void Open(DisplayType? section = null)
    {
        RKMShopSettings.Instance!.ShopRedirectOptions = new(section);
        new OpenShop().Execute();
        game.StepUntil(() => State.StateSceneNode?.GetComponent<CanvasGroup>() is { Alpha: > 0 });
    }

    public void Close()
    {
        State.Exit();
        game.StepUntil(() => !RKMShopSettings.Instance!.EnteringShop);
    }

    public static Offer[] GetOffers(ShopModel model) => model switch
    {
        HorizontalLayoutModel row => [row.Offer],
        GridLayoutModel grid => [.. grid.Offers],
        _ => [],
    };

    /// <summary>All offers in the list's order, a line for each section.</summary>
    public string Describe() => string.Join('\n', List.Data.GroupBy(model => model.DisplayType, (section, models) => $"{section.GetName()}: {Write(models.SelectMany(GetOffers))}"));

    /// <summary>Only packs lie on a background: it must reach from the first of them to the last.</summary>
    public void CheckBackground()
    {
        var grounds = List.Node.GetComponentsInChildren<HorizontalLayoutBackground>(includeInactive: true);
        var (from, to) = (List.Data.FindIndex(model => model.DisplayType == ShopPacks), List.Data.FindLastIndex(model => model.DisplayType == ShopPacks));
        if (from < 0)
        {
            Assert.Empty(grounds);
            return;
        }

        var ground = Assert.Single(grounds);
        Assert.Equal(List.Padding.Left + Measure(0, from), ground.Inset);
        Assert.Equal(Measure(from, to + 1) - List.Spacing, ground.Node.Rect.Rect.Width);

        float Measure(int first, int end) => List.Data[first..end].Sum(model => model.GetBlueprintWidth() + List.Spacing);
    }

    /// <summary>What is in sight bears the names of its offers, and lies where its item does.</summary>
    public void CheckCards()
    {
        Assert.NotEmpty(List.VisibleItems);
        foreach (var view in List.VisibleItems)
        {
            var model = List.Data[view.ItemIndex];
            Assert.Equal(model.GetBlueprintWidth(), view.Root.Rect.Rect.Width, 0.01f);
            var offers = GetOffers(model);
            SceneNode[] cards = model is GridLayoutModel ? [.. view.Root.Children] : [view.Root];
            foreach (var (offer, card) in offers.Zip(cards))
            {
                var name = PromoManager.ProductInfoDelegate.GetTransactionDescription(null, offer.Config.ActionConfigs.Value[0].Parameter);
                Assert.Contains(name, card.GetComponentsInChildren<Label>().Select(label => label.Text));
            }

            Assert.True(offers.Length == 0 || offers.Length == cards.Length);
        }
    }

    private static string Write(IEnumerable<Offer> offers) => string.Join(' ', offers.Select(offer => offer.Config.OfferName[..2]));
}
