using System.Runtime.Serialization;

namespace Rackmoor;

/// <summary>
/// A contest against robots. Its type, and what each robot will reach, are settled when it begins; all else follows from the
/// time and from the player's own matches.
/// </summary>
[KnownType(typeof(TournamentLevelRace))]
[KnownType(typeof(TournamentPoolKing))]
[KnownType(typeof(TournamentStarRush))]
[KnownType(typeof(TournamentProPotters))]
[KnownType(typeof(TournamentPocketGoodies))]
public abstract partial class Tournament : IRecord
{
    private readonly List<int> ineligibleLevelIndexes = [];
    private string type = "";

    public DateTime StartDate { get; private set; }

    public TimeSpan TotalDuration { get; private set; }

    public TournamentData Data => TournamentData.Values[type];

    public string Name => Data.nameLocalizedKey.Localize();

    public TimeSpan ElapsedTime => Service.Now - StartDate;

    /// <summary>Below zero once it is over.</summary>
    public TimeSpan RemainingTime => TotalDuration - ElapsedTime;

    /// <summary>From 0 to 1, and above 1 once it is over.</summary>
    public float ProgressionPercentage => (float)(ElapsedTime / TotalDuration);

    public bool IsFinished => ElapsedTime >= TotalDuration;

    /// <summary>The level that is played brings no points.</summary>
    public bool IsCurrentLevelIneligible => IsLevelIneligible(Profile.CurrentLevelNumberIndex);

    protected static ProfileData Profile => PlayerDataService.Instance.PlayerData.Profile;

    private static TournamentsService Service => TournamentsService.Instance;

    public virtual void NameFields(RecordFields fields)
    {
        StartDate = fields.Value("startDate", StartDate);
        TotalDuration = fields.Value("totalDuration", TotalDuration);
        type = fields.Item("dataIndirectReference", type, TournamentTypes.Id);
        fields.List("participants", participants);
        fields.List("ineligibleLevelIndexes", ineligibleLevelIndexes);
    }

    /// <param name="tournamentData">Its type.</param>
    /// <param name="start">In universal time, like the end.</param>
    /// <param name="end">It brings nothing any more from then on.</param>
    /// <param name="botTarget">What the best robots reach.</param>
    public void Initialize(TournamentData tournamentData, DateTime start, DateTime end, float botTarget)
    {
        type = tournamentData.Identifier;
        SetTime(start, end);
        CreateParticipants(botTarget);
        SetLevelsEligibility();
    }

    public void SetTime(DateTime start, DateTime end) => (StartDate, TotalDuration) = (start, end - start);

    public bool IsLevelIneligible(int levelIndex) => !Service.IsUnlocked || ineligibleLevelIndexes.Contains(levelIndex);

    public void SetLevelAsIneligible(int levelIndex)
    {
        if (!ineligibleLevelIndexes.Contains(levelIndex))
        {
            ineligibleLevelIndexes.Add(levelIndex);
        }
    }

    public void SetLevelAsEligible(int levelIndex) => ineligibleLevelIndexes.Remove(levelIndex);

    /// <summary>From here on the player's matches count.</summary>
    public virtual void RegisterListeners()
    {
    }

    public virtual void UnregisterListeners()
    {
    }

    /// <summary>The tournament was there before the match that is on. Only now could it be told of it.</summary>
    public virtual void JoinMatch()
    {
    }

    /// <summary>What the save holds can be played on: its type, its robots and the player are all there.</summary>
    public bool IsWhole() =>
        TournamentData.Values.Find(type) is not null
        && participants.OfType<TournamentParticipantLocalPlayer>().Count() == 1
        && participants.OfType<TournamentParticipantBot>().All(bot => bot.Curve is not null)
        && TotalDuration > TimeSpan.Zero;

    /// <summary>The last level that he has won stays open, so that he can begin with one he knows.</summary>
    protected virtual void SetLevelsEligibility()
    {
        if (!Data.arePlayedLevelsEligible)
        {
            ineligibleLevelIndexes.AddRange(Enumerable.Range(0, Math.Max(0, Profile.MaximumUnlockedLevelIndex - 1)));
        }
    }
}
