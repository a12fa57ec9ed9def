using System.Collections;
using Rackmoor;

namespace Korvelin.Economy.Lives;

/// <summary>Offers more to a player who has no life left.</summary>
public sealed partial class LivesService
{
    public void TryOpenOutOfLivesPopup() => TryOpenOutOfLivesPopup(TransactionsContextKeys.OUT_OF_LIVES_POP_UP);

    /// <param name="context">What he wanted, for the report of what he buys.</param>
    public void TryOpenOutOfLivesPopup(TransactionContext context)
    {
        if (!CanSpendLife())
        {
            Popup.Open<OutOfLivesPopup>(StateIdentifier.OutOfLivesPopupState, popup => popup.RefillLivesTransactionContext = context);
        }
    }

    private void OnMapEntered() => ResumableSurrogate.StartResumable(OfferOnMap());

    /// <summary>What a match has brought comes first.</summary>
    private IEnumerator OfferOnMap()
    {
        var map = StateIdentifier.SagaMapState;
        yield return map.WaitBeOpenEnumerator();
        while (map.IsOpen() && (!map.IsFocused() || StateMachine.Instance.IsBusy(map) || BlackOverlayService.Instance.IsBlockingInput))
        {
            yield return null;
        }

        if (map.IsOpen())
        {
            TryOpenOutOfLivesPopup();
        }
    }
}
