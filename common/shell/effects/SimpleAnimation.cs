using System.Collections;

namespace Rackmoor;

/// <summary>Plays a clip. Its object has usually served its purpose then.</summary>
public sealed class SimpleAnimation : Animatable
{
    /// <summary>Without a clip the animation ends at once.</summary>
    public ClipPlayer? animationClip;
    public bool destroyAfterComplete = true;

    public override void Animate()
    {
        if (!animationClip.Exists())
        {
            DispatchOnAnimationComplete();
            return;
        }

        StartRoutine(CompleteAfter(animationClip.Length));
        animationClip.Play();
    }

    private IEnumerator CompleteAfter(float seconds)
    {
        yield return new WaitForSeconds(seconds);
        DispatchOnAnimationComplete();
        if (destroyAfterComplete)
        {
            Node.Destroy();
        }
    }
}
