namespace Rackmoor;

/// <summary>Lets a timeline leave its way while it plays: its clips leap to another second, or stand still.</summary>
public sealed class TimeMachineTrack(string name) : TimelineTrack(name)
{
    protected override Playable CreateTrackMixer(TrackGraph graph, SceneNode owner, int inputCount)
    {
        var mixer = new TimeMachineMixerBehaviour();
        foreach (var clip in Clips)
        {
            var leap = (TimeMachineClip)clip.Asset;
            clip.DisplayName = leap.Describe() ?? clip.DisplayName;
            if (leap.action == TimeMachineBehaviour.TimeMachineAction.Marker)
            {
                mixer.markerClips.TryAdd(leap.markerLabel, clip.Start);
            }
        }

        return graph.Create(mixer, inputCount);
    }
}

public sealed class TimeMachineClip : ClipAsset
{
    public TimeMachineBehaviour.TimeMachineAction action;
    public required TimeMachineCondition condition;
    public string markerToJumpTo = "";

    /// <summary>What others call this clip, if it is a marker.</summary>
    public string markerLabel = "";

    /// <summary>In seconds.</summary>
    public float timeToJumpTo;
    public bool invertCondition;

    /// <summary>Its condition is asked in the first frame only; else in each.</summary>
    public bool checkOnlyOnce;

    public override Playable CreatePlayable(TrackGraph graph, SceneNode owner) => graph.Create(new TimeMachineBehaviour(this));

    /// <summary>For who looks at the timeline.</summary>
    internal string? Describe() => action switch
    {
        TimeMachineBehaviour.TimeMachineAction.Marker => $"● {markerLabel}",
        TimeMachineBehaviour.TimeMachineAction.JumpToTime => FormattableString.Invariant($"↩ {timeToJumpTo}"),
        TimeMachineBehaviour.TimeMachineAction.JumpToMarker => $"↩ {markerToJumpTo}",
        TimeMachineBehaviour.TimeMachineAction.Pause => "||",
        _ => null,
    };
}
