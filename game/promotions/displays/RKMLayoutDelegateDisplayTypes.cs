using System.Collections.Immutable;

namespace Korvelin.Rackmoor.Promos;

/// <summary>All places of the game where offers are shown.</summary>
public static class RKMLayoutDelegateDisplayTypes
{
    public static readonly DisplayType ShopCoins = new(10);
    public static readonly DisplayType ShopDeals = new(11);
    public static readonly DisplayType ShopPacks = new(12);
    public static readonly DisplayType ShopLives = new(13);
    public static readonly DisplayType ShopCues = new(14);

    /// <summary>Shows nothing: under its name the whole shop reports.</summary>
    public static readonly DisplayType ShopOffersSection = new(15);

    /// <summary>A popup over the map.</summary>
    public static readonly DisplayType StartPagePopup = new(20);

    /// <summary>A popup over a match.</summary>
    public static readonly DisplayType GameplayPopup = new(21);

    /// <summary>At the map's edge.</summary>
    public static readonly DisplayType DealBadge = new(22);

    /// <summary>The ribbon under the coins.</summary>
    public static readonly DisplayType DealBanner = new(23);

    /// <summary>Sections of the shop, in their order.</summary>
    public static readonly ImmutableArray<DisplayType> InShop = [ShopCoins, ShopDeals, ShopPacks, ShopLives, ShopCues];

    public static readonly ImmutableArray<LayoutDelegateDisplayType> All =
    [
        new(nameof(ShopCoins), ShopCoins.layoutType),
        new(nameof(ShopDeals), ShopDeals.layoutType),
        new(nameof(ShopPacks), ShopPacks.layoutType),
        new(nameof(ShopLives), ShopLives.layoutType),
        new(nameof(ShopCues), ShopCues.layoutType),
        new(nameof(ShopOffersSection), ShopOffersSection.layoutType),
        new(nameof(StartPagePopup), StartPagePopup.layoutType),
        new(nameof(GameplayPopup), GameplayPopup.layoutType),
        new(nameof(DealBadge), DealBadge.layoutType),
        new(nameof(DealBanner), DealBanner.layoutType),
    ];

    public static DisplayType? Find(string name) => All.FirstOrDefault(row => row.Name == name) is { } row ? new(row.Value) : null;
}

public sealed record LayoutDelegateDisplayType(string Name, int Value);
