/*
 * Builds the glow at a pocket as one scene node: an animator, three light sprites and a node of
 * sparks. The animator's clips find the sprites by name, so "Shine", "Ring" and "Wave" must read
 * the same in Compose and in each clip. PlayEnterAnimation sets a trigger that starts one of two
 * entrances, and both lead on to the looping Glow.
 */
namespace Rackmoor;

/// <summary>The light at the pocket that counts: its rim glows, rings run into it, and it shines out on the cloth.</summary>
public sealed class TargetPocketHighlight : SceneComponent
{
    /// <summary>
    /// The time of the last key in an entrance; the ring's earlier keys are fractions of it.
    /// </summary>
    private const float Enter = 0.45f;
    /// <summary>
    /// The length of one round of Glow.
    /// </summary>
    private const float Beat = 1.6f;

    private readonly Animator animator = CreateAnimator();

    public static SceneNode Compose()
    {
        // The animator put into the node must be this highlight's own, since PlayEnterAnimation
        // sets its triggers on that one.
        var highlight = new TargetPocketHighlight();
        return new("Pocket highlight")
        {
            highlight,
            highlight.animator,
            CreateLight("Shine", new PocketShine(), 110),
            CreateLight("Ring", PocketRing.Rim, 30),
            CreateLight("Wave", PocketRing.Wave, 30),
            new SceneNode("Sparks") { new ParticleSystem { Effect = Sparks }, new ParticleRenderer { SortingOrder = TableOrder.PocketHighlight } },
        };
    }

    /// <param name="isCorner">Light leaves a corner in a narrower beam.</param>
    public void PlayEnterAnimation(bool isCorner) => animator.SetTrigger(isCorner ? "StartCorner" : "StartCenter");

    /// <summary>
    /// Each read builds a new effect. The size falls slowly at first and then faster: a life of 0.5
    /// leaves 0.75 of it, and a life of 1 leaves nothing.
    /// </summary>
    private static ParticleEffect Sparks => new()
    {
        Picture = new PocketSpark(),
        Glows = true,
        Burst = 14,
        Rate = 7,
        Loops = true,
        Area = new(7, 7),
        Life = new(0.6f, 1.2f),
        Speed = new(3, 11),
        Drag = 0.8f,
        Size = new(0.8f, 2),
        BirthColors = Gradient.Between(Color.Hex("#FFF6C8"), Color.Hex("#FFCB45")),
        SizeOverLife = life => 1 - life * life,
    };

    private static SceneNode CreateLight(string name, Picture picture, float size) =>
        new(name) { new SpriteRenderer { Picture = picture, Size = new(size), Material = new(Shader.Light), SortingOrder = TableOrder.PocketHighlight } };

    /// <summary>
    /// The entrances start from any state, so a highlight that already glows can enter again at its
    /// next pocket. The trigger names must match those in PlayEnterAnimation.
    /// </summary>
    private static Animator CreateAnimator() => new()
    {
        { "Dark", new("Dark") { { "Shine", Animated.Alpha, AnimationCurve.Constant(0) }, { "Ring", Animated.Alpha, AnimationCurve.Constant(0) }, { "Wave", Animated.Alpha, AnimationCurve.Constant(0) } } },
        { "EnterCorner", CreateEnter(0.8f) },
        { "EnterCenter", CreateEnter(1.15f) },
        { "Glow", CreateGlow() },
        new Transition(Transition.AnyState, "EnterCorner") { When = "StartCorner" },
        new Transition(Transition.AnyState, "EnterCenter") { When = "StartCenter" },
        new Transition("EnterCorner", "Glow"),
        new Transition("EnterCenter", "Glow"),
    };

    /// <summary>
    /// Only the shine's width differs: 0.8 of 110 is 88 for a corner, 1.15 of it is 126.5 for a
    /// centre pocket. Shine and ring end at alpha 1, where Glow takes them up without a jump. The
    /// wave is set to 0 because a Glow that was cut short may have left it visible.
    /// </summary>
    private static AnimationClip CreateEnter(float beamWidth) => new("Enter")
    {
        { "Shine", Animated.ScaleX, AnimationCurve.Constant(beamWidth) },
        { "Shine", Animated.ScaleY, AnimationCurve.Smooth((0, 0.3f), (Enter, 1)) },
        { "Shine", Animated.Alpha, AnimationCurve.Linear(0, 0, Enter, 1) },
        { "Ring", Animated.Scale, AnimationCurve.Smooth((0, 2.4f), (Enter * 0.7f, 0.92f), (Enter, 1)) },
        { "Ring", Animated.Alpha, AnimationCurve.Linear(0, 0, Enter * 0.6f, 1) },
        { "Wave", Animated.Alpha, AnimationCurve.Constant(0) },
    };

    /// <summary>
    /// Shine and ring end each round as they began it, so the loop has no seam. The wave shrinks
    /// from 1.9 to 1 by 1.2, and its alpha peaks at 0.56 and is back at 0 by 1.2; its leap back to
    /// 1.9 at 1.6 is therefore unseen.
    /// </summary>
    private static AnimationClip CreateGlow() => new("Glow", loops: true)
    {
        { "Shine", Animated.Alpha, AnimationCurve.Smooth((0, 1), (Beat / 2, 0.65f), (Beat, 1)) },
        { "Ring", Animated.Alpha, AnimationCurve.Smooth((0, 1), (Beat / 2, 0.8f), (Beat, 1)) },
        { "Wave", Animated.Scale, AnimationCurve.Smooth((0, 1.9f), (Beat * 0.75f, 1), (Beat, 1)) },
        { "Wave", Animated.Alpha, AnimationCurve.Lines((0, 0), (Beat * 0.35f, 0.7f), (Beat * 0.75f, 0), (Beat, 0)) },
    };
}
