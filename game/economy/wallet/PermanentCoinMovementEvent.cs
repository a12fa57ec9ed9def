namespace Rackmoor;

/// <summary>Coins were spent that a player doesn't get back by taking a turn back.</summary>
public sealed class PermanentCoinMovementEvent : DataAsset
{
    /// <summary>Gets the amount: below zero for coins that went.</summary>
    public event Action<long>? OnPermanentCoinMovementEvent;

    public void PermanentCoinMovement(long amount) => OnPermanentCoinMovementEvent?.Invoke(amount);

    /// <summary>Or taking a turn back would give the price back too, and leave the player what he bought.</summary>
    public void KeepPaid(ITransaction? bought)
    {
        if (EconomyWrapper.CoinPrice(bought) is > 0 and var price)
        {
            PermanentCoinMovement(-price);
        }
    }
}
