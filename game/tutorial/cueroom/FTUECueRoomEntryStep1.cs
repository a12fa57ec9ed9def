namespace Rackmoor;

/// <summary>Lifts the cue room's button above the dark sheet, so that the player can click it there.</summary>
public sealed class FTUECueRoomEntryStep1 : FTUEPopupStep
{
    /// <summary>Lies as the map's own buttons do.</summary>
    public required SceneNode cueButtonEntryButtonParent;

    private HighlightableObject? cueRoomEntryButton;

    public override void ShowStep(FTUEPopup popup)
    {
        base.ShowStep(popup);
        cueRoomEntryButton = UIMark.GetComponentInTag<HighlightableObject>(UITag.CueRoomEntry);
        cueRoomEntryButton?.ShowHighlight(cueButtonEntryButtonParent, createPlaceHolderInParentLayout: true);
        if (StateIdentifier.CueRoomState.IsOpen())
        {
            NextStep();
        }
    }

    public void GiveButtonBack() => cueRoomEntryButton?.HideHighlight();

    protected override void OnEnable() => StateMachine.SubscribeToStateEntered(StateIdentifier.CueRoomState, OnCueRoomEnter);

    protected override void OnDisable() => StateMachine.UnsubscribeToStateEnter(StateIdentifier.CueRoomState, OnCueRoomEnter);

    private void OnCueRoomEnter(StateIdentifier state) => NextStep();
}
