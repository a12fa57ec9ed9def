namespace Rackmoor;

/// <summary>Shows the star road's button. Whoever clicks right there gets to the road.</summary>
public sealed class FTUEStarRoadStep : FTUEPopupStep
{
    private bool isButtonMeant;

    public override void NextStep()
    {
        base.NextStep();
        if (isButtonMeant)
        {
            StateIdentifier.StarRoadState.Enter();
        }
    }

    protected override void OnFullScreenButtonClicked(PointerEvent pointer)
    {
        isButtonMeant = UIMark.Find(UITag.StarRoadButton) is RectTransform button && button.Rect.Contains(button.ScreenToLocal(pointer.Position, null));
        base.OnFullScreenButtonClicked(pointer);
    }
}
