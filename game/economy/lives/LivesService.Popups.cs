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

    /// <summary>The map closes what is open when it comes, and shows itself a moment later.</summary>
    private IEnumerator OfferOnMap()
    {
        yield return StateIdentifier.SagaMapState.WaitBeOpenEnumerator();
        while (BlackOverlayService.Instance.IsBlockingInput)
        {
            yield return null;
        }

        if (StateIdentifier.SagaMapState.IsOpen())
        {
            TryOpenOutOfLivesPopup();
        }
    }
}
