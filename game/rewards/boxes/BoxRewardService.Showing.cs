using System.Collections;

namespace Rackmoor;

/// <summary>How the boxes that wait are shown, one after the other.</summary>
public sealed partial class BoxRewardService
{
    private readonly BoolVariable isShowingRewardVariable = new();

    /// <summary>Does nothing while one is shown, or when none waits.</summary>
    public void TryToShowReward()
    {
        if (!isShowingRewardVariable.Value && boxRewardsVariable.RewardsOnQueueCount > 0 && StateIdentifier.BoxRewardFadeOverlay.MayEnter())
        {
            isShowingRewardVariable.Value = true;
            ResumableSurrogate.StartResumable(Show());
        }
    }

    private IEnumerator Show()
    {
        StateIdentifier.BoxRewardFadeOverlay.Enter();
        yield return StateIdentifier.BoxRewardFadeOverlay.WaitBeOpenEnumerator();
        while (boxRewardsVariable.TryDequeue(out var reward))
        {
            OpenBoxAnimation.SetSettings(reward.OpenBoxAnimationSettings!);
            StateIdentifier.OpenBoxState.Enter();
            yield return StateIdentifier.OpenBoxState.WaitExitEnumerator();
        }

        StateIdentifier.BoxRewardFadeOverlay.Exit();
        yield return StateIdentifier.BoxRewardFadeOverlay.WaitExitEnumerator();
        isShowingRewardVariable.Value = false;
        TryToShowReward();
    }
}
