namespace Rackmoor;

/// <summary>
/// Gives back what a turn that is taken back has cost. What the player got since stays his: it counts as if he had had it all
/// along.
/// </summary>
public sealed class WalletProductVariableHistoryElement : HistoryElement<WalletProductVariableMemento, WalletProductVariable>
{
    public WalletProductVariableHistoryElement(WalletProductVariable target) : base(target) => StartListeningTransactionEvents();

    public void StartListeningTransactionEvents() => WalletServiceProvider.Implementation.OnChanged += OnWalletChanged;

    public void StopListeningTransactionEvents() => WalletServiceProvider.Implementation.OnChanged -= OnWalletChanged;

    /// <summary>The amounts of all saved turns were so much higher, or lower.</summary>
    public void AddToMementos(long amount)
    {
        foreach (var memento in Mementos)
        {
            memento.Value += amount;
        }
    }

    /// <summary>What is won after a turn was saved counts for all of them.</summary>
    public void AddTransactionToPastMementos(long currentValue) => AddToMementos(Math.Max(0, currentValue - CurrentMemento!.Value));

    protected override WalletProductVariableMemento Capture() => new(Target);

    private void OnWalletChanged(IWallet wallet, IReadOnlyCollection<IProductAmountChange> changes)
    {
        if (changes.FirstOrDefault(change => change.Product.TextId == Target.ProductId) is { } change && HasMementos())
        {
            AddTransactionToPastMementos(change.ToAmount);
        }
    }
}

public sealed class WalletProductVariableMemento(WalletProductVariable target) : Memento<WalletProductVariable>(target)
{
    private readonly EncryptedLong amount = new(target.Value);

    public long Value
    {
        get => amount.Value;
        set => amount.Value = value;
    }

    /// <summary>Nothing is ever taken away.</summary>
    public override void LoadToTarget()
    {
        if (Value > Target.Value)
        {
            Target.CreditRefund(Value - Target.Value);
        }
    }
}
