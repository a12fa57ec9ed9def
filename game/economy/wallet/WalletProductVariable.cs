namespace Rackmoor;

/// <summary>How much of a product the player owns; -1 as long as there is no wallet, as now.</summary>
public class WalletProductVariable(string productId) : EncryptedLongVariable
{
    public string ProductId => productId;

    protected override EncryptedLong GetInitialValue() => new() { Value = -1 };
}
