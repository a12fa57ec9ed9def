using Korvelin.Rackmoor.TimeManagement;
using Rackmoor;

namespace Tests.Game.Rewards;

/// <summary>A player who has unlocked tournaments, and closes the leaderboard whenever one has ended.</summary>
internal sealed class TournamentRun : IDisposable
{
    /// <param name="zone">Where his computer stands.</param>
    /// <param name="reached">The levels that he has won.</param>
    public TournamentRun(TimeZoneInfo? zone = null, int reached = 12)
    {
        Game = new(zone: zone);
        Open();
        Player.Profile.SetMaximumUnlockedLevel(reached);
        Service.Begin();
    }

    public HeadlessGame Game { get; }

    public TournamentsService Service => TournamentsService.Instance;

    public PlayerData Player => PlayerDataService.Instance.PlayerData;

    public Tournament Current => Service.CurrentTournament!;

    public List<TournamentResult> Ends { get; } = [];

    public DateTime Now => TimeService.Instance.GetCurrentTime().UtcNow;

    /// <summary>Where he plays no other tournament than this.</summary>
    public void Start(TournamentData type)
    {
        Service.ScheduleNewTournament(type);
        Game.Step();
    }

    public void Jump(TimeSpan time)
    {
        Game.Jump(time);
        Pass();
    }

    /// <summary>Sets the computer's clock.</summary>
    public void Shift(TimeSpan time)
    {
        Application.Clock.Shift += time;
        Pass();
    }

    /// <summary>Long enough for an end to be seen, and its leaderboard closed.</summary>
    public void Pass()
    {
        Game.Pass(1.5);
        CloseLeaderboard();
        Game.Pass(1.5);
    }

    public void CloseLeaderboard()
    {
        if (StateIdentifier.TournamentPopupState.IsOpen())
        {
            StateIdentifier.TournamentPopupState.Exit(ignoreCustomExitCallback: true);
            Game.Step();
        }
    }

    public void Restart(bool isKilled = false)
    {
        if (isKilled)
        {
            Game.Kill();
        }
        else
        {
            Game.Close();
        }

        Open();
        Service.Begin();
        Game.Step();
    }

    public void Dispose() => Game.Dispose();

    private void Open()
    {
        Game.OpenWhole();
        var loading = StartUp.Instance.Load();
        Game.StepUntil(() => loading.IsCompleted);
        StateIdentifier.SagaMapState.Enter();
        Service.OnCurrentTournamentFinished += _ => Ends.Add(Service.LastTournamentResult!);
    }
}
