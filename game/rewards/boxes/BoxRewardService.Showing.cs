using System.Collections;

namespace Rackmoor;

/// <summary>Shows the boxes that wait: one after the other over the same darkness, whoever has given them.</summary>
public sealed partial class BoxRewardService
{
    /// <summary>In seconds. So long the player can watch his coins before something else opens.</summary>
    private const float CountingTime = 0.7f;

    private bool isShowing;

    private static StateIdentifier Darkness => StateIdentifier.BoxRewardFadeOverlay;

    private static StateIdentifier Opening => StateIdentifier.OpenBoxState;

    private static StateIdentifier Days => StateIdentifier.ConsecutiveRewardState;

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
                yield return Pass(Opening);
                if (reward is RewardBoxData { ConsecutiveRewardSettings: { } days } && Darkness.IsOpen())
                {
                    ConsecutiveRewardsAnimation.SetSettings(days);
                    yield return Pass(Days);
                }

                if (!HasWaiting)
                {
                    TellCounters();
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
            TellCounters();
            Darkness.Exit();
        }
    }

    private static IEnumerator Pass(StateIdentifier screen)
    {
        screen.Enter();
        while (screen.IsOpen() && screen.StateSceneNode.Exists())
        {
            yield return null;
        }

        // One whose popup has failed is open still.
        screen.Exit(ignoreCustomExitCallback: true);
    }

    /// <summary>The player has seen all that he got, but for the boxes that still wait.</summary>
    private void TellCounters()
    {
        EndlessInBox.Value &= HasWaiting;
        if (Wallet.coinsInBoxes.Value != boxRewardsVariable.Coins)
        {
            Wallet.coinUpdateAnimationDelay.Value = 0;
            Wallet.coinsInBoxes.Value = boxRewardsVariable.Coins;
            StateMachine.Instance.SetBusy(StateIdentifier.SagaMapState, this, true);
            Tween.After(CountingTime, () => StateMachine.Instance.SetBusy(StateIdentifier.SagaMapState, this, false));
        }
    }
}
