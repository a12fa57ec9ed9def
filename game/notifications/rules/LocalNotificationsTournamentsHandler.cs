using KVNotifications.LocalNotifications;

namespace Rackmoor;

/// <summary>Tells the player of his tournament: that it ends, what it has brought, and who gets ahead of him.</summary>
public sealed class LocalNotificationsTournamentsHandler : LocalNotificationsLogicHandler
{
    private const double ALMOST_OVER_HOURS = 6;
    private const int MINIMUM_PRIZE_POSITION = 20;

    public readonly NotificationsConfigEntityObserver almostDoneNotificationConfig = new() { entityKey = "tournamentAlmostOver" };
    public readonly NotificationsConfigEntityObserver prizeToCollectNotificationConfig = new() { entityKey = "tournamentPrize" };
    public readonly NotificationsConfigEntityObserver newTournamentNotificationConfig = new() { entityKey = "tournamentNew" };
    public readonly NotificationsConfigEntityObserver surpassedNotificationConfig = new() { entityKey = "tournamentSurpassed" };

    private static TournamentsService Service => TournamentsService.Instance;

    public override IEnumerable<Notification?> NotificationsToSchedule()
    {
        if (Service.CurrentTournament is not { IsFinished: false } tournament)
        {
            yield break;
        }

        var (score, left) = (tournament.LocalPlayer.Score, tournament.RemainingTime);
        if (score > 0 && left.TotalHours > ALMOST_OVER_HOURS)
        {
            yield return almostDoneNotificationConfig.NotificationFromConfig(left.TotalSeconds - TimeSpan.FromHours(ALMOST_OVER_HOURS).TotalSeconds);
        }

        var end = score >= Service.GetFinalScoreFromBotAtRank(MINIMUM_PRIZE_POSITION) ? prizeToCollectNotificationConfig : newTournamentNotificationConfig;
        yield return end.NotificationFromConfig(left.TotalSeconds);
        if (score > 0 && FindSurpassing(tournament) is { } time)
        {
            yield return surpassedNotificationConfig.NotificationFromConfig((time - tournament.ProgressionPercentage) * tournament.TotalDuration.TotalSeconds);
        }
    }

    /// <summary>When the first robot behind the player gets ahead of him, from 0 to 1; null when none does.</summary>
    private static float? FindSurpassing(Tournament tournament)
    {
        var (score, now) = (tournament.LocalPlayer.Score, tournament.ProgressionPercentage);
        var behind = tournament.Participants.Skip(tournament.LocalPlayer.Position).OfType<TournamentParticipantBot>().Where(bot => bot.FinalScore > score).ToArray();
        return behind.Length > 0 ? behind.Min(FindTime) : null;

        float FindTime(TournamentParticipantBot bot)
        {
            var (before, after) = (now, 1f);
            for (var second = 1 / (float)tournament.TotalDuration.TotalSeconds; after - before > second;)
            {
                var middle = (before + after) / 2;
                (before, after) = bot.GetBotScoreAtTime(middle) > score ? (before, middle) : (middle, after);
            }

            return after;
        }
    }
}
