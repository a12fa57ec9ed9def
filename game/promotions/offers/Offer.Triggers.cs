/*
 * Holds the triggers of an offer and answers them when they fire. AttachTriggers ties each one to
 * its callback; those that move the offer on check its state first and then call SetOfferState,
 * which arms what the next state needs. Interrupt and resume leave OfferState alone and change
 * IsInterrupted, while the popup and dismiss triggers take turns to open the offer by itself and
 * to clear it away. A trigger without a config is null, so code outside its own callback has to
 * allow for that.
 */
namespace Korvelin.PromoSystem;

/// <summary>What moves the offer on.</summary>
public partial class Offer
{
    private const string DISMISS_DISPLAYS_EVENT = "DismissDisplays";

    private Trigger? startTrigger;
    private Trigger? wakeUpTrigger;
    private Trigger? badgeEndTrigger;
    private Trigger? interruptTrigger;
    private Trigger? resumeTrigger;
    private Trigger? killTrigger;
    private Trigger? resetTrigger;
    private Trigger? popupTrigger;

    /// <summary>Hears that all displays are to drop the offer.</summary>
    private Trigger? dismissTrigger;

    /// <summary>
    /// Makes or takes over the trigger for one slot. The constructor passes one that ignores the
    /// saved trigger and gives null for an empty slot.
    /// </summary>
    private delegate Trigger? Attach(Trigger? saved, TriggerConfig? slot, TriggerCallback callback);

    /// <summary>Those that its file has, by the names that they have there.</summary>
    public IEnumerable<(string Name, Trigger Trigger)> Triggers =>
        new (string, Trigger?)[]
        {
            ("start", startTrigger), ("badgeEnd", badgeEndTrigger), ("wakeUp", wakeUpTrigger), ("interrupt", interruptTrigger),
            ("resume", resumeTrigger), ("popup", popupTrigger), ("reset", resetTrigger), ("kill", killTrigger),
        }.Where(entry => entry.Item2 is not null)!;

    /// <summary>All but the one that resets the offer.</summary>
    private Trigger?[] TriggersOfRun => [startTrigger, wakeUpTrigger, killTrigger, resumeTrigger, badgeEndTrigger, interruptTrigger, popupTrigger, dismissTrigger];

    /// <summary>Lets the popup open by itself once more when its time comes.</summary>
    public void EnablePopUpTrigger()
    {
        // A popup trigger that has used up its activations stays off until something resets it.
        if (popupTrigger is not null && !popupTrigger.ReachedMaxActivations())
        {
            Enable(popupTrigger, CurrentTimestamp);
        }
    }

    /// <summary>
    /// Needs no timestamp, unlike Enable: this trigger waits for an event, and ProcessTime doesn't
    /// give it the time.
    /// </summary>
    public void EnableDismissTrigger() => dismissTrigger?.EnableTrigger();

    public void ActivatePopUpTriggerAndDeactivateDismissTrigger()
    {
        EnablePopUpTrigger();
        ResetDismissTrigger();
    }

    /// <summary>
    /// Enables first and then tells the time at which the wait began, which may lie before
    /// CurrentTimestamp, so that the trigger can count from there.
    /// </summary>
    private static void Enable(Trigger? trigger, long timestamp)
    {
        trigger?.EnableTrigger();
        trigger?.SetCurrentTimestamp(timestamp);
    }

    private static void ResetAndDisable(Trigger? trigger)
    {
        trigger?.ResetTrigger();
        trigger?.DisableTrigger();
    }

    /// <summary>When it was due. One that has just begun to wait may not have heard of the time yet.</summary>
    private long GetDue(Trigger trigger) => trigger.GetLastActivationTimestamp(CurrentTimestamp) is >= 0 and var due ? due : CurrentTimestamp;

    /// <summary>
    /// Closes the wait of a trigger that has fired and returns when it was due, for the next state
    /// to begin then. A badge end due at 300 but heard of at 500 starts the rest at 300.
    /// </summary>
    private long EndWait(Trigger trigger)
    {
        // Read before the reset, which may clear it.
        var due = GetDue(trigger);
        trigger.SoftResetTrigger();
        trigger.DisableTrigger();
        return due;
    }

    /// <summary>
    /// Needs Config, which throws while a saved offer has none. The dismiss trigger has no slot
    /// there, so its config is built here: for an offer named Spring it hears
    /// DismissDisplays_Spring, once until it is reset.
    /// </summary>
    private void AttachTriggers(Attach attach)
    {
        startTrigger = attach(startTrigger, Config.StartTriggerConfig, StartTriggerActivated);
        wakeUpTrigger = attach(wakeUpTrigger, Config.WakeUpTriggerConfig, WakeUpTriggerActivated);
        badgeEndTrigger = attach(badgeEndTrigger, Config.BadgeEndTriggerConfig, BadgeEndTriggerActivated);
        interruptTrigger = attach(interruptTrigger, Config.InterruptTriggerConfig, InterruptTriggerActivated);
        resumeTrigger = attach(resumeTrigger, Config.ResumeTriggerConfig, ResumeTriggerActivated);
        killTrigger = attach(killTrigger, Config.KillTriggerConfig, KillTriggerActivated);
        resetTrigger = attach(resetTrigger, Config.ResetTriggerConfig, ResetTriggerActivated);
        popupTrigger = attach(popupTrigger, Config.PopupTriggerConfig, PopupTriggerActivated);
        dismissTrigger = attach(
            dismissTrigger,
            new TriggerOnEventConfig { MaxActivations = 1, ActivationEventInfo = MultiTriggerEventInfo.Create(true, $"{DISMISS_DISPLAYS_EVENT}_{Config.OfferName}") },
            PopUpDismissedTriggerActivated);
    }

    private void StartTriggerActivated()
    {
        if (!IsEnabled || OfferState != OfferState.WaitStartTrigger)
        {
            return;
        }

        // Compares with the present time, not the due one; reaching the limit exactly is already
        // too late.
        if (EndOfActivationTimestamp > 0 && EndOfActivationTimestamp <= CurrentTimestamp)
        {
            SetOfferState(OfferState.Killed, CurrentTimestamp);
        }
        else
        {
            SetOfferState(OfferState.Active, EndWait(startTrigger!));
        }
    }

    private void WakeUpTriggerActivated()
    {
        if (IsEnabled && OfferState == OfferState.WaitWakeUpTrigger)
        {
            SetOfferState(OfferState.WaitStartTrigger, EndWait(wakeUpTrigger!));
        }
    }

    private void BadgeEndTriggerActivated()
    {
        if (IsEnabled && OfferState == OfferState.Active)
        {
            var due = EndWait(badgeEndTrigger!);
            // The popup belongs to the active period and must not open the offer during its rest.
            ResetAndDisable(popupTrigger);
            SetOfferState(OfferState.WaitWakeUpTrigger, due);
        }
    }

    /// <summary>An action has used it up.</summary>
    private void EndActivePeriod(long timestamp)
    {
        // badgeEndTrigger hasn't fired here, so there is no due time to take from it; the rest
        // begins at the time of the action.
        ResetAndDisable(badgeEndTrigger);
        ResetAndDisable(popupTrigger);
        SetOfferState(OfferState.WaitWakeUpTrigger, timestamp);
    }

    private void PopupTriggerActivated()
    {
        popupTrigger!.SoftResetTrigger();
        if (IsEnabled)
        {
            ResetPromotionDisplays();
            // Stays off until EnablePopUpTrigger arms it again, for instance after a dismissal.
            popupTrigger.DisableTrigger();
            PromoSystem.Instance.AddOfferToComponents(this);
        }
    }

    private void PopUpDismissedTriggerActivated()
    {
        PromoSystem.Instance.RemoveOfferFromComponents(this);
        // It may fire once, so without this reset the next dismissal would go unheard.
        ResetDismissTrigger();
        EnablePopUpTrigger();
    }

    private void ResetDismissTrigger() => ResetAndDisable(dismissTrigger);

    private void KillTriggerActivated()
    {
        if (OfferState is not (OfferState.NotStarted or OfferState.Killed))
        {
            // Needs no EndWait, since entering Killed disables this trigger with the others.
            SetOfferState(OfferState.Killed, GetDue(killTrigger!));
        }
    }

    private void ResetTriggerActivated()
    {
        if (OfferState is not (OfferState.NotStarted or OfferState.Killed))
        {
            // Enter doesn't use the timestamp for NotStarted; it sets the offer's own times back
            // to -1.
            SetOfferState(OfferState.NotStarted, -1);
        }
    }

    private void InterruptTriggerActivated()
    {
        IsInterrupted = true;
        interruptTrigger!.DisableTrigger();
        PromoSystem.Instance.OfferDeactivated(this);
        // Disabled but not reset, so that ResumeTriggerActivated can simply enable it again.
        // badgeEndTrigger is left running.
        popupTrigger?.DisableTrigger();
        resumeTrigger?.SoftResetTrigger();
        Enable(resumeTrigger, CurrentTimestamp);
        Save();
    }

    private void ResumeTriggerActivated()
    {
        IsInterrupted = false;
        resumeTrigger!.DisableTrigger();
        // An interruption can also end while the offer waits or rests; then there is nothing to
        // show yet.
        if (OfferState == OfferState.Active)
        {
            popupTrigger?.EnableTrigger();
            PromoSystem.Instance.OfferActivated(this);
            PromoSystem.Instance.AddOfferToComponents(this);
        }

        // Arms the other half of the pair again, so hiding and showing can alternate as often as
        // the triggers allow.
        interruptTrigger?.SoftResetTrigger();
        Enable(interruptTrigger, CurrentTimestamp);
        Save();
    }
}
