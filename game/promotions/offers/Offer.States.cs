/*
 * Moves an offer through its states as time passes, and switches it on or off. SetCurrentTimestamp
 * leads to Advance, which kills the offer when a date has passed; otherwise it asks
 * UpdateIsEnabled and lets ProcessTime hand the time to the triggers of the present state. Their
 * callbacks come back through SetOfferState, and Enter does the work of the new state. The
 * timestamp passed along is the moment when a step was due, so it may lie before CurrentTimestamp.
 */
namespace Korvelin.PromoSystem;

/// <summary>The way from one state to the next.</summary>
public partial class Offer
{
    /// <summary>Counts the states that it has entered.</summary>
    private int transitions;

    /// <summary>Time only moves forward. What was due meanwhile happens at its own time, one thing after the other.</summary>
    public void SetCurrentTimestamp(long timestamp)
    {
        if (!IsOfferKilled && timestamp > CurrentTimestamp)
        {
            Change(() => Advance(timestamp));
        }
    }

    /// <summary>Asks whether it is on for this player.</summary>
    public void UpdateIsEnabled(long timestamp)
    {
        if (Config.IsEnabled.Process() == IsEnabled)
        {
            return;
        }

        IsEnabled = !IsEnabled;
        if (IsEnabled)
        {
            // Enters the same state again, since that is what arms the triggers that were turned
            // off with the offer. In Active this also sets LastActivationTimestamp anew.
            SetOfferState(OfferState, timestamp, changedVisibility: true);
            if (OfferState == OfferState.Active && interruptTrigger is not null)
            {
                interruptTrigger.SetEnableAndUpdate(!IsInterrupted);
                interruptTrigger.SetCurrentTimestamp(timestamp);
                resumeTrigger?.SetEnableAndUpdate(IsInterrupted);
                resumeTrigger?.SetCurrentTimestamp(timestamp);
            }

            return;
        }

        // killTrigger stays armed because ProcessTime gives it the time even while the offer is
        // off.
        foreach (var trigger in TriggersOfRun.Where(trigger => trigger != killTrigger))
        {
            trigger?.DisableTrigger();
        }

        PromoSystem.Instance.OfferDeactivated(this);
    }

    /// <param name="newState">A disabled offer only ends.</param>
    /// <param name="timestamp">When it was due.</param>
    /// <param name="changedVisibility">Enters also the state in which it is.</param>
    internal void SetOfferState(OfferState newState, long timestamp, bool changedVisibility = false)
    {
        // A disabled offer may also leave NotStarted, so its start date still counts; from
        // WaitStartTrigger it can't go on to Active.
        var isEnding = newState is OfferState.NotStarted or OfferState.Killed;
        if ((IsEnabled || isEnding || OfferState == OfferState.NotStarted) && (OfferState != newState || changedVisibility))
        {
            // Advance compares this count, not the state: without "wakeUp" and "start" an offer
            // can go from Active through its rest back to Active in one pass.
            transitions++;
            Change(() => Enter(newState, timestamp));
        }
    }

    private void Enter(OfferState newState, long timestamp)
    {
        switch (newState)
        {
            case OfferState.NotStarted:
                EndRun(newState);
                (CurrentTimestamp, LastActivationTimestamp) = (-1, -1);
                // resetTrigger is not among these; WaitForStart arms it again when the next run
                // begins.
                Array.ForEach(TriggersOfRun, ResetAndDisable);
                break;
            case OfferState.WaitStartTrigger:
                WaitForStart(timestamp);
                break;
            case OfferState.Active:
                Begin(timestamp);
                break;
            case OfferState.WaitWakeUpTrigger:
                EndRun(newState);
                Rest(timestamp);
                break;
            default:
                EndRun(newState);
                Array.ForEach(TriggersOfRun, trigger => trigger?.DisableTrigger());
                Save();
                break;
        }
    }

    private void WaitForStart(long timestamp)
    {
        // Catches an offer that comes back from its rest too late: with an end of activation at
        // 1000, a wake-up due at 1000 kills it.
        if (EndOfActivationTimestamp > 0 && timestamp >= EndOfActivationTimestamp)
        {
            SetOfferState(OfferState.Killed, timestamp);
            return;
        }

        // These two last for the whole run, so they are armed when it begins and not after each
        // rest. The test needs the old state and has to come before OfferState is set.
        if (OfferState == OfferState.NotStarted)
        {
            Enable(killTrigger, timestamp);
            Enable(resetTrigger, timestamp);
        }

        // Has to be set before startTrigger is armed, as StartTriggerActivated ignores a call in
        // any other state.
        OfferState = OfferState.WaitStartTrigger;
        Save();
        if (!IsEnabled)
        {
            return;
        }

        SetupInterruptState(timestamp);
        if (startTrigger is null)
        {
            SetOfferState(OfferState.Active, timestamp);
        }
        else
        {
            Enable(startTrigger, timestamp);
        }
    }

    private void Begin(long timestamp)
    {
        OfferState = OfferState.Active;
        LastActivationTimestamp = timestamp;
        shouldCloseFocusedOfferDisplay = false;
        // While interrupted the offer runs unseen, and ResumeTriggerActivated makes up for what is
        // left out here. The badge end is armed either way, so the active period goes on
        // meanwhile.
        if (!IsInterrupted)
        {
            PromoSystem.Instance.OfferActivated(this);
            Enable(popupTrigger, timestamp);
        }

        Enable(badgeEndTrigger, timestamp);
        PromoManager.DeliveryDelegate.RequestVisualAssets(Config);
        Save();
    }

    private void Rest(long timestamp)
    {
        Save();
        if (wakeUpTrigger is null)
        {
            SetOfferState(OfferState.WaitStartTrigger, timestamp);
            return;
        }

        Enable(wakeUpTrigger, timestamp);
        SetupInterruptState(timestamp);
    }

    private void SetupInterruptState(long timestamp)
    {
        if (interruptTrigger is not null)
        {
            // Cleared before interruptTrigger is armed, because its callback may set it again.
            IsInterrupted = false;
            resumeTrigger?.DisableTrigger();
            interruptTrigger.SoftResetTrigger();
            Enable(interruptTrigger, timestamp);
        }
    }

    private void Advance(long timestamp)
    {
        CurrentTimestamp = timestamp;
        var isOver = EndTimestamp >= 0 && timestamp >= EndTimestamp;
        // With an end of activation at 1000 and an end at 2000, time 1500 kills an offer that
        // waits or rests but leaves an active one running.
        if (isOver || (EndOfActivationTimestamp > 0 && timestamp >= EndOfActivationTimestamp && OfferState != OfferState.Active))
        {
            CurrentTimestamp = EndTimestamp;
            SetOfferState(OfferState.Killed, timestamp);
            return;
        }

        UpdateIsEnabled(timestamp);
        int before;
        // A new state may have triggers that are due by now as well, so passes go on until one
        // enters no state.
        do
        {
            before = transitions;
            ProcessTime(timestamp);
        }
        while (transitions != before);
    }

    private void ProcessTime(long timestamp)
    {
        if (OfferState == OfferState.NotStarted)
        {
            StartInTime(timestamp);
            return;
        }

        killTrigger?.SetCurrentTimestamp(timestamp);
        if (!IsEnabled)
        {
            return;
        }

        resetTrigger?.SetCurrentTimestamp(timestamp);
        interruptTrigger?.SetCurrentTimestamp(timestamp);
        resumeTrigger?.SetCurrentTimestamp(timestamp);
        // Reads the state again, as the triggers above may have changed it; after a reset the
        // offer can start over in the same pass.
        switch (OfferState)
        {
            case OfferState.NotStarted:
                StartInTime(timestamp);
                break;
            case OfferState.WaitStartTrigger:
                startTrigger?.SetCurrentTimestamp(timestamp);
                break;
            case OfferState.Active:
                popupTrigger?.SetCurrentTimestamp(timestamp);
                badgeEndTrigger?.SetCurrentTimestamp(timestamp);
                break;
            case OfferState.WaitWakeUpTrigger:
                wakeUpTrigger?.SetCurrentTimestamp(timestamp);
                break;
        }
    }

    private void StartInTime(long timestamp)
    {
        if (timestamp >= StartTimestamp)
        {
            // With a start date of 100 and time 250 the wait begins at 100; with -1 it begins at
            // 250.
            SetOfferState(OfferState.WaitStartTrigger, StartTimestamp < 0 ? timestamp : StartTimestamp);
        }
    }
}
