namespace Korvelin.Core;

/// <summary>Fits a timeline to the objects of a screen: what its tracks move, and what some clips play.</summary>
public abstract class TimelineData : DataAsset
{
    public virtual void Initialize()
    {
    }

    public virtual TimelineTrackOutputBindings? GetTimelineTrackOutputBindings() => null;

    public virtual TimelineTracksClipHandler? GetTimelineTracksClipHandler() => null;
}

/// <summary>The object that each track moves, by the track's name.</summary>
public sealed class TimelineTrackOutputBindings : Dictionary<string, object?>;

/// <summary>What to do with the clips of one track, by their display names.</summary>
public sealed class TimelineTrackClipHandler : Dictionary<string, Action<TimelineClip>>;

/// <summary>The clip handlers of each track, by the track's name.</summary>
public sealed class TimelineTracksClipHandler : Dictionary<string, TimelineTrackClipHandler>;
