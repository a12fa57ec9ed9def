namespace Rackmoor;

/// <summary>Teaches to place the white ball where one wants it.</summary>
public sealed class FTUERepositionTracker : FTUELevelTracker
{
    public FTUERepositionTracker() =>
        Gift = new(BoosterVariables.Instance.repositionDefinition, UITag.RepositionButton, record => record.HasCreditedFTUEReposition, (record, isGiven) => record.SetCreditedFTUEReposition(isGiven));

    public override void OnStep(int stepNumber)
    {
        if (stepNumber == FTUERepositionPopup.GiftStep)
        {
            Gift!.Give();
        }
        else if (stepNumber == FTUERepositionPopup.DragStep && !Gift!.TryUse())
        {
            // There is nothing to try it with.
            CurrentPopupInstance?.CloseAndComplete();
        }
    }
}
