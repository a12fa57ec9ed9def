/*
 * Builds the blueprint of a pocket reward: a root node with an animator and the given handler, and
 * below it the sprites Light, Token (which carries the icon) and Plus one. The handler steers it
 * by setting triggers on the animator, whose transitions from any state start the matching clip.
 * The clips address the child nodes by name, so a renamed node needs its clips renamed too. The
 * clips don't remove the node; PocketRewardsAnimationHandler does that after a fixed time, which
 * must not be shorter than the clip it has triggered.
 */
namespace Rackmoor;

/// <summary>What a reward looks like on its pocket: a token that bobs over the hole.</summary>
public static class PocketRewardVisual
{
    /// <summary>The event at which the reward lies on its pocket.</summary>
    internal const string Settled = "Settled";

    /// <summary>In table units.</summary>
    private const float Size = 17;

    /// <summary>
    /// Holds a value at 1: the token's scale in Idle, the light's alpha in Collected and Move.
    /// </summary>
    private static readonly AnimationCurve Still = AnimationCurve.Constant(1);

    /// <summary>The reward has arrived: it swells and vanishes in a flash.</summary>
    internal static AnimationClip ArriveItem => new("Pocket Reward Animation Arrive Item")
    {
        { "Token", Animated.Scale, AnimationCurve.Smooth((0, 1.1f), (0.12f, 1.5f), (0.4f, 0)) },
        { "Light", Animated.Scale, AnimationCurve.Smooth((0, 1), (0.4f, 2.4f)) },
        { "Light", Animated.Alpha, AnimationCurve.Linear(0, 1, 0.4f, 0) },
    };

    /// <param name="name">The reward's id.</param>
    /// <param name="icon">On the token.</param>
    /// <param name="createHandler">Plays what happens to the reward.</param>
    public static Blueprint CreateBlueprint(string name, Picture icon, Func<PocketRewardsAnimationHandler> createHandler) => new(name, () => new(name)
    {
        CreateAnimator(),
        createHandler(),
        CreateSprite("Light", new PocketSpark(), 2.4f * Size, TableOrder.PocketRewards, new(Shader.Light), Color.Hex("#FFC93C")),
        new SceneNode("Token")
        {
            new SpriteRenderer { Picture = new RewardToken(), Size = new(Size), SortingOrder = TableOrder.PocketRewards },
            CreateSprite("Icon", icon, 0.74f * Size, TableOrder.PocketRewards + 1),
        },
        CreateSprite("Plus one", new PopText("+1"), 14, TableOrder.PocketRewards + 2),
    });

    /// <summary>
    /// The sprite is square, and without a colour it is drawn with white. The icon, for example,
    /// measures 0.74 × 17 = 12.58 units, and the light 2.4 × 17 = 40.8, so that it shows around the
    /// token.
    /// </summary>
    private static SceneNode CreateSprite(string name, Picture picture, float size, int order, Material? material = null, Color? color = null) =>
        new(name) { new SpriteRenderer { Picture = picture, Size = new(size), Material = material, Color = color ?? Color.White, SortingOrder = order } };

    /// <summary>
    /// The trigger names are those the handlers set and differ from the state names:
    /// CollectSuccessIdle leads to Collected, CollectSuccess to Plus one. Only the step from Appear
    /// to Idle has no trigger. The curves of the two looping clips end on the value they began
    /// with, so that the token doesn't jump when they start again.
    /// </summary>
    private static Animator CreateAnimator() => new()
    {
        { "Appear", CreateAppear() },
        { "Idle", new("Idle", loops: true) { { "Token", Animated.Y, AnimationCurve.Smooth((0, 0), (0.7f, 1.6f), (1.4f, 0)) }, { "Token", Animated.Scale, Still }, { "Plus one", Animated.Alpha, AnimationCurve.Constant(0) } } },
        {
            "Collected", new("Collected", loops: true)
            {
                { "Token", Animated.Scale, AnimationCurve.Smooth((0, 1.15f), (0.25f, 1.35f), (0.5f, 1.15f)) },
                { "Token", Animated.Y, AnimationCurve.Constant(0) },
                { "Light", Animated.Alpha, Still },
                { "Plus one", Animated.Alpha, AnimationCurve.Constant(0) },
            }
        },
        { "Plus one", CreatePlusOne() },
        { "Hide", Pose("Hide", AnimationCurve.Smooth((0, 1.2f), (0.1f, 1.35f), (0.35f, 0)), AnimationCurve.Linear(0, 1, 0.35f, 0)) },
        { "Fail", CreateFail() },
        { "Move", Pose("Move", AnimationCurve.Smooth((0, 1.2f), (0.3f, 1.4f), (1, 1.1f)), Still) },
        { "Arrive", ArriveItem },
        new Transition("Appear", "Idle"),
        new Transition(Transition.AnyState, "Collected") { When = "CollectSuccessIdle" },
        new Transition(Transition.AnyState, "Plus one") { When = "CollectSuccess" },
        new Transition(Transition.AnyState, "Hide") { When = "Hide" },
        new Transition(Transition.AnyState, "Fail") { When = "CollectFail" },
        new Transition(Transition.AnyState, "Move") { When = "MoveToItem" },
        new Transition(Transition.AnyState, "Arrive") { When = "ArriveInItem" },
    };

    /// <summary>
    /// The token grows past its size, to 1.25, and rests at 1 after 0.4 seconds. Settled is raised
    /// at that same moment, and PocketRewardsAnimationHandler answers it with the idle sound. The
    /// light ends at 0.5, which is where Fail picks it up.
    /// </summary>
    private static AnimationClip CreateAppear()
    {
        var clip = Pose("Appear", AnimationCurve.Smooth((0, 0), (0.25f, 1.25f), (0.4f, 1)), AnimationCurve.Linear(0, 0, 0.4f, 0.5f));
        clip.Add(0.4f, Settled);
        return clip;
    }

    /// <summary>
    /// Shared by Appear, Hide and Move, which differ in the token's scale and the light. It keeps
    /// the Plus one text at alpha 0, because that node is there from the start and would otherwise
    /// show. Hide takes 0.35 seconds and so ends before the handler destroys the node after 0.6.
    /// </summary>
    private static AnimationClip Pose(string name, AnimationCurve size, AnimationCurve light) => new(name)
    {
        { "Token", Animated.Scale, size },
        { "Light", Animated.Alpha, light },
        { "Plus one", Animated.Alpha, AnimationCurve.Constant(0) },
    };

    /// <summary>
    /// The token is gone after 0.5 seconds and the light after 0.6, while the text rises 16 units
    /// and fades out between 0.9 and 1.2. The handler destroys the node after 3 seconds, well after
    /// that.
    /// </summary>
    private static AnimationClip CreatePlusOne() => new("Plus one")
    {
        { "Token", Animated.Scale, AnimationCurve.Smooth((0, 1.2f), (0.15f, 1.5f), (0.5f, 0)) },
        { "Light", Animated.Alpha, AnimationCurve.Linear(0, 1, 0.6f, 0) },
        { "Plus one", Animated.Y, AnimationCurve.EaseInOut(0.1f, 0, 1.2f, 16) },
        { "Plus one", Animated.Scale, AnimationCurve.Smooth((0.1f, 0.4f), (0.3f, 1.2f), (0.45f, 1)) },
        { "Plus one", Animated.Alpha, AnimationCurve.Lines((0, 0), (0.15f, 1), (0.9f, 1), (1.2f, 0)) },
    };

    /// <summary>It tips over and falls into the hole.</summary>
    private static AnimationClip CreateFail() => new("Fail")
    {
        { "Token", Animated.Angle, AnimationCurve.EaseInOut(0, 0, 0.5f, -50) },
        { "Token", Animated.Scale, AnimationCurve.Smooth((0, 1), (0.12f, 1.1f), (0.5f, 0)) },
        { "Light", Animated.Alpha, AnimationCurve.Linear(0, 0.5f, 0.2f, 0) },
        { "Plus one", Animated.Alpha, AnimationCurve.Constant(0) },
    };
}
