namespace Runa;

/// <summary>
/// A clip in progress. It moves from event to event, so that none is left out however far it goes; each may change what
/// is played.
/// </summary>
internal sealed class ClipRun(AnimationClip clip)
{
    // Frame times are rounded: without some tolerance, what is due in this frame could come in the next one.
    private const double Rounding = 1e-6;

    private int nextEvent;

    public AnimationClip Clip => clip;

    public double Time { get; private set; }

    public bool HasEnded => !clip.Loops && Time >= clip.Length;

    /// <summary>The next event, if its time has come.</summary>
    public string? TakeDueEvent() =>
        nextEvent < clip.Events.Count && clip.Events[nextEvent].Time <= Time ? clip.Events[nextEvent++].Name : null;

    /// <summary>Moves on, but not past the next event, the end, or the moment of interest.</summary>
    /// <returns>The seconds that are left.</returns>
    public double Advance(double seconds, double speed, double moment = double.PositiveInfinity)
    {
        if (clip.Loops && Time >= clip.Length)
        {
            Time = 0;
            nextEvent = 0;
        }

        var stop = Math.Min(clip.Length, moment > Time ? moment : double.PositiveInfinity);
        if (nextEvent < clip.Events.Count)
        {
            stop = Math.Min(stop, clip.Events[nextEvent].Time);
        }

        var needed = (stop - Time) / speed;
        if (needed > seconds + Rounding)
        {
            Time += seconds * speed;
            return 0;
        }

        Time = stop;
        return Math.Max(0, seconds - needed);
    }
}
