namespace Rackmoor;

/// <summary>The signs around a cue ball that can be moved: arrows to all sides, and a hand that beckons.</summary>
public static class HandSigns
{
    public const string Hidden = "Hidden";

    /// <summary>The ball waits to be grabbed.</summary>
    public const string Free = "Free";
    public const string Held = "Held";

    private const string Arrows = "Arrows";
    private const string Hand = "Hand";
    private const float Radius = BallMotions.Radius;
    private const float Beat = 1.2f;

    public static SceneNode Compose(Camera camera)
    {
        var animator = CreateAnimator();
        // Whoever presses an arrow or the hand means the ball.
        var grip = new CircleCollider { Radius = 3.9f * Radius };
        var signs = new SceneNode("Ball in hand")
        {
            new MoveCueBallSystem { mainCamera = camera, spritesAnimator = animator, grip = grip },
            new RegisterMoveCueBallSystemVariable { componentVariable = ControlVariables.Instance.moveCueBallSystem },
            grip,
            animator,
            new SceneNode(Arrows) { new SpriteRenderer { Picture = new MoveArrows(), Size = new(6.4f * Radius), SortingOrder = TableOrder.Hand } },
            new SceneNode(Hand, new() { LocalPosition = new(2.1f * Radius, -2.3f * Radius, 0) })
            {
                new SpriteRenderer { Picture = Glyphs.Hand, Size = new(3.2f * Radius), SortingOrder = TableOrder.Hand },
            },
        };
        signs.Layer = TableLayers.Hand;
        return signs;
    }

    private static Animator CreateAnimator() => new()
    {
        { Hidden, new(Hidden) { { Arrows, Animated.Alpha, AnimationCurve.Constant(0) }, { Hand, Animated.Alpha, AnimationCurve.Constant(0) } } },
        {
            Free, new(Free, loops: true)
            {
                { Arrows, Animated.Alpha, AnimationCurve.Constant(1) },
                { Arrows, Animated.Scale, AnimationCurve.Smooth((0, 1), (Beat / 2, 1.14f), (Beat, 1)) },
                { Hand, Animated.Alpha, AnimationCurve.Constant(1) },
                { Hand, Animated.Scale, AnimationCurve.Smooth((0, 1), (Beat / 2, 0.88f), (Beat, 1)) },
            }
        },
        {
            Held, new(Held)
            {
                { Arrows, Animated.Alpha, AnimationCurve.Constant(0.8f) },
                { Arrows, Animated.Scale, AnimationCurve.Smooth((0, 1), (0.12f, 1.25f)) },
                { Hand, Animated.Alpha, AnimationCurve.Constant(0) },
            }
        },
    };
}
