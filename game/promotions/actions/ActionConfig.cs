namespace Korvelin.PromoSystem;

/// <summary>What a button on an offer's card does.</summary>
public sealed record ActionConfig
{
    /// <summary>By this the card's button finds it.</summary>
    public required string ActionId { get; init; }

    /// <summary>One of those that the <see cref="ActionDelegate"/> knows.</summary>
    public required string MethodName { get; init; }

    /// <summary>What it is done with: a transaction, a display type, an address.</summary>
    public string Parameter { get; init; } = "";

    /// <summary>Once it has worked, the display that shows the offer closes.</summary>
    public bool ActionDismissesVisual { get; init; }
}
