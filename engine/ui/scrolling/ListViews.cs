namespace Runa;

/// <summary>The views of a <see cref="RecyclingList"/>: those in sight, in order, and those that wait to be used again.</summary>
internal sealed class ListViews(RecyclingList list)
{
    private readonly List<ViewsHolder> visible = [];
    private readonly List<ViewsHolder> spare = [];

    public IReadOnlyList<ViewsHolder> Visible => visible;

    public ViewsHolder? First => visible.Count > 0 ? visible[0] : null;

    /// <summary>Items were inserted or removed before some that are in sight: those keep their views.</summary>
    public void Renumber(int fromIndex, int by)
    {
        foreach (var holder in visible)
        {
            holder.ItemIndex += holder.ItemIndex >= fromIndex ? by : 0;
        }
    }

    /// <summary>Takes the views away from the items from one index up to, but without, another.</summary>
    public void Recycle(int from, int to)
    {
        for (var i = visible.Count - 1; i >= 0; i--)
        {
            var holder = visible[i];
            if (holder.ItemIndex >= from && holder.ItemIndex < to)
            {
                // A press on the old item must not click the new one.
                EventSystem.Current?.ForgetClick(holder.Root);
                list.OnBeforeRecycle(holder);
                visible.RemoveAt(i);
                spare.Add(holder);
            }
        }
    }

    /// <summary>Has views for exactly these items.</summary>
    public void Show(int from, int to)
    {
        if (visible.Count == to - from && (to == from || (visible[0].ItemIndex == from && visible[^1].ItemIndex == to - 1)))
        {
            return;
        }

        Recycle(0, from);
        Recycle(to, int.MaxValue);
        for (var index = from; index < to; index++)
        {
            var place = index - from;
            if (place == visible.Count || visible[place].ItemIndex != index)
            {
                visible.Insert(place, Take(index));
            }
        }

        foreach (var holder in spare)
        {
            holder.Root.IsActive = false;
        }

        if (list.FirstLiesOnTop)
        {
            visible.ForEach(static holder => holder.Root.SiblingIndex = 0);
        }
    }

    private ViewsHolder Take(int index)
    {
        var found = spare.FindLastIndex(holder => list.IsRecyclable(holder, index));
        var taken = found >= 0 ? spare[found] : list.CreateViewsHolder(index);
        if (found >= 0)
        {
            spare.RemoveAt(found);
        }

        taken.ItemIndex = index;
        taken.Root.IsActive = true;
        list.Place(taken);
        list.UpdateViewsHolder(taken);
        return taken;
    }
}
