/*
 * Connects the operators' messages to the wallet: one handler stores them as they arrive, and its
 * OpenParcels, hooked to the session's synced event, applies them when that fires.
 */
using System.Collections;
using Korvelin.Holdry;

namespace Rackmoor;

/// <summary>From now on what the operators send reaches the player.</summary>
public sealed class InitializeHoldryMessageHandlerOperation : LoadOperation
{
    public required GameSession gameSession;

    protected override IEnumerator LoadInternalEnumerator()
    {
        var handler = new RackmoorHoldryMessageHandler((IChangeableWallet)WalletServiceProvider.Implementation);
        HoldryService.SetMessagesHandler(handler);
        gameSession.OnSyncedEvent += handler.OpenParcels;
        yield return null;
    }
}
