namespace Rackmoor;

/// <summary>What the player owns. It is not saved yet: each start of the game begins with the same.</summary>
public sealed class Wallet
{
    private static readonly PerGame<Wallet> instance = new(() => new());

    private readonly Dictionary<string, EncryptedLong> amounts = new()
    {
        [ProductIds.Coins] = new(1000),
        [ProductIds.Undo] = new(3),
        [ProductIds.Reposition] = new(3),
        [ProductIds.AimBoost] = new(3),
        [ProductIds.ExtraShots] = new(3),
    };

    /// <summary>There is more or less of a product now.</summary>
    public event Action<string>? Changed;

    public static Wallet Instance => instance.Value;

    /// <summary>There is such a product.</summary>
    public bool Knows(string product) => amounts.ContainsKey(product);

    public long GetAmount(string product) => amounts.TryGetValue(product, out var amount) ? amount.Value : 0;

    public void Credit(string product, long amount) => Set(product, GetAmount(product) + amount);

    /// <summary>False when there is not enough: then nothing is taken.</summary>
    public bool Debit(string product, long amount)
    {
        var left = GetAmount(product) - amount;
        if (left < 0)
        {
            return false;
        }

        Set(product, left);
        return true;
    }

    private void Set(string product, long amount)
    {
        amounts[product] = new(amount);
        Changed?.Invoke(product);
    }
}
