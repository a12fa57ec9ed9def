namespace Rackmoor;

/// <summary>How much of a product the player owns: -1 until his wallet is there. Only the wallet changes it.</summary>
public class WalletProductVariable(string productId) : EncryptedLongVariable
{
    /// <summary>The player can owe some of it.</summary>
    public bool allowNegativeValue;

    private IWallet? wallet;

    public string ProductId => productId;

    /// <summary>Null while there is no wallet, and for what the catalogue doesn't know.</summary>
    public IProduct? Product { get; private set; }

    public override long Value
    {
        get => wallet?.GetAmount(Product) ?? -1;
        set => ResetVariable();
    }

    public void RegisterWallet(IWallet newWallet)
    {
        wallet = newWallet;
        Product = EconomyWrapper.GetProduct(productId);
        if (allowNegativeValue)
        {
            (wallet as IChangeableWallet)?.AllowNegativeAmount(Product);
        }

        ResetVariable();
    }

    /// <summary>Tells those who listen what the wallet holds.</summary>
    public override void ResetVariable()
    {
        if (wallet is not null)
        {
            EncryptedValue = new(Value);
        }
    }

    /// <summary>False when there is not enough: then nothing is taken.</summary>
    public bool Debit(long amount) => Product is not null && wallet is IChangeableWallet changeable && changeable.Debit([new LocalProductAmount(Product, amount)]);

    /// <param name="amount">How much.</param>
    /// <param name="context">Why it is given, for the reports.</param>
    /// <param name="refId">Ties the reports of one event together.</param>
    public bool Credit(long amount, TransactionContext context, string? refId = null)
    {
        if (Product is null || wallet is not IChangeableWallet changeable || !changeable.Credit([new LocalProductAmount(Product, amount)], out var changes))
        {
            return false;
        }

        ProductReports.OnObtained(changes, context, refId);
        return true;
    }

    public bool CreditRefund(long amount) => Credit(amount, TransactionsContextKeys.REFUND);

    protected override EncryptedLong GetInitialValue() => new(-1);

    /// <summary>A new one for each match.</summary>
    protected override IHistoryElement EncryptedGetHistoryElement()
    {
        if (historyElement is null)
        {
            historyElement = new WalletProductVariableHistoryElement(this);
            GameplayService.Instance.OnMatchEndedEvent += DropHistoryElement;
        }

        return historyElement;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        WalletChangeNotifier.Instance.RegisterProductVariable(this);
    }

    protected override void OnDisable() => WalletChangeNotifier.Instance.UnregisterProductVariable(this);

    private void DropHistoryElement()
    {
        GameplayService.Instance.OnMatchEndedEvent -= DropHistoryElement;
        (historyElement as WalletProductVariableHistoryElement)?.StopListeningTransactionEvents();
        historyElement = null;
    }
}
