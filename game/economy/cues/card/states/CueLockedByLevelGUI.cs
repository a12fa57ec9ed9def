using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Names the level with which it opens, or at which it waits.</summary>
public sealed class CueLockedByLevelGUI : CueStatusGUI
{
    public readonly Label unlockLevelLabel = new();

    public override CueState CueState => CueState.LockedByLevel;

    public override void SetData(CueData cue)
    {
        base.SetData(cue);
        unlockLevelLabel.Text = LocalizationKeys.COLLECT_AT_LEVEL.FormatLocalized(cue.IsRentable ? cue.RentalLevelUnlock + 1 : CuesService.Instance.GetBoxLevel(cue));
    }

    protected override void Compose(SceneNode node) => node.Add(CreatePill(unlockLevelLabel));
}
