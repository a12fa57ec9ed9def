/*
 * Reads the keys once a frame and hands them to the scroll view as a push or a timed travel, or to
 * the map as the start of a level.
 */
namespace Rackmoor;

/// <summary>Moves the map by the keys while nothing lies over it.</summary>
public sealed class SagaMapKeys(SagaMap map) : SceneComponent
{
    private const float Speed = 1600;

    /// <summary>Of the view, when the player turns a page.</summary>
    private const float Overlap = 200;

    protected override void OnUpdate()
    {
        if (map.IsBusy || !StateIdentifier.SagaMapState.IsFocused() || EventSystem.Current is null or { IsTyping: true })
        {
            return;
        }

        var (input, view) = (Application.Input, map.scrollRect);
        // Both arrows together cancel out, as do both page keys below.
        if (input.IsHeld(KeyCode.LeftArrow) != input.IsHeld(KeyCode.RightArrow))
        {
            view.Push(input.IsHeld(KeyCode.LeftArrow) ? -Speed : Speed);
        }

        if (input.WentDown(KeyCode.PageUp) != input.WentDown(KeyCode.PageDown))
        {
            // A view 1600 wide travels 1400, so 200 of the old page stays in sight.
            view.TravelBy((view.ViewWidth - Overlap) * (input.WentDown(KeyCode.PageUp) ? -1 : 1));
        }

        if (input.WentDown(KeyCode.Home))
        {
            view.TravelTo(0);
        }
        else if (input.WentDown(KeyCode.End))
        {
            view.TravelTo(map.Width);
        }

        if (input.WentDown(KeyCode.Return))
        {
            map.PlayCurrentLevel();
        }
    }
}
