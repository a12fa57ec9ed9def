using Korvelin.Localization;

namespace Rackmoor;

/// <summary>What a match knows of one booster.</summary>
/// <param name="product">The booster.</param>
/// <param name="purchase">What brings more of it. Empty when nothing does.</param>
public sealed class ConsumableRuleVariableDefinition(string product, string purchase) : DataAsset
{
    public ConsumableRuleVariableDefinition(string product) : this(product, Purchase.IdOf(product))
    {
    }

    /// <summary>How often it was used in this match.</summary>
    public IntVariable UsageVariable { get; } = new();

    /// <summary>What one more costs in coins: nothing while the player has some.</summary>
    public LongVariable PriceVariable { get; } = new();

    /// <summary>How many the player has.</summary>
    public WalletProductVariable WalletVariable { get; } = new(product);

    /// <summary>The purchase that brings one.</summary>
    public StringVariable TransactionVariable { get; } = new() { initialValue = purchase };

    /// <summary>One use takes as much as one purchase brings.</summary>
    public int AmountPerUse => purchase.Length == 0 ? 1 : EconomyWrapper.GetTransactionProductAmount(WalletVariable.ProductId, TransactionVariable.Value);

    /// <summary>The player can use one without buying it.</summary>
    public bool IsInStock => WalletVariable.Value >= AmountPerUse;

    /// <summary>What a button says that uses one.</summary>
    public string PriceText => IsInStock
        ? LocalizationKeys.CONSUMABLES_FREE.Localize()
        : $"{EconomyWrapper.CoinPrice(TransactionVariable.Value)} <sprite index=\"onecoin\">";

    protected override void OnWake() => Application.Assets.LoadAll(this);
}
