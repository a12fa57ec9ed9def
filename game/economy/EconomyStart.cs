using Korvelin.Holdry;
using Korvelin.InAppPurchases;
using Korvelin.Persistence;
using Korvelin.User;

namespace Rackmoor;

/// <summary>Opens the catalogue and the player's wallet, once the tables are there.</summary>
public static class EconomyStart
{
    /// <summary>Later calls change nothing.</summary>
    public static void Run()
    {
        if (WalletServiceProvider.Implementation is IChangeableWallet)
        {
            return;
        }

        // It knows who plays, and so whose wallet is to be opened.
        var accounts = HoldryService.Implementation;

        // The catalogue listens to the store, and the wallet looks its products up in the catalogue.
        InAppPurchasesService.Implementation ??= new DefaultInAppPurchasesService(PersistenceService.Implementation);
        new LocalConfigurationQelService().SetSelfAsImplementation();
        var wallet = new LocalWallet { ShouldTransferWalletOnUserUpdate = TakeAlong };
        wallet.SetSelfAsImplementation();
        WalletChangeNotifier.Instance.RegisterWallet(wallet);
        accounts.RegisterHoldryable(wallet, null);
        PlayerDataService.Instance?.CountOwnedCues = () => EconomyWrapper.GetProductsOfType("cue").Count(EconomyWrapper.HasProduct);
        PlayerDataService.Instance?.ResetWallet = wallet.Clear;
    }

    /// <summary>Who signs in keeps what he has.</summary>
    private static bool TakeAlong(IUser? from, IUser? to)
    {
        Application.Log.Message($"Transferring the wallet from {from?.UserId ?? "nobody"} to {to?.UserId ?? "nobody"}");
        return to is not null;
    }
}
