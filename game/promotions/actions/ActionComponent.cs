namespace Korvelin.PromoSystem;

/// <summary>
/// Lets a button run an action of the offer: bind <see cref="ExecuteAction"/> to its click. Until the answer comes the button beside
/// it takes no click, and shows that it waits.
/// </summary>
public sealed class ActionComponent : ReloadableComponent, IOfferDependent
{
    public string actionId = "";
    public bool isInteractable = true;

    /// <summary>Counts how often it was done, and how often it can be.</summary>
    public Label? textLimit;
    public string separator = "/";

    // What becomes of the button when it has been done as often as it can be.
    public bool disableOnLimit = true;
    public bool destroyOnLimit;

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

        var (isWaiting, isUsedUp) = (ActionManager.IsWaiting(action), ActionManager.IsUsedUp(action, offer));
        if (isUsedUp && destroyOnLimit)
        {
            Node.Destroy();
            return;
        }

        textLimit?.Text = $"{offer.GetActionCount(actionId)}{separator}{action.ActionLimit}";
        GetComponent<Button>()?.Interactable = isInteractable && !isWaiting && !(isUsedUp && disableOnLimit) && PromoManager.ActionDelegate.IsActionValid(action);
        waitingSign?.IsActive = isWaiting;
        readySign?.IsActive = !isWaiting;
    }
}
