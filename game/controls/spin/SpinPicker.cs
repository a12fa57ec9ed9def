namespace Rackmoor;

/// <summary>How the spin picker is composed: a small ball at the edge, and the large one that it opens.</summary>
public static class SpinPicker
{
    /// <summary>As far off its middle, as a share of the ball, the cue can still meet it without slipping.</summary>
    public const float Reach = 0.72f;

    private const float SmallSize = 80;
    private const float LargeSize = 280;

    public static SceneNode Create()
    {
        var button = new Button();
        var ball = new SceneNode("Ball", Place.Centre(SmallSize, SmallSize)) { button, new Image { Picture = new SpinBall() }, CreateMark(SmallSize, 16) };
        ball.Rect.AnchorMin = ball.Rect.AnchorMax = new(0, 0.5f);
        ball.Rect.AnchoredPosition = new(84, 200);

        // No wider than the free space beside the table: it must hide no pocket.
        var invitation = SpinInvitation.Create(new() { AnchorMin = new(0, 0.5f), AnchorMax = new(0, 0.5f), Pivot = new(0.5f, 0), SizeDelta = new(156, 84), AnchoredPosition = new(84, 244) });
        return new("Spin", Place.Fill()) { new UIMark(UITag.SpinBall), ball, invitation, CreatePicker(button) };
    }

    private static SceneNode CreatePicker(Button button)
    {
        const string Ball = "Ball";
        var furthest = new SceneNode("Full spin", Place.Centre(0, 0, LargeSize / 2 * Reach));
        var discard = new SceneNode("Nearest miss", Place.Centre(0, 0, LargeSize / 2 * 1.1f));
        var ball = new SceneNode(Ball, Place.Centre(LargeSize, LargeSize)) { new Image { Picture = new SpinBall(HasRings: true) }, furthest, discard, CreateMark(LargeSize, 44), SpinTip.Create(Place.At(0.5f, 1, 290, 72, 0, 90)) };
        ball.Rect.AnchorMin = ball.Rect.AnchorMax = new(0, 0.5f);
        ball.Rect.AnchoredPosition = new(160, 180);
        var animator = new Animator
        {
            { "Hidden", new AnimationClip("Hidden") { { Animated.GroupAlpha, AnimationCurve.Constant(0) } } },
            {
                "Show", new AnimationClip("Show")
                {
                    { Animated.GroupAlpha, AnimationCurve.Linear(0, 0, 0.12f, 1) },
                    { Ball, Animated.Scale, AnimationCurve.Smooth((0, 0.3f), (0.16f, 1.06f), (0.24f, 1)) },
                }
            },
            { "Hide", new AnimationClip("Hide") { { Animated.GroupAlpha, AnimationCurve.Linear(0.1f, 1, 0.25f, 0) } } },
        };
        return new("Picker", Place.Fill())
        {
            // Open, it lies over the boosters.
            new Canvas { OverrideSorting = true, SortingOrder = 1 },
            new CueSpinFrame { button = button, animator = animator, center = ball.Rect, furthestRedCirclePosition = furthest.Rect, nearestPointerDiscardPosition = discard.Rect },
            new CanvasGroup { Alpha = 0, BlocksInput = false },
            animator,
            new NonDrawingGraphic(),
            ball,
        };
    }

    private static SceneNode CreateMark(float ballSize, float size) =>
        new("Mark", Place.Centre(size, size)) { new Image { Picture = new SpinMark(), IsHitTarget = false }, new SpinMarkPlace(ballSize / 2 * Reach) };
}
