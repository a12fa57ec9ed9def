namespace Runa;

/// <summary>What happens in each frame of a timeline's clip, or where clips of a track are mixed.</summary>
public abstract class PlayableBehaviour
{
    public virtual void OnPlayableCreate(Playable playable)
    {
    }

    /// <summary>The clip begins, or the mixer's player starts to play.</summary>
    public virtual void OnBehaviourPlay(Playable playable, FrameInfo info)
    {
    }

    /// <summary>The clip is over, or the mixer's player has stopped.</summary>
    public virtual void OnBehaviourPause(Playable playable, FrameInfo info)
    {
    }

    /// <summary>Runs each frame, for clips only while they play.</summary>
    /// <param name="playerData">What the track is bound to.</param>
    public virtual void ProcessFrame(Playable playable, FrameInfo info, object? playerData)
    {
    }
}
