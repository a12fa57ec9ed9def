using System.Collections;
using Korvelin.InAppPurchases;

namespace Rackmoor;

/// <summary>Opens the store, which then delivers what was paid and not given yet. The first purchase makes the player a customer.</summary>
public sealed class LoadInAppPurchasesOperation : LoadOperation
{
    private const string CustomerSegment = "_ROI_";

    private static PlayerData PlayerData => PlayerDataService.Instance.PlayerData;

    /// <summary>He has paid for something once.</summary>
    public static void MakeCustomer()
    {
        PlayerData.Profile.SetIsPayingUser(true);
        PlayerData.SetUserSegment(CustomerSegment);
    }

    protected override IEnumerator LoadInternalEnumerator()
    {
        // It runs again for new content.
        InAppPurchasesService.Implementation!.OnPurchaseComplete -= OnPurchaseComplete;
        if (!PlayerData.Profile.IsLocalPayingUser)
        {
            InAppPurchasesService.Implementation.OnPurchaseComplete += OnPurchaseComplete;
        }

        yield return EconomyWrapper.RegisterInAppPurchases().AsResumable();
    }

    protected override void OnDestroy() => InAppPurchasesService.Implementation?.OnPurchaseComplete -= OnPurchaseComplete;

    private void OnPurchaseComplete(Transaction transaction)
    {
        InAppPurchasesService.Implementation!.OnPurchaseComplete -= OnPurchaseComplete;
        MakeCustomer();
    }
}
