using System.Collections;

namespace Rackmoor;

/// <summary>Fetches the first prize with the player.</summary>
public sealed class FTUEStarRoadCollectTracker : FTUEPopupTracker
{
    protected override bool IsOutOfDate => StarRoadLessons.AreOutOfDate;

    private static StarRoadSystem Road => StarRoadSystem.Instance!;

    public override bool ShouldShowFTUE() => Road.IsOnlyFirstPrizeAvailableToCollect();

    public override void OnStep(int stepNumber)
    {
        if (stepNumber == 1)
        {
            Road.CollectPrize(Road.GetNextCollectibleOrLockedPrize().Prize.id);
        }
    }

    protected override void InitTracker()
    {
        base.InitTracker();
        Road.startEvent.OnTriggered += OnRoadOpened;
    }

    protected override void UnregisterTrackers()
    {
        base.UnregisterTrackers();
        Road.startEvent.OnTriggered -= OnRoadOpened;
    }

    /// <summary>The lesson that led there ends with the same event.</summary>
    private void OnRoadOpened() => ResumableSurrogate.StartResumable(AskLater());

    private IEnumerator AskLater()
    {
        yield return null;
        if (StateIdentifier.StarRoadState.IsOpen())
        {
            OnTrigger();
        }
    }
}
