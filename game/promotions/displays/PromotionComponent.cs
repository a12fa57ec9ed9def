using System.Collections;
using System.Numerics;

namespace Korvelin.PromoSystem;

/// <summary>
/// Shows the offers of its display types, one at a time. As long as it is switched on, <see cref="PromoSystem"/> gives it those that
/// it may show, in their order. What kind of display it is decides which one comes next, and when.
/// </summary>
public abstract class PromotionComponent : SceneComponent, IPromotionComponent
{
    /// <summary>A display that isn't ready after so many seconds never will be.</summary>
    private const float LongestWait = 5;

    /// <summary>The first one is the main one.</summary>
    public required DisplayType[] displayTypes;

    /// <summary>What it remembers is saved under this name.</summary>
    public string promotionComponentName = "";

    /// <summary>The seconds between one offer and the next that comes by itself.</summary>
    public uint autoCooldownSeconds;

    public bool showsAutoDisplays = true;

    // These two hold for offers that leave it open.
    public TernaryBoolean sendAnalyticsEvents = TernaryBoolean.Yes;
    public TernaryBoolean keepInFocusIfDeactivatedWhileOnFocus = TernaryBoolean.No;

    /// <summary>Closes the display.</summary>
    public Blueprint? exitButtonBlueprint;

    /// <summary>The display fills it. Without it that lies over the whole screen.</summary>
    public SceneNode? displayPlaceholderTransform;

    /// <summary>Only what was asked for last is shown.</summary>
    private int requests;

    /// <summary>Those that it may show.</summary>
    public IList<Offer> OffersOfType { get; private set; } = [];

    public Offer? CurrentOffer { get; protected set; }

    /// <summary>Its place among the others; -1 without one. One that is too high leads to the first, -1 to the last.</summary>
    public int CurrentOfferIndex
    {
        get => CurrentOffer is null ? -1 : OffersOfType.IndexOf(CurrentOffer);
        set => CurrentOffer = OffersOfType.Count == 0 ? null : OffersOfType[value < 0 ? ^1 : value < OffersOfType.Count ? value : 0];
    }

    public PromoAnalytics.DisplayGenerationType DisplayGenerationType { get; protected set; }

    public virtual bool CanShow => OffersOfType.Count > 0;

    public bool IsShowingDisplay => CurrentDisplayObject.Exists();

    DisplayType[] IPromotionComponent.DisplayTypes => displayTypes;

    bool IPromotionComponent.ShowsAutoDisplays => showsAutoDisplays;

    int IPromotionComponent.NumberOfDisplays => -1;

    bool IPromotionComponent.isActiveAndEnabled => IsActiveAndEnabled;

    public bool ShouldSendAnalyticsEvents => Choose(display => display.SendAnalyticsEvents, sendAnalyticsEvents);

    /// <summary>What the player sees.</summary>
    protected SceneNode? CurrentDisplayObject { get; set; }

    private string MainName => displayTypes[0].GetName();

    public DisplayType GetMainDisplayType(bool isAnalyticsDisplayType) => displayTypes[0];

    public virtual bool OfferMeetsRequirementsToShow(Offer offer) => offer.GetDisplay(displayTypes[0]) is not null;

    /// <summary>The current offer stays the current one, wherever it stands now.</summary>
    public virtual void OnRegister(IList<Offer> offers)
    {
        OffersOfType = offers;
        if (CurrentOffer is not null && !offers.Contains(CurrentOffer))
        {
            CurrentOffer = null;
        }
    }

    public virtual void OnOfferIsReady(Offer offer, IList<Offer> offers) => OffersOfType = offers;

    public abstract void OnOfferDeactivated(Offer offer);

    public abstract bool ShowOffer(Offer offer);

    public abstract void CloseDisplay();

    /// <summary>Another display has closed: this one may show now.</summary>
    public virtual void Refresh()
    {
    }

    protected override void OnEnable() => PromoManager.RegisterDisplayComponent(this);

    protected override void OnDisable() => PromoManager.UnregisterDisplayComponent(this);

    /// <summary>Makes the display of the current offer. When all its parts are there, <see cref="AddDisplayToScene"/> gets it.</summary>
    protected void RequestSceneNodeFromPromotionDisplay()
    {
        if (CurrentOffer?.GetDisplay(displayTypes[0]) is { } display)
        {
            PromoManager.DeliveryDelegate.LoadLayoutForOffer(CurrentOffer.Config.CampaignId, display.OfferId, display.DisplayName, display.DisplayType, ReceivedSceneNode);
        }
    }

    /// <param name="display">Shows the current offer. It is switched off.</param>
    protected abstract void AddDisplayToScene(SceneNode display);

    /// <summary>The current offer can't be shown, and is gone for this run of the game.</summary>
    protected virtual void OnDisplayFailed()
    {
    }

    /// <summary>The player sees the current offer from now on.</summary>
    protected void SetOfferDisplayed(SceneNode display)
    {
        CurrentDisplayObject = display;
        if (Choose(shown => shown.KeepInFocusIfDeactivatedWhileOnFocus, keepInFocusIfDeactivatedWhileOnFocus))
        {
            CurrentOffer!.AddFocusedCountAndRegisterForDismissedEvent(MainName);
        }

        CurrentOffer!.NoteShown(displayTypes[0]);
        if (ShouldSendAnalyticsEvents)
        {
            PromoAnalytics.SendImpressionEvent(CurrentOffer.Config, MainName, DisplayGenerationType);
        }
    }

    /// <summary>Gives the display the button with which the player closes it.</summary>
    protected void AddExitButton(SceneNode parent)
    {
        if (exitButtonBlueprint is not null)
        {
            exitButtonBlueprint.Create(parent).GetComponent<Button>()!.Clicked += OnBackButtonPress;
        }
    }

    /// <summary>The player no longer sees the current offer.</summary>
    protected void SendGotDismissedEvents()
    {
        CurrentOffer?.SendGotDismissedEvents(MainName);
        CurrentOffer?.UnloadOfferLayoutForDisplay(displayTypes[0], blockLayoutUnloading: false);
    }

    /// <summary>The player closes it himself.</summary>
    private void OnBackButtonPress()
    {
        if (CurrentOffer is not null && ShouldSendAnalyticsEvents)
        {
            PromoAnalytics.SendClickEvent(PromoAnalytics.InteractionType.Close, CurrentOffer.Config, MainName, DisplayGenerationType);
        }

        CloseDisplay();
    }

    private bool Choose(Func<PromotionDisplay, TernaryBoolean> ask, TernaryBoolean otherwise) =>
        (CurrentOffer?.GetDisplay(displayTypes[0]) is { } display && ask(display) is not TernaryBoolean.Default and var own ? own : otherwise) == TernaryBoolean.Yes;

    private void ReceivedSceneNode(Blueprint? layout, string offerId, DisplayType displayType)
    {
        if (CurrentOffer is not { } offer || offer.Config.OfferId != offerId)
        {
            return;
        }

        if (layout is null)
        {
            Drop(offer, "it has no card");
        }
        else
        {
            StartRoutine(WaitForAssetsToLoad(layout, offer));
        }
    }

    private IEnumerator WaitForAssetsToLoad(Blueprint layout, Offer offer)
    {
        var (request, end, display) = (++requests, Application.Time.UnscaledNow + LongestWait, (SceneNode?)null);
        Task filling;
        try
        {
            display = layout.Create(displayPlaceholderTransform);
            filling = Paint(display, Fill(display, offer));
            display.IsActive = false;
        }
        catch (Exception e)
        {
            filling = Task.FromException(e);
        }

        while (!filling.IsCompleted && Application.Time.UnscaledNow < end)
        {
            yield return null;
        }

        if (CurrentOffer != offer || request != requests)
        {
            display?.Destroy();
        }
        else if (filling.IsCompletedSuccessfully)
        {
            AddDisplayToScene(display!);
        }
        else
        {
            display?.Destroy();
            Drop(offer, filling.Exception?.InnerException?.Message ?? "its card isn't ready in time");
        }
    }

    /// <returns>Done when all its pictures are there, too.</returns>
    private Task Fill(SceneNode display, Offer offer)
    {
        if (displayPlaceholderTransform is not null)
        {
            (display.Rect.AnchorMin, display.Rect.AnchorMax, display.Rect.Pivot) = (Vector2.Zero, Vector2.One, new(0.5f));
            (display.Rect.SizeDelta, display.Rect.AnchoredPosition) = (Vector2.Zero, Vector2.Zero);
        }

        var filling = display.GetComponentInChildren<PromoSetComponent>()?.ProcessPromoSet(offer.GetDisplaySetsInformation(displayTypes[0])) ?? Task.CompletedTask;
        display.GetComponentsInChildren<ActionComponent>().ForEach(action => action.promotionComponent = this);
        display.GetComponentsInChildren<IOfferDependent>(includeInactive: true).ForEach(dependent => dependent.SetOffer(offer));
        return filling;
    }

    /// <summary>In the background: else the game would halt as it appears.</summary>
    private static async Task Paint(SceneNode display, Task filling)
    {
        await filling;
        await Task.WhenAll(display.GetComponentsInChildren<Image>(includeInactive: true).Select(image => image.Prepare()));
    }

    private void Drop(Offer offer, string reason)
    {
        PromoSystem.Instance.Drop(offer, reason);
        OnDisplayFailed();
    }
}
