using System.Collections;

namespace Rackmoor;

/// <summary>
/// A break with a video, between two matches. Each match brings points; when there are enough of them, and nothing else is against
/// it, a notice tells of the break, the screen turns black, and the video comes.
/// </summary>
public sealed partial class InterstitialAd : CollectionItem<InterstitialAd>, IAdPlacement
{
    internal const string Gameplay = "2f19d5629f92550fb522a0dfdc025b75";

    public required string placementId;

    private bool adStarted;

    public static InterstitialAd GameplayInterstitial => Values[Gameplay];

    public string PlacementId => placementId;

    private static AdsService Ads => AdsService.Instance;

    private static StateIdentifier Notice => StateIdentifier.InterstitialAdBreakPopupState;

    public static bool IsInterstitialAd(string? name) => Values.Items.Any(placement => placement.placementId == name);

    /// <summary>Videos can be shown from now on.</summary>
    public void Initialize()
    {
        Ads.OnInterstitialAdStart += OnInterstitialStart;
        StartUp.Instance.appSession.OnNewSessionStartedEvent += OnAppNewSessionStarted;
    }

    public bool IsAdReady() => Ads.IsAdReady(this);

    /// <summary>Counts the match that has just ended.</summary>
    public void UpdateLastMatchScore() => showScore += GameplayService.Instance.CurrentMatchState switch
    {
        MatchState.Won => Configuration.WinScore,
        MatchState.LossOutOfTurns or MatchState.LossPopup or MatchState.Quit => Configuration.LooseQuitScore,
        _ => 0,
    };

    /// <summary>Ends when the video shows, or none is due.</summary>
    /// <param name="onFinished">Called then.</param>
    /// <param name="autoHideADBreak">Off: the black stays until <see cref="HideIfShowingAdBreak"/>.</param>
    public IEnumerator ShowIfMeetRequirementsEnumerator(Action? onFinished, bool autoHideADBreak)
    {
        if (IsMeetingRequirements())
        {
            (adStarted, showScore) = (false, 0);
            InterstitialADBreakPopup? notice = null;
            yield return Popup.OpenEnumerator<InterstitialADBreakPopup>(Notice, popup => notice = popup);
            yield return new WaitForSeconds(Configuration.AdBreakInterval);
            yield return notice?.FadeInEnumerator();
            if (Ads.ShowAd(this))
            {
                yield return new WaitUntil(() => adStarted);
            }

            if (autoHideADBreak)
            {
                HideIfShowingAdBreak(instant: false);
            }
        }

        onFinished?.Invoke();
    }

    public void ShowIfMetRequirements(Action? onFinished, bool autoHideADBreak) =>
        ResumableSurrogate.StartResumable(ShowIfMeetRequirementsEnumerator(onFinished, autoHideADBreak));

    public void HideIfShowingAdBreak(bool instant) =>
        Popup.GetInstance<InterstitialADBreakPopup>(Notice)?.ClosePopup(null, instant ? 0 : Popup.FadeDuration);

    /// <summary>
    /// Between two matches. A video that is on already, say one that has brought the life for the next match, ends first.
    /// </summary>
    public IEnumerator TakeBreakEnumerator()
    {
        yield return Ads.WaitForVideoEnumerator();
        UpdateLastMatchScore();
        yield return ShowIfMeetRequirementsEnumerator(null, autoHideADBreak: false);
        yield return Ads.WaitForVideoEnumerator();
        if (Notice.IsOpen())
        {
            // From black to black: nobody sees the match again in between.
            yield return BlackOverlayService.Instance.FadeInEnumerator();
            HideIfShowingAdBreak(instant: true);
        }
    }

    private void OnInterstitialStart(string? name)
    {
        if (name == placementId)
        {
            adStarted = true;
            Data.DecreaseAdLimitCount(placementId, 1);
        }
    }

    private void OnAppNewSessionStarted() => (displayedFirstSessionAD, showScore) = (false, 0);
}

public sealed class InterstitialAdPlacements : AssetCollection<InterstitialAd>
{
    public override string Identifier => "b066c8db38e3597fb1c036475589907a";

    protected override IEnumerable<InterstitialAd> CreateItems() => [new() { Identifier = InterstitialAd.Gameplay, placementId = "gameplay" }];
}
