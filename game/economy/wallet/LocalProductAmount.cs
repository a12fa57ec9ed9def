/*
 * Carries amounts and their changes out of the wallet, with the numbers held in EncryptedLong and
 * unmasked at each read.
 */
namespace Korvelin.Wallet;

/// <summary>An amount that lies in memory masked. It never changes.</summary>
public sealed class LocalProductAmount(IProduct product, long amount) : IProductAmount
{
    /// <summary>
    /// The parameter is used only here, so no field keeps the plain number.
    /// </summary>
    private readonly EncryptedLong encryptedAmount = new(amount);

    public IProduct Product => product;

    public long Amount => encryptedAmount.Value;
}

public sealed class LocalProductAmountChange(IProduct product, long fromAmount, long toAmount) : IProductAmountChange
{
    private readonly EncryptedLong encryptedFromAmount = new(fromAmount);
    private readonly EncryptedLong encryptedToAmount = new(toAmount);

    public IProduct Product => product;

    public long FromAmount => encryptedFromAmount.Value;

    public long ToAmount => encryptedToAmount.Value;

    /// <summary>
    /// Below zero for a loss: from 5 to 3 gives -2.
    /// </summary>
    public long DeltaAmount => ToAmount - FromAmount;
}
