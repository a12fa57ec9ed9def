using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Names the level with which it opens, or at which it waits. What no level brings is for sale.</summary>
public sealed class CueLockedByLevelGUI : CueStatusGUI
{
    public readonly Label unlockLevelLabel = new();

    public override CueState CueState => CueState.LockedByLevel;

    public override void SetData(CueData cue)
    {
        base.SetData(cue);
        var level = cue.IsRentable ? cue.RentalLevelUnlock + 1 : CuesService.Instance.GetBoxLevel(cue);
        unlockLevelLabel.Text = level > 0 ? LocalizationKeys.COLLECT_AT_LEVEL.FormatLocalized(level) : LocalizationKeys.SHOP_LABEL.Localize();
    }

    protected override void Compose(SceneNode node) => node.Add(CreatePill(unlockLevelLabel));
}
