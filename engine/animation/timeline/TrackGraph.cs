namespace Runa;

/// <summary>What a player makes of its timeline: for each track a mixer, and for each clip an input of it.</summary>
public sealed class TrackGraph
{
    private static readonly Hook Begin = static (behaviour, playable, info, _) => behaviour.OnBehaviourPlay(playable, info);
    private static readonly Hook Frame = static (behaviour, playable, info, target) => behaviour.ProcessFrame(playable, info, target);
    private static readonly Hook End = static (behaviour, playable, info, _) => behaviour.OnBehaviourPause(playable, info);

    private readonly List<Row> rows = [];
    private readonly double[] stops;

    internal TrackGraph(TrackPlayer player, TimelineAsset asset)
    {
        Player = player;
        Duration = asset.Duration;
        foreach (var track in asset.Tracks)
        {
            rows.Add(Build(track));
        }

        stops = [.. asset.Tracks.SelectMany(track => track.Stops).Append(Duration).Distinct().Order()];
    }

    public TrackPlayer Player { get; }

    public double Duration { get; }

    /// <summary>The pace of the whole graph; at 0 it stands still and still counts as playing.</summary>
    public double Speed { get; set; } = 1;

    public Playable Create(PlayableBehaviour? behaviour, int inputCount = 0)
    {
        var playable = new Playable(this, behaviour, inputCount);
        behaviour?.OnPlayableCreate(playable);
        return playable;
    }

    internal double NextStop(double time)
    {
        foreach (var stop in stops)
        {
            if (stop > time)
            {
                return stop;
            }
        }

        return time;
    }

    internal void Start(FrameInfo now) => rows.ForEach(row => Switch(row.Mixer, true, now));

    internal void Stop(FrameInfo now)
    {
        foreach (var row in rows)
        {
            foreach (var clip in row.Clips)
            {
                Switch(clip, false, now);
            }

            Switch(row.Mixer, false, now);
        }
    }

    /// <summary>Shows one moment. Where a clip ends and another starts, the one still shows its last, or the other its first.</summary>
    internal void Show(FrameInfo info, bool startsNext)
    {
        foreach (var row in rows)
        {
            var target = Player.GetBinding(row.Track);
            for (var i = 0; i < row.Clips.Length; i++)
            {
                var clip = row.Clips[i];
                var passed = info.UpTo - clip.Start;
                var plays = startsNext ? passed >= 0 && passed < clip.Duration : passed > 0 && passed <= clip.Duration;
                clip.Time = Math.Clamp(passed, 0, clip.Duration);
                row.Mixer.SetWeight(i, plays ? WeightOf(row, i) : 0);
                Switch(clip, plays, info);
                if (plays)
                {
                    // What happens at a clip's very beginning belongs to the moment that has just been shown without it.
                    Call(clip, startsNext && passed == 0 ? FrameInfo.At(info.UpTo) : info, target, Frame);
                }
            }

            Call(row.Mixer, info, target, Frame);
        }
    }

    private static void Switch(Playable playable, bool plays, FrameInfo info)
    {
        if (playable.IsPlaying != plays)
        {
            playable.IsPlaying = plays;
            Call(playable, info, null, plays ? Begin : End);
        }
    }

    /// <summary>One behaviour that fails is reported; the timeline goes on.</summary>
    private static void Call(Playable playable, FrameInfo info, object? target, Hook hook)
    {
        try
        {
            if (playable.Behaviour is { } behaviour)
            {
                hook(behaviour, playable, info, target);
            }
        }
        catch (Exception e)
        {
            Application.Log.Exception(e, playable.Graph.Player);
        }
    }

    /// <summary>Fades in and out over the time that it shares with others of its track.</summary>
    private static float WeightOf(Row row, int index)
    {
        var clip = row.Clips[index];
        var weight = 1.0;
        foreach (var other in row.Clips)
        {
            var shared = Math.Min(clip.Start + clip.Duration, other.Start + other.Duration) - Math.Max(clip.Start, other.Start);
            if (other != clip && shared > 0)
            {
                var left = other.Start > clip.Start ? clip.Duration - clip.Time : clip.Time;
                weight *= Math.Clamp(left / shared, 0, 1);
            }
        }

        return (float)weight;
    }

    private Row Build(TimelineTrack track)
    {
        var mixer = track.CreateTrackMixer(this, Player.Node, track.Clips.Count);
        var clips = track.Clips.Select(clip =>
        {
            var playable = clip.Asset.CreatePlayable(this, Player.Node);
            (playable.Start, playable.Duration) = (clip.Start, clip.Duration);
            return playable;
        }).ToArray();
        for (var i = 0; i < clips.Length; i++)
        {
            mixer.SetInput(i, clips[i]);
        }

        return new(track, mixer, clips);
    }

    private delegate void Hook(PlayableBehaviour behaviour, Playable playable, FrameInfo info, object? target);

    private sealed record Row(TimelineTrack Track, Playable Mixer, Playable[] Clips);
}
