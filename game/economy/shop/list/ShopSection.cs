using System.Collections.Immutable;

namespace Korvelin.Shop;

/// <summary>How a segment's cards lie.</summary>
public enum SegmentTypeLayout
{
    /// <summary>One beside the other.</summary>
    Horizontal = 0,

    /// <summary>In several rows, as one block.</summary>
    Grid = 1,
}

/// <summary>A section of the shop: the offers of one display type, under a tab of its own.</summary>
/// <param name="displayType">Whose offers it shows.</param>
/// <param name="nameTag">The key of its tab's text.</param>
/// <param name="segments">In order; each takes as many offers as it wants, the next one goes on from there.</param>
public sealed record ShopSection(DisplayType displayType, string nameTag, params ImmutableArray<SectionSegment> segments);

/// <summary>Some of a section's offers, laid out in one way.</summary>
public sealed record SectionSegment(SegmentTypeLayout segmentTypeLayout)
{
    /// <summary>The background that a row's cards share, or the block that holds a grid's cards.</summary>
    public Blueprint? layoutBlueprint { get; init; }

    /// <summary>How many offers it takes; below 0, all that are left.</summary>
    public int cardCount { get; init; } = -1;

    /// <summary>Stands behind it.</summary>
    public Blueprint? separator { get; init; }
}
