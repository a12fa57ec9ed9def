namespace Rackmoor;

/// <summary>Goes on to the next level's card.</summary>
public sealed class FTUEStarRoadPopup : FTUEPopup
{
    public override void CloseAndComplete()
    {
        base.CloseAndComplete();
        SagaMapService.Instance.ShowLevelInfoPopup(ignoreSuppression: false);
    }
}
