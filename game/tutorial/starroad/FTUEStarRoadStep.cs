namespace Rackmoor;

/// <summary>Shows the star road's button. Whoever clicks right there gets to the road.</summary>
public sealed class FTUEStarRoadStep : FTUEPopupStep
{
    protected override void OnFullScreenButtonClicked(PointerEvent pointer)
    {
        var road = UIMark.Find(UITag.StarRoadButton) as RectTransform;
        var isMeant = road?.Rect.Contains(road.ScreenToLocal(pointer.Position, null)) ?? false;
        base.OnFullScreenButtonClicked(pointer);
        if (isMeant)
        {
            StateIdentifier.StarRoadState.Enter();
        }
    }
}
