using Korvelin.Rackmoor.TimeManagement;
using Rackmoor;

namespace Korvelin.Economy.Lives;

/// <summary>What time brings and ends: lives, and the spans in which they don't run out.</summary>
public sealed partial class LivesService
{
    public void AddInfiniteLives(float minutes) => AddModifier(new InfiniteLivesModifier(minutes * 60, Now, CombineOperation.Add));

    /// <summary>Turns minutes that lie in the wallet into time that runs.</summary>
    /// <param name="minutes">So many are taken.</param>
    /// <param name="times">Each of them lasts so many times as long.</param>
    /// <returns>False when there are fewer: then nothing happens.</returns>
    public bool StartInfiniteLives(long minutes, int times = 1)
    {
        var stock = LivesVariables.Instance.infiniteLives6Hours.WalletVariable;
        if (stock.Value < minutes)
        {
            return false;
        }

        // The time is saved before the stock: a game that is killed in between may give it twice, never take it.
        AddInfiniteLives(times * minutes);
        return stock.Debit(minutes);
    }

    /// <summary>Begins the time that a prize or a purchase has just brought, so that its minutes don't stay in the wallet.</summary>
    public void StartInfiniteLives(IBundle? given)
    {
        if (GetInfiniteLivesMinutes(given) is > 0 and var minutes)
        {
            StartInfiniteLives(minutes);
        }
    }

    public bool AddModifier(LivesSystemTimeBasedModifier modifier)
    {
        var isAdded = Data.AddModifier(modifier);
        if (isAdded)
        {
            OnModifierAddedEvent?.Invoke(modifier);
        }

        return isAdded;
    }

    public List<LivesSystemTimeBasedModifier> GetActiveModifiers() => Data.ActiveModifiers;

    public void OnModifierDepleted(LivesSystemTimeBasedModifier modifier) => OnModifierDeletedEvent?.Invoke(modifier);

    /// <summary>What the store delivers at a later start begins too, though nobody waits for it any more.</summary>
    private void OnTransaction(TransactionEvent happened)
    {
        if (happened is InAppPurchaseTransactionEvent { IsAwaited: false })
        {
            StartInfiniteLives(happened.Transaction.Bundle);
        }
    }

    private void UpdateLivesData()
    {
        if (StateIdentifier.ContentUpdateInstallationState.IsOpen())
        {
            return;
        }

        DepleteModifiers(modifier => !modifier.IsActive);
        if (IsFull || Data.LastLifeChangeDateTimeInfo is not { } start)
        {
            return;
        }

        var now = TimeService.Instance.GetCurrentTime();
        var passed = (float)(now.UtcNow - start.UtcNow).TotalSeconds;
        if (MathF.Abs(passed) < RechargeIntervalSeconds)
        {
            return;
        }

        if (passed < 0 && start.DateType != now.DateType)
        {
            // Another clock tells the time, say because the connection is gone: nobody has set one back.
            Data.SetLastLifeChangeTime();
            return;
        }

        ChangeLives((int)Math.Clamp(MathF.Round(passed / RechargeIntervalSeconds), MIN_LIVES, MaxLives - MIN_LIVES));
    }

    /// <summary>
    /// Time that runs backwards takes lives, or setting the clock on and back would give as many as one likes. Set right again,
    /// it gives them back.
    /// </summary>
    private void ChangeLives(int change)
    {
        if (change < 0)
        {
            SubtractLives(-change, allowBellowZero: true, forceResetTimer: true);
        }
        else if (AddLives(change, TransactionsContextKeys.REFILL_LIVES, resetTimer: true))
        {
            OnLivesRefilledEvent?.Invoke();
        }
    }

    private void DepleteModifiers(Predicate<LivesSystemTimeBasedModifier> isOver)
    {
        foreach (var modifier in Data.ActiveModifiers.FindAll(isOver))
        {
            Data.RemoveModifier(modifier);
            OnModifierDepleted(modifier);
        }
    }
}
