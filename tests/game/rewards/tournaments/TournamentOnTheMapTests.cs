/*
 * Runs the whole game without a screen and checks what the player meets on the map when a
 * tournament starts, scores or ends. Each test unlocks level 12, waits for a tournament and then
 * sets the score or plays a match's end by hand. Steps wait for a condition where the number of
 * frames isn't known, and pass a fixed time where an animation is caught in flight.
 */
using Rackmoor;

namespace Tests.Game.Rewards;

public sealed class TournamentOnTheMapTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>From the map's first rest to the prize, as the player sees it.</summary>
    [Fact]
    public void AnEndIsShownOnTheMapAndItsPrizeFollows()
    {
        game.Play();
        PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(12);
        game.StepUntil(() => TournamentsService.Instance.HasTournamentRunning, 20);
        // Enough for a place that is promoted and brings a box, without playing a match.
        TournamentsService.Instance.CurrentTournament!.LocalPlayer.SetScore(1000);
        // The first tournament lasts 17 hours at most, so this carries the clock beyond its end.
        game.Jump(TimeSpan.FromHours(18));
        foreach (var state in new[] { StateIdentifier.TournamentPopupState, StateIdentifier.LeaguesPopupState, StateIdentifier.OpenBoxState })
        {
            // An info popup may come between and would block the awaited one. Leave closes it and
            // returns false, so the wait goes on. The loop's order is also the order in which the
            // three states must open.
            game.StepUntil(() => StateIdentifier.InfoPopupState.IsOpen() ? Leave(StateIdentifier.InfoPopupState) : state.IsOpen(), 20);
            Leave(state);
        }

        // The second tournament is the one that followed by itself; Silver is one league above the
        // start.
        Assert.Equal((2, LeagueData.Silver), (TournamentsService.Instance.PersistentData.TotalTournamentsRan, LeaguesService.Instance.CurrentLeagueData));

        static bool Leave(StateIdentifier state)
        {
            state.Exit();
            return false;
        }
    }

    /// <summary>A slow server keeps him neither from the table nor from the points that he wins there.</summary>
    [Fact]
    public void AMatchThatBeganBeforeTheAccountWasSettledCounts()
    {
        game.Play();
        PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(12);
        PlayerDataService.Instance.PlayerData.Profile.SetCurrentLevelNumber(12);
        game.StepUntil(() => TournamentsService.Instance.HasTournamentRunning);
        TournamentsService.Instance.ScheduleNewTournament(TournamentData.LevelRace);
        // The first session only leaves a running level race in the save; the second one is
        // tested.
        game.Close();

        game.Play();
        // An open conflict holds back the settling of the account until it is cleared below.
        TutorialVariables.Instance.hasSyncConflict.Value = true;
        var isSettled = false;
        SessionVariables.Instance.onProgressSettled.OnTriggered += () => isSettled = true;
        game.StepUntil(() => SagaMapService.Instance.SagaMapInstance is { IsBusy: false } && !BlackOverlayService.Instance.IsBlockingInput);
        game.Step(5);
        LevelVariables.Instance.currentLevel.Value = WorldLayoutService.Instance.WorldLayoutData!.GetLevel(12);
        game.StepUntil(() => GameplayService.Instance.CurrentMatch is { IsReadyToPlay: true });
        // Without this the account might have been settled before the match, and the test would
        // prove nothing.
        Assert.False(isSettled);
        TutorialVariables.Instance.hasSyncConflict.Value = false;
        game.StepUntil(() => isSettled);
        GameplayService.Instance.SetCurrentMatchState(MatchState.Won);
        game.Step(3);
        Assert.NotEqual(0, TournamentsService.Instance.CurrentTournament!.LocalPlayer.Score);
    }

    /// <summary>No stars are won in an old level, so the map plays no sequence.</summary>
    [Fact]
    public void PointsOfAnOldLevelFlyToTheButtonOnce()
    {
        game.Play();
        PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(12);
        game.StepUntil(() => TournamentsService.Instance.HasTournamentRunning, 20);
        TournamentsService.Instance.CurrentTournament!.LocalPlayer.SetScore(3);
        foreach (var trophies in new[] { 3, 0 })
        {
            MapVariables.Instance.onEnterMapAnimationsEnd.Trigger();
            game.Pass(0.5);
            // Three points send three trophies. The second trigger must send none, as those points
            // have been shown. Half a second catches them in flight, and the 4 seconds after it
            // let them land before the next round.
            Assert.Equal(trophies, Application.Scenes.FindAll<MovingTrophyVFX>().Count(trophy => trophy.Node.IsActiveInScene));
            game.Pass(4);
        }
    }

    /// <summary>The next level's card opens while trophies still fly, and its button works at once.</summary>
    [Fact]
    public void TrophiesThatFlyWhileTheMapIsLeftGoWithIt()
    {
        game.Play();
        PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(12);
        game.StepUntil(() => TournamentsService.Instance.HasTournamentRunning, 20);
        TournamentsService.Instance.CurrentTournament!.LocalPlayer.SetScore(3);
        MapVariables.Instance.onEnterMapAnimationsEnd.Trigger();
        // No frame passes between the trigger and this, so the map is left while the trophies are
        // under way.
        LevelVariables.Instance.currentLevel.Value = WorldLayoutService.Instance.WorldLayoutData!.GetLevel(12);
        game.StepUntil(() => GameplayService.Instance.CurrentMatch is { IsReadyToPlay: true });
        // Inactive ones count too: a trophy that is merely hidden would still have outlived the
        // map.
        Assert.Empty(Application.Scenes.FindAll<MovingTrophyVFX>(includeInactive: true));
    }
}
