namespace Rackmoor;

/// <summary>The placements by name.</summary>
public partial class RewardedVideoAd
{
    internal const string FreeLife = "330cbcc676975af4989839854280307c";
    internal const string OutOfTurns = "5a9189637edb5bcc9db2b18a3cedcc83";
    internal const string ExtraCard = "cb551bddfff35cf1ad80333254805871";
    internal const string ProgressiveReward = "882d673cd8325583922b9e38cd196031";
    internal const string Daily = "c258f89b0da450d0951ba6c290d5a137";
    internal const string RentCue = "dac9519464d05e68bc4b3e82e2df9120";

    /// <summary>A life for a player who has not all of them.</summary>
    public static RewardedVideoAd FreeLifeRewardedVideo => Values[FreeLife];

    /// <summary>One more shot for a player who has run out of turns.</summary>
    public static RewardedVideoAd OutOfTurnsRewardedVideo => Values[OutOfTurns];

    /// <summary>One more card out of a box.</summary>
    public static ExtraCardRewardedVideoAd ExtraCardRewardedVideo => (ExtraCardRewardedVideoAd)Values[ExtraCard];

    /// <summary>Prizes that grow with each video.</summary>
    public static ProgressiveRewardVideoAd ProgressiveRewardRewardedVideo => (ProgressiveRewardVideoAd)Values[ProgressiveReward];

    /// <summary>A gift in the calendar.</summary>
    public static RewardedVideoAd DailyRewardedVideo => Values[Daily];

    /// <summary>A cue for some matches.</summary>
    public static RentCueRewardedVideoAd RentCueRewardedVideo => (RentCueRewardedVideoAd)Values[RentCue];
}
