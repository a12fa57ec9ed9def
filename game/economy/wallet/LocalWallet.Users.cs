using Korvelin.Holdry;
using Korvelin.User;

namespace Korvelin.Wallet;

/// <summary>The wallet follows whoever plays, on this device and to the game's server.</summary>
public sealed partial class LocalWallet : IHoldryable
{
    public string HoldryID => "wallet";

    public int HoldryDataVersion => 1;

    public void SetSelfAsImplementation() => WalletServiceProvider.Implementation = this;

    public void OnSetAsImplementation(object? previousImplementation)
    {
        OnChanged += (previousImplementation as WalletDefaultImpl)?.HandOnListeners();
        UserService.UserUpdated += OnUserUpdated;
    }

    public void OnRemovedAsImplementation() => UserService.UserUpdated -= OnUserUpdated;

    public Dictionary<string, object?> ToHoldry()
    {
        lock (dataLock)
        {
            return amounts.ToDictionary(entry => entry.Key, object? (entry) => Convert.ToBase64String(entry.Value.GetBytes()));
        }
    }

    public Dictionary<string, object?> HoldrySummary(string[]? relevantEntries)
    {
        lock (dataLock)
        {
            return amounts.Where(entry => relevantEntries?.Contains(entry.Key) ?? true).ToDictionary(entry => entry.Key, object? (entry) => entry.Value.Value);
        }
    }

    /// <summary>A copy that is empty or can't be read changes nothing.</summary>
    public void FromHoldry(Dictionary<string, object?> data, int version)
    {
        var copy = new Dictionary<string, EncryptedLong>();
        foreach (var (product, stored) in data)
        {
            var bytes = new byte[64];
            if (stored is not string text || !Convert.TryFromBase64String(text, bytes, out var length) || !Encryptor.GetEncryptor().TryRestore(bytes[..length], out var amount))
            {
                Application.Log.Warning($"The server's copy of the wallet can't be read: {product}");
                return;
            }

            copy.Add(product, new(amount));
        }

        if (copy.Count > 0)
        {
            lock (dataLock)
            {
                amounts = copy;
                SaveUserData();
            }
        }
    }

    private void OnUserUpdated(IUser? from, IUser? to)
    {
        lock (dataLock)
        {
            var isTransferred = ShouldTransferWalletOnUserUpdate?.Invoke(from, to) ?? userId is null;
            userId = to?.UserId;
            if (isTransferred)
            {
                SaveWithPurchases();
            }
            else
            {
                LoadUserData();
            }
        }
    }
}
