using System.Collections;

namespace Runa;

/// <summary>
/// Tracks that play together. It knows no objects: a <see cref="TrackPlayer"/> binds each track to what it moves.
/// </summary>
public sealed class TimelineAsset : DataAsset, IEnumerable
{
    private readonly List<TimelineTrack> tracks = [];

    public TimelineAsset(string name = "") => this.name = name;

    public IReadOnlyList<TimelineTrack> Tracks => tracks;

    /// <summary>Seconds until the last clip or signal is over.</summary>
    public double Duration => tracks.Count == 0 ? 0 : tracks.Max(track => track.End);

    public void Add(TimelineTrack track) => tracks.Add(track);

    IEnumerator IEnumerable.GetEnumerator() => tracks.GetEnumerator();
}
