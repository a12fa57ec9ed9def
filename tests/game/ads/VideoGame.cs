/*
 * Starts a headless game and drives it to the points where a rewarded film is offered, for the
 * tests of this folder. The constructor and Kill both go through Start, so a test begins, or goes
 * on after a power cut, on a loaded map with the free life film ready. From there EnterMatch,
 * RunOutOfTurns and Click lead to an offer, and Watch, WaitForFilm and WatchToTheEnd follow the
 * film through the shared Film property. The helpers step the game until a condition holds, so
 * EnterMatch needs the map and RunOutOfTurns a match in play.
 */
using CoreAds.Platforms.Desktop;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Ads;

/// <summary>The player's own game, with films, and all that brings him to an offer of one.</summary>
internal sealed class VideoGame : IDisposable
{
    public VideoGame()
    {
        // The game must run before its services can be reached. The two lives taken leave three of
        // five, so there is room for the one that a film gives.
        Start();
        PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(10);
        PlayerDataService.Instance.SaveIfDirty();
        TestWallet.Debit(ProductIds.Life, 2);
    }

    public HeadlessGame Game { get; } = new();

    public static VideoTroubles Troubles => VideoTroubles.Instance;

    /// <summary>Null while none is on.</summary>
    public static FilmScreen? Film => AdsService.Instance.IsShowingAd ? TestVideos.Film : null;

    public static bool IsMapThere => StateIdentifier.SagaMapState.IsOpen() && SagaMapService.Instance?.SagaMapInstance is { IsBusy: false, IsMapLoaded: true } && !BlackOverlayService.Instance.IsBlockingInput;

    /// <summary>As if the player had sat through it.</summary>
    public static void Watch(HeadlessGame game, RewardedVideoAd placement)
    {
        game.StepUntil(placement.IsAdReady);
        placement.ShowAd();
        game.StepUntil(() => Film is { Elapsed: > 0.2f });
        Film!.Skip();
        game.StepUntil(() => Film is null);
    }

    public static void Switch(ToggleCommand trouble, bool on)
    {
        // Execute flips the toggle, so calling it when the state already fits would undo what was
        // asked for.
        if (trouble.Active != on)
        {
            trouble.Execute();
        }
    }

    public void Start()
    {
        Game.Play();
        Game.StepUntil(() => IsMapThere && RewardedVideoAd.FreeLifeRewardedVideo.IsAdReady());
    }

    /// <summary>Cuts the game's power, and starts it again a while later.</summary>
    public void Kill()
    {
        Game.Kill();
        // Set, not added: a shift that a test made before the kill is replaced by these ten
        // minutes.
        Application.Clock.Shift = TimeSpan.FromMinutes(10);
        Start();
    }

    public void EnterMatch()
    {
        Player.Tap(KeyCode.Return);
        Click(StateIdentifier.InfoPopupState, "Play");
        Game.StepUntil(() => GameplayService.Instance.CurrentMatch is { IsReadyToPlay: true });
        Game.Pass(1);
    }

    /// <summary>Wastes what turns the match has left.</summary>
    public void RunOutOfTurns()
    {
        var match = GameplayService.Instance.CurrentMatch!;
        // Leaves a single turn for the shot below to use up: with 8 remaining, 7 are taken off.
        TurnVariables.Instance.decreasedShotsVariable.Value += match.Ruleset.TurnRule.RemainingTurns() - 1;
        match.OnBeforeTakeShot();
        match.TakeShot(new(0, 1), default, 0.05f);
        Game.StepUntil(() => GameplayService.Instance.CurrentMatchState != MatchState.Ongoing);
    }

    public void Click(StateIdentifier popup, string text)
    {
        Game.StepUntil(() => Popup.IsOpen(popup) && TestVideos.FindButton(popup, text) is { IsOperable: true });
        Player.Click(TestVideos.FindButton(popup, text)!.Node);
        Game.Step(2);
    }

    public void WaitForFilm() => Game.StepUntil(() => Film is { Elapsed: > 0.2f });

    public void WatchToTheEnd()
    {
        // Film is null before the film begins as well, so without this wait the next one would end
        // at once.
        WaitForFilm();
        Game.StepUntil(() => Film is null, 12);
    }

    public void Dispose() => Game.Dispose();
}
