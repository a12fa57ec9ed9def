namespace Korvelin.Qel;

/// <summary>How a purchase ended.</summary>
/// <param name="Transaction">Null when the catalogue has none for what was paid.</param>
/// <param name="Success">Off: nothing was paid, and nothing given.</param>
public sealed record TransactionResult(ITransaction? Transaction, bool Success);

/// <summary>Something was bought or given.</summary>
public class TransactionEvent(ITransaction transaction, IReadOnlyCollection<IProductAmountChange> changes)
{
    public ITransaction Transaction => transaction;

    /// <summary>What the player has more of, and less.</summary>
    public IReadOnlyCollection<IProductAmountChange> Changes => changes;
}
