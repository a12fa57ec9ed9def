using System.Diagnostics.CodeAnalysis;

namespace Korvelin.Wallet;

public delegate void OnWalletChangedEventHandler(IWallet wallet, IReadOnlyCollection<IProductAmountChange> productAmountChanges);

/// <summary>How much the player owns of everything.</summary>
public interface IWallet
{
    /// <summary>Raised on the main thread.</summary>
    event OnWalletChangedEventHandler? OnChanged;

    /// <summary>0 for what he never had.</summary>
    long GetAmount(IProduct? product);

    IReadOnlyCollection<IProductAmount> GetAllAmounts();
}

/// <summary>Changes happen as a whole or not at all, on any thread. They are refused when there is not enough of something.</summary>
public interface IChangeableWallet : IWallet
{
    bool DebitAndCredit(IEnumerable<IProductAmount> debits, IEnumerable<IProductAmount> credits, [NotNullWhen(true)] out IReadOnlyCollection<IProductAmountChange>? changes);

    bool Debit(IEnumerable<IProductAmount> debits);

    bool Credit(IEnumerable<IProductAmount> credits);

    bool Credit(IEnumerable<IProductAmount> credits, [NotNullWhen(true)] out IReadOnlyCollection<IProductAmountChange>? changes);

    /// <summary>Credits what was paid in the store. False also when this very purchase was credited before.</summary>
    bool CreditPurchase(string purchaseId, IEnumerable<IProductAmount> credits, [NotNullWhen(true)] out IReadOnlyCollection<IProductAmountChange>? changes);

    bool HasCredited(string purchaseId);

    /// <summary>What was sent to the player and isn't opened yet: the content of each, by its id.</summary>
    IReadOnlyCollection<KeyValuePair<string, string>> Parcels { get; }

    /// <summary>Keeps it apart from the amounts, whatever becomes of them meanwhile. One that waits or was opened already is not added again.</summary>
    /// <param name="content">What it holds.</param>
    /// <param name="name">Its id. Null: it gets one, and counts as new.</param>
    void AddParcel(string content, string? name = null);

    /// <summary>Takes a parcel away and changes the amounts as it says. When that can't be done, the parcel goes all the same.</summary>
    bool OpenParcel(string parcel, IEnumerable<IProductAmount> debits, IEnumerable<IProductAmount> credits, [NotNullWhen(true)] out IReadOnlyCollection<IProductAmountChange>? changes);

    /// <summary>From now on the player can owe some of it.</summary>
    void AllowNegativeAmount(IProduct? product);
}
