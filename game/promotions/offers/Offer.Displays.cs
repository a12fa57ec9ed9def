namespace Korvelin.PromoSystem;

/// <summary>What displays ask of an offer.</summary>
public partial class Offer
{
    private readonly List<PromotionDisplay> displays = [];

    private PromotionDisplayConfig[]? shownConfigs;

    /// <summary>One for each place where it can be seen.</summary>
    public IReadOnlyList<PromotionDisplay> Displays => displays;

    public PromotionDisplay? GetDisplay(DisplayType displayType) => displays.Find(display => display.DisplayType == displayType);

    /// <summary>What its card shows in this place.</summary>
    public IReadOnlyDictionary<string, object?>? GetDisplaySetsInformation(DisplayType displayType) =>
        Array.Find(Config.DisplayConfigs.Value, display => display.Type == displayType)?.setsData;

    /// <summary>The player sees it there. That is saved at once: else it would open by itself again after a crash.</summary>
    public void NoteShown(DisplayType displayType)
    {
        if (GetDisplay(displayType) is { Shown: false } display)
        {
            display.Shown = true;
            Save();
        }
    }

    public void ResetPromotionDisplays() => displays.ForEach(display => display.Shown = false);

    /// <summary>It opens there by itself: once, until something resets that.</summary>
    public bool IsAutoDisplay(DisplayType displayType, bool isOfferBeingShown) =>
        GetDisplay(displayType) is { } display && (isOfferBeingShown || !display.Shown) && (IsAuto || Config.OfferType == OfferType.Triggered);

    public void UnloadOfferLayoutForDisplay(DisplayType displayType, bool blockLayoutUnloading)
    {
        if (!blockLayoutUnloading && GetDisplay(displayType) is { } display)
        {
            PromoManager.DeliveryDelegate.UnloadLayout(Config.CampaignId, display.DisplayName);
        }
    }

    /// <summary>It is known when it goes.</summary>
    public bool HasEnd => FindEnd() >= 0;

    /// <summary>The seconds until it ends; -1 when it doesn't run, or has no end.</summary>
    public long GetBadgeRemainingTime() => FindEnd() is var end && end < 1 ? -1 : Math.Max(end - CurrentTimestamp, -1);

    /// <summary>When it ends; -1 when it doesn't run, or has no end.</summary>
    public long GetEndTimestamp() => FindEnd() is var end && end > CurrentTimestamp ? end : -1;

    /// <summary>When something happens to it by the clock; -1 when that isn't known.</summary>
    internal long TimeOfNextChange => OfferState switch
    {
        OfferState.NotStarted => StartTimestamp,
        OfferState.WaitStartTrigger => startTrigger?.TimeOfNextActivation ?? -1,
        OfferState.WaitWakeUpTrigger => wakeUpTrigger?.TimeOfNextActivation ?? -1,
        _ => FindEnd(),
    };

    /// <param name="offerEndTimestamp">Below 0: when it ends.</param>
    public TimeSpan GetRemainingActiveTime(long offerEndTimestamp = -1)
    {
        var end = offerEndTimestamp < 0 ? GetEndTimestamp() : offerEndTimestamp;
        return TimeSpan.FromSeconds(Math.Max(end - PromoSystem.Instance.CurrentTimestamp, 0));
    }

    /// <summary>Asks where it is to be seen. Those who know its displays keep them while nothing has changed.</summary>
    internal void UpdateDisplayConfigs()
    {
        var configs = Config.DisplayConfigs.Process();
        if (configs == shownConfigs)
        {
            return;
        }

        shownConfigs = configs;
        var shown = displays.Where(display => display.Shown).Select(display => display.DisplayType).ToArray();
        displays.Clear();
        displays.AddRange(configs.Select(display => new PromotionDisplay(display, Config.OfferId) { Shown = shown.Contains(display.Type) }));
    }

    private long FindEnd()
    {
        if (OfferState != OfferState.Active)
        {
            return -1;
        }

        var badgeEnd = badgeEndTrigger?.TimeOfNextActivation ?? -1;
        return badgeEnd >= 0 && (EndTimestamp < 0 || badgeEnd < EndTimestamp) ? badgeEnd : EndTimestamp;
    }
}
