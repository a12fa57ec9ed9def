/*
 * Builds the node that shows an order: four balls, a timeline with one step, and the two
 * components that drive them. PotSequenceHUD reports each potted ball to the animations manager,
 * which plays the step. When it stops, the manager advances by one ball, gives every node its next
 * face and puts the three visible ones back in their resting poses.
 */
namespace Rackmoor;

/// <summary>
/// How the display of an order is composed: the ball to pot is large and at the left, the two after it wait. When it falls,
/// it leaves, and the others slide along.
/// </summary>
public static class PotSequence
{
    private const float BallSize = 66;
    private const float StepTime = 0.45f;

    private static readonly Spot Gone = new(-66, 30, 0, 1);
    /// <summary>
    /// Scale applies to BallSize: the first ball is 66 wide and reaches from -91 to -25, while the
    /// second, at 0.72, is about 47.5 wide and reaches from about -10 to 38.
    /// </summary>
    private static readonly Spot First = new(-58, 0, 1, 1);
    private static readonly Spot Second = new(14, 0, 0.72f, 1);
    private static readonly Spot Third = new(68, 0, 0.72f, 1);
    /// <summary>
    /// Scale 0 hides the ball at first, and alpha 1 lifts the zero opacity that the manager sets
    /// between steps, so it grows into view.
    /// </summary>
    private static readonly Spot ToEnter = new(96, 0, 0, 1);

    public static SceneNode Create(IReadOnlyArrayVariable<Ball> pottedTargets, IReadOnlyArrayVariable<Ball> sequence)
    {
        var (first, second, third, entering) = (CreateBall("First"), CreateBall("Second"), CreateBall("Third"), CreateBall("Entering"));
        var player = new TrackPlayer { Asset = new("Pot") { new AnimationTrack("Balls") { { "Step", 0, CreateStep() } } } };
        var node = new SceneNode(nameof(PotSequenceHUD), Place.Fill())
        {
            player,
            new PotSequenceHUDAnimationsManager
            {
                hudBallOnFirstPosition = first.GetComponent<HUDBall>()!,
                hudBallOnSecondPosition = second.GetComponent<HUDBall>()!,
                hudBallOnThirdPosition = third.GetComponent<HUDBall>()!,
                hudBallToEnter = entering.GetComponent<HUDBall>()!,
            },
            new PotSequenceHUD { pottedTargets = pottedTargets, currentBallSequence = sequence },
            entering,
            third,
            second,
            first,
        };
        // The step's paths are the names of the balls under this node, so renaming a ball means
        // renaming its path too.
        player.BindTrack("Balls", node);
        return node;
    }

    private static SceneNode CreateBall(string name)
    {
        var ball = HUDBall.Create(name, Place.Centre(BallSize, BallSize));
        // The entering ball gets no Animator, as the manager never asks it for a resting pose.
        if (name != "Entering")
        {
            ball.Add(new Animator
            {
                { PotSequenceHUDAnimationsManager.StaticOnFirstPosition, CreatePose(First) },
                { PotSequenceHUDAnimationsManager.StaticOnSecondPosition, CreatePose(Second) },
                { PotSequenceHUDAnimationsManager.StaticOnThirdPosition, CreatePose(Third) },
            });
        }

        return ball;
    }

    private static AnimationClip CreatePose(Spot spot)
    {
        var clip = new AnimationClip("Pose");
        Move(clip, "", spot, spot);
        return clip;
    }

    private static AnimationClip CreateStep()
    {
        var clip = new AnimationClip("Step");
        // Each ball ends exactly where the one before it rests. When faces and poses are then
        // reset together, the picture stays the same.
        Move(clip, "First", First, Gone);
        Move(clip, "Second", Second, First);
        Move(clip, "Third", Third, Second);
        Move(clip, "Entering", ToEnter, Third);
        return clip;
    }

    private static void Move(AnimationClip clip, string path, Spot from, Spot to)
    {
        // Equal spots make a resting pose with constant curves. Different ones make a slide: from
        // Second to First, X eases from 14 to -58 and scale from 0.72 to 1 in 0.45 seconds.
        var time = from == to ? 0 : StepTime;
        clip.Add(path, Animated.X, Way(from.X, to.X));
        clip.Add(path, Animated.Y, Way(from.Y, to.Y));
        clip.Add(path, Animated.Scale, Way(from.Scale, to.Scale));
        clip.Add(path, Animated.GroupAlpha, Way(from.Alpha, to.Alpha));

        AnimationCurve Way(float start, float end) => time == 0 ? AnimationCurve.Constant(start) : AnimationCurve.EaseInOut(0, start, time, end);
    }

    private readonly record struct Spot(float X, float Y, float Scale, float Alpha);
}
