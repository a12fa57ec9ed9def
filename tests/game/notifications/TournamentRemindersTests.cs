using Rackmoor;
using Tests.Game.Rewards;

namespace Tests.Game.Notifications;

public sealed class TournamentRemindersTests : IDisposable
{
    private readonly TournamentRun run = new();

    public void Dispose() => run.Dispose();

    /// <summary>The first tournament ends after 17 hours, and nobody has played yet.</summary>
    [Theory]
    [InlineData(0, "tournamentNew 17")]
    [InlineData(1, "tournamentAlmostOver 11", "tournamentNew 17", "tournamentSurpassed")]
    [InlineData(1000, "tournamentAlmostOver 11", "tournamentPrize 17")]
    public void EachPlayerIsToldWhatConcernsHim(int score, params string[] reminders)
    {
        run.Current.LocalPlayer.SetScore(score);
        run.Current.OrderParticipantsByScore();
        var found = new LocalNotificationsTournamentsHandler().NotificationsToSchedule().Select(note => (note!.MessageId, Hours: note.SecondsDelay / 3600.0)).ToArray();
        Assert.Equal(reminders, found.Select(note => note.MessageId == "tournamentSurpassed" ? note.MessageId : $"{note.MessageId} {Math.Round(note.Hours)}"));
    }

    /// <summary>At that moment a robot has more points, and a little earlier none has.</summary>
    [Fact]
    public void TheRobotThatGetsAheadIsForeseen()
    {
        run.Current.LocalPlayer.SetScore(2);
        run.Current.OrderParticipantsByScore();
        var delay = new LocalNotificationsTournamentsHandler().NotificationsToSchedule().Single(note => note!.MessageId == "tournamentSurpassed")!.SecondsDelay;
        var time = (float)(delay / run.Current.TotalDuration.TotalSeconds) + run.Current.ProgressionPercentage;

        Assert.Equal([false, true], new[] { time - 0.001f, time + 0.001f }.Select(at => run.Current.Bots.Any(bot => bot.GetBotScoreAtTime(at) > 2)));
    }
}
