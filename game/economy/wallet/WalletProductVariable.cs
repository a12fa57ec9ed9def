namespace Rackmoor;

/// <summary>How much of a product the player owns. Only the wallet changes it.</summary>
public class WalletProductVariable(string productId) : EncryptedLongVariable
{
    public string ProductId => productId;

    public override long Value
    {
        get => Wallet.Instance.GetAmount(productId);
        set => ResetVariable();
    }

    /// <summary>Tells those who listen what the wallet holds.</summary>
    public override void ResetVariable() => EncryptedValue = new(Value);

    public bool Debit(long amount) => Wallet.Instance.Debit(productId, amount);

    public void Credit(long amount) => Wallet.Instance.Credit(productId, amount);

    public void CreditRefund(long amount) => Credit(amount);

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
        Wallet.Instance.Changed += OnWalletChanged;
    }

    protected override void OnDisable() => Wallet.Instance.Changed -= OnWalletChanged;

    private void OnWalletChanged(string product)
    {
        if (product == productId)
        {
            ResetVariable();
        }
    }

    private void DropHistoryElement()
    {
        GameplayService.Instance.OnMatchEndedEvent -= DropHistoryElement;
        (historyElement as WalletProductVariableHistoryElement)?.StopListeningTransactionEvents();
        historyElement = null;
    }
}
