using System.Numerics;

namespace Runa;

/// <summary>
/// A scroll list of any length that has views only for the items in sight. It scrolls down, or to the right when it is
/// horizontal. What an item is and how it looks is up to the class that derives from it.
/// </summary>
public abstract class RecyclingList : ScrollView
{
    /// <summary>Lengths are added up in different orders; an item that is in sight by less is not.</summary>
    private const float Rounding = 0.05f;

    private readonly ItemRow lines = new();
    private readonly ListViews views;
    private Vector2 viewSize;

    protected RecyclingList() => views = new(this);

    /// <summary>Room around all items.</summary>
    public Padding Padding { get; set; }

    /// <summary>Room between two items.</summary>
    public float Spacing
    {
        get => lines.Spacing;
        set => lines.Spacing = value;
    }

    /// <summary>How long an item is along the list, unless <see cref="CollectItemsSizes"/> says otherwise.</summary>
    public float DefaultItemSize { get; set; } = 100;

    /// <summary>More than 1 makes a grid: so many items side by side, all of the default size.</summary>
    public int ItemsPerLine { get; init; } = 1;

    /// <summary>An item reaches beyond its place, and lies over the next one there. Else the next one lies over it.</summary>
    public bool FirstLiesOnTop { get; init; }

    public int ItemsCount { get; private set; }

    /// <summary>The views in sight, in order.</summary>
    public IReadOnlyList<ViewsHolder> VisibleItems => views.Visible;

    /// <summary>-1 when there is none.</summary>
    public int FirstVisibleItem => views.First?.ItemIndex ?? -1;

    /// <summary>From the start edge of the view to that of the content: below 0 once it is scrolled.</summary>
    public float InsetFromStart => -Offset;

    /// <summary>From the end edge of the view to that of the content.</summary>
    public float InsetFromEnd => Viewport.Rect.Size[Axis] - (Length - Offset);

    private int Axis => Horizontal ? 0 : 1;

    private float Offset => Horizontal ? -ContentPosition.X : ContentPosition.Y;

    private float PaddingBefore => Horizontal ? Padding.Left : Padding.Top;

    private float Length => lines.Length + Padding.Size[Axis];

    /// <summary>The view of this item, when it is in sight.</summary>
    public ViewsHolder? FindVisible(int itemIndex)
    {
        foreach (var holder in views.Visible)
        {
            if (holder.ItemIndex == itemIndex)
            {
                return holder;
            }
        }

        return null;
    }

    /// <summary>Starts anew with so many items. The list stays where it is, as far as they reach.</summary>
    public void ResetItems(int count, bool keepVelocity = false)
    {
        var velocity = keepVelocity ? Velocity : default;
        var place = ContentPosition;
        StopMovement();
        views.Recycle(0, int.MaxValue);
        ItemsCount = count;
        lines.Remove(0, lines.Count);
        FitLines(0);
        Settle(null, 0);
        JumpTo(place);
        Velocity = velocity;
    }

    /// <summary>Makes room for new items. What is in sight stays where it is, unless the list is at its start.</summary>
    public void InsertItems(int index, int count)
    {
        var (anchor, before) = (views.First, StartOf(views.First));
        ItemsCount += count;
        FitLines(index);
        views.Renumber(index, count);
        Settle(Offset > 0 ? anchor : null, before);
    }

    public void RemoveItems(int index, int count)
    {
        views.Recycle(index, index + count);
        var (anchor, before) = (views.First, StartOf(views.First));
        ItemsCount -= count;
        FitLines(index);
        views.Renumber(index, -count);
        Settle(anchor, before);
    }

    /// <summary>Gives one item another length.</summary>
    public void ResizeItem(int index, float size)
    {
        var (anchor, before) = (views.First, StartOf(views.First));
        lines.SetSize(index, size);
        Settle(anchor, before);
    }

    /// <summary>Jumps so that a point of the item lies at a point of the view; both count from 0, the start, to 1, the end.</summary>
    public void JumpToItem(int index, float viewportOffset = 0, float itemPivot = 0) => JumpTo(PlaceFor(index, viewportOffset, itemPivot));

    /// <summary>As <see cref="JumpToItem"/>, but smoothly. Done runs when it is over, however it ends.</summary>
    public void ScrollToItem(int index, float seconds, float viewportOffset = 0, float itemPivot = 0, Action? done = null) =>
        ScrollTo(PlaceFor(index, viewportOffset, itemPivot), seconds, done);

    /// <summary>Makes a view that suits this item, below <see cref="ScrollView.Content"/>.</summary>
    protected internal abstract ViewsHolder CreateViewsHolder(int itemIndex);

    /// <summary>Shows the item that the view stands for now.</summary>
    protected internal abstract void UpdateViewsHolder(ViewsHolder holder);

    /// <summary>A view whose item is out of sight may show this item next.</summary>
    protected internal virtual bool IsRecyclable(ViewsHolder holder, int itemIndex) => true;

    /// <summary>The item of this view goes out of sight.</summary>
    protected internal virtual void OnBeforeRecycle(ViewsHolder holder)
    {
    }

    /// <summary>Says how long new items are. They have the default size already.</summary>
    protected virtual void CollectItemsSizes(int firstIndex, Span<float> sizes)
    {
    }

    protected override void OnScrollPositionChanged()
    {
        ShowItems();
        base.OnScrollPositionChanged();
    }

    protected override void OnAttached()
    {
        Vertical = !Horizontal;
        Content = new RectTransform();
        Node.Add(new SceneNode("Items", Content));
        Content.AnchorMin = Horizontal ? Vector2.Zero : new(0, 1);
        Content.AnchorMax = Horizontal ? new(0, 1) : Vector2.One;
        Content.Pivot = Horizontal ? new(0, 0.5f) : new(0.5f, 1);
        Content.SizeDelta = Content.AnchoredPosition = default;
    }

    protected internal override void OnLateUpdate()
    {
        if (viewSize != Viewport.Rect.Size)
        {
            viewSize = Viewport.Rect.Size;
            Settle(null, 0);
        }

        base.OnLateUpdate();
    }

    internal void Place(ViewsHolder holder)
    {
        var line = holder.ItemIndex / ItemsPerLine;
        var across = (Viewport.Rect.Size[1 - Axis] - Padding.Size[1 - Axis] + Spacing) / ItemsPerLine;
        var along = PaddingBefore + lines.GetStart(line);
        var aside = (Horizontal ? Padding.Top : Padding.Left) + holder.ItemIndex % ItemsPerLine * across;
        var (length, width) = (lines.GetSize(line), across - Spacing);
        holder.Root.Rect.PlaceFromTopLeft(Horizontal ? new(along, aside) : new(aside, along), Horizontal ? new(length, width) : new(width, length));
    }

    /// <summary>Has as many lines as the items need; the new ones come at this item.</summary>
    private void FitLines(int atItem)
    {
        var missing = (ItemsCount + ItemsPerLine - 1) / ItemsPerLine - lines.Count;
        var at = ItemsPerLine == 1 ? atItem : Math.Min(lines.Count, lines.Count + missing);
        if (missing < 0)
        {
            lines.Remove(at, -missing);
        }
        else if (missing > 0)
        {
            var sizes = new float[missing];
            Array.Fill(sizes, DefaultItemSize);
            if (ItemsPerLine == 1)
            {
                CollectItemsSizes(atItem, sizes);
            }

            lines.Insert(at, sizes);
        }
    }

    private float StartOf(ViewsHolder? holder) => holder is null ? 0 : lines.GetStart(holder.ItemIndex / ItemsPerLine);

    /// <summary>Brings content and views in line with changed items, and keeps one of them in its place.</summary>
    private void Settle(ViewsHolder? anchor, float before)
    {
        Content!.SizeDelta = Horizontal ? new(Length, 0) : new(0, Length);
        if (anchor is not null)
        {
            var moved = StartOf(anchor) - before;
            ShiftContent(Horizontal ? new(-moved, 0) : new(0, moved));
        }

        ShowItems();
        foreach (var holder in views.Visible)
        {
            Place(holder);
        }
    }

    private void ShowItems()
    {
        var from = lines.Find(Offset - PaddingBefore + Rounding) * ItemsPerLine;
        var to = (lines.Find(Offset - PaddingBefore + Viewport.Rect.Size[Axis] - Rounding) + 1) * ItemsPerLine;
        views.Show(from, Math.Min(to, ItemsCount));
    }

    private Vector2 PlaceFor(int index, float viewportOffset, float itemPivot)
    {
        var line = index / ItemsPerLine;
        var place = PaddingBefore + lines.GetStart(line) + lines.GetSize(line) * itemPivot - Viewport.Rect.Size[Axis] * viewportOffset;
        return Horizontal ? new(-place, 0) : new(0, place);
    }
}
