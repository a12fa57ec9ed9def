namespace Rackmoor;

/// <summary>Stands at an edge of the view while the pin lies beyond it, as high as the pin, and leads there.</summary>
/// <param name="map">The map that has the pin.</param>
/// <param name="side">-1 for the left edge, 1 for the right one.</param>
/// <param name="button">What the player sees.</param>
public sealed class PinArrow(SagaMap map, int side, SceneNode button) : SceneComponent
{
    /// <summary>Seen from the middle. Above and below it other buttons have their places.</summary>
    private readonly (float Lowest, float Highest) room = side < 0 ? (150, 250) : (-70, 140);

    public static SceneNode Create(SagaMap map, int side)
    {
        var edge = side < 0 ? 0 : 1;
        var button = IconButton.Create(side < 0 ? Glyphs.Back : Glyphs.Forward, ButtonColor.Orange, map.OnScrollToCurrentPosition, Place.At(edge, 0.5f, 92, 92, side * -30));
        button.IsActive = false;
        return new(side < 0 ? "To the pin, left" : "To the pin, right", Place.Fill()) { new PinArrow(map, side, button), button };
    }

    protected override void OnLateUpdate()
    {
        button.IsActive = map is { IsMapLoaded: true, IsBusy: false } && map.SideOfPin == side;
        if (button.IsActive)
        {
            // From another tour it leads past the aeroplane there.
            var isElsewhere = SagaMapPlayerPin.GetPositionRelativeToVisibleTour() != SagaMapPlayerPin.RelativePosition.Current;
            var height = isElsewhere ? room.Highest : map.playerPin.Transform.Position.Y - map.scrollRect.camera.Transform.Position.Y;
            button.Rect.AnchoredPosition = button.Rect.AnchoredPosition with { Y = Math.Clamp(height, room.Lowest, room.Highest) };
        }
    }
}
