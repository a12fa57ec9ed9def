namespace Runa;

/// <summary>Plays a timeline on the objects that its tracks are bound to. However fast it runs, no clip and no signal is left out.</summary>
public sealed class TrackPlayer : SceneComponent
{
    // Frame times are rounded: without some tolerance, what is due in this frame could come in the next one.
    private const double Rounding = 1e-6;

    private readonly Dictionary<object, object?> bindings = [];
    private TrackGraph? graph;
    private double time;
    private double shownUpTo;
    private bool wasMoved;
    private long playedInFrame;

    /// <summary>Handlers run in the order in which they were added.</summary>
    public event Action<TrackPlayer>? Played;

    /// <summary>It came to its end, or was stopped or switched off. Handlers run in the order in which they were added.</summary>
    public event Action<TrackPlayer>? Stopped;

    public TimelineAsset? Asset
    {
        get;
        set
        {
            if (field != value)
            {
                Stop();
                field = value;
                graph = null;
                Time = 0;
            }
        }
    }

    public bool IsPlaying { get; private set; }

    /// <summary>There is a timeline, and <see cref="RebuildGraph"/> or <see cref="Play"/> has made it ready.</summary>
    public bool IsGraphValid => graph is not null;

    public TrackGraph? Graph => graph;

    /// <summary>The second that shows next. It can be set at any time, also by what plays.</summary>
    public double Time
    {
        get => time;
        set
        {
            time = Math.Max(0, value);
            shownUpTo = FrameInfo.At(time).After;
            wasMoved = true;
        }
    }

    /// <summary>The pace of the present graph: 1 is the usual one, 0 stands still without stopping.</summary>
    public double Speed
    {
        get => graph?.Speed ?? 1;
        set
        {
            if (graph is not null)
            {
                graph.Speed = value;
            }
        }
    }

    /// <summary>Binds an output of a track, known by its source object, to what the track moves.</summary>
    public void Bind(object sourceObject, object? target) => bindings[sourceObject] = target;

    /// <summary>Binds the tracks of this name.</summary>
    public void BindTrack(string trackName, object? target)
    {
        foreach (var track in Asset?.Tracks.Where(track => track.Name == trackName) ?? [])
        {
            Bind(track.Outputs[0].SourceObject, target);
        }
    }

    /// <summary>What a source object is bound to, unless that has been destroyed.</summary>
    public object? GetBinding(object sourceObject) =>
        bindings.TryGetValue(sourceObject, out var target) && target.Exists() ? target : null;

    /// <summary>Takes over what was changed in the timeline. The pace is the usual one again.</summary>
    public void RebuildGraph()
    {
        graph?.Stop(new(time, time));
        graph = Asset is null ? null : new(this, Asset);
        if (IsPlaying)
        {
            graph?.Start(new(shownUpTo, time));
        }
    }

    /// <summary>Plays on from the present <see cref="Time"/>.</summary>
    public void Play()
    {
        if (IsPlaying || Asset is null)
        {
            return;
        }

        if (!IsActiveAndEnabled)
        {
            Application.Log.Error($"{Asset.name} can't play: its player is switched off.", this);
            return;
        }

        if (graph is null)
        {
            RebuildGraph();
        }

        IsPlaying = true;
        playedInFrame = Application.Time.FrameCount;
        Application.Timelines.Add(this);
        graph!.Start(new(shownUpTo, time));
        Played?.Invoke(this);
    }

    /// <summary>Ends the play; the next one begins at the start.</summary>
    public void Stop()
    {
        if (IsPlaying)
        {
            IsPlaying = false;
            graph?.Stop(new(time, time));
            Time = 0;
            Stopped?.Invoke(this);
        }
    }

    protected internal override void OnDisable() => Stop();

    internal void Advance(double seconds)
    {
        var left = playedInFrame == Application.Time.FrameCount ? 0 : seconds;
        if (wasMoved)
        {
            Show(time, startsNext: true);
        }

        // Whoever plays may stop the player, change its pace, or move it: a move takes the rest of the frame.
        while (IsPlaying && !wasMoved && graph is { } playing && playing.Speed * left > 0)
        {
            var stop = playing.NextStop(time);
            var needed = (stop - time) / playing.Speed;
            if (needed > left + Rounding)
            {
                Show(time + (left * playing.Speed), startsNext: false);
                return;
            }

            left -= needed;
            Show(stop, startsNext: false);
            if (!IsPlaying || wasMoved)
            {
                return;
            }

            if (stop >= playing.Duration)
            {
                Stop();
                return;
            }

            Show(stop, startsNext: true);
        }
    }

    private void Show(double moment, bool startsNext)
    {
        var info = new FrameInfo(shownUpTo, moment);
        time = shownUpTo = moment;
        wasMoved = false;
        graph?.Show(info, startsNext);
    }
}
