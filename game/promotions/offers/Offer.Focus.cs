namespace Korvelin.PromoSystem;

/// <summary>An offer that ends while the player looks at it stays until he has closed it.</summary>
public partial class Offer
{
    private const string DISPLAY_GOT_DISMISSED_EVENT = "DisplayGotDismissed";

    /// <summary>The displays in which the player sees it now, and that keep it.</summary>
    private readonly HashSet<string> focusedDisplays = [];

    /// <summary>The same in the save, for the case that the game ends before they close.</summary>
    private readonly List<string> pendingDismissEventsDisplayTypes = [];

    /// <summary>It has ended, and only waits for them.</summary>
    private bool shouldCloseFocusedOfferDisplay;

    /// <summary>The offer stays until this display tells that it is gone.</summary>
    public void AddFocusedCountAndRegisterForDismissedEvent(string displayName)
    {
        if (focusedDisplays.Add(displayName))
        {
            pendingDismissEventsDisplayTypes.Add(displayName);
        }

        PromoEventDispatcher.Instance.AddSubscriber(GetDismissedEvent(displayName), (_, _) => SubtractFocusedCountAndDeactivate(displayName), this, ThreadPreference.MainThread);
    }

    public void SendGotDismissedEvents(string displayName)
    {
        PromoEventDispatcher.PublishPromoEvent($"{DISPLAY_GOT_DISMISSED_EVENT}_{Config.OfferName}");
        PromoEventDispatcher.PublishPromoEvent(GetDismissedEvent(displayName));
    }

    /// <summary>Displays that were open when the game ended are closed by now.</summary>
    internal void ProcessPendingDismissEvents()
    {
        if (pendingDismissEventsDisplayTypes.Count == 0)
        {
            return;
        }

        ActivatePopUpTriggerAndDeactivateDismissTrigger();
        string[] closed = [.. pendingDismissEventsDisplayTypes];
        pendingDismissEventsDisplayTypes.Clear();
        Array.ForEach(closed, SendGotDismissedEvents);
        Save();
    }

    private string GetDismissedEvent(string displayName) => $"{DISPLAY_GOT_DISMISSED_EVENT}_{Config.OfferName}_{displayName}";

    private void SubtractFocusedCountAndDeactivate(string displayName)
    {
        focusedDisplays.Remove(displayName);
        pendingDismissEventsDisplayTypes.Remove(displayName);
        PromoEventDispatcher.Instance.RemoveSubscriber(GetDismissedEvent(displayName), this);
        CheckIfFocusedAndDeactivateOffer();
    }

    private void EndRun(OfferState newState)
    {
        OfferState = newState;
        shouldCloseFocusedOfferDisplay = true;
        CheckIfFocusedAndDeactivateOffer();
    }

    private void CheckIfFocusedAndDeactivateOffer()
    {
        if (shouldCloseFocusedOfferDisplay && focusedDisplays.Count == 0)
        {
            shouldCloseFocusedOfferDisplay = false;
            ActionManager.RemoveActionsForOffer(Config.OfferName);
            PromoSystem.Instance.OfferDeactivated(this);
            ResetPromotionDisplays();
        }
    }
}
