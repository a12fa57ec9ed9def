namespace Runa;

/// <summary>Plays one clip at a time on its object, without any states.</summary>
public sealed class ClipPlayer : EventReceiver
{
    private ClipRun? run;
    private Pose? pose;
    private long playedInFrame;

    /// <summary>What <see cref="Play()"/> plays.</summary>
    public AnimationClip? Clip { get; set; }

    /// <summary>Plays by itself whenever the component is switched on.</summary>
    public bool PlaysWhenEnabled { get; set; }

    public float Speed { get; set; } = 1;

    public bool IsPlaying { get; private set; }

    /// <summary>The seconds of the clip.</summary>
    public float Length => Clip?.Length ?? 0;

    /// <summary>Goes on after a stop; after the end, or another clip, from the start.</summary>
    public void Play()
    {
        if (Clip is null)
        {
            return;
        }

        if (run is null || run.Clip != Clip || run.HasEnded)
        {
            run = new(Clip);
        }

        IsPlaying = true;
        playedInFrame = Application.Time.FrameCount;
    }

    /// <summary>Plays this clip from its start; the one that played before stops.</summary>
    public void Play(AnimationClip clip)
    {
        Clip = clip;
        run = null;
        Play();
    }

    public void Stop() => IsPlaying = false;

    /// <summary>Back to the start, which shows at once.</summary>
    public void Rewind()
    {
        if (Clip is not null)
        {
            run = new(Clip);
            Show(run);
        }
    }

    protected internal override void OnEnable()
    {
        if (PlaysWhenEnabled)
        {
            Play();
        }
    }

    protected internal override void OnAnimate()
    {
        double left = playedInFrame == Application.Time.FrameCount ? 0 : Application.Time.DeltaTime;
        while (IsPlaying && IsRunning && run is { } playing)
        {
            if (playing.TakeDueEvent() is { } due)
            {
                Raise(due);
                continue;
            }

            if (left <= 0 || Speed <= 0 || playing.HasEnded)
            {
                IsPlaying = !playing.HasEnded;
                Show(playing);
                return;
            }

            left = playing.Advance(left, Speed);
        }
    }

    private void Show(ClipRun shown)
    {
        pose ??= new(Node);
        pose.Clear();
        pose.Cover(shown.Clip, shown.Time, 1);
        pose.ShowDriven();
    }
}
