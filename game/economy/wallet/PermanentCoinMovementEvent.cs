namespace Rackmoor;

/// <summary>Coins were spent that a player doesn't get back by taking a turn back.</summary>
public sealed class PermanentCoinMovementEvent : DataAsset
{
    /// <summary>Gets the amount: below zero for coins that went.</summary>
    public event Action<long>? OnPermanentCoinMovementEvent;

    public void PermanentCoinMovement(long amount) => OnPermanentCoinMovementEvent?.Invoke(amount);
}
