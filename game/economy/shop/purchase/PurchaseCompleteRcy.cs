/*
 * Lays out the bought products as a horizontal list whose views are made from blueprints. Show
 * stores the models, centres a short row by its padding and resets the list; the overrides then
 * answer by index from Data with sizes, new cards and their contents. A new card is dealt in with
 * a delay that grows from card to card.
 */
using Korvelin.Shop;

namespace Korvelin.PurchaseComplete;

/// <summary>The cards of all that was bought, side by side.</summary>
public sealed class PurchaseCompleteRcy : RecyclingList
{
    /// <summary>From one card to the next, in seconds.</summary>
    private const float BetweenCards = 0.1f;

    /// <summary>
    /// The first three cards get 0, 0.1 and 0.2 seconds, on top of the first delay in DealtCard.
    /// </summary>
    private float nextCard;

    public PurchaseCompleteRcy() => Horizontal = true;

    /// <summary>By the kind of product: the beginning of its id, say. The first that fits is taken.</summary>
    public KeyValuePair<string, PurchaseCompleteConfigurationData>[] paramsConfiguration { get; init; } = [];

    public required PurchaseCompleteConfigurationData defaultConfigurationData { get; init; }

    public PurchaseCompleteModel[] Data { get; private set; } = [];

    public void Show(PurchaseCompleteModel[] models)
    {
        // Has to be set before ResetItems, because the overrides below read it by index.
        Data = models;
        // Three cards of 224 with a spacing of 16 make 704; in a viewport of 1520 the margin on
        // either side becomes (1520 - 704) / 2 = 408.
        var length = models.Sum(GetWidth) + Spacing * (models.Length - 1);

        // Few cards lie in the middle.
        var margin = Math.Max(Padding.Left, (Viewport.Rect.Width - length) / 2);
        Padding = Padding with { Left = margin, Right = margin };
        ResetItems(models.Length);
    }

    protected override void CollectItemsSizes(int firstIndex, Span<float> sizes)
    {
        for (var i = 0; i < sizes.Length; i++)
        {
            sizes[i] = GetWidth(Data[firstIndex + i]);
        }
    }

    protected override ViewsHolder CreateViewsHolder(int itemIndex)
    {
        var blueprint = Data[itemIndex].Blueprint;
        var card = blueprint.Create(Content!.Node);
        DealtCard.Deal(card, nextCard);
        nextCard += BetweenCards;
        return new PurchaseCompleteRCYViewsHolder(card, blueprint);
    }

    /// <summary>
    /// A view fits another product if both share a blueprint, as then just the ids differ; a cue's
    /// card can't become a card of coins.
    /// </summary>
    protected override bool IsRecyclable(ViewsHolder holder, int itemIndex) => ((PurchaseCompleteRCYViewsHolder)holder).Blueprint == Data[itemIndex].Blueprint;

    protected override void UpdateViewsHolder(ViewsHolder holder)
    {
        var card = (PurchaseCompleteRCYViewsHolder)holder;
        // Filling the card isn't waited for; the call hands its errors to this component.
        card.PromoSetComponent?.ProcessPromoSet(Data[holder.ItemIndex].ConfigurationData).ReportErrors(this);
    }

    private static float GetWidth(PurchaseCompleteModel model) => model.Blueprint.GetSetting<CardShape>()!.Width;
}

/// <summary>
/// Keeps the blueprint beside the view, so that IsRecyclable can compare it, and looks up the
/// PromoSetComponent once.
/// </summary>
internal sealed class PurchaseCompleteRCYViewsHolder(SceneNode root, Blueprint blueprint) : ViewsHolder(root)
{
    public Blueprint Blueprint => blueprint;

    public PromoSetComponent? PromoSetComponent { get; } = root.GetComponentInChildren<PromoSetComponent>(includeInactive: true);
}
