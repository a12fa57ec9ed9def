namespace Runa;

/// <summary>A piece of a track: what plays, from when, and how long. Where two overlap, one fades over into the other.</summary>
public sealed class TimelineClip(string displayName, double start, double duration, ClipAsset asset)
{
    public string DisplayName { get; set; } = displayName;

    public double Start { get; } = start;

    public double Duration { get; } = duration;

    public double End => Start + Duration;

    public ClipAsset Asset { get; } = asset;

    /// <summary>The animation that a clip of an <see cref="AnimationTrack"/> plays. A player shows another one after its graph was rebuilt.</summary>
    public AnimationClip? Animation
    {
        get => (Asset as AnimationClipAsset)?.Animation;
        set => ((AnimationClipAsset)Asset).Animation = value;
    }
}
