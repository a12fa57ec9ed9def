using static Korvelin.Rackmoor.PlayerDataService;

namespace Rackmoor;

/// <summary>What is saved of the player's tournaments.</summary>
public sealed class TournamentsPersistentData : IRecord
{
    private readonly SealedRecord currentTournament = new();
    private readonly List<string> lastTypes = [];
    private string league = "";

    /// <summary>How good the robots are; 0 before the first tournament.</summary>
    public int BotDifficultyTier { get; private set; }

    /// <summary>When the player was told last that somebody got ahead of him; counts from the year 1.</summary>
    public TimeSpan LastSurpassMessageTime { get; private set; }

    public int TotalTournamentsRan { get; private set; }

    /// <summary>Null between two of them, and when the save holds one that can't be played on.</summary>
    public Tournament? CurrentTournament
    {
        get
        {
            var tournament = currentTournament.Open<Tournament>();
            if (tournament?.IsWhole() == false)
            {
                Application.Log.Warning("The saved tournament lacks what it needs, and another one begins.");
                SetCurrentTournament(tournament = null);
            }

            return tournament;
        }
    }

    /// <summary>The types of this round, the oldest first: each comes once.</summary>
    public IReadOnlyList<string> LastTypes => lastTypes;

    public void NameFields(RecordFields fields)
    {
        fields.Sealed("currentTournament", currentTournament);
        league = fields.Value("leagueDataIndirectReferenceGuid", league);
        fields.List("lastTournamentSequenceDataIndirectReferenceGuid", lastTypes);
        BotDifficultyTier = fields.Value("botDifficultyTier", BotDifficultyTier);
        LastSurpassMessageTime = fields.Value("lastSurpassMessageTime", LastSurpassMessageTime);
        TotalTournamentsRan = fields.Value("totalTournamentsRan", TotalTournamentsRan);
    }

    public void SetCurrentTournament(Tournament? tournament) => currentTournament.Set(Changed(tournament!));

    public LeagueData GetLeagueData() => LeagueData.Values.Find(league) ?? LeagueData.Bronze;

    public void SetLeagueData(LeagueData data) => league = Changed(data.Identifier);

    public void SetBotDifficultyTier(int value)
    {
        var settings = TournamentsService.Instance.Settings;
        BotDifficultyTier = Changed(Math.Clamp(value, settings.MinimumBotDifficultyTier, settings.MaximumBotDifficultyTier));
    }

    public void SetLastSurpassMessageTime(TimeSpan value) => LastSurpassMessageTime = Changed(value);

    public void IncreaseTotalTournamentsRan() => TotalTournamentsRan = Changed(TotalTournamentsRan + 1);

    public void AppendLastTournamentData(TournamentData data) => lastTypes.Add(Changed(data.Identifier));

    public void ResetLastTournamentSequenceData() => lastTypes.Clear();
}
