using System.Numerics;

namespace Rackmoor;

/// <summary>A button of the map that leaves the screen while the player flies.</summary>
/// <param name="offscreenPositionDeltaFactor">Where it goes: (0, 1) is upwards.</param>
public sealed class MainMenuMovableItem(Vector2 offscreenPositionDeltaFactor) : SceneComponent
{
    private Tween? move;

    public delegate void OnAnimation(MainMenuItemsAnimationsManager.Directions direction);

    public event OnAnimation? OnStartEvent;

    public event OnAnimation? OnCompleteEvent;

    /// <summary>Where it stands at rest, seen from the anchors.</summary>
    public Vector2 DefaultPosition { get; private set; }

    public void PlayAnimationMoveInOut(float offscreenPositionDelta, float animTime, MainMenuItemsAnimationsManager.Directions direction, float animDelay)
    {
        move?.Kill();
        var goal = DefaultPosition + (direction == MainMenuItemsAnimationsManager.Directions.Out ? offscreenPositionDeltaFactor * offscreenPositionDelta : default);
        move = Node.Rect.AnchoredMoveTo(goal, animTime).WithEase(Ease.InExpo).WithDelay(animDelay)
            .OnStart(() => OnStartEvent?.Invoke(direction)).Then(() => OnCompleteEvent?.Invoke(direction)).LinkedTo(this);
    }

    protected override void OnWake()
    {
        DefaultPosition = Node.Rect.AnchoredPosition;
        MainMenuItemsAnimationsManager.AddMainMenuMovableItem(this);
        AtEnd(() => MainMenuItemsAnimationsManager.RemoveMainMenuMovableItem(this));
    }
}
