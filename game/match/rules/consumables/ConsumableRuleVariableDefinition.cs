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
    public StringVariable TransactionVariable { get; } = new() { initialValue = $"buy {product}" };

    protected override void OnWake() => Application.Assets.LoadAll(this);
}
