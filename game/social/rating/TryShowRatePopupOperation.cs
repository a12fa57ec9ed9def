using System.Collections;
using Rackmoor;

namespace Korvelin.Rackmoor.RatePopup;

/// <summary>On the way back to the map: perhaps it is time to ask for a rating. The popup waits until the map has come to rest.</summary>
public sealed class TryShowRatePopupOperation : LoadOperation
{
    protected override IEnumerator LoadInternalEnumerator()
    {
        RackmoorRatePopupService.NoteVersion();
        if (RackmoorRatePopupService.Instance.CanShowRatePopup())
        {
            RackmoorRatePopupService.Instance.ShowRatePopup();
        }

        yield break;
    }
}
