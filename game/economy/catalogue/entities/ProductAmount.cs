namespace Korvelin.Wallet;

/// <summary>An amount that lies in no wallet: nobody gains by finding it in memory.</summary>
public readonly record struct ProductAmount(IProduct Product, long Amount) : IProductAmount;

public readonly record struct ProductAmountChange(IProduct Product, long FromAmount, long ToAmount) : IProductAmountChange
{
    public long DeltaAmount => ToAmount - FromAmount;
}
