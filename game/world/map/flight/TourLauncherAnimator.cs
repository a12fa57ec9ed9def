/*
 * Moves one aeroplane by curves. The clips from CreateAnimator write Away, lift, lean and the
 * throttle, and after each update Place turns these numbers into the position, scale and angle of
 * the plane and its shadow. PlayLaunchTour leads by a transition into Flying, Fly starts in the
 * air, and PlayReenter brings the plane home and into Parked. Callbacks given to the Play methods
 * wait in fields until an event in the clip takes them. The view gets this plane as Followed at a
 * launch or in Fly, and is let go in OnLanded.
 */
namespace Rackmoor;

/// <summary>Lets an aeroplane take off, fly out over the clouds, and come in to land.</summary>
public sealed class TourLauncherAnimator : SceneComponent
{
    public const string Sign = "Sign";

    /// <summary>
    /// Each of these is the key of a clip, the clip's own name, and what Play and the transitions
    /// ask for.
    /// </summary>
    private const string Parked = "Parked";
    private const string Waiting = "Waiting";
    private const string LaunchNextTour = "Launch Next Tour";
    private const string Flying = "Flying";
    private const string Reenter = "Reenter";

    /// <summary>Past the map's end.</summary>
    private const float FlightLength = 900;

    /// <summary>In the air it is closer to the player.</summary>
    private const float LargestScale = 2.2f;

    /// <summary>
    /// These four are static and shared by the clips of all aeroplanes, so each accessor takes the
    /// instance it works on. Writing through the first three moves nothing yet: that is left to
    /// Place.
    /// </summary>
    private static readonly Animated AwayOf = Animated.Of<TourLauncherAnimator>("Away", a => a.Away, (a, value) => a.Away = value);
    private static readonly Animated LiftOf = Animated.Of<TourLauncherAnimator>("Lift", a => a.lift, (a, value) => a.lift = value);
    private static readonly Animated LeanOf = Animated.Of<TourLauncherAnimator>("Lean", a => a.lean, (a, value) => a.lean = value);
    private static readonly Animated ThrottleOf = Animated.Of<TourLauncherAnimator>("Throttle", a => a.plane.Throttle, (a, value) => a.plane.Throttle = value);

    public required Aeroplane plane;
    public required FlightView view;

    /// <summary>1 at a tour's end, -1 at its start.</summary>
    public required int direction;

    public AudioEvent unlockEvent = AudioEvents.UnlockNewLevel;

    /// <summary>
    /// Null when nobody waits. A new launch or return replaces an action that has not run yet.
    /// </summary>
    private Action? onLaunchTourAnimationMidPoint;
    private Action? onReenterAnimationFinished;
    /// <summary>
    /// Written by the curves and read in Place; lift comes on top of the height that Share gives.
    /// </summary>
    private float lift;
    private float lean;

    public Animator Animator => GetComponent<Animator>()!;

    /// <summary>0 on its place, 1 over the clouds.</summary>
    public float Away { get; private set; }

    /// <summary>How far the view goes along.</summary>
    public float Share => Away * Away * (3 - 2 * Away);

    /// <summary>The place of the map over which it flies.</summary>
    public float Ground => Node.Rect.AnchoredPosition.X + direction * FlightLength * Away;

    /// <summary>
    /// Clips that follow each other must meet: the launch ends at lean 8, lift 0, Away 1 and sign
    /// scale 0, which are the first values of Flying and Reenter, and Reenter ends at the lift,
    /// Away and sign scale with which Parked begins. Change one end alone and the plane jumps.
    /// </summary>
    public static Animator CreateAnimator() => new()
    {
        {
            Parked, new(Parked, 2.6f, loops: true)
            {
                { LiftOf, AnimationCurve.Smooth((0, 0), (1.3f, 7), (2.6f, 0)) },
                { AwayOf, AnimationCurve.Constant(0) },
                { Sign, Animated.Scale, AnimationCurve.Constant(1) },
            }
        },
        {
            Waiting, new(Waiting, 0.24f, loops: true)
            {
                { ThrottleOf, AnimationCurve.Constant(1) },
                { LiftOf, AnimationCurve.Smooth((0, 2), (0.06f, 4), (0.12f, 2), (0.18f, 0), (0.24f, 2)) },
            }
        },
        {
            LaunchNextTour, new(LaunchNextTour)
            {
                { ThrottleOf, AnimationCurve.Smooth((0, 0.3f), (0.3f, 1)) },
                { LeanOf, AnimationCurve.Smooth((0, 0), (0.25f, -5), (0.7f, 15), (1.9f, 8)) },
                { LiftOf, AnimationCurve.Smooth((0, 0), (0.25f, -8), (0.8f, 40), (1.9f, 0)) },
                { AwayOf, AnimationCurve.Smooth((0, 0), (0.25f, 0), (0.8f, 0.22f), (1.9f, 1)) },
                { Sign, Animated.Scale, AnimationCurve.Smooth((0, 1), (0.1f, 1.08f), (0.35f, 0)) },
                { 0.8f, nameof(OnLaunchTourAnimationMidPoint) },
            }
        },
        {
            Flying, new(Flying, 2.4f, loops: true)
            {
                { ThrottleOf, AnimationCurve.Constant(1) },
                { LeanOf, AnimationCurve.Smooth((0, 8), (1.2f, 5), (2.4f, 8)) },
                { LiftOf, AnimationCurve.Smooth((0, 0), (0.6f, 9), (1.2f, 0), (1.8f, -9), (2.4f, 0)) },
                { AwayOf, AnimationCurve.Constant(1) },
                { Sign, Animated.Scale, AnimationCurve.Constant(0) },
            }
        },
        {
            Reenter, new(Reenter)
            {
                { ThrottleOf, AnimationCurve.Smooth((0, 1), (1.6f, 1), (2.1f, 0)) },
                { LeanOf, AnimationCurve.Smooth((0, 8), (0.9f, -7), (1.5f, 5), (1.75f, 0)) },
                { LiftOf, AnimationCurve.Smooth((0, 0), (0.9f, 30), (1.6f, 0), (1.7f, -9), (1.9f, 3), (2.1f, 0)) },
                { AwayOf, AnimationCurve.Smooth((0, 1), (0.35f, 0.95f), (1.6f, 0)) },
                { Sign, Animated.Scale, AnimationCurve.Smooth((0, 0), (1.75f, 0), (1.95f, 1.1f), (2.1f, 1)) },
                { 1.7f, nameof(OnLanded) },
                { 2, nameof(OnReenterFinished) },
            }
        },
        new Transition(LaunchNextTour, Flying),
        new Transition(Reenter, Parked),
    };

    /// <param name="onMidPoint">Runs halfway: now the clouds may close.</param>
    public void PlayLaunchTour(Action onMidPoint)
    {
        // Stored before the clip starts, whose event at 0.8 s takes it. Away is 0.22 by then: the
        // plane is 198 units out, and Share is only about 0.12.
        onLaunchTourAnimationMidPoint = onMidPoint;
        view.Followed = this;
        plane.HasPassenger = true;
        Animator.Play(LaunchNextTour);
        AudioEvents.Propeller.Trigger();
    }

    /// <summary>It comes from the other tour, and is already in the air.</summary>
    public void Fly()
    {
        view.Followed = this;
        plane.Seat();
        // It heads for its own place, against the direction in which it would leave.
        plane.Face(-direction);
        Animator.Play(Flying);
        // It must never be seen on its place before the first frame of that.
        Away = 1;
        // The same value that Flying holds, set by hand for the same reason as Away.
        Node.FindChild(Sign)!.Rect.LocalScale = new(0);
        // Uses the Away just set: the plane stands 900 units out at 2.2 times its size.
        Place();
    }

    /// <summary>It turns back to its own place, and lands there.</summary>
    public void PlayReenter(Action onReenterFinished)
    {
        onReenterAnimationFinished = onReenterFinished;
        // After a launch it still faces the way it left.
        plane.TurnTo(-direction);
        Animator.Play(Reenter);
    }

    /// <summary>Its engine runs while the pin waits over it.</summary>
    public void Wait(bool isPinWaiting) => Animator.Play(isPinWaiting ? Waiting : Parked);

    public void PlayUnlockSound() => unlockEvent.Trigger(1);

    /// <summary>
    /// Runs the waiting action at most once; a further call finds null and does nothing.
    /// </summary>
    public void OnLaunchTourAnimationMidPoint() => Take(ref onLaunchTourAnimationMidPoint)?.Invoke();

    public void OnReenterFinished() => Take(ref onReenterAnimationFinished)?.Invoke();

    protected override void OnWake()
    {
        Animator.KeepsStateWhileInactive = true;
        // The clips know their events only by name, so these names must be the ones used in
        // CreateAnimator. The methods are bound here because the clips are built without an
        // instance.
        Animator.On(nameof(OnLaunchTourAnimationMidPoint), OnLaunchTourAnimationMidPoint);
        Animator.On(nameof(OnReenterFinished), OnReenterFinished);
        Animator.On(nameof(OnLanded), OnLanded);
    }

    /// <summary>After the view has moved.</summary>
    protected override void OnLateUpdate() => Place();

    private void Place()
    {
        // The plane and shadow are children of this node, so everything below is reckoned from its
        // place.
        var home = Node.Rect.AnchoredPosition;
        // 0 on the ground; at Share 1 it brings the plane to the middle of the view's area,
        // wherever its home lies.
        var height = float.Lerp(home.Y, view.Area.Centre.Y, Share) - home.Y;
        var scale = 1 + (LargestScale - 1) * Share;
        // On its place Share is 0, so the speed stays 0 even while Waiting holds the throttle at
        // 1.
        plane.Speed = Share * plane.Throttle;
        plane.Transform.LocalScale = new(scale);
        // A negative Facing mirrors the lean, so the same curves serve both directions.
        plane.Transform.LocalAngle = lean * plane.Facing;
        // The lift grows with the plane: 9 units become 19.8 at scale 2.2.
        plane.Node.Rect.AnchoredPosition = new(Ground - home.X, height + lift * scale);
        var shadow = Node.FindChild("Shadow")!.Rect;
        // Lift is left out, so the shadow doesn't bob along. It lies 74 below the plane's height
        // at Share 0 and 344 below at Share 1, which makes the plane look high.
        shadow.AnchoredPosition = new(Ground - home.X + 90 * Share, height - 74 - 270 * Share);
        shadow.LocalScale = new(1 + 1.4f * Share);
    }

    /// <summary>
    /// Comes at 1.7 s, when Away has been 0 since 1.6 s: the view lets go only once there is no way
    /// left to go along.
    /// </summary>
    private void OnLanded()
    {
        AudioEvents.Touchdown.Trigger();
        view.Followed = null;
        plane.TurnTo(direction);
        plane.HasPassenger = false;
    }

    private static Action? Take(ref Action? pending)
    {
        var action = pending;
        // Cleared before the caller runs the action, so an action that starts another flight can
        // store a new one without losing it.
        pending = null;
        return action;
    }
}
