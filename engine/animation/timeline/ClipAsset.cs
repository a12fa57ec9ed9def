namespace Runa;

/// <summary>What a clip of a timeline holds.</summary>
public abstract class ClipAsset
{
    /// <summary>Makes the playable that stands for the clip in a player's graph.</summary>
    public abstract Playable CreatePlayable(TrackGraph graph, SceneNode owner);
}
