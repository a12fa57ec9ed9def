/*
 * Fits a track player to a screen's objects by name and steers its playback. Setup reads both
 * tables of a TimelineData, binds the first output of each track named in one, runs the other's
 * actions on matching clips, then rebuilds the graph. SetTimeline assigns the asset first, because
 * Setup takes the tracks from the player.
 */
namespace Korvelin.Core;

public static class TrackPlayerExtensions
{
    public static void SetTimeline(this TrackPlayer player, TimelineAsset timeline, TimelineData data)
    {
        player.Asset = timeline;
        player.Setup(data);
    }

    /// <summary>Binds the tracks and changes the clips that the data names; the others stay as they are.</summary>
    public static void Setup(this TrackPlayer player, TimelineData data)
    {
        if (player.Asset is null)
        {
            return;
        }

        var bindings = data.GetTimelineTrackOutputBindings();
        var handlers = data.GetTimelineTracksClipHandler();
        foreach (var track in player.Asset.Tracks)
        {
            // A track listed with a null target is still bound, to null; one without outputs is
            // passed over.
            if (bindings is not null && bindings.TryGetValue(track.Name, out var target) && track.GetFirstOutputBinding() is { } output)
            {
                player.Bind(output.SourceObject, target);
            }

            if (handlers is not null && handlers.TryGetValue(track.Name, out var handler))
            {
                Handle(track, handler);
            }
        }

        // Comes last, so that the graph is built with the new bindings and the changed clips.
        player.RebuildGraph();
    }

    public static TrackOutput? GetFirstOutputBinding(this TimelineTrack track) => track.Outputs.FirstOrDefault();

    public static void PlayFromBeginning(this TrackPlayer player)
    {
        // Without a valid graph the call is dropped, not kept for later.
        if (player.IsGraphValid)
        {
            player.Time = 0;
            player.Play();
        }
    }

    public static void SetSpeed(this TrackPlayer player, float speed)
    {
        if (player.IsGraphValid)
        {
            player.Speed = speed;
        }
    }

    private static void Handle(TimelineTrack track, TimelineTrackClipHandler handler)
    {
        foreach (var clip in track.Clips)
        {
            // Clips that share a display name each get the same action.
            if (handler.TryGetValue(clip.DisplayName, out var change))
            {
                change(clip);
            }
        }
    }
}
