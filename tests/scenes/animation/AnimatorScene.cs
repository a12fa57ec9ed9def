/*
 * Builds a chest whose animator goes from Waiting through Opening to Open and back, and lists
 * steps that open, close and skip it. Two triggers drive it, from the buttons and from the steps
 * alike. The events that Opening raises are handled by adding their names to one list, which the
 * steps wait for and check. That list is not emptied, so the steps must run once and in their
 * order.
 */
namespace Rackmoor.Scenes;

/// <summary>A chest with states: it waits, opens when it is told to, shows its prize, and closes.</summary>
public sealed class AnimatorScene : TestScene
{
    /// <summary>
    /// Names of the events in the order they came; both openings together leave four.
    /// </summary>
    private readonly List<string> told = [];

    protected override void Build()
    {
        var label = new Label { Style = TextStyles.Headline };
        var animator = CreateAnimator();
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Purple } });
        // The prize starts white but with the alpha of Color.Clear, so the Alpha curve of Opening
        // is enough to bring it in.
        Add(new SceneNode("Chest", Place.Centre(400, 500, 0, 60))
        {
            animator,
            new SceneNode("Prize", Place.Centre(180, 180)) { new Image { Picture = Icons.Crown, Color = Color.Clear with { R = 1, G = 1, B = 1 } } },
            new SceneNode("Box", Place.Centre(300, 300, 0, -60)) { new Image { Picture = Chest.Blue } },
        });
        Add(new SceneNode("Told", Place.Centre(700, 80, 0, 370)) { label });
        Add(GameButton.Create("OPEN", ButtonColor.Green, () => animator.SetTrigger("Open"), Place.Centre(220, 92, -250, -340)));
        Add(GameButton.Create("CLOSE", ButtonColor.Red, () => animator.SetTrigger("Close"), Place.Centre(220, 92, 0, -340)));
        Add(GameButton.Create("SKIP", ButtonColor.Blue, () => animator.Speed = 999, Place.Centre(220, 92, 250, -340)));
        foreach (var name in new[] { "OnLidOpens", "OnPrizeShown" })
        {
            animator.On(name, () =>
            {
                told.Add(name);
                label.Text = name;
                // The last event ends a skip: without this the looping Open state would go on at
                // 999. The first event leaves the speed alone, so that a skip also gets past the
                // second.
                animator.Speed = name == "OnPrizeShown" ? 1 : animator.Speed;
            });
        }

        Do("open it", () => animator.SetTrigger("Open"));
        Until("the prize has been shown", () => told.Contains("OnPrizeShown"));
        Check("its events came in their order", () => told.SequenceEqual(["OnLidOpens", "OnPrizeShown"]));
        Do("close it", () => animator.SetTrigger("Close"));
        // The trigger "Open" only leads out of Waiting, so the next opening has to wait for this
        // state.
        Until("it waits again", () => animator.IsInState("Waiting"));
        Do("open it and skip", () =>
        {
            animator.SetTrigger("Open");
            animator.Speed = 999;
        });
        // Four, because the two names from the first opening are still in the list. A speed of 1
        // shows that the handler of the last event ran during the skip.
        Check("the events came all the same", () => told.Count == 4 && animator.IsInState("Open") && animator.Speed == 1);
    }

    /// <summary>
    /// The strings tie this to Build: "Box" and "Prize" are nodes under the chest, the event names
    /// are those given to On, and each When is a trigger. Opening has no When on its way out, so it
    /// goes on to Open without one. It leaves the prize at a height of 180, where the loop of Open
    /// starts and ends, so the prize doesn't jump.
    /// </summary>
    private static Animator CreateAnimator() => new()
    {
        {
            "Waiting",
            new("Waiting", loops: true) { { "Box", Animated.Angle, AnimationCurve.Smooth((0, 0), (0.9f, 0), (1, 5), (1.1f, -5), (1.2f, 5), (1.3f, 0)) } }
        },
        {
            "Opening",
            new("Opening")
            {
                { "Box", Animated.ScaleY, AnimationCurve.Smooth((0, 1), (0.25f, 0.7f), (0.45f, 1.15f), (0.6f, 1)) },
                { "Prize", Animated.Alpha, AnimationCurve.Lines((0.25f, 0), (0.4f, 1)) },
                { "Prize", Animated.Y, AnimationCurve.Smooth((0.25f, 0), (0.7f, 210), (0.9f, 180)) },
                { "Prize", Animated.Scale, AnimationCurve.Smooth((0.25f, 0.3f), (0.7f, 1.2f), (0.9f, 1)) },
                { 0.25f, "OnLidOpens" },
                { 0.9f, "OnPrizeShown" },
            }
        },
        {
            "Open",
            new("Open", loops: true)
            {
                { "Prize", Animated.Alpha, AnimationCurve.Constant(1) },
                { "Prize", Animated.Y, AnimationCurve.Smooth((0, 180), (1, 195), (2, 180)) },
            }
        },
        new Transition("Waiting", "Opening") { When = "Open" },
        new Transition("Opening", "Open"),
        new Transition("Open", "Waiting") { When = "Close", Blend = 0.3f },
    };
}
