/*
 * Turns a transaction's id into a row of cards. InitializePurchaseComplete asks for the product
 * ids, narrows the background if that is wanted, chooses a configuration for each product, hands
 * the models to the list and then raises its event. Subclasses may change how a key is matched and
 * how the screen is left.
 */
namespace Korvelin.PurchaseComplete;

/// <summary>Fills a screen with a card for each product of a purchase.</summary>
public abstract class PurchaseCompleteManager : SceneComponent
{
    public required PurchaseCompleteRcy purchaseCompleteRcy;

    /// <summary>Few cards get a narrow background.</summary>
    public bool shouldToggleSizeWithNumberOfCards;

    public required RectTransform backgroundTransform;
    public float narrowVersionWidth = 800;

    public event Action? OnPurchaseCompleteInitialized;

    public void InitializePurchaseComplete(string transactionId)
    {
        var productIds = PromoManager.ProductInfoDelegate.GetTransactionProductIds(transactionId);
        if (shouldToggleSizeWithNumberOfCards)
        {
            AdjustPopupSize(productIds.Count);
        }

        purchaseCompleteRcy.Show([.. productIds.Select(productId => new PurchaseCompleteModel(FindConfiguration(productId), transactionId, productId))]);
        OnPurchaseCompleteInitialized?.Invoke();
    }

    public virtual void ExitPurchaseComplete() => purchaseCompleteRcy.Node.IsActive = false;

    /// <summary>Whether a product is shown with the card of this key.</summary>
    protected virtual bool LoadLayoutsEvaluation(string configurationKey, string productId) => productId.Contains(configurationKey, StringComparison.Ordinal);

    /// <summary>
    /// If no key fits, FirstOrDefault gives an empty pair whose Value is null, and the default
    /// configuration steps in.
    /// </summary>
    private PurchaseCompleteConfigurationData FindConfiguration(string productId) =>
        purchaseCompleteRcy.paramsConfiguration.FirstOrDefault(entry => LoadLayoutsEvaluation(entry.Key, productId)).Value ?? purchaseCompleteRcy.defaultConfigurationData;

    private void AdjustPopupSize(int cardCount)
    {
        var cardWidth = purchaseCompleteRcy.defaultConfigurationData.Blueprint.GetSetting<Shop.CardShape>()!.Width;
        // Counts bare card widths, without gaps. With cards of 224, a narrow width of 800 and a
        // SizeDelta.X of 0, three cards (672) narrow the background and four (896) leave it as it
        // is.
        if (narrowVersionWidth + purchaseCompleteRcy.Node.Rect.SizeDelta.X > cardWidth * cardCount)
        {
            backgroundTransform.SetSize(backgroundTransform.Rect.Size with { X = narrowVersionWidth });
        }
    }
}
