using System.Collections;
using System.Numerics;

namespace Rackmoor;

/// <summary>A reward on its pocket: it waits there, is won and leaves, or falls away. Meanwhile the next turn waits.</summary>
public abstract class PocketRewardsAnimationHandler : SceneComponent
{
    private const float HideTime = 0.6f;
    private const float PlusOneTime = 3;

    private Routine? destroyAnimationRoutine;

    protected Animator Animator => GetComponent<Animator>()!;

    /// <summary>Something else ends the waiting of the next turn.</summary>
    protected bool ShouldWaitOtherAnimation { get; set; }

    protected static BoolVariable PocketRewardAnimationRunning => HudVariables.Instance.pocketRewardVisualAnimationRunning;

    /// <summary>The reward is given.</summary>
    /// <param name="endPosition">Where it is of use.</param>
    public abstract void PlayRewardAnimation(Vector3 endPosition);

    /// <summary>A ball has dropped into the pocket. The cue ball may still follow.</summary>
    public void PlayCollectSuccessAnimation()
    {
        AudioEvents.PocketRewardEnterAudioEvent.Trigger();
        Animator.SetTrigger("CollectSuccessIdle");
    }

    public void PlayRewardPlusOneAnimation()
    {
        AudioEvents.PocketRewardCollectAudioEvent.Trigger();
        Animator.SetTrigger("CollectSuccess");
        DestroyAfter(PlusOneTime);
    }

    public void PlayHideAnimation()
    {
        Animator.SetTrigger("Hide");
        HideReward();
    }

    public void PlayFailToCollectAnimation()
    {
        Animator.SetTrigger("CollectFail");
        HideReward();
    }

    protected void DestroyAfter(float seconds) => ResumableSurrogate.StopAndStart(ref destroyAnimationRoutine, DestroyAnimationAfterTime(seconds), this);

    protected virtual void FinishAnimationAndDelete()
    {
        EndWaiting();
        Node.Destroy();
    }

    protected override void OnWake()
    {
        AudioEvents.PocketRewardAppearAudioEvent.Trigger();
        Animator.On(PocketRewardVisual.Settled, () => AudioEvents.PocketRewardIdleAudioEvent.Trigger());
    }

    protected override void OnDestroy()
    {
        ResumableSurrogate.StopAndClear(ref destroyAnimationRoutine);
        EndWaiting();
    }

    private void HideReward()
    {
        PocketRewardAnimationRunning.Value = true;
        DestroyAfter(HideTime);
    }

    private void EndWaiting()
    {
        if (!ShouldWaitOtherAnimation)
        {
            PocketRewardAnimationRunning.Value = false;
        }
    }

    private IEnumerator DestroyAnimationAfterTime(float seconds)
    {
        yield return new WaitForSeconds(seconds);
        FinishAnimationAndDelete();
    }
}
