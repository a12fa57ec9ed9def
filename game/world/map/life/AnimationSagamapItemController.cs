/*
 * Keeps its group at alpha 0 from waking, and again from each despawn, until the Play routine has
 * started the clip. OnSpawn and OnDespawn share that routine's handle, so either one cancels a
 * start that is still pending.
 */
using System.Collections;

namespace Rackmoor;

/// <summary>Plays a clip; until it has begun nothing shows.</summary>
public sealed class AnimationSagamapItemController(AnimationClip clip) : SagamapItemControllerBase
{
    private readonly ClipPlayer animation = new() { Clip = clip };
    private Routine? playAnimationRoutine;

    public override void OnSpawn() => ResumableSurrogate.StopAndStart(ref playAnimationRoutine, Play(), this);

    public override void OnDespawn()
    {
        Group.Alpha = 0;
        ResumableSurrogate.StopAndClear(ref playAnimationRoutine);
        animation.Rewind();
        animation.Stop();
        animation.Enabled = false;
    }

    protected override void OnWake()
    {
        base.OnWake();
        Group.Alpha = 0;
        Node.Add(animation);
    }

    private IEnumerator Play()
    {
        // Two frames pass while the group is still clear; a despawn within them stops the routine
        // before the clip starts.
        yield return null;
        yield return null;
        animation.Enabled = true;
        animation.Play();
        Group.Alpha = 1;
    }
}
