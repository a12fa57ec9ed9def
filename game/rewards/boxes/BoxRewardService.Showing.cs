using System.Collections;

namespace Rackmoor;

/// <summary>Shows the boxes that wait: one after the other over the same darkness, whoever has given them.</summary>
public sealed partial class BoxRewardService
{
    private bool isShowing;

    private static StateIdentifier Darkness => StateIdentifier.BoxRewardFadeOverlay;

    private static StateIdentifier Opening => StateIdentifier.OpenBoxState;

    /// <summary>Not while it lifts. One whose popup has failed leaves the screen bright.</summary>
    private static bool IsDark => Darkness.IsOpen() && (!Darkness.StateSceneNode.Exists() || Popup.IsOpen(Darkness));

    private bool HasWaiting => boxRewardsVariable.RewardsOnQueueCount > 0;

    private void TryToShowReward()
    {
        if (HasWaiting && !isShowing)
        {
            isShowing = true;
            ResumableSurrogate.StartResumable(Show());
        }
    }

    /// <summary>However it ends, the next box can come. A scene that is left takes the open one along; the others wait for the next map.</summary>
    private IEnumerator Show()
    {
        try
        {
            while (HasWaiting)
            {
                if (!IsDark)
                {
                    Darkness.Enter();
                    yield return null;
                    continue;
                }

                // Of those that come in one frame the most urgent opens first.
                if (!Opening.MayEnter() || BlackOverlayService.Instance.IsBlockingInput || !boxRewardsVariable.TryDequeue(out var reward))
                {
                    yield return null;
                    continue;
                }

                OpenBoxAnimation.SetSettings(reward.OpenBoxAnimationSettings!);
                Opening.Enter();
                while (Opening.IsOpen() && Opening.StateSceneNode.Exists())
                {
                    yield return null;
                }

                // One whose popup has failed is open still.
                Opening.Exit(ignoreCustomExitCallback: true);
                if (!HasWaiting)
                {
                    CountCoins();
                    Darkness.Exit();
                }

                while (Darkness.IsOpen() && !HasWaiting)
                {
                    yield return null;
                }
            }
        }
        finally
        {
            isShowing = false;
            CountCoins();
            Darkness.Exit();
        }
    }

    /// <summary>All but those of the boxes that still wait.</summary>
    private void CountCoins()
    {
        Wallet.coinUpdateAnimationDelay.Value = 0;
        Wallet.coinsInBoxes.Value = boxRewardsVariable.Coins;
    }
}
