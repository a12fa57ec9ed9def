/*
 * Checks how many films a player may watch, when views come back, and when an offer is refused or
 * costs nothing. Each test gets its own running game through VideoGame, moves the game's clock by
 * Application.Clock.Shift instead of waiting, and then reads the state of the free life placement
 * or of the ladder, the placement whose prizes rise step by step. After a shift the limit is asked
 * for once before the counts are read.
 */
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Ads;

public sealed class VideoLimitTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each case, so views, lives and clock shifts
    /// don't leak from one to the next.
    /// </summary>
    private readonly VideoGame video = new();

    private static RewardedVideoAd FreeLife => RewardedVideoAd.FreeLifeRewardedVideo;

    private static ProgressiveRewardVideoAd Ladder => RewardedVideoAd.ProgressiveRewardRewardedVideo;

    public void Dispose() => video.Dispose();

    /// <summary>Three within four hours, whenever he watches them. Whoever sets his clock back doesn't wait for ever.</summary>
    [Theory]
    [InlineData(3.9, 0)]
    [InlineData(4.1, 3)]
    [InlineData(-0.01, 0)]
    [InlineData(-48, 3)]
    public void ViewsComeBackWhenTheTimeIsOver(double hoursLater, int views)
    {
        for (var i = 0; i < 3; i++)
        {
            // Makes room for the life to come: the player goes from 3 to 2 and back to 3 in each
            // round, and so stays short of the full five.
            TestWallet.Debit(ProductIds.Life, 1);
            VideoGame.Watch(video.Game, FreeLife);
        }

        Assert.Equal((0, false), (FreeLife.RemainingViews, FreeLife.IsMeetingAllRequirements()));
        // After 3.9 hours the three views are still used up, after 4.1 all are back. A clock that
        // is 36 seconds slow (-0.01 hours) gives nothing, but one set back by two days gives all
        // three.
        Application.Clock.Shift += TimeSpan.FromHours(hoursLater);
        // The answer is dropped. The call is there to have the limit checked against the shifted
        // clock before the count is read.
        FreeLife.IsMeetingAdLimitRequirement();
        Assert.Equal(views, FreeLife.RemainingViews);
    }

    [Fact]
    public void TheLadderBeginsWithItsFirstVideoAndEndsADayLater()
    {
        // Shows that the day is counted from the first video and not from the start of the game:
        // the check after 23.9 more hours comes 43.9 hours after the start, and the ladder still
        // stands.
        Application.Clock.Shift += TimeSpan.FromHours(20);
        VideoGame.Watch(video.Game, Ladder);
        Assert.Equal((2, 4), (Ladder.CurrentProgressionStep, Ladder.RemainingViews));
        var prizes = Ladder.RewardsForSteps;
        Application.Clock.Shift += TimeSpan.FromHours(23.9);
        Ladder.IsMeetingAdLimitRequirement();
        Assert.Equal((2, true, true), (Ladder.CurrentProgressionStep, Ladder.CanShowAdsForCurrentProgression, prizes == Ladder.RewardsForSteps));
        // 23.9 + 0.2 = 24.1 hours since the first video: the ladder falls back to step 1 with five
        // views and new prizes.
        Application.Clock.Shift += TimeSpan.FromHours(0.2);
        Ladder.IsMeetingAdLimitRequirement();
        Assert.Equal((1, 5, false), (Ladder.CurrentProgressionStep, Ladder.RemainingViews, prizes == Ladder.RewardsForSteps));
    }

    /// <summary>What nobody can use isn't offered, even to developers, who let every video be offered.</summary>
    [Fact]
    public void ALifeIsOfferedOnlyToWhoLacksOne()
    {
        AdsService.Instance.BypassAdRequirements = true;
        Assert.True(FreeLife.IsMeetingAllRequirements());
        // With infinite lives a further one is of no use, and this refusal holds although the
        // bypass is on.
        Korvelin.Economy.Lives.LivesService.Instance.AddInfiniteLives(1);
        Assert.False(FreeLife.IsMeetingAllRequirements());
    }

    /// <summary>His last life has come by itself while he watched: the film has cost no view, and nobody reports a life.</summary>
    [Fact]
    public void AFilmForALifeThatHasNoRoomCostsNothing()
    {
        var rewards = 0;
        FreeLife.OnRewarded += () => rewards++;
        var views = FreeLife.RemainingViews;
        FreeLife.ShowAd();
        video.WaitForFilm();
        // Fills the lives while the film runs, 3 + 2 = 5, so that its reward finds no room when it
        // ends.
        TestWallet.Credit(ProductIds.Life, 2);
        video.WatchToTheEnd();
        video.Game.Pass(1);
        Assert.Equal((views, 0, 5), (FreeLife.RemainingViews, rewards, TestWallet.GetAmount(ProductIds.Life)));
    }

    /// <summary>Videos that lie on the disk need no server. Were they to come from one, nobody could watch them without.</summary>
    [Fact]
    public void OnlyVideosThatNeedANetworkAskForIt()
    {
        Assert.True(FreeLife.IsMeetingAllRequirements());
        VideoGame.Switch(VideoGame.Troubles.needsNetwork, on: true);
        Assert.False(FreeLife.IsMeetingAllRequirements());
        // The rental can't get its film either, and the player is told so by the notice.
        RentalCuesService.Instance.RentCueWithAd(CueData.HolidayCue);
        video.Game.StepUntil(StateIdentifier.NoAdsAvailablePopupState.IsFocused);
    }

    /// <summary>His next stair is far dearer than the first of a new ladder.</summary>
    [Fact]
    public void ALadderThatEndsDuringAFilmPaysItsOwnStair()
    {
        StateIdentifier.ProgressiveVideoRewardsPopupState.Enter();
        VideoGame.Watch(video.Game, Ladder);
        video.Game.Pass(2);
        // Leaves the ladder two seconds, of which Pass uses one. The film lasts longer than the
        // rest, so the ladder's time runs out while it plays.
        Application.Clock.Shift += Ladder.TimeLeftToResetWithOffset - TimeSpan.FromSeconds(2);
        StateIdentifier.ProgressiveVideoRewardsPopupState.Exit(ignoreCustomExitCallback: true);
        StateIdentifier.ProgressiveVideoRewardsPopupState.Enter();
        video.Game.Pass(1);
        var paid = new List<int>();
        Ladder.OnRewarded += () => paid.Add(Ladder.CurrentProgressionStep);
        Ladder.ShowAd();
        video.WatchToTheEnd();
        // The first film led to step 2, so this one must pay as step 3. Had the ladder been reset
        // before the reward, the step seen here would be 2. The reset follows only afterwards.
        Assert.Equal([3], paid);
        video.Game.StepUntil(() => Ladder.CurrentProgressionStep == 1);
    }

    [Fact]
    public void AVideoThatFailsAtOnceIsNotTakenForTheOneBeforeIt()
    {
        VideoGame.Watch(video.Game, FreeLife);
        // The film before must be wholly over, or the next call would meet a busy service instead
        // of the missing video.
        video.Game.StepUntil(() => !AdsService.Instance.IsBusy);
        var results = new List<bool>();
        FreeLife.OnAdDismissed += results.Add;
        VideoGame.Switch(VideoGame.Troubles.noVideos, on: true);
        FreeLife.ShowAd();
        // No frame is stepped after ShowAd, so the failure has to be told within the call. The
        // film before was watched to its end, and a result left over from it would show up as
        // true.
        Assert.Equal([false], results);
    }

    [Fact]
    public void AVideoThatComesTooEarlyLocksNoOther()
    {
        // Asks for a film right after the restart, without waiting for one to load. The request
        // must come to nothing and not keep the service busy, which would block the films after
        // it.
        video.Game.RestartWhole();
        FreeLife.ShowAd();
        Assert.False(AdsService.Instance.IsBusy);
    }
}
