/*
 * Runs the claim of prizes: coins and hearts fly to their counters, a burst marks the first
 * landing of each kind, and the popup fades out meanwhile. OnStart looks up the two counters by
 * their tags and fades the popup in, so it has to run before ClaimPrizes, which hands both flights
 * to Fly. The delays run as routines on this component.
 */
using System.Collections;

namespace Rackmoor;

/// <summary>Takes coins and hearts from a popup to their counters, while the popup fades.</summary>
public sealed class PrizeClaimAnimationController : SceneComponent
{
    private const float FadeTime = 0.5f;
    /// <summary>
    /// Counted in seconds from the burst's creation. It must outlast the particles, whose longest
    /// life is 0.6 in FlyingRewards.Burst.
    /// </summary>
    private const float BurstTime = 2;

    public required CanvasGroup popupContainerCanvasGroup;
    public required ItemsMoveWithEmphasisAnimation collectCoinAnimation;
    public required ItemsMoveWithEmphasisAnimation collectHeartAnimation;

    /// <summary>In seconds, until the popup begins to fade.</summary>
    public float fadeOutDelay = 1;

    /// <summary>In seconds, from the first arrival to its burst.</summary>
    public float betweenExplosionsDelay = 0.25f;

    public UITag coinEndPosition = UITag.WalletCoinIcon;
    public UITag heartEndPosition = UITag.WalletHeartIcon;
    public int coinAmountForAnimation = 5;
    public int heartAmountForAnimation = 5;

    /// <summary>Shown where the first coin and the first heart land.</summary>
    public Blueprint explosionVFXBlueprint = new("Burst", FlyingRewards.ComposeBurst);

    private ShopButtonsGUI? shopButtonsGUI;

    public void FadeInPopup() => popupContainerCanvasGroup.FadeTo(1, FadeTime);

    public void SetHeartAmountForAnimation(int amount) => heartAmountForAnimation = amount;

    /// <param name="onCollectCoinsAnimationFinished">All coins are there.</param>
    /// <param name="onCollectHeartsAnimationFinished">All hearts are there.</param>
    /// <param name="onCoinItemArrival">Runs for each coin.</param>
    /// <param name="onHeartItemArrival">Runs for each heart.</param>
    public void ClaimPrizes(Action? onCollectCoinsAnimationFinished, Action? onCollectHeartsAnimationFinished, Action? onCoinItemArrival, Action? onHeartItemArrival)
    {
        // The fade waits for fadeOutDelay first: with the defaults it begins 1 second after the
        // claim and ends at 1.5, however far the flights have come.
        StartRoutine(FadeOutPopup());
        Fly(collectCoinAnimation, coinAmountForAnimation, onCollectCoinsAnimationFinished, onCoinItemArrival);
        Fly(collectHeartAnimation, heartAmountForAnimation, onCollectHeartsAnimationFinished, onHeartItemArrival);
        shopButtonsGUI?.FadeIn();
    }

    public void SpawnExplosionVFX(SceneNode parent, float delay) => StartRoutine(Burst(parent, delay));

    protected override void OnStart()
    {
        shopButtonsGUI = UIMark.Find(UITag.ShopButtonsContainer)?.Node.GetComponent<ShopButtonsGUI>();
        collectCoinAnimation.endPosition = UIMark.Find(coinEndPosition) as RectTransform;
        collectHeartAnimation.endPosition = UIMark.Find(heartEndPosition) as RectTransform;
        FadeInPopup();
    }

    private void Fly(ItemsMoveWithEmphasisAnimation flight, int count, Action? finished, Action? arrived)
    {
        // The closure below holds this flag, so coins and hearts have one each and a new claim
        // starts afresh. Of five coins the first sets off the burst, while all five run the
        // arrival callback.
        var isFirst = true;
        flight.StartAnimation(count, finished, onItemArrival: () =>
        {
            arrived?.Invoke();
            if (isFirst)
            {
                isFirst = false;
                SpawnExplosionVFX(flight.endPosition!.Node, betweenExplosionsDelay);
            }
        });
    }

    private IEnumerator FadeOutPopup()
    {
        yield return new WaitForSeconds(fadeOutDelay);
        popupContainerCanvasGroup.FadeTo(0, FadeTime);
    }

    private IEnumerator Burst(SceneNode parent, float delay)
    {
        yield return new WaitForSeconds(delay);
        var burst = explosionVFXBlueprint.Create(parent);
        yield return new WaitForSeconds(BurstTime);
        burst.Destroy();
    }
}
