namespace Rackmoor;

/// <summary>Shows the map to a player who comes there for the first time, and what he sets out with.</summary>
public sealed class FTUEFirstTimeInSagamapTracker : FTUEPopupTracker
{
    protected override bool IsOutOfDate => Profile.MaximumUnlockedLevelIndex > 1;

    public override bool ShouldShowFTUE() => Profile.MaximumUnlockedLevelIndex == 1;

    protected override void ShowFTUE()
    {
        var record = PlayerDataService.Instance.PlayerData.Sagamap;
        if (!record.SawSagaMapBefore)
        {
            FTUEImplementation.QueueWithStep(FTUEStep.EnterSagaMap);
            record.SetSawSagamap();
        }

        base.ShowFTUE();
    }

    protected override void InitTracker()
    {
        base.InitTracker();
        SagaMapService.Instance.OnSagaMapRegisteredEvent += OnTrigger;
    }

    protected override void UnregisterTrackers()
    {
        base.UnregisterTrackers();
        SagaMapService.Instance.OnSagaMapRegisteredEvent -= OnTrigger;
    }
}
