/*
 * Fills one pill with a text that SetData chooses: a level above 0 if there is one, else the words
 * for the sale. A text of two lines gets smaller letters.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Names the level with which it opens, or at which it waits, or where the player can buy it.</summary>
public sealed class CueLockedByLevelGUI : CueStatusGUI
{
    private const float TwoLineSize = 16;

    public readonly Label unlockLevelLabel = new();

    public override CueState CueState => CueState.LockedByLevel;

    public override void SetData(CueData cue)
    {
        base.SetData(cue);
        // The rental level is raised by one for display: 4 is shown as 5.
        var level = cue.IsRentable ? cue.RentalLevelUnlock + 1 : CuesService.Instance.GetBoxLevel(cue);
        unlockLevelLabel.Text = level > 0 ? LocalizationKeys.COLLECT_AT_LEVEL.FormatLocalized(level) : DescribeSale(CuesService.Instance.GetSale(cue));
        unlockLevelLabel.Style = unlockLevelLabel.Style with { Size = unlockLevelLabel.Text.Contains('\n') ? TwoLineSize : PillTextSize };
    }

    private static string DescribeSale(CueSale? sale)
    {
        var shop = LocalizationKeys.SHOP_LABEL.Localize();
        // A deal's own text wins. With MaximumUnlockedLevelIndex 4, a sale at level 6 adds the
        // second line, one at level 5 doesn't; without a sale the comparison is false.
        return sale?.Deal ?? (sale?.Level > PlayerDataService.Instance.PlayerData.Profile.MaximumUnlockedLevelIndex + 1
            ? $"{shop}\n{LocalizationKeys.COLLECT_AT_LEVEL.FormatLocalized(sale.Level)}"
            : shop);
    }

    protected override void Compose(SceneNode node) => node.Add(CreatePill(unlockLevelLabel));
}
