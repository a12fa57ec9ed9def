/*
 * Checks when the game may by itself ask for a rating, show a promotion or suggest a login, and
 * that these questions do not pile up. The first test asks the rating service directly and changes
 * one condition at a time; the others play up to the map and watch which popup opens. Rated and
 * Result read the live player data and the last level's result, which the tests alter to set up a
 * case. Win carries a match from start to its end screen and back by way of the Next button.
 */
using Korvelin.Configuration;
using Korvelin.Core;
using Korvelin.Persistence;
using Korvelin.Rackmoor.Menus;
using Korvelin.Rackmoor.RatePopup;
using Rackmoor;

namespace Tests.Game.Social;

/// <summary>When the game asks the player for something by itself.</summary>
public sealed class InvitationTests : IDisposable
{
    private readonly HeadlessGame game = new();

    private static RatePopupData Rated => PlayerDataService.Instance.PlayerData.MetaGame.RatePopupData;

    private static LevelResult Result => LevelService.Instance.LastLevelPlayedResult;

    public void Dispose() => game.Dispose();

    [Fact]
    public void ARatingIsAskedForAfterAWinOnceThereIsAPageForIt()
    {
        game.OpenWhole();
        var (service, profile) = (RackmoorRatePopupService.Instance, PlayerDataService.Instance.PlayerData.Profile);
        game.Jump(TimeSpan.FromMinutes(16));
        profile.SetMaximumUnlockedLevel(15);
        (Result.AdvanceToNextLevel, Result.Stars) = (true, 1);
        // The other conditions are already met, as the same call gives true once the store link
        // has been added; the missing link alone holds the popup back.
        Assert.False(service.CanShowRatePopup());

        ConfigurationService.Get<StoreLinks>()["default"] = new() { Key = "default", Playstore = "https://pool.test/rate" };
        Assert.True(service.CanShowRatePopup());
        // From here each condition is broken alone and then restored, so a refusal can have one
        // cause only.
        Result.AdvanceToNextLevel = false;
        Assert.False(service.CanShowRatePopup());
        Result.AdvanceToNextLevel = true;
        // Level 15 is the lowest of the two tried that is accepted; 14 is refused.
        profile.SetMaximumUnlockedLevel(14);
        Assert.False(service.CanShowRatePopup());
        profile.SetMaximumUnlockedLevel(15);

        // The pause since the last popup is tested at its edge: 89 days are too few, 90 are
        // enough. Both are counted back from the game's own clock, which Jump has moved.
        Rated.SetLastShownRatePopup(Application.Clock.GetUtcNow().UtcDateTime - TimeSpan.FromDays(89));
        Assert.False(service.CanShowRatePopup());
        Rated.SetLastShownRatePopup(Application.Clock.GetUtcNow().UtcDateTime - TimeSpan.FromDays(90));
        Assert.True(service.CanShowRatePopup());

        // One try under the running version blocks the popup. The same count stored under another
        // version must not, once NoteVersion has run.
        Rated.SetNumberOfTriesInVersion(RackmoorRatePopupService.AppVersion, 1);
        RackmoorRatePopupService.NoteVersion();
        Assert.False(service.CanShowRatePopup());
        Rated.SetNumberOfTriesInVersion("0.0.1", 1);
        RackmoorRatePopupService.NoteVersion();
        Assert.True(service.CanShowRatePopup());
    }

    [Fact]
    public void OnlyOneQuestionComesEachTimeAndOnlyThatCountsAsAsked()
    {
        game.Play(environment: BuildEnvironment.Development);
        WaitForMap();
        StateIdentifier.SettingsState.Enter();
        game.Pass(0.5);
        // Both questions are requested while the settings are open. Neither may count as asked
        // yet, so the number of tries is still 0 afterwards.
        RackmoorRatePopupService.Instance.ShowRatePopup();
        var suggestion = Application.Scenes.FindAll<SuggestFacebookLogin>().Single();
        suggestion.ShowConnectWithFacebookPopup();
        game.Pass(1);
        Assert.Equal(0, Rated.NumberOfTriesInVersion);

        // Closing the settings lets the waiting rating popup open. After it is closed the login
        // suggestion must not follow, so just one of the two requests is used.
        StateIdentifier.SettingsState.Exit();
        game.StepUntil(StateIdentifier.RatePopupState.IsOpen);
        StateIdentifier.RatePopupState.Exit();
        game.Pass(2);
        Assert.Equal((1, false), (Rated.NumberOfTriesInVersion, StateIdentifier.FacebookUpgradeState.IsOpen()));
        suggestion.Load();
        // The suggestion was requested but not shown, so its stored count must still be 0.
        Assert.Equal(0, PersistenceService.Get<int>("suggestedCount", scope: PersistenceScope.Device));
    }

    [Fact]
    public void WhoComesBackFromAWinIsAskedForOneThingAtATime()
    {
        game.Play(environment: BuildEnvironment.Development);
        WaitForMap();
        // Time, session count, level and store link are set before the first win, so that all
        // three questions are due together and have to take turns.
        game.Jump(TimeSpan.FromMinutes(16));
        var profile = PlayerDataService.Instance.PlayerData.Profile;
        profile.SetSessionCount(5);
        profile.SetMaximumUnlockedLevel(16);
        profile.SetCurrentLevelNumber(15);
        ConfigurationService.Get<StoreLinks>()["default"] = new() { Key = "default", Playstore = "https://pool.test/rate" };
        // The array gives the expected order, one question for each win. After each is closed,
        // time passes and none of the three may be open, so a due question has to wait for the
        // next win.
        foreach (var question in new[] { StateIdentifier.MainMenuPromoPopupState, StateIdentifier.RatePopupState, StateIdentifier.FacebookUpgradeState })
        {
            Win();
            game.StepUntil(question.IsOpen, 20);
            game.Pass(1);
            question.Exit();
            game.Pass(3);
            Assert.False(StateIdentifier.MainMenuPromoPopupState.IsOpen() || StateIdentifier.RatePopupState.IsOpen() || StateIdentifier.FacebookUpgradeState.IsOpen());
        }
    }

    private void WaitForMap() => game.StepUntil(() => StateIdentifier.SagaMapState.IsFocused() && !BlackOverlayService.Instance.IsBlockingInput, 20);

    private void Win()
    {
        // An information popup may be left over from the map, so it is closed before the level
        // starts.
        StateIdentifier.InfoPopupState.Exit();
        LevelService.Instance.Play(WorldLayoutService.Instance.WorldLayoutData!.GetLevel(15)!);
        // The match must be ready and the overlay gone before its state is set, as CurrentMatch
        // can still be null while the level loads.
        game.StepUntil(() => GameplayService.Instance.CurrentMatch is { IsReadyToPlay: true } && !BlackOverlayService.Instance.IsBlockingInput, 20);
        // The match is put straight into the winning state, so no shots need to be played; the end
        // screen follows from there.
        GameplayService.Instance.SetCurrentMatchState(MatchState.PrepareWin);
        game.StepUntil(() => Application.Scenes.FindNode("Next") is not null, 20);
        // The Next node can exist before it can be used, so time passes between finding it and
        // clicking it.
        game.Pass(3);
        global::Rackmoor.Scenes.Player.Click(Application.Scenes.FindNode("Next")!);
    }
}
