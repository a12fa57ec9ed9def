namespace Rackmoor;

/// <summary>Leads the player to the star road when his first prize is ready.</summary>
public sealed class FTUEStarRoadReadyTracker : FTUEPopupTracker
{
    protected override bool IsOutOfDate => StarRoadLessons.AreOutOfDate;

    public override bool ShouldShowFTUE() => StarRoadSystem.Instance!.IsOnlyFirstPrizeAvailableToCollect();

    public override void OnStep(int stepNumber)
    {
        if (stepNumber == 1)
        {
            UIMark.GetComponentInTag<StarRoadButton>(UITag.StarRoadButton)?.Button.Click();
        }
    }
}
