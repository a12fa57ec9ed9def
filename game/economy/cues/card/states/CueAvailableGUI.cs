/*
 * Puts a green button on the card; a click makes the cue last given to SetData the current one.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The player owns it.</summary>
public sealed class CueAvailableGUI : CueStatusGUI
{
    public override CueState CueState => CueState.Available;

    protected override void Compose(SceneNode node) =>
        node.Add(CreateButton(LocalizationKeys.CUE_FRAME_USE, ButtonColor.Green, () => CuesService.Instance.SetCurrentCue(cueData!)));
}
