/*
 * Checks that a running tournament comes back from the save as it was, and that a damaged one is
 * dropped while the rest of the save stays. The first test compares a description of all
 * participants across a restart; the second spoils the written record and reads it back into the
 * same player.
 */
using Rackmoor;

namespace Tests.Game.Rewards;

public sealed class TournamentSaveTests : IDisposable
{
    private readonly TournamentRun run = new();

    public void Dispose() => run.Dispose();

    /// <summary>A start, and another computer, show the same places.</summary>
    [Fact]
    public void ATournamentGoesOnAfterARestart()
    {
        run.Game.Jump(TimeSpan.FromHours(6));
        run.Current.LocalPlayer.SetScore(3);
        run.Game.Pass(1.5);
        var before = Describe();
        run.Restart();
        // The same six hours again, so that both descriptions show the same hour of the
        // tournament.
        run.Game.Jump(TimeSpan.FromHours(6));
        run.Game.Pass(1.5);
        Assert.Equal(before, Describe());

        // The robots' final scores are compared too, as they shape the hours still to come; the
        // player has none.
        IEnumerable<string> Describe() =>
            [$"{run.Current.Data} {run.Current.StartDate:O} {run.Current.TotalDuration}", .. run.Current.Participants.Select(one => $"{one.Name} {one.Score} {(one as TournamentParticipantBot)?.FinalScore}")];
    }

    /// <summary>All else that the save holds is there, and another tournament begins.</summary>
    [Theory]
    [InlineData("Rackmoor.TournamentLevelRace", "System.IO.FileInfo")]
    [InlineData("Rackmoor.TournamentParticipantBot", "Rackmoor.TournamentParticipantCheat")]
    [InlineData("d01022f806ea53f7b8ddf302f42b8ffb", "none")]
    [InlineData("\"evening\"", "\"never\"")]
    [InlineData("\"totalDuration\":\"", "\"totalDuration\":\"soon")]
    public void ATournamentThatCantBeReadCostsNothingElse(string text, string damage)
    {
        run.Player.Profile.SetTotalStars(7);
        run.Service.PersistentData.SetLeagueData(LeagueData.Gold);
        var saved = RecordText.Write(run.Player);
        // Should the save's format change, Replace would find nothing to damage and the test would
        // check an intact save.
        Assert.Contains(text, saved);

        RecordText.Read(saved.Replace(text, damage), run.Player);
        Assert.Null(run.Service.CurrentTournament);
        run.Service.Begin();

        // The lost tournament was the first; Begin has started the second.
        Assert.Equal((7, LeagueData.Gold, 2), (run.Player.Profile.TotalStars, run.Service.PersistentData.GetLeagueData(), run.Service.PersistentData.TotalTournamentsRan));
        Assert.Equal(50, run.Current.Participants.Count);
        Assert.Equal(50, run.Current.Participants.Select(one => one.Name).Distinct().Count());
    }
}
