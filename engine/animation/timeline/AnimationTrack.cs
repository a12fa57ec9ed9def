/*
 * Gives its clips to one mixer that blends their poses, while each clip's own playable raises its
 * events.
 */
namespace Runa;

/// <summary>Plays animation clips on the object that it is bound to, which also hears their events.</summary>
public sealed class AnimationTrack(string name) : TimelineTrack(name)
{
    /// <summary>
    /// Event times of a clip's first round are stops, so a long frame is split there. One at or
    /// past the clip's end adds none.
    /// </summary>
    protected internal override IEnumerable<double> Stops => base.Stops.Concat(Clips.SelectMany(clip =>
        (clip.Animation?.Events ?? []).Select(e => clip.Start + e.Time).Where(time => time < clip.End)));

    public void Add(string displayName, double start, AnimationClip animation) => Add(displayName, start, animation.Length, animation);

    public void Add(string displayName, double start, double duration, AnimationClip? animation) =>
        Add(displayName, start, duration, new AnimationClipAsset { Animation = animation });

    protected internal override Playable CreateTrackMixer(TrackGraph graph, SceneNode owner, int inputCount) =>
        graph.Create(new AnimationMixer(), inputCount);
}
