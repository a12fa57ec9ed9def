using System.Numerics;

namespace Rackmoor;

/// <summary>The cues of the room side by side, in groups. Each stays in its place until the room opens again: a second click must not meet another one.</summary>
public sealed class CueRoomRCYListAdapter : RecyclingList
{
    internal const float CueSize = 234;
    private const float SeparatorSize = 10;
    private const float Gap = 12;

    /// <summary>So many on each side of the view are painted before they come into sight.</summary>
    private const int CardsAhead = 4;

    /// <summary>How long a tab's scroll takes, in seconds.</summary>
    public float scrollTime = 0.5f;

    /// <summary>Off: the cards don't change their places under the player's hand.</summary>
    public bool refreshCueListOnFavoriteListChanged;

    private CueRoomOrder order = new();
    private int cueInUseIndex = -1;

    /// <summary>The first visible item when all around it was painted.</summary>
    private int paintedAround = -1;

    /// <summary>A tab moves the list, not the player.</summary>
    private bool isJumping;

    public CueRoomRCYListAdapter() => (Horizontal, DefaultItemSize, Spacing, WheelStep, Padding) = (true, CueSize, Gap, CueSize + Gap, new(18, 24, 18, 36));

    /// <summary>Gets the rental that is offered apart; null when there is none.</summary>
    public event Action<CueData?>? OnStickyRentalCueInitialized;

    /// <summary>Gets the group that the player sees, in the order in which they lie.</summary>
    public event Action<int>? OnVisibleCategoryIndexChanged;

    public event Action? OnCueRoomInitialized;

    private static CuesService Cues => CuesService.Instance;

    /// <param name="categoryIndex">In the order in which the groups lie.</param>
    /// <param name="onDone">Runs when the group is there, or the player has taken hold of the list.</param>
    public void ScrollToCategory(int categoryIndex, Action onDone)
    {
        StopMovement();
        isJumping = true;
        ScrollToItem(order.CategoryStartIndexes[categoryIndex], scrollTime, Gap / Viewport.Rect.Size.X, 0, () =>
        {
            isJumping = false;
            onDone();
        });
    }

    /// <returns>The card of the first cue that the player has yet to reach, when it is in sight.</returns>
    internal SceneNode? FindFirstLocked() => VisibleItems.OfType<CueRCYViewsHolder>().FirstOrDefault(card => card.CueFrame.Data is { IsLocked: true })?.Root;

    protected override void OnWake()
    {
        Cues.OnCueFavoriteChangedEvent += OnFavoriteCuesChanged;
        AtEnd(() => Cues.OnCueFavoriteChangedEvent -= OnFavoriteCuesChanged);
        Cues.OnCueInUseChangedEvent += OnCueInUseChanged;
        AtEnd(() => Cues.OnCueInUseChangedEvent -= OnCueInUseChanged);
    }

    protected override void OnStart()
    {
        base.OnStart();
        RefreshList();
        OnCueRoomInitialized?.Invoke();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (FirstVisibleItem != paintedAround && !CueRoomPictures.PaintNext(FindPicturesAhead(), Node.GetComponentInParent<Canvas>()!.PixelsPerUnit))
        {
            paintedAround = FirstVisibleItem;
        }
    }

    protected override void CollectItemsSizes(int firstIndex, Span<float> sizes)
    {
        for (var i = 0; i < sizes.Length; i++)
        {
            sizes[i] = order.Cues[firstIndex + i] is null ? SeparatorSize : CueSize;
        }
    }

    protected override ViewsHolder CreateViewsHolder(int itemIndex) => order.Cues[itemIndex] is null
        ? new SeparatorRCYViewsHolder(new SceneNode("Separator", new RectTransform()) { new SceneNode("Line", Place.Centre(3, 480)) { new Image { Picture = new Groove(Color.Hex("#8FB2E3")), IsHitTarget = false } } }.Enter(Content!.Node))
        : new CueRCYViewsHolder(CueUIFrame.Create(new()).Enter(Content!.Node));

    protected override bool IsRecyclable(ViewsHolder holder, int itemIndex) => holder is SeparatorRCYViewsHolder == order.Cues[itemIndex] is null;

    protected override void UpdateViewsHolder(ViewsHolder holder)
    {
        if (holder is CueRCYViewsHolder cue)
        {
            cue.CueFrame.SetData(order.Cues[holder.ItemIndex]);
        }
        else
        {
            // Between two groups of which one is empty there is nothing to part.
            holder.Root.Children[0].IsActive = order.Cues.ElementAtOrDefault(holder.ItemIndex + 1) is not null;
        }
    }

    protected override void OnScrollPositionChanged()
    {
        base.OnScrollPositionChanged();
        if (!isJumping && FirstVisibleItem >= 0)
        {
            // A last group that is shorter than the view never begins at its edge.
            var isAtEnd = InsetFromEnd > -1;
            OnVisibleCategoryIndexChanged?.Invoke(order.GetCategoryIndex(isAtEnd ? order.Cues.FindLastIndex(cue => cue is not null) : FirstVisibleItem));
        }
    }

    /// <summary>Those on the side to which the list scrolls come first, the nearest before the others.</summary>
    private IEnumerable<(Picture Picture, Vector2 Size)> FindPicturesAhead()
    {
        var (first, last) = (FirstVisibleItem, FirstVisibleItem + VisibleItems.Count - 1);
        var (before, after) = (Enumerable.Range(1, CardsAhead).Select(i => first - i), Enumerable.Range(1, CardsAhead).Select(i => last + i));
        return (first < paintedAround ? before.Concat(after) : after.Concat(before))
            .Select(order.Cues.ElementAtOrDefault).OfType<CueData>()
            .SelectMany(cue => CueUIFrame.GetPictures(cue, CueRoomPopup.CardSize, isOffer: false));
    }

    private void RefreshList()
    {
        order = CueRoomOrder.Create(order.StickyRentalCue);
        cueInUseIndex = FindCueInUse();
        ResetItems(order.Cues.Count);
        OnStickyRentalCueInitialized?.Invoke(order.StickyRentalCue);
    }

    private int FindCueInUse() => order.Cues.FindIndex(cue => cue is { IsInUse: true });

    private void OnCueInUseChanged(CueData cue)
    {
        UpdateState(cueInUseIndex);
        cueInUseIndex = FindCueInUse();
        UpdateState(cueInUseIndex);
    }

    private void UpdateState(int itemIndex) => (FindVisible(itemIndex) as CueRCYViewsHolder)?.CueFrame.UpdateState();

    private void OnFavoriteCuesChanged(CueData cue, bool isFavorite)
    {
        if (refreshCueListOnFavoriteListChanged)
        {
            RefreshList();
        }
    }
}

public sealed class CueRCYViewsHolder(SceneNode root) : ViewsHolder(root)
{
    public CueUIFrame CueFrame { get; } = root.GetComponent<CueUIFrame>()!;
}

public sealed class SeparatorRCYViewsHolder(SceneNode root) : ViewsHolder(root);
