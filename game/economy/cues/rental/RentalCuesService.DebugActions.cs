namespace Rackmoor;

/// <summary>Lets testers come to the end of a rental.</summary>
public sealed partial class RentalCuesService
{
    [DebuggableAction("No video ready, or again")]
    private void ToggleVideos()
    {
        var video = RewardedVideoAd.RentCueRewardedVideo;
        video.IsMissing = !video.IsMissing;
        DebugMenu.Instance?.Log(video.IsMissing ? "There is no video" : "Videos are ready");
    }

    [DebuggableAction("One match left on the rental")]
    private void LeaveOneMatch()
    {
        foreach (var cue in GetActiveRentalCues().Keys)
        {
            SetTriesLeft(cue, 1);
        }
    }
}
