namespace Rackmoor;

public sealed class RentCueRewardedVideoAd : RewardedVideoAd
{
    /// <summary>Testers see what happens when no video is to be had.</summary>
    public bool IsMissing { get; set; }

    public bool IsAdServiceReady() => !IsMissing;
}
