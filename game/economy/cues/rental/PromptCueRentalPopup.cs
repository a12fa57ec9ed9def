namespace Rackmoor;

public sealed class PromptCueRentalPopup : Popup
{
    public void Setup(CueData cue, bool hasJustEnded, Action onPopupCloseAction)
    {
    }
}
