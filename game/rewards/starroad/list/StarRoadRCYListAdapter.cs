/*
 * Lays out the road as a row of recycled slices, one for each prize and one more at either end, so
 * prize i is item i + 1. OnStart puts in the gate, follows the refresh flag, starts the
 * StarRoadSystem and fills the list without a smooth scroll. The base list then asks for sizes,
 * holders and updates by item index. When the flag is raised, the list is filled again and scrolls
 * smoothly to the prize in question.
 */
namespace Rackmoor;

/// <summary>The star road from its beginning to its end, with a slice for each prize.</summary>
public sealed class StarRoadRCYListAdapter : RecyclingList
{
    /// <summary>The road goes on a little behind its ends, so that each prize can lie in the middle.</summary>
    private const float EndWidth = 500;

    /// <summary>In seconds.</summary>
    public float autoScrollDuration = 0.2f;

    /// <summary>The road leads out of it. It lies behind all slices, and scrolls with them.</summary>
    private readonly SceneNode gate = RoadGate.Create(StarRoadSlice.BarHeight);
    private readonly StarRoadSystem starRoadSystem = StarRoadSystem.Instance!;

    public StarRoadRCYListAdapter()
    {
        (Horizontal, DefaultItemSize, WheelStep) = (true, StarRoadSlice.Width, StarRoadSlice.Width);
        // A prize stands on its slice's right edge and reaches into the next one, whose bar would
        // otherwise cover half of it.
        FirstLiesOnTop = true;
    }

    private StarRoadPrize[] Prizes => starRoadSystem.Prizes ?? [];

    public void ResetItemsCountingBorderSlices(bool smoothScroll)
    {
        ResetItems(Prizes.Length + 2);
        ScrollToFirstNonCollectedAvailablePrizeOrCurrent(smoothScroll);
    }

    protected override void OnStart()
    {
        base.OnStart();
        // The slices enter Content, but the gate enters the list's own node, so
        // OnScrollPositionChanged has to move it.
        gate.Enter(Node);
        gate.SiblingIndex = 0;
        this.Follow(starRoadSystem.shouldRefreshStarRoad, OnRefreshStarRoad);
        starRoadSystem.OnStart();
        ResetItemsCountingBorderSlices(false);
    }

    protected override void OnScrollPositionChanged()
    {
        base.OnScrollPositionChanged();
        var end = InsetFromStart + EndWidth - 20;
        gate.Rect.AnchoredPosition = gate.Rect.AnchoredPosition with { X = end - RoadGate.Width };
        // Hidden only a whole width past the left edge, because its rays, 900 wide, can reach 265
        // beyond its right side.
        gate.IsActive = end > -RoadGate.Width;
    }

    protected override void CollectItemsSizes(int firstIndex, Span<float> sizes)
    {
        for (var i = 0; i < sizes.Length; i++)
        {
            sizes[i] = IsEnd(firstIndex + i) ? EndWidth : StarRoadSlice.Width;
        }
    }

    protected override ViewsHolder CreateViewsHolder(int itemIndex) => new StarRoadRCYListItemViewsHolder(StarRoadSlice.Create().Enter(Content!.Node));

    protected override void UpdateViewsHolder(ViewsHolder holder)
    {
        var (slice, total, prizes) = (((StarRoadRCYListItemViewsHolder)holder).Slice, StarRoadSystem.TotalStarsWon, Prizes);
        if (holder.ItemIndex == 0)
        {
            slice.SetLeftProgressBarBorder(total > 0);
        }
        else if (IsEnd(holder.ItemIndex))
        {
            // Without prizes the list still has two items, both ends, and the check of the length
            // keeps prizes[^1] from failing.
            slice.SetRightProgressBarBorder(prizes.Length > 0 && total >= prizes[^1].minStarsToUnlock);
        }
        else
        {
            // With three prizes the items run from 0 to 4; item 2 shows prizes[1] and fills from
            // the stars of prizes[0].
            var index = holder.ItemIndex - 1;
            slice.ShowPrize(prizes[index], index == 0 ? null : prizes[index - 1].minStarsToUnlock, total);
        }
    }

    private bool IsEnd(int itemIndex) => itemIndex == 0 || itemIndex == Prizes.Length + 1;

    private void OnRefreshStarRoad(bool shouldRefresh)
    {
        if (shouldRefresh)
        {
            ResetItemsCountingBorderSlices(true);
            // Takes the request back; a call that this change brings about does nothing, as the
            // value is false.
            starRoadSystem.shouldRefreshStarRoad.Value = false;
        }
    }

    private void ScrollToFirstNonCollectedAvailablePrizeOrCurrent(bool smooth)
    {
        var index = starRoadSystem.FindNextPrize();
        if (index >= 0 && smooth)
        {
            // Brings the slice's right end, where the prize stands, to the middle of the view. A
            // negative index leaves the road where it is.
            ScrollToItem(index + 1, autoScrollDuration, 0.5f, 1);
        }
        else if (index >= 0)
        {
            JumpToItem(index + 1, 0.5f, 1);
        }
    }
}

public sealed class StarRoadRCYListItemViewsHolder(SceneNode root) : ViewsHolder(root)
{
    public StarRoadSlice Slice { get; } = root.GetComponent<StarRoadSlice>()!;
}
