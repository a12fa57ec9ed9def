using System.Collections;
using Korvelin.Rackmoor.Shop;
using Rackmoor;

namespace Korvelin.Rackmoor.Promos;

/// <summary>
/// Shows offers as popups, each in its turn: those that open by themselves, with a pause between them, and at once those that
/// answer what the player has done, or that he asks for.
/// </summary>
public sealed class RKMSingleDisplayComponent : PromotionComponent
{
    /// <summary>When the pauses end. They outlive the screens, as each has a component of its own.</summary>
    private static readonly PerGame<Dictionary<string, double>> cycleEnds = new(() => []);

    public required StateIdentifier promoPopupIdentifier;

    /// <summary>Off: nothing opens by itself yet. Without it anything may.</summary>
    public IReadOnlyVariable<bool>? canShowPromoPopup;

    /// <summary>What the player gets in place of an offer that can't be shown.</summary>
    public Action? insteadOfOffer;

    private RunningRoutine? showPopupResumable;

    /// <summary>Counts how often it has looked for something to show.</summary>
    private int looks;

    /// <summary>There is nothing more to show for now.</summary>
    public event Action? OnAllCurrentPromosShown;

    /// <summary>The first offer may open by itself.</summary>
    public override bool CanShow => base.CanShow && !DevelopmentSettings.NeverShowPromos && (OffersOfType[0].Config.OfferType == OfferType.Triggered || SecondsToWait <= 0);

    private double SecondsToWait => cycleEnds.Value.GetValueOrDefault(promotionComponentName) - Application.Time.UnscaledNow;

    private RKMSingleDisplayComponentManager Manager => GetComponent<RKMSingleDisplayComponentManager>()!;

    /// <summary>What answers the player comes also when he can't pay it.</summary>
    public override bool OfferMeetsRequirementsToShow(Offer offer) =>
        offer.IsAutoDisplay(displayTypes[0], offer == CurrentOffer) && (offer == CurrentOffer || offer.Config.OfferType == OfferType.Triggered || IsWithinMeans(offer));

    public override void OnRegister(IList<Offer> offers)
    {
        base.OnRegister(offers);
        StartShowing(isAsked: false);
    }

    public override void OnOfferIsReady(Offer offer, IList<Offer> offers)
    {
        base.OnOfferIsReady(offer, offers);
        if (CurrentOffer is null && CanShow)
        {
            StartShowing(isAsked: false);
        }
    }

    public override void OnOfferDeactivated(Offer offer)
    {
        if (offer == CurrentOffer && IsShowingDisplay)
        {
            Manager.ClosePopup();
        }
        else
        {
            OffersOfType.Remove(offer);
        }
    }

    /// <summary>The player asks for it. While one opens, a second click changes nothing.</summary>
    public override bool ShowOffer(Offer offer)
    {
        if (CurrentOffer is null)
        {
            OffersOfType.Remove(offer);
            OffersOfType.Insert(0, offer);
            StartShowing(isAsked: true);
        }

        return true;
    }

    /// <summary>The rest follows when the popup has gone.</summary>
    public override void CloseDisplay() => Manager.ClosePopup();

    protected override void OnEnable()
    {
        StateMachine.SubscribeToStateEntered(promoPopupIdentifier, GetNextOffer);
        StateMachine.SubscribeToStateExit(promoPopupIdentifier, OnPopupClosed);
        if (canShowPromoPopup is not null)
        {
            this.Follow(canShowPromoPopup, _ => StartShowing(isAsked: false));
        }

        base.OnEnable();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        StateMachine.UnsubscribeToStateEnter(promoPopupIdentifier, GetNextOffer);
        StateMachine.UnsubscribeToStateExit(promoPopupIdentifier, OnPopupClosed);

        // A popup that still waits belongs to this screen.
        promoPopupIdentifier.Dequeue();
        LeaveOffer();
        RKMShopSettings.Instance!.ShouldEnterShop = true;
    }

    protected override void AddDisplayToScene(SceneNode display)
    {
        AddExitButton(display.GetComponent<PromoPopup>()!.ExitButtonParent);
        Manager.ShowDisplay(display);
        CurrentOffer!.EnableDismissTrigger();
        SetOfferDisplayed(display);
    }

    protected override void OnDisplayFailed()
    {
        CurrentOffer = null;
        promoPopupIdentifier.Exit();
        insteadOfOffer?.Invoke();
    }

    /// <summary>One that sells several things needs only one that he can pay.</summary>
    private static bool IsWithinMeans(Offer offer)
    {
        var goods = offer.Config.ActionConfigs.Process().Where(action => action.MethodName == "Purchase").ToArray();
        return goods.Length == 0 || Array.Exists(goods, action => Purse.CanPay(action.Parameter));
    }

    /// <param name="isAsked">The player has asked for the first one.</param>
    private void StartShowing(bool isAsked)
    {
        if (isAsked || canShowPromoPopup is not { Value: false })
        {
            StopRoutine(showPopupResumable);
            showPopupResumable = StartRoutine(OnCanShowPromoPopup(isAsked));
        }
    }

    private IEnumerator OnCanShowPromoPopup(bool isAsked)
    {
        // What answers a click takes the place of the shop, to which that click would lead.
        RKMShopSettings.Instance!.ShouldEnterShop = !CanShow || OffersOfType[0].Config.OfferType != OfferType.Triggered;
        if (isAsked || CanShow)
        {
            DisplayGenerationType = isAsked ? PromoAnalytics.DisplayGenerationType.Manual : PromoAnalytics.DisplayGenerationType.Auto;
            var look = ++looks;
            promoPopupIdentifier.Enter();
            while (promoPopupIdentifier.IsQueued())
            {
                yield return null;
            }

            // What follows a popup begins when that has closed. A broken one has done so already.
            if (promoPopupIdentifier.IsOpen() || look != looks)
            {
                yield break;
            }
        }

        // There was nothing to show, or something else took its place.
        RKMShopSettings.Instance.ShouldEnterShop = true;
        OnAllCurrentPromosShown?.Invoke();
        if (OffersOfType.Count > 0 && SecondsToWait > 0)
        {
            yield return new WaitForRealSeconds((float)SecondsToWait);
            StartShowing(isAsked: false);
        }
    }

    private void GetNextOffer(StateIdentifier state)
    {
        if (OffersOfType.Count == 0)
        {
            promoPopupIdentifier.Exit();
            return;
        }

        PromotionVariables.Instance.promoTransactionContext.Value = TransactionsContextKeys.PROMOTION;
        CurrentOfferIndex = 0;
        RequestSceneNodeFromPromotionDisplay();
    }

    private void OnPopupClosed(StateIdentifier state)
    {
        looks++;
        LeaveOffer();
        StartShowing(isAsked: false);
    }

    private void LeaveOffer()
    {
        if (CurrentOffer is not { } offer)
        {
            return;
        }

        if (showsAutoDisplays)
        {
            cycleEnds.Value[promotionComponentName] = Application.Time.UnscaledNow + autoCooldownSeconds;
        }

        OffersOfType.Remove(offer);
        offer.ActivatePopUpTriggerAndDeactivateDismissTrigger();
        SendGotDismissedEvents();
        (CurrentOffer, CurrentDisplayObject) = (null, null);
    }
}
