/*
 * Moves the registered buttons off the screen and back together. Each MainMenuMovableItem signs up
 * when it wakes and signs off at its end; the list is static, so they need no reference to this
 * component.
 */
namespace Rackmoor;

/// <summary>Clears the screen of the map's buttons, and brings them back.</summary>
public sealed class MainMenuItemsAnimationsManager : SceneComponent
{
    private static readonly PerGame<List<MainMenuMovableItem>> mainMenuMovableItems = new(() => []);

    /// <summary>
    /// Multiplied by each item's own factor: (0, 1) gives a move of 500 upwards.
    /// </summary>
    public float menuItemsMoveOffset = 500;

    /// <summary>Seconds.</summary>
    public float menuItemsMoveTime = 0.4f;

    /// <summary>The share of the clouds' time after which they move.</summary>
    public float menuItemsMoveDelay = 0.25f;

    public enum Directions
    {
        In = 0,
        Out = 1,
    }

    public static void AddMainMenuMovableItem(MainMenuMovableItem item)
    {
        if (!mainMenuMovableItems.Value.Contains(item))
        {
            mainMenuMovableItems.Value.Add(item);
        }
    }

    public static void RemoveMainMenuMovableItem(MainMenuMovableItem item) => mainMenuMovableItems.Value.Remove(item);

    /// <summary>
    /// With clouds that take 2 seconds, the buttons wait 0.25 × 2 = 0.5 seconds.
    /// </summary>
    public void PlayOutAnimation(float cloudsAnimationTime) => PlayAnimation(menuItemsMoveDelay * cloudsAnimationTime, Directions.Out);

    public void PlayInAnimation(float cloudsAnimationTime) => PlayAnimation(menuItemsMoveDelay * cloudsAnimationTime, Directions.In);

    public void PlayAnimation(float animationDelay, Directions direction)
    {
        // Loops over a copy, so an item may sign up or off meanwhile without breaking the loop.
        foreach (var item in mainMenuMovableItems.Value.ToArray())
        {
            item.PlayAnimationMoveInOut(menuItemsMoveOffset, menuItemsMoveTime, direction, animationDelay);
        }
    }
}
