using System.Collections;

namespace Rackmoor;

/// <summary>Shows the player's coins, and counts when they change.</summary>
public sealed class CurrencyNode : SceneComponent
{
    /// <summary>Small changes are counted coin by coin, large ones take no longer than this.</summary>
    private const float LongestCount = 1.1f;
    private const float CoinsPerSecond = 60;

    private Routine? coinsChangedEnumerator;
    private Tween? hudValueTween;
    private long hudValueTarget;

    private static WalletVariables Wallet => WalletVariables.Instance;

    /// <summary>Below zero: there is no wallet yet.</summary>
    private static long Coins => Wallet.coins.Value < 0 ? -1 : Math.Max(0, Wallet.coins.Value - Wallet.coinsInBoxes.Value);

    private Counter Counter => GetComponent<Counter>()!;

    /// <param name="place">Where it lies.</param>
    /// <param name="add">Leads to more of them; there is no plus without it.</param>
    public static SceneNode Create(RectTransform place, Action? add = null)
    {
        var node = Counter.Create(Icons.Coin, "", add, place);
        node.Add(CoinShine.CreateAnimator());
        node.Add(new CurrencyNode());
        var light = CoinShine.CreateLight();
        node.Add(light);
        light.SiblingIndex = 0;
        return node;
    }

    /// <summary>Counts between two amounts for show: coins that a reward brings, say, as they arrive.</summary>
    /// <param name="startValue">Shown at once.</param>
    /// <param name="customTargetValue">0 for what the player has.</param>
    public void AnimateValueChange(int startValue, int customTargetValue)
    {
        if (hudValueTween is { IsActive: true } && hudValueTarget == Coins)
        {
            return;
        }

        hudValueTween?.Kill();
        Counter.Amount = startValue;
        hudValueTarget = customTargetValue == 0 ? Coins : customTargetValue;
        hudValueTween = Counter.CountTo(hudValueTarget, 1.5f);
    }

    public void HideText() => Counter.Text = "";

    /// <summary>Coins that are being counted are counted on.</summary>
    public void ShowText()
    {
        if (hudValueTween is not { IsActive: true })
        {
            Counter.Amount = Coins;
        }
    }

    protected override void OnWake()
    {
        Counter.Amount = Coins;
        if (Coins < 0)
        {
            HideText();
        }

        Wallet.coins.OnUntypedValueSet += OnCoinsSet;
        AtEnd(() => Wallet.coins.OnUntypedValueSet -= OnCoinsSet);
        this.FollowChanges(Wallet.canUpdateCurrency, _ => CountIfChanged());
        this.FollowChanges(Wallet.coinsInBoxes, _ => CountIfChanged());
    }

    /// <summary>What has changed while it was hidden is counted before the player's eyes.</summary>
    protected override void OnEnable() => CountIfChanged();

    private void OnCoinsSet(BaseVariable coins) => CountIfChanged();

    private void CountIfChanged()
    {
        if (Wallet.canUpdateCurrency.Value && IsActiveAndEnabled && coinsChangedEnumerator is null && Coins != Counter.Amount)
        {
            coinsChangedEnumerator = ResumableSurrogate.StartResumable(Count(), this);
        }
    }

    private IEnumerator Count()
    {
        yield return new WaitForSeconds(Wallet.coinUpdateAnimationDelay.Value);
        yield return new WaitUntil(() => Wallet.canUpdateCurrency.Value);
        if (Wallet.canPlayCoinSound.Value)
        {
            AudioEvents.Coins.Trigger(1);
        }

        hudValueTween?.Kill();
        GetComponent<Animator>()?.Play(CoinShine.FadeIn);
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

        Wallet.coinUpdateAnimationDelay.Value = 1;
        GetComponent<Animator>()?.Play(CoinShine.FadeOut);
        coinsChangedEnumerator = null;
    }
}
