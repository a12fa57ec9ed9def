/*
 * Decides by place who rises or falls, and reads and writes the player's league in the data that
 * TournamentsService keeps. The limits come from the configuration, so
 * WaitForConfigurationServiceEnumerator must have run before WillPromote or WillDemote is asked.
 */
using System.Collections;
using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>Knows the player's league, and who goes up or down after a tournament.</summary>
[DebuggableClass("Tournaments Service")]
public sealed partial class LeaguesService : BootstrapServiceBase<LeaguesService>
{
    public LeagueSetting Settings { get; private set; } = null!;

    public LeagueData CurrentLeagueData => PersistentData.GetLeagueData();

    private static TournamentsPersistentData PersistentData => TournamentsService.Instance.PersistentData;

    public override void Initialize() => DebugMenu.RegisterDebuggableObject(this);

    public IEnumerator WaitForConfigurationServiceEnumerator()
    {
        Settings = ConfigurationService.Get<LeagueSettings>()["settings"];
        yield return null;
    }

    public void SetCurrentLeagueData(LeagueData league) => PersistentData.SetLeagueData(league);

    /// <summary>
    /// The limit itself doesn't rise: with a setting of 5, places 1 to 4 go up, and with 0 or 1
    /// nobody does.
    /// </summary>
    public bool WillPromote(int position) => position < Settings.TopPositionsForPromotion;

    /// <summary>
    /// The 1 is the player beside the robots. With 24 robots and a setting of 5, places above 20
    /// fall, that is 21 to 25.
    /// </summary>
    public bool WillDemote(int position) => position > TournamentsService.Instance.Settings.TotalFakeParticipants + 1 - Settings.BottomPositionsForDemotion;

    /// <summary>Whoever hasn't scored stays where he is.</summary>
    public void OnTournamentOutcome(TournamentResult result)
    {
        if (result.NextLeague != result.League)
        {
            SetCurrentLeagueData(result.NextLeague);
        }
    }

    protected override void OnDestroy() => DebugMenu.UnregisterDebuggableObject(this);
}
