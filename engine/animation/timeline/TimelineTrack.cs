using System.Collections;

namespace Runa;

/// <summary>A named row of a timeline. A kind of its own needs a mixer, which each frame sees all clips with their times and weights.</summary>
public abstract class TimelineTrack : IEnumerable
{
    private readonly List<TimelineClip> clips = [];

    protected TimelineTrack(string name)
    {
        Name = name;
        Outputs = [new(this)];
    }

    public string Name { get; }

    /// <summary>In the order in which they were added.</summary>
    public IReadOnlyList<TimelineClip> Clips => clips;

    /// <summary>What a player binds to an object.</summary>
    public IReadOnlyList<TrackOutput> Outputs { get; }

    /// <summary>When the track's last clip ends, in seconds.</summary>
    protected internal virtual double End => clips.Count == 0 ? 0 : clips.Max(clip => clip.End);

    /// <summary>The seconds that no frame may leap over.</summary>
    protected internal virtual IEnumerable<double> Stops => clips.SelectMany(clip => new[] { clip.Start, clip.End });

    public void Add(TimelineClip clip) => clips.Add(clip);

    public void Add(string displayName, double start, double duration, ClipAsset asset) => clips.Add(new(displayName, start, duration, asset));

    IEnumerator IEnumerable.GetEnumerator() => clips.GetEnumerator();

    /// <summary>Makes the playable that the track's clips become inputs of.</summary>
    protected internal virtual Playable CreateTrackMixer(TrackGraph graph, SceneNode owner, int inputCount) => graph.Create(null, inputCount);
}
