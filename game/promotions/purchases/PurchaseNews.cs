using System.Collections;

namespace Rackmoor;

/// <summary>Tells the player what came of his purchase. The store may answer at any moment: nothing opens while balls roll or a scene changes.</summary>
internal static class PurchaseNews
{
    private static StateIdentifier Shown => StateIdentifier.PurchaseCompletePopupState;

    /// <summary>Also while he looks at what another purchase has brought.</summary>
    private static bool IsPlayerBusy =>
        BlackOverlayService.Instance.IsBlockingInput || GameplayService.Instance.CurrentMatch is { CurrentTable.Animating: true } || Shown.IsOpen() || Shown.IsQueued();

    public static void Tell(Action show) => ResumableSurrogate.StartResumable(TellInQuiet(show));

    private static IEnumerator TellInQuiet(Action show)
    {
        while (IsPlayerBusy)
        {
            yield return null;
        }

        show();
    }
}
