using System.Collections;

namespace Rackmoor;

/// <summary>The ladder of videos: each one that the player watches pays the prize of a stair and takes him to the next.</summary>
[DebuggableClass("Video ladder")]
public sealed partial class ProgressiveVideoRewardsPopup : Popup
{
    /// <summary>The player sees his stair turn green before a box opens, or a new ladder stands there.</summary>
    private const float RewardAnimationDelay = 0.9f;
    private const int CoinAmountForAnimation = 5;

    /// <summary>When the first of them reaches the counter.</summary>
    private const float CoinFlight = 0.9f;

    private readonly ProgressiveVideoRewardsStep[] progressionSteps;
    private readonly ProgressionStepsGUI progressionStepsGUI;
    private readonly ProgressiveRewardsItemCollectAnimationController coinRewardAnimation = new();

    private Routine? resetProgressionRoutine;

    private ProgressiveVideoRewardsPopup()
    {
        progressionSteps = LadderLook.CreateSteps(Ladder.MaximumViews);
        progressionStepsGUI = new() { stepToggles = [.. progressionSteps.Select(step => step.Toggle)] };
    }

    private static ProgressiveRewardVideoAd Ladder => RewardedVideoAd.ProgressiveRewardRewardedVideo;

    /// <summary>The stair that the next video pays; after the last one it stays there.</summary>
    private int CurrentIndex => Math.Clamp(Ladder.CurrentProgressionStep - 1, 0, progressionSteps.Length - 1);

    public static SceneNode Compose()
    {
        var popup = new ProgressiveVideoRewardsPopup();
        var screen = PopupScreen.Create(popup, LadderLook.Compose(popup.progressionSteps, popup.ClosePopup, ProgressionResetCountdownGUI.Create(Place.At(0, 1, 270, 46, 46, -34))));
        screen.Add(popup.progressionStepsGUI);

        // His coins lie where they do on the map, but in full light.
        screen.Add(CurrencyNode.Create(Place.At(0, 1, 172, 46, 144, -38)));
        screen.Add(popup.coinRewardAnimation.Compose());
        return screen;
    }

    public override void ClosePopup()
    {
        TryToResetProgression();
        base.ClosePopup();
    }

    protected override void OnWake()
    {
        base.OnWake();
        Ladder.OnResetEvent += OnReset;
        Ladder.OnRewarded += OnRewarded;
        WalletVariables.Instance.coinUpdateAnimationDelay.Value = CoinFlight;
        AtEnd(() =>
        {
            ResumableSurrogate.StopAndClear(ref resetProgressionRoutine);
            Ladder.OnResetEvent -= OnReset;
            Ladder.OnRewarded -= OnRewarded;
        });
        OnReset();
    }

    private void OnReset()
    {
        for (var i = 0; i < progressionSteps.Length; i++)
        {
            if (Ladder.RewardsForSteps.GetValueOrDefault(i + 1) is [var first, ..])
            {
                progressionSteps[i].SetPrize(first.Id, ProgressiveVideoRewardsRewardHandler.GetStepRewardVisual(first, i + 1));
            }
        }

        ShowProgress();
        TryToResetProgression();
    }

    private void ShowProgress()
    {
        var isOver = Ladder.RemainingViews <= 0;
        progressionStepsGUI.SetCurrentProgression(CurrentIndex, isOver);
        for (var i = 0; i < progressionSteps.Length; i++)
        {
            progressionSteps[i].SetEnabled(i == CurrentIndex && !isOver && Ladder.CanShowAdsForCurrentProgression);
        }
    }

    private void OnRewarded()
    {
        var paid = progressionStepsGUI.CurrentProgressionStep;
        ShowProgress();
        ShowReward(paid);
        TryToResetProgression();
    }

    private void ShowReward(int index)
    {
        switch (Ladder.RewardsForSteps.GetValueOrDefault(index + 1))
        {
            case null or []:
                Application.Log.Error("Progressive Video Reward being given but there are no rewards!", this);
                break;
            case [{ Id: ProductIds.Coins }]:
                coinRewardAnimation.ClaimCoinPrizeAnimation(CoinAmountForAnimation, progressionSteps[index].Prize, null, null);
                break;
            case [var prize] when prize.Id.StartsWith("cons:", StringComparison.OrdinalIgnoreCase):
                var visual = ProgressiveVideoRewardsRewardHandler.GetStepRewardVisual(prize, index + 1);
                Open<RewardCollectPopup>(StateIdentifier.StarRoadRewardState, popup => popup.ShowPopup(visual, null));
                break;
            default:
                // The box opens as soon as the map can be seen.
                Tween.After(RewardAnimationDelay, ClosePopup).LinkedTo(this);
                break;
        }
    }

    private void TryToResetProgression() => ResumableSurrogate.StopAndStart(ref resetProgressionRoutine, ResetProgression(), this);

    private static IEnumerator ResetProgression()
    {
        if (Ladder.TimeLeftToResetWithOffset > TimeSpan.Zero)
        {
            yield return new WaitForSeconds((float)Ladder.TimeLeftToResetWithOffset.TotalSeconds);
        }

        // A film that is on pays the stair for which it began.
        do
        {
            yield return new WaitWhile(() => AdsService.Instance.IsBusy);
            yield return new WaitForSeconds(RewardAnimationDelay);
        }
        while (AdsService.Instance.IsBusy);
        Ladder.ResetAdPlacement();
    }
}
