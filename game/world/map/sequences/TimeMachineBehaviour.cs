/*
 * Carries out what the clips of a time machine track ask for: a leap of the player's time, or a
 * pause. In each frame the mixer passes the player and the marker times to the clips that have
 * weight, and each clip asks its condition before it acts. What a clip remembers lasts until the
 * mixer begins to play again and resets it.
 */
namespace Rackmoor;

/// <summary>A clip of a <see cref="TimeMachineTrack"/> while its timeline plays.</summary>
public sealed class TimeMachineBehaviour(TimeMachineClip clip) : PlayableBehaviour
{
    public enum TimeMachineAction
    {
        /// <summary>
        /// Does nothing in Act: the track has already noted its start under its label. It is also
        /// what a clip's action is when left unset.
        /// </summary>
        Marker = 0,
        JumpToTime = 1,
        JumpToMarker = 2,
        Pause = 3,
    }

    private bool clipChecked;
    private bool clipExecuted;

    /// <summary>
    /// Asking changes the state: with checkOnlyOnce only the first call after a reset can return
    /// true.
    /// </summary>
    public bool ConditionMet()
    {
        if (clip.checkOnlyOnce && clipChecked)
        {
            return false;
        }

        clipChecked = true;
        // Unequal means met: a requirement that is false counts as met when inverted.
        return clip.condition.Requirement != clip.invertCondition;
    }

    internal void Reset() => clipChecked = clipExecuted = false;

    internal void Act(TrackPlayer director, Dictionary<string, double> markers)
    {
        if (clipExecuted || !ConditionMet())
        {
            return;
        }

        switch (clip.action)
        {
            case TimeMachineAction.JumpToTime:
                director.Time = clip.timeToJumpTo;
                break;
            case TimeMachineAction.JumpToMarker:
                // A label that no marker clip bears throws here.
                director.Time = markers[clip.markerToJumpTo];
                break;
            case TimeMachineAction.Pause:
                // Whoever gives the player its pace again lets it play on.
                director.Speed = 0;
                // Only a pause is marked as done. Otherwise the next frame would stop the player
                // again, and nobody could resume it. A leap may repeat whenever its clip has
                // weight.
                clipExecuted = true;
                break;
        }
    }
}

public sealed class TimeMachineMixerBehaviour : PlayableBehaviour
{
    /// <summary>When the markers begin. Of two with the same label the first counts.</summary>
    internal readonly Dictionary<string, double> markerClips = [];

    public override void OnBehaviourPlay(Playable playable, FrameInfo info)
    {
        for (var i = 0; i < playable.InputCount; i++)
        {
            (playable.GetInput(i).Behaviour as TimeMachineBehaviour)?.Reset();
        }
    }

    public override void ProcessFrame(Playable playable, FrameInfo info, object? playerData)
    {
        // The loop goes on after a leap, so if two active clips set the time, the later input
        // wins.
        for (var i = 0; i < playable.InputCount; i++)
        {
            if (playable.GetInputWeight(i) > 0)
            {
                (playable.GetInput(i).Behaviour as TimeMachineBehaviour)?.Act(playable.Graph.Player, markerClips);
            }
        }
    }
}
