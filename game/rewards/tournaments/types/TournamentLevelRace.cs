/*
 * Gives one point for a won level, or two with the crown, and reopens old levels for a player who
 * has none left. The base class handles the match and the scoring; this class adds the check for a
 * finished world, made when eligibility is set and again at each OnLastLevelComplete.
 */
namespace Rackmoor;

/// <summary>Who wins the most new levels?</summary>
public sealed class TournamentLevelRace : TournamentMatchWinningBase
{
    private const int PastCities = 6;

    private bool unlockedPastCities;

    private static TournamentsService Service => TournamentsService.Instance;

    public override void NameFields(RecordFields fields)
    {
        base.NameFields(fields);
        unlockedPastCities = fields.Value("unlockedPastCities", unlockedPastCities);
    }

    public override void RegisterListeners()
    {
        base.RegisterListeners();
        Service.OnLastLevelComplete += TryToUnlockPastCities;
    }

    public override void UnregisterListeners()
    {
        Service.OnLastLevelComplete -= TryToUnlockPastCities;
        base.UnregisterListeners();
    }

    protected override int CountScorePoints() => HasCrown ? 2 : 1;

    protected override void SetLevelsEligibility()
    {
        base.SetLevelsEligibility();
        TryToUnlockPastCities();
    }

    /// <summary>Whoever has won the whole world has no new levels: he races once more through the last cities.</summary>
    private void TryToUnlockPastCities()
    {
        if (unlockedPastCities || WorldLayoutService.Instance.WorldLayoutData is not { } world || !world.HasCompletedAllLevels())
        {
            return;
        }

        // Saved with the tournament, so the levels are reopened once only. A second pass would
        // make those eligible again that have been won since.
        unlockedPastCities = true;
        foreach (var level in world.Tours[^1].Cities.TakeLast(PastCities).SelectMany(city => city.Levels))
        {
            SetLevelAsEligible(level.LevelNumber);
        }
    }
}
