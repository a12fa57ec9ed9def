/*
 * Plays through the places that offer a film and compares what the player owns before and after
 * it. The offers table holds, for each place, the placement, the way to the offer, the click that
 * accepts it and the number that the reward raises, so that one theory can run over them by name.
 * A test opens an offer, notes amount and remaining views, takes it, and then lets the film end,
 * fail, come late or be cut off by a kill. Open has to come before Take, because the button exists
 * only in the state that Open leads to.
 */
using Korvelin.Core;
using Korvelin.DebugTools;
using Korvelin.Economy.Lives;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Ads;

/// <summary>Whatever becomes of a video, at each place where one is offered: the player gets what he has watched for, once, and can always go on.</summary>
public sealed class VideoOfferTests : IDisposable
{
    private static StateIdentifier Notice => StateIdentifier.NoAdsAvailablePopupState;

    private readonly VideoGame video = new();
    private readonly Dictionary<string, Offer> offers;

    /// <summary>
    /// Filled in the constructor because the lambdas use members of the instance, which a field
    /// initializer may not. The video field is initialized before this body runs, so the game is
    /// already up when the placements are read.
    /// </summary>
    public VideoOfferTests() => offers = new()
    {
        ["FreeLife"] = new(RewardedVideoAd.FreeLifeRewardedVideo, StateIdentifier.LivesWalletPopupState.Enter, () => video.Click(StateIdentifier.LivesWalletPopupState, "+1"), () => LivesService.Instance.LivesAmount),
        ["OutOfTurns"] = new(RewardedVideoAd.OutOfTurnsRewardedVideo, GoOutOfTurns, () => video.Click(StateIdentifier.OutOfTurnsAdState, "Watch"), () => TurnVariables.Instance.extraShots.Value),
        ["ExtraCard"] = new(RewardedVideoAd.ExtraCardRewardedVideo, OpenBox, () => video.Click(StateIdentifier.OpenBoxState, "Watch"), () => Boosters.Sum(TestWallet.GetAmount)),
        ["Ladder"] = new(
            RewardedVideoAd.ProgressiveRewardRewardedVideo,
            StateIdentifier.ProgressiveVideoRewardsPopupState.Enter,
            () => video.Click(StateIdentifier.ProgressiveVideoRewardsPopupState, "Watch"),
            () => RewardedVideoAd.ProgressiveRewardRewardedVideo.CurrentProgressionStep),
        ["RentCue"] = new(RewardedVideoAd.RentCueRewardedVideo, StateIdentifier.CueRoomState.Enter, () => video.Click(StateIdentifier.CueRoomState, "Rent"), () => RentalCuesService.Instance.GetActiveRentalCues().Count),
    };

    /// <summary>
    /// The test doesn't fix which booster the extra card holds, so the sum over all four is
    /// compared: one more of whichever kind raises it by one.
    /// </summary>
    private static string[] Boosters => [ProductIds.Undo, ProductIds.Reposition, ProductIds.AimBoost, ProductIds.ExtraShots];

    private static OpenBoxAnimation? Opening => Popup.GetInstance<OpenBoxAnimation>(StateIdentifier.OpenBoxState);

    private HeadlessGame Game => video.Game;

    public void Dispose() => video.Dispose();

    [Theory]
    [InlineData("FreeLife")]
    [InlineData("OutOfTurns")]
    [InlineData("ExtraCard")]
    [InlineData("Ladder")]
    [InlineData("RentCue")]
    public void WhoWatchesToTheEndGetsItAndElseNothing(string name)
    {
        var offer = offers[name];
        offer.Open();
        // Read after Open, so that what changes on the way to the offer isn't taken for the film's
        // reward.
        var (amount, views) = (offer.Amount(), offer.Placement.RemainingViews);
        offer.Take();
        video.WaitForFilm();

        // A second click, and a window that is resized, hidden and minimised, change nothing.
        Player.Click(new System.Numerics.Vector2(800, 450));
        Application.Screen.Resize(1000, 800);
        Game.SetFocus(false);
        Game.Pass(0.5);
        Game.SetFocus(true);
        Application.Screen.Resize(1600, 900);
        // Nothing is paid while the film still runs, whatever is done to the window.
        Assert.Equal(amount, offer.Amount());
        video.WatchToTheEnd();
        Game.Pass(2);
        // One reward for one view. The second click above must not have led to a second film or a
        // second payment.
        Assert.Equal((amount + 1, views - 1), (offer.Amount(), offer.Placement.RemainingViews));
        Assert.False(AdsService.Instance.IsBusy || Popup.IsOpen(Notice));
    }

    [Fact]
    public void WhoGivesUpAndWantsNoFilmIsAskedWhatElseToDo()
    {
        video.EnterMatch();
        GameplayService.Instance.CurrentMatch!.LoseMatch();
        Game.StepUntil(() => Popup.IsOpen(StateIdentifier.OutOfTurnsAdState));
        // Closing the popup turns the film down. The match must then go on to the state with the
        // other choices rather than end without a word.
        Popup.GetInstance<OutOfTurnsAdPopup>(StateIdentifier.OutOfTurnsAdState)!.ClosePopup();
        Game.StepUntil(() => Popup.IsOpen(StateIdentifier.OutOfTurnsState));
    }

    /// <summary>As developers do it.</summary>
    [Fact]
    public void TheLadderCanBeClimbedAndEndedWithoutAFilm()
    {
        var ladder = RewardedVideoAd.ProgressiveRewardRewardedVideo;
        StateIdentifier.ProgressiveVideoRewardsPopupState.Enter();
        Game.Pass(1);
        Run("Increase progression step +1");
        Assert.Equal(2, ladder.CurrentProgressionStep);
        Run("Set to 30 seconds to end");
        // The clock runs on while the command is carried out, hence the tolerance of one second.
        Assert.Equal(30, ladder.TimeLeftToResetWithOffset.TotalSeconds, 1.0);
        Run("Set to 10 seconds to end");
        // Longer than the ten seconds that are left, so the ladder ends and starts again at step
        // 1.
        Game.Pass(15);
        Assert.Equal(1, ladder.CurrentProgressionStep);

        void Run(string command)
        {
            // The menu may still be open from the command before, so the key is tapped only when
            // it isn't.
            if (DebugMenu.Instance is not { IsOpen: true })
            {
                Player.Tap(KeyCode.F2);
                Game.Step();
            }

            Assert.True(DebugMenu.ExecuteCommandByName(command));
            Game.Step();
        }
    }

    [Fact]
    public void TheMusicSinksToAThirdForAFilm()
    {
        Game.Pass(3);
        // Picks the source with the lowest volume and holds on to it, so that the same one is
        // measured before, during and after the film. Picking again during the film could give
        // another source.
        var music = AudioManager.Instance!.AudioManagerSceneNode.GetComponentsInChildren<AudioSource>().MinBy(source => source.Volume)!;
        var volume = music.Volume;
        offers["FreeLife"].Open();
        offers["FreeLife"].Take();
        // The volume is measured only once the film has run for a moment, when the music has had
        // time to sink: from 0.6, say, to 0.2.
        Game.StepUntil(() => VideoGame.Film is { Elapsed: > 0.2f });
        Assert.Equal(volume / 3, music.Volume, 0.001);
        video.WatchToTheEnd();
        Game.Pass(1);
        // No tolerance here: the volume must be put back to the very value it had, or it would
        // drift from film to film.
        Assert.Equal(volume, music.Volume);
    }

    [Theory]
    [InlineData("FreeLife", "cross")]
    [InlineData("FreeLife", "Fail")]
    [InlineData("FreeLife", "Silence")]
    [InlineData("FreeLife", "Offline")]
    [InlineData("OutOfTurns", "cross")]
    [InlineData("OutOfTurns", "Fail")]
    [InlineData("OutOfTurns", "Silence")]
    [InlineData("OutOfTurns", "Offline")]
    [InlineData("ExtraCard", "cross")]
    [InlineData("ExtraCard", "Fail")]
    [InlineData("ExtraCard", "Silence")]
    [InlineData("ExtraCard", "Offline")]
    [InlineData("ExtraCard", "No videos")]
    [InlineData("Ladder", "cross")]
    [InlineData("Ladder", "Fail")]
    [InlineData("Ladder", "Silence")]
    [InlineData("Ladder", "Offline")]
    [InlineData("RentCue", "cross")]
    [InlineData("RentCue", "Fail")]
    [InlineData("RentCue", "Silence")]
    [InlineData("RentCue", "Offline")]
    [InlineData("RentCue", "No videos")]
    public void WithoutItTheGameGoesOn(string name, string trouble)
    {
        var offer = offers[name];
        offer.Open();
        var before = (offer.Amount(), offer.Placement.RemainingViews);
        // A name that belongs to a toggle is a trouble that must be there before the offer is
        // taken. The others, cross and Offline, strike a film that is already running, so it is
        // started first and then left, for Offline as failed.
        if (VideoGame.Troubles.All.FirstOrDefault(command => command.name == trouble) is ToggleCommand toggle)
        {
            VideoGame.Switch(toggle, on: true);
            offer.Take();
        }
        else
        {
            offer.Take();
            video.WaitForFilm();
            VideoGame.Film!.Leave(hasFailed: trouble == "Offline");
        }

        // Who closes the film himself knows why he gets nothing; after each of the other troubles
        // the notice has to appear and be confirmed.
        if (trouble != "cross")
        {
            Game.StepUntil(() => Popup.IsOpen(Notice));
            video.Click(Notice, "OK");
        }

        // Out of turns there is another way on; elsewhere he is back where he was.
        Game.StepUntil(() => !Notice.IsOpen() && !AdsService.Instance.IsBusy);
        Game.Pass(1);
        Assert.Equal(name == "OutOfTurns", StateIdentifier.OutOfTurnsState.IsFocused());
        // Neither a reward nor a lost view: a film that wasn't watched to its end leaves both
        // numbers as they were.
        Assert.Equal(before, (offer.Amount(), offer.Placement.RemainingViews));

        // There will be another one.
        VideoGame.Troubles.All.OfType<ToggleCommand>().ToList().ForEach(command => VideoGame.Switch(command, on: false));
        // The troubles are off now, so a new load can succeed. The placement must become ready
        // again, which shows that the failure didn't block it for good.
        AdsService.Instance.TryToPreloadAllAds();
        Game.StepUntil(offer.Placement.IsAdReady);
    }

    /// <summary>For some seconds after a film the next one still has to be loaded.</summary>
    [Theory]
    [InlineData("ExtraCard")]
    [InlineData("RentCue")]
    public void WhoAsksForTheNextFilmTooEarlyWaitsForIt(string name)
    {
        // Collects the states entered from the subscription on. A notice that opens and closes
        // again between two checks is found this way too.
        var (offer, waiting, opened) = (offers[name], StateIdentifier.VideoComingPopupState, new List<StateIdentifier>());
        offer.Open();
        var amount = offer.Amount();
        StateMachine.SubscribeToAnyStateEnter(opened.Add);
        if (name == "RentCue")
        {
            // Who doesn't want to wait gets no film later.
            AskTooEarly();
            Player.Tap(KeyCode.Escape);
            // Time enough for the film to load. It is ready then but doesn't start, for leaving
            // the popup has withdrawn the request.
            Game.Pass(8);
            Assert.Equal((true, false, false), (offer.Placement.IsAdReady(), AdsService.Instance.IsBusy, waiting.IsOpen()));
        }

        AskTooEarly();
        video.WatchToTheEnd();
        Game.Pass(2);
        // The waiting has to end in the film and its reward, without the notice that no video is
        // to be had.
        Assert.Equal((true, false), (offer.Amount() > amount, opened.Contains(Notice)));

        void AskTooEarly()
        {
            // Brings about the gap between two films: the free life film is started and left by
            // its cross, and the offer is taken as soon as the service is no longer busy. The
            // offer's own film isn't loaded yet, so the waiting popup must open.
            Game.StepUntil(offer.Placement.IsAdReady);
            RewardedVideoAd.FreeLifeRewardedVideo.ShowAd();
            video.WaitForFilm();
            VideoGame.Film!.Leave(hasFailed: false);
            Game.StepUntil(() => !AdsService.Instance.IsBusy);
            offer.Take();
            Game.StepUntil(() => Popup.IsOpen(waiting));
        }
    }

    /// <summary>He has both or neither: the life and the view that it cost.</summary>
    [Theory]
    [InlineData("FreeLife", 0.3f, 0)]
    [InlineData("FreeLife", 1, 0)]
    [InlineData("FreeLife", 1, 60)]
    [InlineData("ExtraCard", 0.3f, 0)]
    [InlineData("ExtraCard", 1, 0)]
    [InlineData("Ladder", 0.3f, 0)]
    [InlineData("Ladder", 1, 0)]
    [InlineData("Ladder", 1, 60)]
    [InlineData("RentCue", 0.3f, 0)]
    [InlineData("RentCue", 1, 0)]
    [InlineData("RentCue", 1, 60)]
    public void AGameThatIsKilledKeepsRewardAndViewTogether(string name, float elapsed, int framesLater)
    {
        var offer = offers[name];
        offer.Open();
        var (amount, views) = (offer.Amount(), offer.Placement.RemainingViews);
        offer.Take();
        video.WaitForFilm();
        // 0.3 cuts the game off in the middle of the film. 1 lets the film go on, and the next
        // line then waits for the reward.
        Game.StepUntil(() => VideoGame.Film is { } film && film.Elapsed >= elapsed, 12);
        // Passes at once for a film that is cut off early. Otherwise it stops at the first frame
        // in which the reward is seen, and with framesLater 0 the kill comes right there, when a
        // reward saved apart from its view would be caught.
        Game.StepUntil(() => elapsed < 1 || offer.Amount() > amount);
        Game.Step(framesLater);
        video.Kill();
        var got = elapsed < 1 ? 0 : 1;
        // The amount is asked for anew, and its delegate reaches the services through Instance at
        // the time of the call, so it counts what the restarted game has loaded. Killed early,
        // both numbers are unchanged; killed after the reward, one is up by 1 and the other down
        // by 1.
        Assert.Equal((amount + got, views - got), (offers[name].Amount(), offer.Placement.RemainingViews));
    }

    [Fact]
    public void ThereIsOneShotForAVideoInEachMatch()
    {
        var offer = offers["OutOfTurns"];
        offer.Open();
        offer.Take();
        video.WatchToTheEnd();
        // The film's extra shot puts the match back into play. Using it up must lead straight to
        // the final choices, with no second offer.
        Game.StepUntil(() => GameplayService.Instance.CurrentMatch is { IsReadyToPlay: true });
        video.RunOutOfTurns();
        Game.StepUntil(StateIdentifier.OutOfTurnsState.IsFocused);

        LevelCommands.Instance.again.Execute();
        // The restarted match has its own offer. Waiting for Ongoing as well keeps the finished
        // match from being taken for the new one.
        Game.StepUntil(() => GameplayService.Instance is { CurrentMatch.IsReadyToPlay: true, CurrentMatchState: MatchState.Ongoing });
        Game.Pass(1);
        video.RunOutOfTurns();
        Game.StepUntil(StateIdentifier.OutOfTurnsAdState.IsFocused);
        Player.Tap(KeyCode.Escape);
        Game.StepUntil(StateIdentifier.OutOfTurnsState.IsFocused);
        // Gives the offer time to come back, which it must not do once it has been turned down.
        Game.Pass(1);
        Assert.False(StateIdentifier.OutOfTurnsAdState.IsOpen());
    }

    /// <summary>
    /// Queues a box and opens it up to its prizes, where the extra card is offered. The tap has to
    /// wait for the idle state, and the offer is there only when the prizes are shown.
    /// </summary>
    private void OpenBox()
    {
        var reward = new RewardData(TransactionsContextKeys.STAR_ROAD);
        reward.SetCoins(50);
        reward.SetAnimationSettings(new() { boxSprite = new(Chest.Blue, new(256)) });
        BoxRewardService.Instance.AddRewardToQueue(reward);
        Game.StepUntil(() => Opening?.State == OpenBoxAnimation.States.WaitingOnIdle);
        Opening!.Tap();
        Game.StepUntil(() => Opening!.State == OpenBoxAnimation.States.ShowingPrizes);
    }

    private void GoOutOfTurns()
    {
        video.EnterMatch();
        video.RunOutOfTurns();
    }

    /// <summary>
    /// One place in the offers table. Open and Take are run in this order. Amount is a function and
    /// not a number, because it is read again after the film or a restart.
    /// </summary>
    private sealed record Offer(RewardedVideoAd Placement, Action Open, Action Take, Func<long> Amount);
}
