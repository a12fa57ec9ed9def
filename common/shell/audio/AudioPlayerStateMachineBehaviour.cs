/*
 * Ties a sound to an animator state; pausing goes by event, so it also reaches sources that others
 * started with it.
 */
namespace Korvelin.Core;

/// <summary>Plays a sound when an animator enters a state.</summary>
public sealed class AudioPlayerStateMachineBehaviour(AudioEvent audioEvent, bool forceStopAtExit = false) : StateBehaviour
{
    protected override void OnEnter(Animator animator) => audioEvent.Trigger(1);

    protected override void OnExit(Animator animator)
    {
        if (forceStopAtExit)
        {
            audioEvent.Pause();
        }
    }

    /// <summary>
    /// Happens whatever forceStopAtExit says.
    /// </summary>
    protected override void OnDestroy() => audioEvent.Pause();
}
