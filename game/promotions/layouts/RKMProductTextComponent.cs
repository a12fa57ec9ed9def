using Korvelin.Rackmoor.Promos;

namespace Rackmoor;

/// <summary>What a card tells of a purchase.</summary>
public enum RKMProductInfoOperation
{
    None = -1,
    GetPrice,
    GetTransactionDescription,
    GetProductDescription,
    GetAmount,
    GetUndiscountedPrice,
    GetDiscountPercentage,
    GetDuration,
}

/// <summary>A text of a card that comes from the catalogue: a price, a name, an amount.</summary>
public abstract class RKMProductTextComponent : ReloadableComponent, ITransactionDependent
{
    /// <summary>Of which product; of a whole purchase, null.</summary>
    public string? productId;

    public string? transactionId;

    /// <summary>Stands around the text, in place of its {0}.</summary>
    public string OriginalString { get; set; } = "";

    /// <summary>On: <see cref="OriginalString"/> is the key of a text.</summary>
    public bool LocalizeString { get; set; }

    public RKMProductInfoOperation Operation { get; set; }

    public void SetProductId(string value) => productId = value;

    public void SetTransactionId(string value) => transactionId = value;

    public override Task<bool> ReloadComponentAsync()
    {
        var texts = PromoManager.LocalizationDelegate;
        var template = LocalizeString ? texts.GetLocalizedString(OriginalString) : OriginalString;
        var info = GetInfo();
        SetComponentText(template.Length == 0 || info.Length == 0 ? info : texts.ReplaceString(template, info));
        IsReady = true;
        return Task.FromResult(true);
    }

    protected abstract void SetComponentText(string localizedText);

    private string GetInfo()
    {
        var products = PromoManager.ProductInfoDelegate;
        return Operation switch
        {
            RKMProductInfoOperation.GetPrice => products.GetPrice(null, transactionId),
            RKMProductInfoOperation.GetTransactionDescription => products.GetTransactionDescription(null, transactionId),
            RKMProductInfoOperation.GetProductDescription => products.GetProductDescription(productId, null),
            RKMProductInfoOperation.GetAmount => products.GetAmount(productId, transactionId),
            RKMProductInfoOperation.GetUndiscountedPrice => products.GetUndiscountedPrice(null, transactionId),
            RKMProductInfoOperation.GetDiscountPercentage => products.GetDiscountPercentage(null, transactionId),
            RKMProductInfoOperation.GetDuration => RKMPromoProductDelegate.GetDuration(productId, transactionId),
            _ => "",
        };
    }
}
