/*
 * Takes an action from the click to its result. ExecuteAction has the ActionDelegate do it: an
 * immediate answer goes straight to ProcessActionInfo, while a delayed one leaves an entry that
 * NotifySuccess later removes before taking the same path. The entries are shared by all offers
 * and saved, so LoadWaitingActions must run before an answer to an action from an earlier start
 * can be matched.
 */
namespace Korvelin.PromoSystem;

/// <summary>Runs the actions of offers, counts them, and remembers those that wait for an answer.</summary>
public static class ActionManager
{
    private const string WaitingActionsKey = "Korvelin.PromoSystem.WaitingActions";

    private static readonly PerGame<WaitingActions> waitingActions = new(() => new());

    /// <summary>Nothing happens while the same action waits, or when it can't be done any more.</summary>
    public static void ExecuteAction(ActionConfig actionConfig, Offer offer, IPromotionComponent component)
    {
        if (IsWaiting(actionConfig) || IsUsedUp(actionConfig, offer))
        {
            return;
        }

        var actions = PromoManager.ActionDelegate;
        if (component.ShouldSendAnalyticsEvents)
        {
            PromoAnalytics.SendClickEvent(
                actionConfig.ActionId,
                ActionDelegate.MapActionTypeName(actionConfig.MethodName),
                actionConfig.Parameter,
                PromoAnalytics.InteractionType.Action,
                offer.Config,
                component.GetMainDisplayType(true).GetName(),
                component.DisplayGenerationType);
        }

        var displayType = component.GetMainDisplayType(false);
        var result = actions.Execute(actionConfig.MethodName, new(offer, actionConfig.Parameter));
        if (result == ActionResult.Delayed)
        {
            // The answer will bring only method and parameter, so the entry itself keeps the
            // offer's name and the display type for NotifySuccess to look up.
            waitingActions.Value.Add(GetKey(actionConfig), new() { ActionConfig = actionConfig with { OfferName = offer.Config.OfferName }, DisplayType = displayType });
            SaveWaitingActions();
        }
        else
        {
            ProcessActionInfo(offer, actionConfig, component, result == ActionResult.Success);
        }
    }

    /// <summary>
    /// An entry restored after a restart doesn't count, so its button takes clicks again although
    /// the answer may still come.
    /// </summary>
    public static bool IsWaiting(ActionConfig actionConfig) => waitingActions.Value.HoldsButton(GetKey(actionConfig));

    /// <summary>
    /// With a limit of 3 it is used up from the third success on; failures aren't counted.
    /// </summary>
    public static bool IsUsedUp(ActionConfig actionConfig, Offer offer) => actionConfig.ActionLimit > 0 && offer.GetActionCount(actionConfig.ActionId) >= actionConfig.ActionLimit;

    /// <summary>Ends an action that was delayed. Others are none of an offer.</summary>
    public static void NotifySuccess(string methodName, string parameter, bool success)
    {
        // Removed before the result is told, so that buttons refreshed by that event no longer
        // find the action waiting.
        if (waitingActions.Value.Remove(GenerateWaitingActionKey(methodName, parameter)) is not { ActionConfig: { } action } waiting)
        {
            return;
        }

        // Without the offer nothing is counted, yet the entry still leaves the saved data.
        if (PromoSystem.Instance.GetOffer(action.OfferName) is { } offer)
        {
            ProcessActionInfo(offer, action, PromoSystem.Instance.ComponentPerDisplayType.GetValueOrDefault(waiting.DisplayType), success);
        }

        SaveWaitingActions();
    }

    public static void RemoveActionsForOffer(string offerName)
    {
        // Copied first, because removing entries while enumerating them would throw.
        foreach (var (key, _) in waitingActions.Value.All.Where(entry => entry.Value.ActionConfig?.OfferName == offerName).ToArray())
        {
            waitingActions.Value.Remove(key);
        }
    }

    public static void LoadWaitingActions()
    {
        if (PromoSystem.LoadFromPromoSystemDomain<WaitingActions>(WaitingActionsKey, out var saved))
        {
            waitingActions.Value = saved;
            saved.NoteRestart();
        }
    }

    public static void ClearWaitingActions() => waitingActions.Value.Clear();

    private static void SaveWaitingActions() => PromoSystem.SaveInPromoSystemDomain(WaitingActionsKey, waitingActions.Value);

    private static string GetKey(ActionConfig actionConfig) => GenerateWaitingActionKey(actionConfig.MethodName, actionConfig.Parameter);

    /// <summary>
    /// Buttons with the same method and parameter share one key, even on different offers: while
    /// one waits, the others wait too.
    /// </summary>
    private static string GenerateWaitingActionKey(string methodName, string parameter) => $"{methodName}_{parameter}";

    private static void ProcessActionInfo(Offer offer, ActionConfig action, IPromotionComponent? component, bool success)
    {
        if (success)
        {
            offer.IncreaseActionCount(action.ActionId);
            // Equality, not "at least", ties the limit's effects to the one success that reaches
            // it.
            var isLast = offer.GetActionCount(action.ActionId) == action.ActionLimit;
            if (isLast)
            {
                Tell("ActionLimitReached");
            }

            offer.OnActionSuccess(
                dismiss: action.ActionDismissesVisual || (isLast && action.LimitDismissesVisual),
                deactivate: isLast && action.LimitDeactivatesOffer,
                kill: isLast && action.LimitKillsOffer,
                component);
        }

        // Told after counting, so that listening buttons show the new count; the name must match
        // the one ActionComponent subscribes to.
        Tell(success ? "ActionSuccess" : "ActionFailure");
        PromoSystem.Instance.SaveCampaignData(offer.Config.CampaignId);

        void Tell(string what) => PromoEventDispatcher.PublishPromoEvent($"{what}_{offer.Config.OfferName}_{action.ActionId}");
    }
}
