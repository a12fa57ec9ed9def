namespace Rackmoor;

/// <summary>Chooses what the win popup plays and says, by the stars of the last match.</summary>
public sealed class WinPopupTimelineData : TimelineData
{
    public required TimelineAsset timelineDefault;

    /// <summary>After a tap.</summary>
    public required TimelineAsset timelineSkip;

    /// <summary>One entry for each number of stars, from none on.</summary>
    public required StarsAnimationData[] starsAnimationData;
    public LevelResult lastLevelPlayedResult = LevelService.Instance.LastLevelPlayedResult;

    private AnimationClip? starsClip;

    public TimelineAsset Timeline { get; private set; } = null!;

    /// <summary>Of the headline.</summary>
    public string LocalizationKey { get; private set; } = "";

    public void Cache(bool skip)
    {
        var chosen = starsAnimationData[lastLevelPlayedResult.Stars];
        Timeline = skip ? timelineSkip : timelineDefault;
        starsClip = skip ? chosen.Skip : chosen.Enter;
        LocalizationKey = chosen.LocalizationKey;
    }

    public override TimelineTracksClipHandler GetTimelineTracksClipHandler() =>
        new() { [WinTimeline.RibbonTrack] = new() { [WinTimeline.StarsClip] = clip => clip.Animation = starsClip } };

    public sealed record StarsAnimationData(AnimationClip Enter, AnimationClip Skip, string LocalizationKey);
}
