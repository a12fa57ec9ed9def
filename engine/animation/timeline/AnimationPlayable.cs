/*
 * Raises an animation's events on the bound receiver while its clip plays; it moves nothing
 * itself. The track's mixer takes the animation and its looped time from here.
 */
namespace Runa;

internal sealed class AnimationPlayable(AnimationClip? animation) : PlayableBehaviour
{
    public AnimationClip? Animation => animation;

    /// <summary>The second of the animation that belongs to a second of its clip.</summary>
    public double TimeAt(double second) => animation is { Loops: true } && second > animation.Length ? second % animation.Length : second;

    public override void ProcessFrame(Playable playable, FrameInfo info, object? playerData)
    {
        if (animation is null || playerData is not EventReceiver receiver)
        {
            return;
        }

        // Rounds are counted in timeline seconds: with a start of 3 and a looped length of 2, an
        // event at 0.5 is due at 3.5, 5.5 and so on.
        for (var round = playable.Start; round <= info.UpTo; round += animation.Length)
        {
            foreach (var due in animation.Events)
            {
                if (info.Covers(round + due.Time))
                {
                    receiver.Raise(due.Name);
                }
            }

            if (!animation.Loops)
            {
                return;
            }
        }
    }
}
