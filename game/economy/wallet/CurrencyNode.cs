namespace Rackmoor;

/// <summary>Shows the player's coins, and counts when they change. Belongs beside its <see cref="Counter"/>.</summary>
public sealed class CurrencyNode : SceneComponent
{
    /// <summary>Small changes are counted coin by coin, large ones take no longer than this.</summary>
    private const float LongestCount = 1.1f;
    private const float CoinsPerSecond = 60;

    private readonly WalletProductVariable coins = MatchVariables.Instance.coins;
    private Tween? counting;

    private Counter Counter => GetComponent<Counter>()!;

    protected override void OnEnable()
    {
        coins.OnUntypedValueSet += OnCoinsSet;
        Counter.Amount = (int)coins.Value;
    }

    protected override void OnDisable()
    {
        coins.OnUntypedValueSet -= OnCoinsSet;
        counting?.Kill();
    }

    private void OnCoinsSet(BaseVariable variable)
    {
        var amount = (int)coins.Value;
        if (amount != Counter.Amount)
        {
            counting?.Kill();
            counting = Counter.CountTo(amount, Math.Min(LongestCount, Math.Abs(amount - Counter.Amount) / CoinsPerSecond));
            if (MatchVariables.Instance.canPlayCoinSound.Value)
            {
                AudioEvents.Coins.Trigger(1);
            }
        }
    }
}
