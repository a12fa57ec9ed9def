namespace Rackmoor;

/// <summary>Tells what tournaments are when the player's first one has begun.</summary>
public sealed class FTUETournamentsTracker : FTUEPopupTracker
{
    /// <summary>Who has come farther, and has had some, knows them.</summary>
    public int maxUnlockedLevel = 10;

    private static TournamentsService Service => TournamentsService.Instance;

    protected override bool IsOutOfDate => maxUnlockedLevel < Profile.MaximumUnlockedLevelIndex && Service.PersistentData.TotalTournamentsRan > 1;

    public override bool ShouldShowFTUE() => Service.IsUnlocked && Service.PersistentData.TotalTournamentsRan == 1;

    protected override void InitTracker()
    {
        base.InitTracker();
        Service.OnNewTournamentStarted += OnTournamentStarted;
    }

    protected override void UnregisterTrackers()
    {
        base.UnregisterTrackers();
        Service.OnNewTournamentStarted -= OnTournamentStarted;
    }

    /// <summary>Whoever had come so far before there were any gets his first one while he stands on the map.</summary>
    private void OnTournamentStarted(Tournament tournament)
    {
        if (StateIdentifier.SagaMapState.IsOpen())
        {
            OnTrigger();
        }
    }
}
