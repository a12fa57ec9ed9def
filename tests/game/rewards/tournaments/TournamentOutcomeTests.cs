/*
 * Checks what a tournament's end does to the player's league, the robots' strength, the number of
 * tournaments and the coins. One test hands HandleTournamentOutcome a made-up result; the others
 * let the clock run past the end, and closing the leaderboard pays the prize. Saved looks the data
 * up at each use, so it also holds after a restart.
 */
using Korvelin.Configuration;
using Korvelin.Persistence;
using Rackmoor;

namespace Tests.Game.Rewards;

public sealed class TournamentOutcomeTests : IDisposable
{
    private readonly TournamentRun run = new();

    private TournamentsPersistentData Saved => run.Service.PersistentData;

    public void Dispose() => run.Dispose();

    /// <summary>The league counts from 0, for bronze.</summary>
    [Theory]
    [InlineData(2, 1, 3, 2)]
    [InlineData(2, 3, 3, 1)]
    [InlineData(2, 5, 3, 0)]
    [InlineData(2, 6, 2, 0)]
    [InlineData(2, 36, 2, -1)]
    [InlineData(2, 41, 1, -1)]
    [InlineData(0, 50, 0, -1)]
    [InlineData(5, 1, 5, 2)]
    public void ThePlaceMovesLeagueAndRobots(int league, int place, int nextLeague, int robots)
    {
        Saved.SetLeagueData(LeagueData.Values.Items[league]);
        Saved.SetBotDifficultyTier(5);
        run.Service.HandleTournamentOutcome(run.Current, new(place, Saved.GetLeagueData(), HasPlayed: true));

        // In league 2, place 5 still rises, 6 to 40 stay and 41 falls, while the robots already
        // ease by one tier at 36. Bronze can't fall and league 5 can't rise, though the robots
        // still change.
        Assert.Equal((nextLeague, 5 + robots), (LeagueData.Values.IndexOf(Saved.GetLeagueData()), Saved.BotDifficultyTier));
        Assert.Equal(2, Saved.TotalTournamentsRan);
    }

    /// <summary>Those who have played and did worst go down; who hasn't played stands just above them.</summary>
    [Fact]
    public void WhoHasNotPlayedStaysInHisLeague()
    {
        Saved.SetLeagueData(LeagueData.Gold);
        run.Jump(TimeSpan.FromHours(18));
        // Of 50 participants the places from 41 on go down, so 40 is the lowest that stays.
        Assert.Equal((40, LeagueData.Gold), (Assert.Single(run.Ends).Position, Saved.GetLeagueData()));
    }

    /// <summary>The leaderboard tells of the end; closing it pays.</summary>
    [Fact]
    public void AKilledGamePaysOnceAndMovesNobodyTwice()
    {
        var coins = WalletVariables.Instance.coins;
        var before = coins.Value;
        run.Current.LocalPlayer.SetScore(1000);
        PlayerDataService.Instance.SetPlayerDataDirty(true);
        // This is the state that the killed game falls back to: 1000 points and a tournament still
        // running.
        PersistenceService.WriteAll();
        // Not run.Jump, which would close the leaderboard and so pay.
        run.Game.Jump(TimeSpan.FromHours(18));
        run.Game.Pass(1.5);
        Assert.True(StateIdentifier.TournamentPopupState.IsOpen());

        run.Restart(isKilled: true);
        Assert.Equal((before, LeagueData.Bronze, 1), (WalletVariables.Instance.coins.Value, Saved.GetLeagueData(), Saved.TotalTournamentsRan));
        run.Jump(TimeSpan.FromHours(18));
        PersistenceService.WriteAll();
        run.Restart(isKilled: true);
        run.Pass();

        Assert.Equal((before + 150, LeagueData.Silver, 2), (WalletVariables.Instance.coins.Value, Saved.GetLeagueData(), Saved.TotalTournamentsRan));
        // Ends outlives a restart, so it holds the end that was lost with the kill and the one
        // that was paid.
        Assert.Equal(2, run.Ends.Count);
    }

    [Fact]
    public void ThePrizeIsPaidOnceWhenNoOtherTournamentCanFollow()
    {
        var before = WalletVariables.Instance.coins.Value;
        run.Current.LocalPlayer.SetScore(1000);
        // Without rows for the robots no tournament can follow, so the finished one isn't
        // replaced, and its prize could be paid again.
        ConfigurationService.Get<TournamentsBotSettings>().Clear();
        run.Jump(TimeSpan.FromHours(18));
        Assert.Equal(before + 150, WalletVariables.Instance.coins.Value);

        run.Restart();
        run.Jump(TimeSpan.FromHours(18));
        Assert.Equal(before + 150, WalletVariables.Instance.coins.Value);
    }
}
