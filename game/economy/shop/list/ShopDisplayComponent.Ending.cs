/*
 * Takes an ended offer out of the open list in one walk over Data from front to back. The walk
 * adjusts the segments' counts, start indexes and backgrounds and gathers in ShopUpdateChanges
 * what has to go. The items stay in Data until UpdateShop, so indexes hold during the walk.
 * UpdateShop then removes items, drops emptied segments and sections, and works out anew which
 * section is in front.
 */
namespace Korvelin.Shop;

/// <summary>Offers that end while the shop is open: their cards go, and all that follows moves up.</summary>
public partial class ShopDisplayComponent
{
    /// <summary>A block that got narrower by less keeps its place in the list.</summary>
    private const float WidthComparisonTolerance = 0.001f;

    public void OnOfferDeactivated(Offer offer)
    {
        // Remove comes first, so the offer is struck from the registered ones even while the list
        // has no items.
        if (!registeredOffers.Remove(offer) || Data.Count == 0)
        {
            return;
        }

        var changes = new ShopUpdateChanges();
        var start = 0;
        for (var i = 0; i < Data.Count; i++)
        {
            var model = Data[i];
            var segment = segmentsInformation[model.DisplayType][model.SegmentId];
            // At a segment's first item the changes hold only what went in front of it. If a card
            // of 200 went there and Spacing is 10, the background moves by -210 and a start index
            // of 5 becomes 4.
            if (i == 0 || !IsSameSegment(Data[i - 1], model))
            {
                // Read before it is shifted: the items themselves go last.
                start = i;
                segment.SegmentBackground?.UpdateInset(changes.WidthDelta);
                segment.UpdateStartingIndex(changes.IndexesDelta);
            }

            if (model is HorizontalLayoutModel row && row.Offer == offer)
            {
                RemoveCard(i, start, segment, changes);
            }
            else if (model is GridLayoutModel grid && grid.Offers.Contains(offer))
            {
                RemoveFromGrid(i, grid, offer, segment, changes);
            }
        }

        UpdateShop(changes);
    }

    private static bool IsSameSegment(ShopModel a, ShopModel b) => a.DisplayType == b.DisplayType && a.SegmentId == b.SegmentId;

    private void RemoveCard(int index, int segmentStart, SegmentInformation segment, ShopUpdateChanges changes)
    {
        segment.UpdateNumberPromotions(-1);
        if (segment.NumberPromotions == 0)
        {
            // The last card takes its padding and separator along, hence the start of the segment
            // and not the card's own index.
            AddSegmentforRemoval(segmentStart, changes);
            return;
        }

        var width = Data[index].GetBlueprintWidth() + Spacing;
        segment.SegmentBackground?.UpdateWidth(-width);
        changes.UpdateDeltaValuesAndIndexesToRemove(width, index);
    }

    private void RemoveFromGrid(int index, GridLayoutModel grid, Offer offer, SegmentInformation segment, ShopUpdateChanges changes)
    {
        segment.UpdateNumberPromotions(-1);
        if (segment.NumberPromotions == 0)
        {
            AddSegmentforRemoval(index, changes);
            return;
        }

        // The width follows from the number of offers, so it has to be read before and after the
        // removal.
        var before = grid.GetBlueprintWidth();
        // One position serves model and view: the view made its cards in the order of the model's
        // templates, and both lose the same entry.
        var card = grid.Offers.IndexOf(offer);
        grid.RemoveOfferAtIndex(card);
        (FindVisible(index) as GridLayoutViewsHolder)?.DestroyCard(card);
        var after = grid.GetBlueprintWidth();
        if (before - after > WidthComparisonTolerance)
        {
            ResizeItem(index, after);
            // The block stays an item, so only the width changes and the indexes behind it don't.
            changes.Narrow(before - after);
        }
    }

    private void AddSegmentforRemoval(int start, ShopUpdateChanges changes)
    {
        for (var i = start; i < Data.Count && IsSameSegment(Data[start], Data[i]); i++)
        {
            changes.UpdateDeltaValuesAndIndexesToRemove(Data[i].GetBlueprintWidth() + Spacing, i);
        }

        changes.SegmentsToRemove.Add((Data[start].DisplayType, Data[start].SegmentId));
    }

    private void UpdateShop(ShopUpdateChanges changes)
    {
        // From the back, so that the indexes still to come stay right. Of 4 and 6, taking 4 first
        // would move the other to 5.
        foreach (var index in changes.IndexesToRemove.OrderDescending())
        {
            Data.RemoveAt(index);
            RemoveItems(index, 1);
        }

        foreach (var (displayType, segmentId) in changes.SegmentsToRemove)
        {
            var segments = segmentsInformation[displayType];
            // The background isn't among the items, so removing those leaves it on the screen.
            segments[segmentId].SegmentBackground?.Destroy();
            segments.Remove(segmentId);
            if (segments.Count == 0)
            {
                segmentsInformation.Remove(displayType);
                OnSectionRemoved?.Invoke(displayType);
            }
        }

        // The section in front may be another one now.
        jumpEnd = null;
        CalculateCurrentSection();
    }
}
