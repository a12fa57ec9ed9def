using Rackmoor;

namespace Tests;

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
        TournamentsService.Instance.CurrentTournament!.LocalPlayer.SetScore(1000);
        game.Jump(TimeSpan.FromHours(18));
        foreach (var state in new[] { StateIdentifier.TournamentPopupState, StateIdentifier.LeaguesPopupState, StateIdentifier.OpenBoxState })
        {
            game.StepUntil(() => StateIdentifier.InfoPopupState.IsOpen() ? Leave(StateIdentifier.InfoPopupState) : state.IsOpen(), 20);
            Leave(state);
        }

        Assert.Equal((2, LeagueData.Silver), (TournamentsService.Instance.PersistentData.TotalTournamentsRan, LeaguesService.Instance.CurrentLeagueData));

        static bool Leave(StateIdentifier state)
        {
            state.Exit();
            return false;
        }
    }
}
