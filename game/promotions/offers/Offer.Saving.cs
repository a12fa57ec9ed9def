/*
 * Keeps an offer's progress across runs of the game. NameFields names the state that is saved,
 * without the config, which SetConfigAfterLoad hands back to a loaded offer while it connects the
 * saved triggers to it again. Change and Save share a counter and a flag, so that a chain of
 * changes ends in one save.
 */
namespace Korvelin.PromoSystem;

/// <summary>What outlives the game. What the offer's file says counts again after each start, but for its dates and triggers.</summary>
public partial class Offer
{
    private readonly List<ActionInfo> actionInfos = [];

    /// <summary>
    /// Counts the calls of Change that are still running, one within the other; above 0, Save only
    /// sets the flag.
    /// </summary>
    private int changesUnderWay;
    private bool isUnsaved;

    public void NameFields(RecordFields fields)
    {
        // Each line passes the current value and keeps what comes back. The strings are the names
        // in the save, and some differ from the member, as "InterruptPromotion" does for
        // IsInterrupted.
        badgeEndTrigger = fields.Optional("BadgeEndTrigger", badgeEndTrigger);
        CurrentTimestamp = fields.Value("CurrentTimestamp", CurrentTimestamp);
        dismissTrigger = fields.Optional("DismissTrigger", dismissTrigger);
        fields.List("Displays", displays);
        EndOfActivationTimestamp = fields.Value("EndOfActivationTimestamp", EndOfActivationTimestamp);
        EndTimestamp = fields.Value("EndTimestamp", EndTimestamp);
        IsInterrupted = fields.Value("InterruptPromotion", IsInterrupted);
        interruptTrigger = fields.Optional("InterruptTrigger", interruptTrigger);
        // The result is dropped, so no saved value is taken over here; the config decides, and
        // without one false is passed.
        fields.Value("IsAuto", config?.IsAuto.Value ?? false);
        IsEnabled = fields.Value("IsEnabled", IsEnabled);
        IsVisible = fields.Value("IsVisible", IsVisible);
        killTrigger = fields.Optional("KillTrigger", killTrigger);
        LastActivationTimestamp = fields.Value("LastActivationTimestamp", LastActivationTimestamp);
        OfferPriority = fields.Value("OfferPriority", OfferPriority);
        OfferState = fields.Value("OfferState", OfferState);
        fields.List("PendingDismissEventsDisplayTypes", pendingDismissEventsDisplayTypes);
        popupTrigger = fields.Optional("PopupTrigger", popupTrigger);
        resetTrigger = fields.Optional("ResetTrigger", resetTrigger);
        resumeTrigger = fields.Optional("ResumeTrigger", resumeTrigger);
        StartTimestamp = fields.Value("StartTimestamp", StartTimestamp);
        startTrigger = fields.Optional("StartTrigger", startTrigger);
        wakeUpTrigger = fields.Optional("WakeUpTrigger", wakeUpTrigger);
        fields.List("actionInfos", actionInfos);
    }

    /// <summary>Gives a saved offer its file again.</summary>
    /// <exception cref="FormatException">Its triggers are others than those of the file.</exception>
    public void SetConfigAfterLoad(OfferConfig offerConfig)
    {
        if (config is not null)
        {
            Application.Log.Warning($"Trying to set state to an offer that already has a valid Config : {offerConfig.OfferName}");
            return;
        }

        config = offerConfig;
        // A killed offer gets no triggers back, but its displays are still updated below.
        if (!IsOfferKilled)
        {
            AttachTriggers(static (saved, slot, callback) =>
            {
                // The config decides which triggers remain: a saved one without a slot is dropped,
                // and a slot without a saved one stays empty.
                if (slot is not null)
                {
                    saved?.SetConfigAfterLoad(slot, callback);
                }

                return slot is null ? null : saved;
            });
        }

        // Needs the config set above. It builds the displays anew and carries over which of them
        // were already shown.
        UpdateDisplayConfigs();
    }

    /// <summary>Nothing that it still hears of moves it any more.</summary>
    internal void Abandon() => OfferState = OfferState.Killed;

    /// <summary>Whatever follows from each other is saved at once.</summary>
    private void Change(Action change)
    {
        changesUnderWay++;
        try
        {
            change();
        }
        finally
        {
            // Lowered before the save, which would otherwise be put off again. With two nested
            // changes the inner one leaves 1 and the flag stays set; the outer one reaches 0 and
            // saves once, even after an exception.
            changesUnderWay--;
            if (isUnsaved)
            {
                Save();
            }
        }
    }

    private void Save()
    {
        isUnsaved = changesUnderWay > 0;
        if (!isUnsaved)
        {
            PromoSystem.Instance.SaveOfferData(this);
        }
    }
}
