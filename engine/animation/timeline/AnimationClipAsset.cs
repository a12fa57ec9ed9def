namespace Runa;

/// <summary>An animation in a timeline; null leaves a gap that is filled later.</summary>
public sealed class AnimationClipAsset : ClipAsset
{
    public AnimationClip? Animation { get; set; }

    public override Playable CreatePlayable(TrackGraph graph, SceneNode owner) => graph.Create(new AnimationPlayable(Animation));
}
