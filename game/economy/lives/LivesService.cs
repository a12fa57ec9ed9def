using System.Collections;
using Korvelin.Rackmoor.TimeManagement;
using Rackmoor;

namespace Korvelin.Economy.Lives;

/// <summary>
/// Playing a level costs a life. They come back one by one while the player waits, also while the game is closed, and don't
/// run out at all for a time that he has won or bought.
/// </summary>
[DebuggableClass("Lives Service")]
public sealed partial class LivesService : BootstrapServiceBase<LivesService>
{
    public const int MIN_LIVES = -500;

    private const float CHECK_INTERVAL = 1;

    public readonly LivesToPlayEntityObserver livesToPlayEntityObserver = new() { entityKey = "default" };

    /// <summary>After this change of scene a player without a life is told so, as soon as he sees the map.</summary>
    public required SceneLoaderTransition sceneLoaderTransition;

    /// <summary>After this one too: it leads to the map by way of new content.</summary>
    public SceneLoaderTransition? detour;

    /// <summary>Before it there is no wallet.</summary>
    public required LoadStartingWalletOperation loadStartingWalletOperation;

    /// <summary>Gets the amount before, the one after, and the difference.</summary>
    public event Action<int, int, int>? OnAmountOfLivesChangedEvent;

    public event Action? OnLivesFullEvent;

    public event Action? OnLivesDepletedEvent;

    /// <summary>Waiting has brought some.</summary>
    public event Action? OnLivesRefilledEvent;

    /// <summary>Gets what was added, also when it only makes longer what runs already.</summary>
    public event Action<LivesSystemTimeBasedModifier>? OnModifierAddedEvent;

    public event Action<LivesSystemTimeBasedModifier>? OnModifierDeletedEvent;

    public RefillLivesConsumableImplementation RefillLivesConsumableImplementation { get; } = new();

    /// <summary>Below zero for a player who owes some: his clock was set back.</summary>
    public long LivesAmount => Lives.Value;

    /// <summary>What he is shown.</summary>
    public long UsableLives => Math.Max(0, LivesAmount);

    public int MaxLives => livesToPlayEntityObserver.Entity.MaxLives;

    public float RechargeIntervalSeconds => livesToPlayEntityObserver.Entity.RechargeIntervalSeconds;

    public bool IsFull => LivesAmount >= MaxLives;

    public bool HasInfiniteLivesModifier => Data.ActiveModifiers.Exists(modifier => modifier is InfiniteLivesModifier);

    public bool HaveAnyActiveModifier => Data.ActiveModifiers.Count > 0;

    /// <summary>0 when there is nothing to wait for.</summary>
    public double TimeForFullRefillSeconds => IsFull ? 0 : TimeToNextLife.TotalSeconds + RechargeIntervalSeconds * (MaxLives - UsableLives - 1);

    /// <summary>The first one that the player can use: those that he owes come before it.</summary>
    public TimeSpan TimeToNextLife =>
        ((Data.LastLifeChangeDateTime ?? Now) + TimeSpan.FromSeconds(RechargeIntervalSeconds * (1 + UsableLives - LivesAmount)) - Now).Duration();

    private static WalletProductVariable Lives => LivesVariables.Instance.lives;

    private static LivesServiceData Data => PlayerDataService.Instance.PlayerData.MetaGame.LivesServiceData;

    private static DateTime Now => TimeService.Instance.GetCurrentTime().UtcNow;

    public override void Initialize()
    {
        DebugMenu.RegisterDebuggableObject(this);
        RefillLivesConsumableImplementation.Initialize();
        ResumableSurrogate.StartResumable(Refill());
        sceneLoaderTransition.OnSceneTransitionCompleted += OnMapEntered;
        detour?.OnSceneTransitionCompleted += OnMapEntered;
        QelServiceProvider.Implementation.OnTransactionEvent += OnTransaction;
    }

    public bool CanSpendLife() => HasInfiniteLivesModifier || LivesAmount > 0;

    public bool SubtractLife() => SubtractLives(1, allowBellowZero: false, forceResetTimer: false);

    /// <param name="amount">How many.</param>
    /// <param name="allowBellowZero">The player can come to owe some. Else one who has none is offered more.</param>
    /// <param name="forceResetTimer">The wait for the next life begins anew, as it does after the first life of a full stock.</param>
    public bool SubtractLives(int amount, bool allowBellowZero, bool forceResetTimer)
    {
        if (HasInfiniteLivesModifier)
        {
            return true;
        }

        var (old, wasFull) = ((int)LivesAmount, IsFull);
        if (old <= (allowBellowZero ? MIN_LIVES : 0))
        {
            if (!allowBellowZero)
            {
                TryOpenOutOfLivesPopup();
            }

            return false;
        }

        if (!ChangeWithTimer(() => Lives.Debit(Math.Min(amount, old - MIN_LIVES)), wasFull || forceResetTimer))
        {
            return false;
        }

        TellOfChange(old);
        if (old > 0 && LivesAmount <= 0)
        {
            OnLivesDepletedEvent?.Invoke();
        }

        return true;
    }

    /// <summary>The next one comes no later for it.</summary>
    public bool AddLife(TransactionContext context) => AddLives(1, context, resetTimer: false);

    /// <param name="amount">As many of them as there is room for.</param>
    /// <param name="context">Why, for the reports.</param>
    /// <param name="resetTimer">The wait for the next life begins anew.</param>
    /// <param name="refId">Ties the reports of one event together.</param>
    /// <returns>False when there is no room for any.</returns>
    public bool AddLives(int amount, TransactionContext context, bool resetTimer, string? refId = null)
    {
        var old = (int)LivesAmount;
        if (old >= MaxLives || !ChangeWithTimer(() => Lives.Credit(Math.Min(amount, MaxLives - old), context, refId), resetTimer))
        {
            return false;
        }

        TellOfChange(old);
        if (IsFull)
        {
            OnLivesFullEvent?.Invoke();
        }

        return true;
    }

    public void RefillLives() => RefillLives(TransactionsContextKeys.REFILL_LIVES);

    /// <summary>Gives all, and forgives what the player owes.</summary>
    public void RefillLives(TransactionContext context) => AddLives(MaxLives + (int)Math.Max(0, -LivesAmount), context, resetTimer: true);

    /// <summary>Gives something that fills the lives whenever the player wants it.</summary>
    public static bool AwardRefillLivesConsumable(TransactionContext context) => EconomyWrapper.AwardBundle("cons:life_refill 1", context);

    /// <summary>How much of a wanted change there is room for.</summary>
    public int GetCorrectChange(int change) => (int)Math.Clamp(change, -LivesAmount, MaxLives - LivesAmount);

    /// <summary>Whoever shows the lives shows them anew.</summary>
    public void UpdateUI() => TellOfChange((int)LivesAmount);

    protected override void OnDestroy()
    {
        DebugMenu.UnregisterDebuggableObject(this);
        sceneLoaderTransition.OnSceneTransitionCompleted -= OnMapEntered;
        detour?.OnSceneTransitionCompleted -= OnMapEntered;
        QelServiceProvider.Implementation.OnTransactionEvent -= OnTransaction;
    }

    /// <summary>A life that was taken without its time would be taken again, and one that was given, given.</summary>
    private static bool ChangeWithTimer(Func<bool> change, bool resetTimer) => PlayerDataService.Instance.SaveTogether(() =>
    {
        var isChanged = change();
        if (isChanged && resetTimer)
        {
            Data.SetLastLifeChangeTime();
        }

        return isChanged;
    });

    private void TellOfChange(int old) => OnAmountOfLivesChangedEvent?.Invoke(old, (int)LivesAmount, (int)LivesAmount - old);

    private IEnumerator Refill()
    {
        yield return loadStartingWalletOperation.WaitForCompletionEnumerator();
        if (Data.LastLifeChangeDateTime is null || WalletServiceProvider.Implementation.GetAllAmounts().All(held => held.Product.TextId != ProductIds.Life))
        {
            // A new player, or one who has lost the record or the wallet.
            RefillLives(TransactionsContextKeys.STARTING_WALLET);
        }

        ForgiveOldDebt();
        if (LivesVariables.Instance.infiniteLives6Hours.WalletVariable.Value is > 0 and var minutes)
        {
            // A game that was killed just after he got them has left them there.
            StartInfiniteLives(minutes);
        }

        while (true)
        {
            UpdateLivesData();
            yield return new WaitForSeconds(CHECK_INTERVAL);
        }
    }
}
