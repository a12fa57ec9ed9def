/*
 * Adds menu actions to the service, whose constructor registers it with DebugMenu; they act on the
 * same store that the game buys from.
 */
namespace Korvelin.InAppPurchases;

/// <summary>Lets testers bring about what a store does now and then.</summary>
[DebuggableClass("Shop")]
public sealed partial class DefaultInAppPurchasesService
{
    [DebuggableAction("Put the store out of reach, or back")]
    private void ToggleReach()
    {
        store.IsOutOfReach = !store.IsOutOfReach;
        // The flag is already flipped here, so the message tells the new state.
        DebugMenu.Instance?.Log(store.IsOutOfReach ? "The store is out of reach" : "The store is open");
    }

    [DebuggableAction("Fill the purse")]
    private void FillPurse() => store.FillPurse();

    /// <summary>
    /// Waits in restoreQueue behind a restore that is still under way.
    /// </summary>
    [DebuggableAction("Restore purchases")]
    private void Restore() => RestorePurchases().ReportErrors(this);

    [DebuggableAction("Deliver what waits")]
    private void DeliverWhatWaits() => ForceUpdate();
}
