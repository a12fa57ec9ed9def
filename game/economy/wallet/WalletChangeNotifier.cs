namespace Rackmoor;

/// <summary>Ties the shared amounts of products to the player's wallet, as soon as there is one.</summary>
public sealed class WalletChangeNotifier
{
    private static readonly PerGame<WalletChangeNotifier> instance = new(() => new());

    private readonly List<WalletProductVariable> productVariables = [];
    private IWallet? wallet;

    public static WalletChangeNotifier Instance => instance.Value;

    public void RegisterWallet(IWallet newWallet)
    {
        wallet?.OnChanged -= OnWalletChanged;
        wallet = newWallet;
        wallet.OnChanged += OnWalletChanged;
        foreach (var variable in productVariables.ToArray())
        {
            variable.RegisterWallet(newWallet);
        }
    }

    public void RegisterProductVariable(WalletProductVariable productVariable)
    {
        productVariables.Add(productVariable);
        if (wallet is not null)
        {
            productVariable.RegisterWallet(wallet);
        }
    }

    public void UnregisterProductVariable(WalletProductVariable productVariable) => productVariables.Remove(productVariable);

    private void OnWalletChanged(IWallet changed, IReadOnlyCollection<IProductAmountChange> changes)
    {
        foreach (var change in changes)
        {
            foreach (var variable in productVariables.Where(variable => variable.ProductId == change.Product.TextId).ToArray())
            {
                variable.ResetVariable();
            }
        }
    }
}
