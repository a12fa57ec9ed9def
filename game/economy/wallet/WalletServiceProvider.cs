using System.Diagnostics.CodeAnalysis;

namespace Korvelin.Wallet;

/// <summary>Where the game finds the player's wallet.</summary>
public static class WalletServiceProvider
{
    /// <summary>Setting null brings the default back.</summary>
    [AllowNull]
    public static IWallet Implementation
    {
        get => ServiceProvider<IWallet, WalletDefaultImpl>.Implementation;
        set => ServiceProvider<IWallet, WalletDefaultImpl>.Implementation = value;
    }
}

/// <summary>Stands in until the catalogue is loaded: it is empty and stays so.</summary>
public sealed class WalletDefaultImpl : IWallet
{
    /// <summary>Who listened here is handed on to the real one.</summary>
    public event OnWalletChangedEventHandler? OnChanged;

    public long GetAmount(IProduct? product) => 0;

    public IReadOnlyCollection<IProductAmount> GetAllAmounts() => [];

    internal OnWalletChangedEventHandler? HandOnListeners()
    {
        var listeners = OnChanged;
        OnChanged = null;
        return listeners;
    }
}
