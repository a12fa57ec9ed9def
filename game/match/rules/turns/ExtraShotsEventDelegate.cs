namespace Rackmoor;

/// <summary>A player who was out of turns has got more.</summary>
public sealed class ExtraShotsEventDelegate : DataAsset
{
    public event Action? OnExtraShotsPurchasedOnOutOfTurnsEvent;

    public void ExtraShotsPurchasedOnOutOfTurns() => OnExtraShotsPurchasedOnOutOfTurnsEvent?.Invoke();
}
