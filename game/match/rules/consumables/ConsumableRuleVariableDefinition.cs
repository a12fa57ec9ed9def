using Korvelin.Localization;

namespace Rackmoor;

/// <summary>What a match knows of one booster.</summary>
public sealed class ConsumableRuleVariableDefinition(string product) : DataAsset
{
    /// <summary>How often it was used in this match.</summary>
    public IntVariable UsageVariable { get; } = new();

    /// <summary>What one more costs in coins: nothing while the player has some.</summary>
    public LongVariable PriceVariable { get; } = new();

    /// <summary>How many the player has.</summary>
    public WalletProductVariable WalletVariable { get; } = new(product);

    /// <summary>The purchase that brings one.</summary>
    public StringVariable TransactionVariable { get; } = new() { initialValue = Purchase.IdOf(product) };

    /// <summary>One use takes as much as one purchase brings.</summary>
    public int AmountPerUse => EconomyWrapper.GetTransactionProductAmount(WalletVariable.ProductId, TransactionVariable.Value);

    /// <summary>The player can use one without buying it.</summary>
    public bool IsInStock => WalletVariable.Value >= AmountPerUse;

    /// <summary>What a button says that uses one.</summary>
    public string PriceText => IsInStock
        ? LocalizationKeys.CONSUMABLES_FREE.Localize()
        : $"{EconomyWrapper.CoinPrice(TransactionVariable.Value)} <sprite index=\"onecoin\">";

    protected override void OnWake() => Application.Assets.LoadAll(this);
}
