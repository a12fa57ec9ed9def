using System.Collections;

namespace Rackmoor;

/// <summary>Shows the player's coins, and counts when they change. Belongs beside its <see cref="Counter"/>.</summary>
public sealed class CurrencyNode : SceneComponent
{
    /// <summary>Small changes are counted coin by coin, large ones take no longer than this.</summary>
    private const float LongestCount = 1.1f;
    private const float CoinsPerSecond = 60;

    private Routine? coinsChangedEnumerator;

    private static MatchVariables Variables => MatchVariables.Instance;

    private static int Coins => (int)Variables.coins.Value;

    private Counter Counter => GetComponent<Counter>()!;

    protected override void OnWake()
    {
        Counter.Amount = Coins;
        Variables.coins.OnUntypedValueSet += OnCoinsSet;
        Variables.canUpdateCurrency.OnValueChanged += OnCanUpdateCurrency;
    }

    /// <summary>What has changed while it was hidden is counted before the player's eyes.</summary>
    protected override void OnEnable() => CountIfChanged();

    protected override void OnDestroy()
    {
        Variables.coins.OnUntypedValueSet -= OnCoinsSet;
        Variables.canUpdateCurrency.OnValueChanged -= OnCanUpdateCurrency;
    }

    private void OnCoinsSet(BaseVariable coins) => CountIfChanged();

    private void OnCanUpdateCurrency(bool canUpdate) => CountIfChanged();

    private void CountIfChanged()
    {
        if (Variables.canUpdateCurrency.Value && IsActiveAndEnabled && coinsChangedEnumerator is null && Coins != Counter.Amount)
        {
            coinsChangedEnumerator = ResumableSurrogate.StartResumable(Count(), this);
        }
    }

    private IEnumerator Count()
    {
        yield return new WaitForSeconds(Variables.coinUpdateAnimationDelay.Value);
        if (Variables.canPlayCoinSound.Value)
        {
            AudioEvents.Coins.Trigger(1);
        }

        while (Counter.Amount != Coins)
        {
            // Coins that come or go meanwhile are counted along.
            var target = Coins;
            var counting = Counter.CountTo(target, Math.Min(LongestCount, Math.Abs(target - Counter.Amount) / CoinsPerSecond));
            while (counting.IsActive && Coins == target)
            {
                yield return null;
            }

            counting.Kill();
        }

        Variables.coinUpdateAnimationDelay.Value = 1;
        coinsChangedEnumerator = null;
    }
}
