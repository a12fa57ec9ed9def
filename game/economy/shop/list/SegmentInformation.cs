namespace Korvelin.Shop;

/// <summary>What the list holds of a segment.</summary>
internal sealed class SegmentInformation(int numberPromotions, int startingIndex)
{
    /// <summary>Offers that it still shows.</summary>
    public int NumberPromotions { get; private set; } = numberPromotions;

    /// <summary>Of its first item in the list.</summary>
    public int StartingIndex { get; private set; } = startingIndex;

    public SegmentBackground? SegmentBackground { get; set; }

    public void UpdateNumberPromotions(int delta) => NumberPromotions += delta;

    public void UpdateStartingIndex(int delta) => StartingIndex += delta;
}

/// <summary>The ground that a segment's cards share.</summary>
internal sealed class SegmentBackground(HorizontalLayoutBackground backgroundDecorator)
{
    public HorizontalLayoutBackground Decorator => backgroundDecorator;

    public float Width { get; private set; }

    public void UpdateWidth(float delta)
    {
        Width += delta;
        backgroundDecorator.Node.Rect.SetSize(backgroundDecorator.Node.Rect.Rect.Size with { X = Width });
    }

    /// <summary>Backgrounds move by whole units.</summary>
    public void UpdateInset(float delta) => backgroundDecorator.Inset += (int)delta;

    public void Destroy() => backgroundDecorator.Node.Destroy();
}

/// <summary>What must change when an offer is taken out.</summary>
internal sealed class ShopUpdateChanges
{
    public float WidthDelta { get; private set; }

    public int IndexesDelta { get; private set; }

    public List<int> IndexesToRemove { get; } = [];

    public HashSet<(DisplayType DisplayType, int SegmentId)> SegmentsToRemove { get; } = [];

    /// <summary>An item goes, and the room that it took.</summary>
    public void UpdateDeltaValuesAndIndexesToRemove(float width, int index)
    {
        IndexesToRemove.Add(index);
        IndexesDelta--;
        Narrow(width);
    }

    public void Narrow(float width) => WidthDelta -= width;
}
