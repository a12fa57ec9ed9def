/*
 * Composes the floating chest and plays its two animations. Compose builds the node with its
 * animator, a light and the chest's image; UpdateBoxVisual then gives that image its sprite, and
 * FadeOut sets the trigger that leads from the idle loop to the vanishing. FadeOut only plays:
 * whoever called it has to destroy the node afterwards.
 */
namespace Rackmoor;

/// <summary>A chest that floats over its level on the map, until the player comes for it.</summary>
public sealed class MidCityRewardBoxInstanceSetup : SceneComponent
{
    private const float Size = 110;

    private const string Idle = "Idle";

    /// <summary>The trigger that takes it from the map.</summary>
    private const string FadeOutHash = "FadeOut";

    /// <summary>
    /// Made with the component and placed under "Chest" by Compose, so UpdateBoxVisual reaches it
    /// without a search. It has no sprite until then.
    /// </summary>
    private readonly Image boxImage = new() { IsHitTarget = false };

    public static SceneNode Compose()
    {
        var box = new MidCityRewardBoxInstanceSetup();
        return new("Box", Place.Centre(0, 0))
        {
            new CanvasGroup { BlocksInput = false },
            CreateAnimator(),
            box,
            new SceneNode("Light", Place.Centre(2.1f * Size, 2.1f * Size)) { new Image { Picture = new SoftGlow(Color.Hex("#FFF3B0").WithAlpha(0.75f)), IsHitTarget = false } },
            new SceneNode("Chest", Place.Centre(Size, Size)) { box.boxImage },
        };
    }

    public void UpdateBoxVisual(BoxRewardType type) =>
        boxImage.Sprite = (type == BoxRewardType.Cue ? RewardBoxVisual.MidCityCue : RewardBoxVisual.MidCityRandom).Sprite;

    /// <summary>
    /// Finds the animator on its own node, where Compose puts it, so it works only for a box that
    /// was composed there.
    /// </summary>
    public void FadeOut() => GetComponent<Animator>()!.SetTrigger(FadeOutHash);

    /// <summary>
    /// The paths must match the nodes of Compose: "" is the box itself with its CanvasGroup,
    /// "Chest" the child with the image. The idle curves end at 7.2 with the values they start
    /// from, so the loop doesn't jump; in that time the chest bobs four times and shakes once,
    /// around 3. The fade ends at 0.34, within the 0.5 that MidCityRewardManager waits before it
    /// destroys the node.
    /// </summary>
    private static Animator CreateAnimator() => new()
    {
        {
            Idle, new(Idle, loops: true)
            {
                { "", Animated.GroupAlpha, AnimationCurve.Constant(1) },
                { "Chest", Animated.Y, AnimationCurve.Smooth((0, -6), (0.9f, 7), (1.8f, -6), (2.7f, 7), (3.6f, -6), (4.5f, 7), (5.4f, -6), (6.3f, 7), (7.2f, -6)) },
                { "Chest", Animated.Angle, AnimationCurve.Smooth((0, 0), (2.9f, 0), (3, 5), (3.12f, -5), (3.24f, 3), (3.36f, 0), (7.2f, 0)) },
            }
        },
        {
            FadeOutHash, new(FadeOutHash)
            {
                { "", Animated.GroupAlpha, AnimationCurve.Lines((0, 1), (0.16f, 1), (0.34f, 0)) },
                { "Chest", Animated.Y, AnimationCurve.Smooth((0, 0), (0.1f, -12), (0.34f, 70)) },
                { "Chest", Animated.Scale, AnimationCurve.Smooth((0, 1), (0.1f, 0.9f), (0.34f, 1.5f)) },
            }
        },
        new Transition(Idle, FadeOutHash) { When = FadeOutHash },
    };
}
