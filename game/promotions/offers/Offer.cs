namespace Korvelin.PromoSystem;

/// <summary>An offer that players can see. It lives from the start of the game until it is ended.</summary>
public sealed class Offer(OfferConfig config)
{
    private const string DISPLAY_GOT_DISMISSED_EVENT = "DisplayGotDismissed";

    private readonly PromotionDisplay[] displays = [.. config.displayConfigs.Select(display => new PromotionDisplay(display, config.OfferId))];

    /// <summary>The displays in which the player sees it now. An offer that ends stays until they are gone.</summary>
    private readonly HashSet<string> focusedDisplays = [];

    private bool shouldCloseFocusedOfferDisplay;

    public OfferConfig Config => config;

    public IReadOnlyList<PromotionDisplay> Displays => displays;

    /// <summary>It can be had now: it has a price, and brings no cue that the player owns already.</summary>
    public bool IsVisible => config.isVisible && config.actionConfigs.All(PromoManager.ActionDelegate.IsActionValid);

    public bool IsOfferKilled { get; private set; }

    public PromotionDisplay? GetDisplay(DisplayType displayType) => Array.Find(displays, display => display.DisplayType == displayType);

    /// <summary>What its card shows in this place.</summary>
    public IReadOnlyDictionary<string, object?>? GetDisplaySetsInformation(DisplayType displayType) =>
        Array.Find(config.displayConfigs, display => display.Type == displayType)?.setsData;

    public void UnloadOfferLayoutForDisplay(DisplayType displayType, bool blockLayoutUnloading)
    {
        if (!blockLayoutUnloading && GetDisplay(displayType) is { } display)
        {
            PromoManager.DeliveryDelegate.UnloadLayout(config.campaignId, display.DisplayName);
        }
    }

    /// <summary>The player sees the offer until this display tells that it is gone.</summary>
    public void AddFocusedCountAndRegisterForDismissedEvent(string displayName)
    {
        focusedDisplays.Add(displayName);
        PromoEventDispatcher.Instance.AddSubscriber(GetDismissedEvent(displayName), (_, _) => SubtractFocusedCountAndDeactivate(displayName), this, ThreadPreference.MainThread);
    }

    public void SendGotDismissedEvents(string displayName)
    {
        PromoEventDispatcher.PublishPromoEvent($"{DISPLAY_GOT_DISMISSED_EVENT}_{config.OfferName}");
        PromoEventDispatcher.PublishPromoEvent(GetDismissedEvent(displayName));
    }

    /// <summary>Ends the offer: at once, or when the player no longer sees it.</summary>
    public void Kill()
    {
        IsOfferKilled = true;
        shouldCloseFocusedOfferDisplay = true;
        CheckIfFocusedAndDeactivateOffer();
    }

    private string GetDismissedEvent(string displayName) => $"{DISPLAY_GOT_DISMISSED_EVENT}_{config.OfferName}_{displayName}";

    private void SubtractFocusedCountAndDeactivate(string displayName)
    {
        focusedDisplays.Remove(displayName);
        PromoEventDispatcher.Instance.RemoveSubscriber(GetDismissedEvent(displayName), this);
        CheckIfFocusedAndDeactivateOffer();
    }

    private void CheckIfFocusedAndDeactivateOffer()
    {
        if (shouldCloseFocusedOfferDisplay && focusedDisplays.Count == 0)
        {
            shouldCloseFocusedOfferDisplay = false;
            ActionManager.RemoveActionsForOffer(config.OfferName);
            PromoSystem.Instance.OfferDeactivated(this);
        }
    }
}
