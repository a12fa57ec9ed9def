/*
 * Runs the step in which the starting coins and hearts are claimed. Showing it brings in the menu,
 * and a click on the button or anywhere on the screen leads to ClaimPrizes, which starts the
 * flight. The animation then calls back: arriving coins fill the coin counter, arriving hearts
 * raise a number that is only displayed. When the hearts are done, the shop texts and the lives
 * timer are refreshed, and after a pause the lesson goes on.
 */
using System.Collections;
using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>Shows what the player sets out with. At his click it flies into its counters. His wallet holds it already.</summary>
public sealed class FTUEWelcomePackPopupStep : FTUEPopupStep
{
    private const int AMOUNT_OF_HEARTS_TO_ANIMATE = 5;
    private const string STARTING_WALLET_BUNDLE = "StartingWalletBundle";

    /// <summary>In seconds: the coins are counted to their end.</summary>
    private const float CountingTime = 1.2f;

    public required PrizeClaimAnimationController prizeClaimAnimationController;
    public required Button claimButton;
    public required Label starterCoinsAmount;

    /// <summary>
    /// Hearts that have landed so far, for the text alone. It starts from 0, so five arrivals show
    /// 1 to 5.
    /// </summary>
    private int fakeLives;
    private bool fillingCoins;

    private static LivesGUI? LivesGUI => UIMark.GetComponentInTag<LivesGUI>(UITag.LivesGui);

    private static ShopButtonsGUI? ShopButtonsGUI => UIMark.GetComponentInTag<ShopButtonsGUI>(UITag.ShopButtonsContainer);

    /// <summary>The counters are part of it.</summary>
    public static void ShowMenu() => SagaMapService.Instance.SagaMapInstance?.animationsManager.mainMenuItemsAnimationsManager.PlayInAnimation(0);

    public override void ShowStep(FTUEPopup popup)
    {
        base.ShowStep(popup);
        ShowMenu();
    }

    public void ClaimPrizes()
    {
        // The button's state is also the latch for clicks on the full screen. It is cleared by the
        // first claim and not set again here, so a second click can't start a second flight.
        if (!claimButton.Interactable)
        {
            return;
        }

        claimButton.Interactable = false;
        AudioEvents.StarRoadCollect.Trigger(1);
        prizeClaimAnimationController.SetHeartAmountForAnimation(AMOUNT_OF_HEARTS_TO_ANIMATE);
        prizeClaimAnimationController.ClaimPrizes(null, OnCollectHeartsAnimationFinished, OnCoinItemArrival, OnHeartItemArrival);
    }

    protected override void OnWake()
    {
        base.OnWake();
        claimButton.Clicked += ClaimPrizes;
    }

    protected override void OnStart()
    {
        var bundle = EconomyWrapper.GetBundle(ConfigurationService.Get<StartingWalletBundle>()[STARTING_WALLET_BUNDLE].BundleId);
        // The amount comes from the configured bundle. If that isn't found, the null adds nothing
        // to the text and only the plus sign is left.
        starterCoinsAmount.Text = $"+{bundle?.GetAmount(EconomyWrapper.CoinProduct()!)}";
    }

    protected override void OnFullScreenButtonClicked(PointerEvent pointer) => ClaimPrizes();

    private void OnCoinItemArrival()
    {
        // The first coin starts the filling of the whole counter; later ones must not start it
        // again.
        if (!fillingCoins)
        {
            fillingCoins = true;
            ShopButtonsGUI?.FillCoinsGUI();
        }
    }

    private void OnHeartItemArrival()
    {
        fakeLives++;
        LivesGUI?.AnimateFakeIncrease();
        LivesGUI?.SetLivesAmountText($"{fakeLives}");
    }

    private void OnCollectHeartsAnimationFinished()
    {
        ShopButtonsGUI?.ShowText();
        LivesGUI?.UpdateTimer();
        StartRoutine(GoOn());
    }

    private IEnumerator GoOn()
    {
        // The step must stay until the counter has run to its end, since NextStep leaves it.
        yield return new WaitForSeconds(CountingTime);
        NextStep();
    }
}
