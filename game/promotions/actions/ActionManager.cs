namespace Korvelin.PromoSystem;

/// <summary>Runs the actions of offers, and remembers those that wait for an answer.</summary>
public static class ActionManager
{
    private static readonly PerGame<Dictionary<string, WaitingAction>> waitingActions = new(() => []);

    /// <summary>Nothing happens while the same action waits.</summary>
    public static void ExecuteAction(ActionConfig actionConfig, Offer offer, IPromotionComponent component)
    {
        if (IsWaiting(actionConfig))
        {
            return;
        }

        var result = PromoManager.ActionDelegate.Execute(actionConfig.MethodName, new(offer, actionConfig.Parameter));
        if (result == ActionResult.Delayed)
        {
            waitingActions.Value[GetKey(actionConfig)] = new(actionConfig, offer.Config.OfferName, component.GetMainDisplayType(false));
        }
        else
        {
            ProcessActionInfo(offer, actionConfig, component, result == ActionResult.Success);
        }
    }

    public static bool IsWaiting(ActionConfig actionConfig) => waitingActions.Value.ContainsKey(GetKey(actionConfig));

    /// <summary>Ends an action that was delayed. Others are none of an offer.</summary>
    public static void NotifySuccess(string methodName, string parameter, bool success)
    {
        if (waitingActions.Value.Remove(GenerateWaitingActionKey(methodName, parameter), out var waiting) && PromoSystem.Instance.GetOffer(waiting.OfferName) is { } offer)
        {
            ProcessActionInfo(offer, waiting.ActionConfig, PromoSystem.Instance.ComponentPerDisplayType.GetValueOrDefault(waiting.DisplayType), success);
        }
    }

    public static void RemoveActionsForOffer(string offerName)
    {
        foreach (var (key, _) in waitingActions.Value.Where(entry => entry.Value.OfferName == offerName).ToArray())
        {
            waitingActions.Value.Remove(key);
        }
    }

    public static void ClearWaitingActions() => waitingActions.Value.Clear();

    private static string GetKey(ActionConfig actionConfig) => GenerateWaitingActionKey(actionConfig.MethodName, actionConfig.Parameter);

    private static string GenerateWaitingActionKey(string methodName, string parameter) => $"{methodName}_{parameter}";

    private static void ProcessActionInfo(Offer offer, ActionConfig actionConfig, IPromotionComponent? component, bool success)
    {
        if (success && actionConfig.ActionDismissesVisual)
        {
            component?.CloseDisplay();
        }

        PromoEventDispatcher.PublishPromoEvent($"{(success ? "ActionSuccess" : "ActionFailure")}_{offer.Config.OfferName}_{actionConfig.ActionId}");
    }

    private sealed record WaitingAction(ActionConfig ActionConfig, string OfferName, DisplayType DisplayType);
}
