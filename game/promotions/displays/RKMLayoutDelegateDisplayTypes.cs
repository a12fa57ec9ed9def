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

    public static readonly ImmutableArray<LayoutDelegateDisplayType> All =
    [
        new(nameof(ShopCoins), ShopCoins.layoutType),
        new(nameof(ShopDeals), ShopDeals.layoutType),
        new(nameof(ShopPacks), ShopPacks.layoutType),
        new(nameof(ShopLives), ShopLives.layoutType),
        new(nameof(ShopCues), ShopCues.layoutType),
    ];

    public static DisplayType? Find(string name) => All.FirstOrDefault(row => row.Name == name) is { } row ? new(row.Value) : null;
}

public sealed record LayoutDelegateDisplayType(string Name, int Value);
