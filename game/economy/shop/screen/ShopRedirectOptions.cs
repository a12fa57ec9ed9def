namespace Korvelin.Shop;

/// <summary>Where the shop opens.</summary>
/// <param name="TargetDisplayType">The section; null for the shop's start.</param>
/// <param name="TargetSegmentId">The segment of that section.</param>
/// <param name="TargetOffer">A card in it.</param>
public sealed record ShopRedirectOptions(DisplayType? TargetDisplayType = null, int TargetSegmentId = 0, Offer? TargetOffer = null);
