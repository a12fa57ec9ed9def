using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>Which tournament comes next, and when.</summary>
public sealed partial class TournamentsService
{
    private static TimeZoneInfo Zone => Application.Clock.LocalTimeZone;

    /// <param name="data">Null for the one whose turn it is.</param>
    public void ScheduleNewTournament(TournamentData? data = null)
    {
        if ((data ?? GetNextTournamentData()) is not { } next)
        {
            return;
        }

        var isFirst = PersistentData.TotalTournamentsRan == 0;
        var (start, end) = isFirst ? (Now, GetStartHour(1)) : GetRegularTime();
        var target = ConfigurationService.Get<TournamentsBotSettings>()[next.name].BotTargetValue;
        var tournament = next.create();
        tournament.Initialize(next, start, end, isFirst ? target * (float)((end - start).TotalMinutes / Settings.TotalDurationInMinutes) : target);
        PersistentData.AppendLastTournamentData(next);
        PersistentData.SetCurrentTournament(tournament);
        PersistentData.IncreaseTotalTournamentsRan();
        PlayerDataService.Instance.SetPlayerDataDirty(true);
        finished = null;
        Listen(tournament);
        OnNewTournamentStarted?.Invoke(tournament);
    }

    /// <summary>Each type comes once in a round, the first ones in their order. Null when none can be held.</summary>
    private TournamentData? GetNextTournamentData()
    {
        var available = GetAvailableTournaments();
        if (available.Length == 0)
        {
            var last = PersistentData.LastTypes.LastOrDefault();
            PersistentData.ResetLastTournamentSequenceData();
            var all = GetAvailableTournaments();
            available = all.Length > 1 ? [.. all.Where(data => data.Identifier != last)] : all;
        }

        return PersistentData.TotalTournamentsRan < TournamentData.Values.Items.Count || available.Length == 0
            ? available.FirstOrDefault()
            : available[Application.Random.Next(available.Length)];
    }

    private TournamentData[] GetAvailableTournaments()
    {
        var (rows, hasWonAll) = (ConfigurationService.Get<TournamentsBotSettings>(), WorldLayoutService.Instance.WorldLayoutData?.HasCompletedAllLevels() == true);
        return
        [
            .. TournamentData.Values.Items.Where(data =>
                rows.ContainsKey(data.name) && !PersistentData.LastTypes.Contains(data.Identifier) && (!hasWonAll || data.isEligibleWhenAllLevelsCompleted)),
        ];
    }

    /// <summary>It has begun at the last start hour, and goes on to the next one, however long that night is.</summary>
    private (DateTime Start, DateTime End) GetRegularTime()
    {
        var today = GetStartHour(0);
        var day = Now < today ? -1 : 0;
        return (GetStartHour(day), GetStartHour(day, TimeSpan.FromMinutes(Settings.TotalDurationInMinutes)));
    }

    /// <param name="day">0 for today.</param>
    /// <param name="later">By the clock on the wall.</param>
    private DateTime GetStartHour(int day, TimeSpan later = default)
    {
        var local = TimeZoneInfo.ConvertTimeFromUtc(Now, Zone).Date.AddDays(day).AddHours(Settings.DefaultStartHour) + later;
        // In spring an hour is left out.
        return TimeZoneInfo.ConvertTimeToUtc(Zone.IsInvalidTime(local) ? local.AddHours(1) : local, Zone);
    }

    /// <summary>It began while the clock was ahead: it goes on as one of today.</summary>
    private void CorrectStart(Tournament tournament)
    {
        if (tournament.StartDate > Now + TimeSpanHelper.ONE_HOUR)
        {
            var (start, end) = GetRegularTime();
            tournament.SetTime(start, end);
            PlayerDataService.Instance.SetPlayerDataDirty(false);
        }
    }
}
