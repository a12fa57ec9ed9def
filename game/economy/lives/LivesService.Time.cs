using Korvelin.Rackmoor.TimeManagement;
using Rackmoor;

namespace Korvelin.Economy.Lives;

/// <summary>What time brings and ends: lives, and the spans in which they don't run out.</summary>
public sealed partial class LivesService
{
    /// <summary>The minutes that the player got count as one thing, however many they are.</summary>
    public const string DefaultInfiniteLivesConsumableAmount = "1";

    /// <summary>What has begun since the game started last. Of the time before nobody knows whether it passed or the clock was set.</summary>
    private LivesSystemTimeBasedModifier? begun;
    private TimeSpan clockError;

    /// <summary>Changes only when its owner, the network or the server sets the clock.</summary>
    private static TimeSpan ClockError => Now - Application.Clock.SteadyNow.UtcDateTime;

    /// <param name="minutes">Below 0 they are taken from what still runs.</param>
    public void AddInfiniteLives(float minutes)
    {
        AddModifier(new InfiniteLivesModifier(minutes * 60, Now, CombineOperation.Add));
        if (minutes > 0 && EconomyWrapper.GetProduct(ProductIds.InfiniteLives) is { } product)
        {
            UsedConsumablesImplementation.QueueWithProduct(product, 0, DefaultInfiniteLivesConsumableAmount);
        }
    }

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

        return PlayerDataService.Instance.SaveTogether(() =>
        {
            var isTaken = stock.Debit(minutes);
            if (isTaken)
            {
                AddInfiniteLives(times * minutes);
            }

            return isTaken;
        });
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
        // What ran out while the game was closed would swallow it.
        EndModifiers();
        var isAdded = Data.AddModifier(modifier);
        if (isAdded)
        {
            if (Data.ActiveModifiers.Contains(modifier))
            {
                (begun, clockError) = (modifier, ClockError);
            }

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

        EndModifiers();
        if (Data.ResumeModifier() is { } resumed)
        {
            OnModifierAddedEvent?.Invoke(resumed);
        }

        if (IsFull || Data.LastLifeChangeDateTimeInfo is not { } start)
        {
            return;
        }

        var now = TimeService.Instance.GetCurrentTime();
        var intervals = (float)((now.UtcNow - start.UtcNow).TotalSeconds / RechargeIntervalSeconds);
        if (intervals >= 1)
        {
            AddForWaiting((int)Math.Min(MathF.Round(intervals), MaxLives - MIN_LIVES));
        }
        else if (intervals < 0 && (IsFromServer(start) || IsFromServer(now) || LivesAmount <= -MaxLives))
        {
            // With a server's time in it nobody has set a clock back, and a player who owes that much owes enough.
            Data.SetLastLifeChangeTime();
        }
        else if (intervals <= -1)
        {
            TakeForClockSetBack((int)Math.Min(MathF.Round(-intervals), MaxLives));
        }
    }

    private void EndModifiers()
    {
        FollowClock();
        DepleteModifiers(modifier => !modifier.IsActive);
    }

    /// <summary>A clock that is put right neither ends nor lengthens what began while it was wrong.</summary>
    private void FollowClock()
    {
        if (begun is { } running && Data.ActiveModifiers.Contains(running) && ClockError - clockError is var set && set.Duration() > TimeSpan.FromMinutes(1))
        {
            running.OverrideStartTime(running.StartTime + set);
            clockError += set;
            PlayerDataService.Instance.SetPlayerDataDirty(triggerSave: true);
        }
    }

    private void AddForWaiting(int lives)
    {
        if (AddLives(lives, TransactionsContextKeys.REFILL_LIVES, resetTimer: true))
        {
            OnLivesRefilledEvent?.Invoke();
        }
    }

    /// <summary>
    /// Or setting it on and back would give as many as one likes. But clocks go wrong by themselves, too: a step takes no more than
    /// one the other way gives, and nobody comes to owe more than a full stock.
    /// </summary>
    private void TakeForClockSetBack(int lives) =>
        SubtractLives((int)Math.Min(lives, LivesAmount + MaxLives), allowBellowZero: true, forceResetTimer: true);

    /// <summary>A clock that went wrong could once cost days.</summary>
    private void ForgiveOldDebt()
    {
        if (LivesAmount < -MaxLives)
        {
            Lives.Credit(-MaxLives - LivesAmount, TransactionsContextKeys.REFILL_LIVES);
        }
    }

    private static bool IsFromServer(TimeService.DateTimeInfo time) => time.DateType == TimeService.ServerInformation.Online;

    private void DepleteModifiers(Predicate<LivesSystemTimeBasedModifier> isOver)
    {
        foreach (var modifier in Data.ActiveModifiers.FindAll(isOver))
        {
            Data.RemoveModifier(modifier);
            OnModifierDepleted(modifier);
        }
    }
}
