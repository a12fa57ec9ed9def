namespace Korvelin.Shop;

/// <summary>An item of the shop's list.</summary>
/// <param name="blueprint">What it is shown with.</param>
/// <param name="displayType">Its section.</param>
/// <param name="segmentId">Its segment's position in the section.</param>
public abstract class ShopModel(Blueprint blueprint, DisplayType displayType, int segmentId)
{
    public int Id => Blueprint.GetHashCode();

    public Blueprint Blueprint => blueprint;

    public DisplayType DisplayType => displayType;

    public int SegmentId => segmentId;

    public virtual float GetBlueprintWidth() => blueprint.GetSetting<CardShape>()?.Width ?? throw new InvalidOperationException($"{blueprint.name} doesn't say how wide it is.");

    /// <summary>The shop closes.</summary>
    public virtual void UnloadAssets()
    {
    }

    protected void Unload(Offer offer)
    {
        offer.UnloadOfferLayoutForDisplay(displayType, false);
        offer.SendGotDismissedEvents(displayType.GetName());
    }
}

/// <summary>A single card.</summary>
public sealed class HorizontalLayoutModel(Blueprint blueprint, DisplayType displayType, int segmentId, Offer offer) : ShopModel(blueprint, displayType, segmentId)
{
    public Offer Offer => offer;

    public override void UnloadAssets() => Unload(offer);
}

/// <summary>A block of cards in several rows.</summary>
public sealed class GridLayoutModel(Blueprint blueprint, DisplayType displayType, int segmentId, List<Blueprint> childrenBlueprints, List<Offer> offers)
    : ShopModel(blueprint, displayType, segmentId)
{
    /// <summary>One for each of the offers.</summary>
    public List<Blueprint> ChildrenBlueprints => childrenBlueprints;

    public List<Offer> Offers => offers;

    public override float GetBlueprintWidth() => Blueprint.GetSetting<GridShape>()!.GetWidth(offers.Count);

    public void RemoveOfferAtIndex(int index)
    {
        offers.RemoveAt(index);
        childrenBlueprints.RemoveAt(index);
    }

    public override void UnloadAssets()
    {
        foreach (var offer in offers.ToArray())
        {
            Unload(offer);
        }
    }
}

/// <summary>Stands between two segments.</summary>
public sealed class SeparatorModel(Blueprint blueprint, DisplayType displayType, int segmentId) : ShopModel(blueprint, displayType, segmentId);

/// <summary>Room between the edge of a background and the cards on it.</summary>
public sealed class HorizontalLayoutBackgroundPaddingModel(Blueprint blueprint, DisplayType displayType, int segmentId, float width) : ShopModel(blueprint, displayType, segmentId)
{
    public override float GetBlueprintWidth() => width;
}
