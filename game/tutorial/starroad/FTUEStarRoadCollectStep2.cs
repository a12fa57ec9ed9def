namespace Rackmoor;

/// <summary>Waits for the star road, which opens by itself.</summary>
public sealed class FTUEStarRoadCollectStep2 : FTUEPopupStep
{
    protected override void OnEnable() => this.Follow(StarRoadSystem.Instance!.startEvent, NextStep);
}
