namespace Rackmoor;

/// <summary>Dusk over the match, in which the player can still aim and shoot. What is lifted above it stays bright.</summary>
public static class LessonSheet
{
    public const int Order = InputBlocker.Order + 1;

    private const float Darkness = 0.42f;

    /// <param name="subject">There it leaves light.</param>
    public static SceneNode Create(UITag? subject = null) => new("Sheet", Place.Fill())
    {
        new Canvas { OverrideSorting = true, SortingOrder = Order, IsHitTarget = false },
        new Image { Picture = new DarkSheet(default, Darkness), IsHitTarget = false },
        new Spotlight { subject = subject, darkness = Darkness },
    };
}
