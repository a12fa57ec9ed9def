namespace Rackmoor;

/// <summary>However it closes, the map has its button back before the lesson goes.</summary>
public sealed class FTUECueRoomEntryPopup : FTUEPopup
{
    public override void ClosePopup(Action? endAction, float duration)
    {
        Node.GetComponentInChildren<FTUECueRoomEntryStep1>(includeInactive: true)?.GiveButtonBack();
        base.ClosePopup(endAction, duration);
    }
}
