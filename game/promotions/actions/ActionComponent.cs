namespace Korvelin.PromoSystem;

/// <summary>
/// Lets the button beside it run an action of the offer: bind <see cref="ExecuteAction"/> to its click. Until the answer comes
/// the button takes no click, and shows that it waits.
/// </summary>
public sealed class ActionComponent : ReloadableComponent, IOfferDependent
{
    public string actionId = "";
    public bool isInteractable = true;

    /// <summary>Stands in the button's place of its words while the action waits.</summary>
    public SceneNode? waitingSign;

    /// <summary>The button's words.</summary>
    public SceneNode? readySign;

    /// <summary>Who shows the card.</summary>
    public IPromotionComponent? promotionComponent;

    private Offer? offer;

    public event Action<Offer>? OnBeforeActionExecution;

    public void SetActionId(string value) => actionId = value;

    public void SetIsInteractable(bool value) => isInteractable = value;

    public bool SetOffer(Offer newOffer)
    {
        if (!Node.IsActive)
        {
            return false;
        }

        offer = newOffer;
        PromoEventDispatcher.Instance.RemoveSubscriber(this);
        foreach (var result in new[] { "ActionSuccess", "ActionFailure" })
        {
            PromoEventDispatcher.Instance.AddSubscriber($"{result}_{offer.Config.OfferName}_{actionId}", (_, _) => Refresh(), this, ThreadPreference.MainThread);
        }

        Refresh();
        return true;
    }

    public void ExecuteAction()
    {
        if (offer is null || promotionComponent is null)
        {
            return;
        }

        if (!offer.Config.GetAction(actionId, out var action))
        {
            Application.Log.Error($"Action with Action ID {actionId} doesn't exist.");
            return;
        }

        OnBeforeActionExecution?.Invoke(offer);
        ActionManager.ExecuteAction(action, offer, promotionComponent);
        Refresh();
    }

    public override Task<bool> ReloadComponentAsync()
    {
        Refresh();
        IsReady = true;
        return Task.FromResult(true);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Refresh();
    }

    protected override void OnDestroy() => PromoEventDispatcher.Instance.RemoveSubscriber(this);

    private void Refresh()
    {
        if (offer is null)
        {
            return;
        }

        if (!offer.Config.GetAction(actionId, out var action))
        {
            Application.Log.Error($"Did not find an action with actionId: '{actionId}'");
            return;
        }

        var isWaiting = ActionManager.IsWaiting(action);
        GetComponent<Button>()!.Interactable = isInteractable && !isWaiting && PromoManager.ActionDelegate.IsActionValid(action);
        waitingSign?.IsActive = isWaiting;
        readySign?.IsActive = !isWaiting;
    }
}
