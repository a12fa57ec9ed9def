using Korvelin.Localization;

namespace Rackmoor;

/// <summary>What a match knows of one booster, and the game of all that is used up like one.</summary>
/// <param name="product">The booster.</param>
/// <param name="transaction">The purchase that brings one. Empty for one that is only given, one at a time.</param>
public sealed class ConsumableRuleVariableDefinition(string product, string transaction = "") : DataAsset
{
    /// <summary>How often it was used in this match.</summary>
    public IntVariable UsageVariable { get; } = new();

    /// <summary>What one more costs in coins: nothing while the player has some.</summary>
    public LongVariable PriceVariable { get; } = new();

    /// <summary>How many the player has.</summary>
    public WalletProductVariable WalletVariable { get; } = new(product);

    /// <summary>The purchase that brings one.</summary>
    public StringVariable TransactionVariable { get; } = new() { initialValue = transaction };

    /// <summary>One use takes as much as one purchase brings.</summary>
    public int AmountPerUse => transaction.Length > 0 ? (int)EconomyWrapper.GetTransactionProductAmount(WalletVariable.ProductId, TransactionVariable.Value) : 1;

    /// <summary>The player can use one without buying it.</summary>
    public bool IsInStock => AmountPerUse > 0 && WalletVariable.Value >= AmountPerUse;

    /// <summary>What a button says that uses one.</summary>
    public string PriceText => IsInStock
        ? LocalizationKeys.CONSUMABLES_FREE.Localize()
        : $"{EconomyWrapper.ShownCoinPrice(TransactionVariable.Value)} <sprite index=\"onecoin\">";

    protected override void OnWake() => Application.Assets.LoadAll(this);
}
