/*
 * Turns the registered offers into the items of Data, in steps that must come in order.
 * ProcessShopOffers sorts the offers by section and LoadShopBlueprints asks for their cards'
 * templates. Once ShopBlueprintsAreInitialized is true, AddPromoModelsToRcy drops the offers
 * without a template and lays out the rest, segment by segment. While it runs, Data.Count gives
 * the index of the next item and shopWidth its place, and segmentsInformation records what the
 * removal of ended offers later needs.
 */
using System.Collections;
using System.Collections.Immutable;

namespace Korvelin.Shop;

/// <summary>How the list is built: offers, then their cards' templates, then the items.</summary>
public partial class ShopDisplayComponent
{
    /// <summary>A template that hasn't come after so many seconds is left out.</summary>
    private const float LongestWait = 5;

    /// <summary>
    /// Where the next item begins, counted from the start of the list. With Padding.Left 20,
    /// Spacing 10 and cards 100 wide, the first begins at 20, the second at 130.
    /// </summary>
    private float shopWidth;
    private float currentBackgroundWidth;
    /// <summary>
    /// Counts requests, not offers: an offer with a display in two sections counts twice, as
    /// LoadShopBlueprints asks for a layout in both.
    /// </summary>
    private int processedPairs;
    private int receivedShopBlueprints;

    /// <summary>Every card's template has come, or won't.</summary>
    public bool ShopBlueprintsAreInitialized { get; private set; }

    /// <summary>The offers of each section that has some.</summary>
    public Dictionary<DisplayType, List<OfferBlueprintPair>> OfferBlueprintPairListDictionary { get; } = [];

    /// <returns>The display types that have offers.</returns>
    public HashSet<DisplayType> ProcessShopOffers(IEnumerable<DisplayType> shopSectionsDisplayTypes)
    {
        foreach (var displayType in shopSectionsDisplayTypes)
        {
            var pairs = registeredOffers.Where(offer => offer.GetDisplay(displayType) is not null).Select(offer => new OfferBlueprintPair(offer)).ToList();
            processedPairs += pairs.Count;
            if (pairs.Count > 0)
            {
                OfferBlueprintPairListDictionary[displayType] = pairs;
            }
        }

        return [.. OfferBlueprintPairListDictionary.Keys];
    }

    public void LoadShopBlueprints()
    {
        foreach (var (displayType, pairs) in OfferBlueprintPairListDictionary)
        {
            foreach (var offer in pairs.Select(pair => pair.Offer))
            {
                var display = offer.GetDisplay(displayType)!;
                PromoManager.DeliveryDelegate.LoadLayoutForOffer(offer.Config.CampaignId, display.OfferId, display.DisplayName, displayType, ReceivedSceneNode);
            }
        }

        ResumableSurrogate.StartResumable(WaitForBlueprints(), this);
    }

    public void AddPromoModelsToRcy(IReadOnlyDictionary<DisplayType, ImmutableArray<SectionSegment>> sectionSegmentsPerDisplay)
    {
        shopWidth = Padding.Left;
        foreach (var (displayType, pairs) in OfferBlueprintPairListDictionary)
        {
            // Must come before the segments are filled: they count and slice these pairs, and the
            // items take the template for granted.
            pairs.RemoveAll(pair => pair.Blueprint is null);
            var segments = segmentsInformation[displayType] = [];
            AddSegments(displayType, pairs, sectionSegmentsPerDisplay[displayType], segments);
            if (segments.Count == 0)
            {
                // An entry without segments would pass for a section that still has cards, so it
                // goes and the listeners hear of it.
                segmentsInformation.Remove(displayType);
                OnSectionRemoved?.Invoke(displayType);
            }
        }

        shopWidth += Padding.Right - Spacing;
        // Data has to be complete here, since the list reads the widths and views of its items
        // from it by index.
        ResetItems(Data.Count);
        CalculateCurrentSection();
    }

    private void ReceivedSceneNode(Blueprint? blueprint, string offerId, DisplayType displayType)
    {
        // A null template counts as an answer too, so it doesn't hold up the wait.
        receivedShopBlueprints++;
        // An answer that comes after AddPromoModelsToRcy finds no pair, as those without a
        // template are gone by then, and changes nothing.
        OfferBlueprintPairListDictionary[displayType].Find(pair => pair.Offer.Config.OfferId == offerId)?.Blueprint = blueprint;
    }

    private IEnumerator WaitForBlueprints()
    {
        var end = Application.Time.UnscaledNow + LongestWait;
        // Waits one frame even if nothing was requested, then until the answers are in or the time
        // is up.
        do
        {
            yield return null;
        }
        while (receivedShopBlueprints < processedPairs && Application.Time.UnscaledNow < end);

        ShopBlueprintsAreInitialized = true;
    }

    private void AddSegments(DisplayType displayType, List<OfferBlueprintPair> pairs, ImmutableArray<SectionSegment> sectionSegments, SortedList<int, SegmentInformation> segments)
    {
        var processed = 0;
        for (var id = 0; id < sectionSegments.Length; id++)
        {
            var segment = sectionSegments[id];
            // With five pairs and segments that want 2 and then any number, the first takes 0 to 2
            // and the second 2 to 5. Math.Min cuts a segment short when fewer are left.
            var end = segment.cardCount < 0 ? pairs.Count : Math.Min(pairs.Count, processed + segment.cardCount);
            if (end == processed)
            {
                return;
            }

            // Data.Count is read before anything of the segment is appended, so it is the index of
            // its first item, be that a card, a block or padding.
            var (taken, information) = (pairs[processed..end], new SegmentInformation(end - processed, Data.Count));
            segments[id] = information;
            if (segment.segmentTypeLayout == SegmentTypeLayout.Grid)
            {
                Append(new GridLayoutModel(segment.layoutBlueprint!, displayType, id, [.. taken.Select(pair => pair.Blueprint!)], [.. taken.Select(pair => pair.Offer)]));
            }
            else
            {
                AddRow(displayType, id, taken, segment.layoutBlueprint, information);
            }

            taken.ForEach(pair => KeepInFocus(pair.Offer, displayType));
            processed = end;
            if (segment.separator is { } separator)
            {
                // Carries the id of the segment in front of it, so it is removed along with that
                // segment.
                Append(new SeparatorModel(separator, displayType, id));
            }
        }
    }

    private void AddRow(DisplayType displayType, int id, List<OfferBlueprintPair> pairs, Blueprint? ground, SegmentInformation information)
    {
        if (ground is null)
        {
            AddCards();
            return;
        }

        var node = ground.Create(Viewport.Node);
        node.SiblingIndex = 0;
        var background = information.SegmentBackground = new(node.GetComponent<HorizontalLayoutBackground>()!);
        var padding = background.Decorator.padding;
        // The background hangs on the viewport and is no item of the list, so it must be placed by
        // hand. This has to happen before the first Append, while shopWidth still marks the
        // segment's start.
        background.UpdateInset(shopWidth);
        currentBackgroundWidth = 0;
        // Spacing is taken off because Append adds it again after the item. With padding 30 on
        // both sides, Spacing 10 and a card of 200, the sum is 30 + 210 + 30 = 270; less the last
        // Spacing, the background is 260 wide, which is 30 + 200 + 30.
        Append(new HorizontalLayoutBackgroundPaddingModel(backgroundPaddingObject, displayType, id, padding.Left - Spacing));
        AddCards();
        Append(new HorizontalLayoutBackgroundPaddingModel(backgroundPaddingObject, displayType, id, padding.Right - Spacing));
        background.UpdateWidth(currentBackgroundWidth - Spacing);

        void AddCards() => pairs.ForEach(pair => Append(new HorizontalLayoutModel(pair.Blueprint!, displayType, id, pair.Offer)));
    }

    private void Append(ShopModel model)
    {
        Data.Add(model);
        shopWidth += model.GetBlueprintWidth() + Spacing;
        // Grows for items without a background as well, which does no harm: AddRow sets it to zero
        // before it measures.
        currentBackgroundWidth += model.GetBlueprintWidth() + Spacing;
    }

    /// <summary>An offer that ends stays in the shop while the player is there, unless it says otherwise.</summary>
    private void KeepInFocus(Offer offer, DisplayType displayType)
    {
        if (ShouldKeepInFocusIfDeactivatedWhileOnFocus(offer.GetDisplay(displayType)!))
        {
            offer.AddFocusedCountAndRegisterForDismissedEvent(displayType.GetName());
        }
    }
}

/// <summary>An offer, and the template of its card once that has come.</summary>
public sealed class OfferBlueprintPair(Offer offer)
{
    public Offer Offer => offer;

    public Blueprint? Blueprint { get; set; }
}
