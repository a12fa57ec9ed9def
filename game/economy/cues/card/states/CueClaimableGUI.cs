/*
 * Puts an orange button on the card that leads to the star road state; the click itself claims
 * nothing.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>It waits on the star road.</summary>
public sealed class CueClaimableGUI : CueStatusGUI
{
    public override CueState CueState => CueState.Claimable;

    protected override void Compose(SceneNode node) =>
        node.Add(CreateButton(LocalizationKeys.CUE_ROOM_LABEL_CLAIM_IT_NOW, ButtonColor.Orange, StateIdentifier.StarRoadState.Enter));
}
