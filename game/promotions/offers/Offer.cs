namespace Korvelin.PromoSystem;

/// <summary>
/// The life of an offer with this player: it waits, can be had, rests, and may come again. <see cref="PromoSystem"/> tells it the
/// time, its triggers hear of events. What it is saved as stands in <see cref="NameFields"/>.
/// </summary>
/// <remarks>
/// Its states, and what leads from one to the next. Without a "start" or "wakeUp" the offer doesn't wait there:
/// <code>
/// NotStarted -- start date --> WaitStartTrigger -- "start" --> Active -- "badgeEnd", or bought --> WaitWakeUpTrigger -- "wakeUp" --> WaitStartTrigger
/// any but these two: "reset" --> NotStarted; "kill", or the end date --> Killed
/// </code>
/// Meanwhile "interrupt" hides it and "resume" shows it again; "popup" lets it open by itself once more.
/// </remarks>
public sealed partial class Offer : IRecord
{
    private OfferConfig? config;

    public Offer(OfferConfig config)
    {
        this.config = config;
        (StartTimestamp, EndOfActivationTimestamp, EndTimestamp) = (config.StartDate, config.EndOfActivationDate, config.EndDate);
        (IsVisible, IsEnabled, OfferPriority) = (config.IsVisible.Value, config.IsEnabled.Value, config.OfferPriority.Value);
        AttachTriggers(static (_, slot, callback) => slot?.InstantiateTrigger(callback));
        UpdateDisplayConfigs();
    }

    private Offer()
    {
    }

    public OfferConfig Config => config ?? throw new InvalidOperationException($"A saved offer waits for {nameof(SetConfigAfterLoad)}.");

    public OfferState OfferState { get; private set; }

    public bool IsOfferKilled => OfferState == OfferState.Killed;

    /// <summary>It is hidden for a while.</summary>
    public bool IsInterrupted { get; private set; }

    public bool IsEnabled { get; private set; }

    /// <summary>It can be shown to this player.</summary>
    public bool IsVisible { get; private set; }

    /// <summary>It opens by itself where that may be.</summary>
    public bool IsAuto => Config.IsAuto.Process();

    /// <summary>What its cards need is there.</summary>
    public bool IsReady { get; private set; }

    public int OfferPriority { get; private set; }

    public long StartTimestamp { get; private set; } = -1;

    public long EndOfActivationTimestamp { get; private set; } = -1;

    public long EndTimestamp { get; private set; } = -1;

    /// <summary>When it began to run.</summary>
    public long LastActivationTimestamp { get; private set; } = -1;

    /// <summary>The latest time that it has heard of.</summary>
    public long CurrentTimestamp { get; private set; } = -1;

    /// <summary>It runs, and the player may see it.</summary>
    internal bool IsOpen => IsEnabled && OfferState == OfferState.Active && !IsInterrupted;

    public void SetIsReady(bool isReady)
    {
        IsReady = isReady;
        if (!IsEnabled || OfferState != OfferState.Active)
        {
            return;
        }

        if (isReady)
        {
            PromoSystem.Instance.AddOfferToComponents(this);
        }
        else
        {
            PromoSystem.Instance.RemoveOfferFromComponents(this);
        }
    }

    /// <summary>Asks whether it can be shown, and tells those who show it when that has changed.</summary>
    public bool UpdateIsVisible()
    {
        if (Config.IsVisible.Process() == IsVisible)
        {
            return false;
        }

        IsVisible = !IsVisible;
        if (IsVisible)
        {
            PromoSystem.Instance.AddOfferToComponents(this);
        }
        else
        {
            PromoSystem.Instance.RemoveOfferFromComponents(this);
        }

        return true;
    }

    public void UpdateOfferPriority() => OfferPriority = Config.OfferPriority.Process();

    /// <summary>Ends it for good: at once, or when the player no longer sees it.</summary>
    public void Kill() => SetOfferState(OfferState.Killed, CurrentTimestamp);

    public int GetActionCount(string actionId) => actionInfos.Find(info => info.ActionId == actionId)?.Count ?? 0;

    public void IncreaseActionCount(string actionId)
    {
        if (actionInfos.Find(info => info.ActionId == actionId) is not { } info)
        {
            actionInfos.Add(info = new() { ActionId = actionId });
        }

        info.Count++;
    }

    /// <summary>Does what an action brings about. A display closes by itself when its offer ends; one that keeps the offer is closed here.</summary>
    internal void OnActionSuccess(bool dismiss, bool deactivate, bool kill, IPromotionComponent? component)
    {
        if (!IsEnabled || !(dismiss || deactivate || kill))
        {
            return;
        }

        if (kill)
        {
            SetOfferState(OfferState.Killed, CurrentTimestamp);
        }
        else if (deactivate)
        {
            EndActivePeriod(CurrentTimestamp);
        }

        if (shouldCloseFocusedOfferDisplay || !(deactivate || kill))
        {
            component?.CloseDisplay();
        }
    }
}
