/*
 * Ties the list's items to what is on the screen, and lets one view serve several items in turn. A
 * view with offers collects its cards once, when it is made; each update then stores the new model
 * and shows that model's offers on the same cards. The list asks CanPresentModelType before it
 * reuses a view, and a grid's view relies on that to have as many cards as its model has offers.
 */
namespace Korvelin.Shop;

/// <summary>The view of an item that has no offers: room, or a separator.</summary>
internal class ShopViewsHolder(SceneNode root, ShopModel model) : ViewsHolder(root)
{
    public ShopModel ShopModel { get; private set; } = model;

    public virtual void UpdateViewsHolder(ShopModel model) => ShopModel = model;

    /// <summary>It is made of the same template.</summary>
    public virtual bool CanPresentModelType(ShopModel model) => model.Blueprint == ShopModel.Blueprint;
}

/// <summary>The view of an item with offers on it.</summary>
internal abstract class PromoViewsHolder(SceneNode root, ShopModel model, ShopDisplayComponent promotionComponent) : ShopViewsHolder(root, model)
{
    public override void UpdateViewsHolder(ShopModel model)
    {
        // The model must be stored first, as ProcessPromotions reads its offers from ShopModel.
        base.UpdateViewsHolder(model);
        ProcessPromotions();
    }

    protected abstract void ProcessPromotions();

    protected ShopCard Collect(SceneNode node)
    {
        var card = new ShopCard(node);
        foreach (var action in card.Actions)
        {
            action.promotionComponent = promotionComponent;
            // Attached once for each card, not at every update, or a press would be noted several
            // times. ShopModel is read at the press, so a reused view names the section that it
            // shows now.
            action.OnBeforeActionExecution += offer => promotionComponent.NotePress(offer, ShopModel.DisplayType);
        }

        return card;
    }

    protected void Process(ShopCard card, Offer offer)
    {
        promotionComponent.NoteImpression(offer, ShopModel.DisplayType);
        card.Show(offer, ShopModel.DisplayType);
    }
}

internal sealed class HorizontalLayoutViewsHolder : PromoViewsHolder
{
    private readonly ShopCard card;

    public HorizontalLayoutViewsHolder(SceneNode root, ShopModel model, ShopDisplayComponent promotionComponent) : base(root, model, promotionComponent) => card = Collect(root);

    protected override void ProcessPromotions() => Process(card, ((HorizontalLayoutModel)ShopModel).Offer);
}

internal sealed class GridLayoutViewsHolder : PromoViewsHolder
{
    private readonly List<ShopCard> cards;

    /// <summary>Of these the cards were made. The model may have lost some while it was out of sight.</summary>
    private readonly List<Blueprint> blueprints;

    public GridLayoutViewsHolder(SceneNode root, GridLayoutModel model, ShopDisplayComponent promotionComponent) : base(root, model, promotionComponent)
    {
        var gridLayoutTransform = root.GetComponentInChildren<GridLayout>(includeInactive: true)!.Node;
        // A copy, because the model's list shrinks when an offer ends. With a shared list
        // DestroyCard would take out a second entry.
        blueprints = [.. model.ChildrenBlueprints];
        cards = [.. blueprints.Select(blueprint => Collect(blueprint.Create(gridLayoutTransform)))];
    }

    /// <summary>Blocks of one frame may hold different cards.</summary>
    public override bool CanPresentModelType(ShopModel model) => base.CanPresentModelType(model) && model is GridLayoutModel grid && grid.ChildrenBlueprints.SequenceEqual(blueprints);

    /// <summary>
    /// The caller takes the offer out of the model at the same index, so that cards and offers
    /// still match.
    /// </summary>
    public void DestroyCard(int index)
    {
        cards[index].Node.Destroy();
        cards.RemoveAt(index);
        blueprints.RemoveAt(index);
    }

    protected override void ProcessPromotions()
    {
        var offers = ((GridLayoutModel)ShopModel).Offers;
        for (var i = 0; i < cards.Count; i++)
        {
            // Card and offer belong together by position alone.
            Process(cards[i], offers[i]);
        }
    }
}
