namespace Runa;

/// <summary>Items of different sizes in a row: where each begins, and which one lies at a place.</summary>
internal sealed class ItemRow
{
    private readonly List<float> sizes = [];
    private readonly List<float> starts = [];

    public int Count => sizes.Count;

    /// <summary>Between two items.</summary>
    public float Spacing
    {
        get;
        set
        {
            field = value;
            starts.Clear();
        }
    }

    /// <summary>From the start of the first item to the end of the last.</summary>
    public float Length => Count == 0 ? 0 : GetStart(Count - 1) + sizes[^1];

    public float GetSize(int index) => sizes[index];

    public void SetSize(int index, float size)
    {
        sizes[index] = size;
        ForgetFrom(index + 1);
    }

    public void Insert(int index, ReadOnlySpan<float> added)
    {
        sizes.InsertRange(index, added);
        ForgetFrom(index);
    }

    public void Remove(int index, int count)
    {
        sizes.RemoveRange(index, count);
        ForgetFrom(index);
    }

    public float GetStart(int index)
    {
        while (starts.Count <= index)
        {
            starts.Add(starts.Count == 0 ? 0 : starts[^1] + sizes[starts.Count - 1] + Spacing);
        }

        return starts[index];
    }

    /// <summary>The last item that begins at or before this place; the first one when none does.</summary>
    public int Find(float place)
    {
        if (Count == 0)
        {
            return 0;
        }

        _ = GetStart(Count - 1);
        var index = starts.BinarySearch(0, Count, place, null);
        return Math.Max(0, index >= 0 ? index : ~index - 1);
    }

    private void ForgetFrom(int index)
    {
        if (index < starts.Count)
        {
            starts.RemoveRange(index, starts.Count - index);
        }
    }
}
