using Korvelin.Localization;
using Korvelin.Shop;
using static Korvelin.Rackmoor.Promos.RKMLayoutDelegateDisplayTypes;

namespace Korvelin.Rackmoor.Shop;

/// <summary>What the shop sells, in the order in which it lies there.</summary>
public static class ShopSections
{
    /// <summary>Of a row's cards.</summary>
    public const float CardHeight = 540;

    public const float CardWidth = 290;

    /// <summary>Between two cards.</summary>
    public const float Gap = 16;

    /// <summary>Half as high as a row's, so that two of them stand one above the other.</summary>
    public const float SmallCardHeight = (CardHeight - Gap) / 2;

    /// <summary>The block takes one gap too many: its right margin gives it back.</summary>
    private static readonly GridShape TwoRows = new(2, new(CardWidth, SmallCardHeight), new(Gap), new(Right: 1 - Gap));

    /// <param name="shelf">The color of the ground on which cards lie together.</param>
    public static ShopSection[] Create(Color shelf)
    {
        var ground = ShopShelf.CreateTemplate(shelf);
        return
        [
            new(ShopCoins, LocalizationKeys.SHOP_NAME_COINS.Key, CreateGrid(cardCount: 6), new SectionSegment(SegmentTypeLayout.Horizontal)),
            new(ShopDeals, LocalizationKeys.SHOP_NAME_SPECIAL_DEALS.Key, new SectionSegment(SegmentTypeLayout.Horizontal) { layoutBlueprint = ground }),
            new(ShopPacks, LocalizationKeys.SHOP_NAME_PACKS.Key, new SectionSegment(SegmentTypeLayout.Horizontal) { layoutBlueprint = ground }),
            new(ShopLives, LocalizationKeys.LIVES_WALLET_POPUP_TITLE.Key, new SectionSegment(SegmentTypeLayout.Horizontal)),
            new(ShopCues, LocalizationKeys.CUESROOM_MAINMENU_BUTTON_TITLE.Key, CreateGrid(cardCount: -1)),
        ];
    }

    private static SectionSegment CreateGrid(int cardCount) => new(SegmentTypeLayout.Grid)
    {
        cardCount = cardCount,
        layoutBlueprint = new("Block", () => new("", new RectTransform()) { TwoRows.CreateLayout() }) { Settings = [TwoRows] },
    };
}
