/*
 * Leads to the shop, registering the products with the store first if that is still to be done.
 * Execute does nothing while the shop is open or opening, or while a connection is being tried;
 * otherwise it sets the context of promo transactions and either loads the shop at once or starts
 * Connect. Connect polls once a frame and ends in the shop or in the failure popup.
 */
using System.Collections;
using Rackmoor;

namespace Korvelin.Rackmoor.Shop;

/// <summary>Opens the shop. The store must know before what is sold there.</summary>
public sealed class OpenShop : Command
{
    /// <summary>A store that is silent for so many seconds counts as out of reach.</summary>
    public float longestWait = 10;

    private static RKMShopSettings ShopSettings => RKMShopSettings.Instance!;

    private static StateIdentifier TryShopConnectionState => StateIdentifier.TryShopConnectionState;

    public override void Execute()
    {
        if (ShopSettings.EnteringShop || TryShopConnectionState.IsOpen())
        {
            return;
        }

        PromotionVariables.Instance.promoTransactionContext.Value = TransactionsContextKeys.SHOP;
        if (EconomyWrapper.AreProductsRegistered)
        {
            ShopSettings.LoadShop();
        }
        else
        {
            ResumableSurrogate.StartResumable(Connect());
        }
    }

    private IEnumerator Connect()
    {
        TryShopConnectionState.Enter();
        // Unscaled time lets the wait run out even when game time stands still.
        var (registration, end) = (EconomyWrapper.RegisterInAppPurchases(), Application.Time.UnscaledNow + longestWait);
        while (!registration.IsCompleted && Application.Time.UnscaledNow < end)
        {
            yield return null;
        }

        TryShopConnectionState.Exit();
        // A timeout comes here too: a registration that is still running hasn't completed
        // successfully, so it leads to the popup, though nothing cancels it.
        if (registration is { IsCompletedSuccessfully: true, Result.Success: true })
        {
            ShopSettings.LoadShop();
        }
        else
        {
            StateIdentifier.ConnectionFailedPopupState.Enter();
        }
    }
}
