using System.Numerics;

namespace Rackmoor;

/// <summary>An extra shot leaves its pocket; from there the display of turns takes it over.</summary>
public sealed class ExtraShotPocketRewardsAnimationHandler : PocketRewardsAnimationHandler
{
    public override void PlayRewardAnimation(Vector3 endPosition)
    {
        PlayHideAnimation();
        HudVariables.Instance.pocketRewardExtraShotAnimationEvent.Trigger();

        // Without a display nothing flies, and nobody else would end the waiting.
        ShouldWaitOtherAnimation = PocketRewardVariables.Instance.pocketRewardGivingExtraShot.Value;
    }
}
