/*
 * Plays a short animation of two rings at a ball, in the ball's colour and with a sound. Compose
 * builds the rings and an animator with two clips, and Show moves the node, tints the rings and
 * starts the clip. Both rings end at an alpha of 0, so nothing has to hide them afterwards.
 */
namespace Rackmoor;

/// <summary>Two rings that spread from a ball when a tap aims at it.</summary>
public sealed class BallTapHighlight : SceneComponent
{
    /// <summary>
    /// The clips find the rings by these names, so the nodes in Compose must bear the same ones.
    /// </summary>
    private const string First = "First ring";
    private const string Second = "Second ring";

    public required SpriteRenderer firstColorRing;
    public required SpriteRenderer secondColorRing;
    public required Animator animatorController;

    public static SceneNode Compose()
    {
        var (first, second) = (CreateRing(), CreateRing());
        // The second ring starts to grow at 0.12, when its alpha has reached 1, and then fades
        // until 0.55; halfway, at 0.335, its alpha is 0.5.
        var animator = new Animator
        {
            { "Hidden", new AnimationClip("Hidden") { { First, Animated.Alpha, AnimationCurve.Constant(0) }, { Second, Animated.Alpha, AnimationCurve.Constant(0) } } },
            {
                "Show", new AnimationClip("Show")
                {
                    { First, Animated.Scale, AnimationCurve.EaseInOut(0, 1, 0.4f, 2.2f) },
                    { First, Animated.Alpha, AnimationCurve.Linear(0, 1, 0.4f, 0) },
                    { Second, Animated.Scale, AnimationCurve.EaseInOut(0.12f, 1, 0.55f, 1.8f) },
                    { Second, Animated.Alpha, AnimationCurve.Lines((0, 0), (0.12f, 1), (0.55f, 0)) },
                }
            },
        };
        return new("")
        {
            new BallTapHighlight { firstColorRing = first, secondColorRing = second, animatorController = animator },
            animator,
            new SceneNode(First) { first },
            new SceneNode(Second) { second },
        };
    }

    public void Show(Ball ball)
    {
        // The place is read once, so the rings stay where the ball was at the tap.
        Transform.Position = new(ball.Position, 0);
        firstColorRing.Color = secondColorRing.Color = ball.BallColor;
        animatorController.Play("Show");
        AudioEvents.TapToAimBallAudioEvent.Trigger(1);
    }

    private static SpriteRenderer CreateRing() =>
        new() { Picture = new TapRing(), Size = new(2 * Table.StandardBallRadius), SortingOrder = TableOrder.Marks };
}
