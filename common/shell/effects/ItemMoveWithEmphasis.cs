/*
 * Flies one item from a start over a middle place to an end, as a state machine that OnUpdate
 * drives. OnWake chooses the scattered places and begins the delay; after that each frame moves
 * the item or takes it to its next state. ParentAnimation supplies places, curves and speed, and
 * must be set with Delay before the item wakes. OnArrival is raised last, after endAnimation if
 * there is one.
 */
using System.Numerics;

namespace Rackmoor;

/// <summary>One of the items that fly. It also needs an image.</summary>
public class ItemMoveWithEmphasis : SceneComponent
{
    /// <summary>Plays when the item has arrived, and only then it counts as there.</summary>
    public Animatable? endAnimation;

    private Graphic image = null!;
    private States state;
    /// <summary>
    /// When the current state was due to begin, which may be earlier than the frame that entered
    /// it.
    /// </summary>
    private double stateStartTime;
    private float stateDuration;
    private Vector3 randomStartPosition;
    private Vector3 randomMidPosition;

    public event Action? OnDeparture;

    public event Action? OnArrival;

    public enum States
    {
        WaitingDelay,
        FirstMovement,
        SecondMovement,
        Finishing,
        Finished,
    }

    public ItemsMoveWithEmphasisAnimation ParentAnimation { get; set; } = null!;

    public float Delay { get; set; }

    protected virtual void StartedFirstMove()
    {
    }

    protected virtual void StartedSecondMove()
    {
    }

    protected virtual void FinishedMove()
    {
    }

    protected override void OnWake()
    {
        image = GetComponent<Graphic>()!;
        var start = ParentAnimation.PlaceOf(ParentAnimation.startPosition!);
        Transform.LocalPosition = start;
        randomStartPosition = start + Scatter(ParentAnimation.startPositionRandomRadius);
        // Measured from the exact start, not the scattered one, so the two scatters do not add up.
        randomMidPosition = start + ParentAnimation.MidPositionOffsetRelativeToStartPosition + Scatter(ParentAnimation.midPositionRandomRadius);
        stateStartTime = Application.Time.Now;
        stateDuration = Delay;
        // Unseen while it waits; the opacity curve takes over with the first movement.
        image.SetAlpha(0);
    }

    protected override void OnUpdate()
    {
        var way = ParentAnimation;
        // The guards of the two movement states do the moving themselves: each call places the
        // item, and true means that the state may change.
        switch (state)
        {
            case States.WaitingDelay when Application.Time.Now - stateStartTime >= stateDuration:
                StartedFirstMove();
                // stateDuration still holds the delay here. If a wait of 0.2 seconds began at 10
                // and is noticed at 10.05 past its end, the movement still counts from 10.2.
                Enter(States.FirstMovement, stateDuration, way.firstPartMovementCurve);
                OnDeparture?.Invoke();
                break;
            case States.FirstMovement when UpdatePositionAndOpacity(way.firstPartMovementCurve, way.firstPartOpacityCurve, randomStartPosition, randomMidPosition):
                StartedSecondMove();
                // Curve time runs faster by the multiplier, so real time is divided by it: a curve
                // of 0.4 at speed 2 took 0.2 seconds.
                Enter(States.SecondMovement, stateDuration / way.animationSpeedMultiplier, way.secondPartMovementCurve);
                break;
            // The end is looked up each frame, so the item still meets a target that moves.
            case States.SecondMovement when UpdatePositionAndOpacity(way.secondPartMovementCurve, way.secondPartOpacityCurve, randomMidPosition, way.PlaceOf(way.endPosition!)):
                state = States.Finishing;
                FinishedMove();
                break;
            case States.Finishing:
                // Set before Finish, so that a later update cannot announce the arrival again.
                state = States.Finished;
                Finish();
                break;
        }
    }

    /// <summary>One step of the way. True when the item has reached the end.</summary>
    private bool UpdatePositionAndOpacity(AnimationCurve movementCurve, AnimationCurve opacityCurve, Vector3 start, Vector3 end)
    {
        var time = (float)(Application.Time.Now - stateStartTime) * ParentAnimation.animationSpeedMultiplier;
        Transform.LocalPosition = Vector3.Lerp(start, end, Math.Clamp(movementCurve.Evaluate(time), 0, 1));
        // Movement is read at curve seconds, opacity at the share of the part that is over. A part
        // without length would divide by zero, so it uses share 0.
        image.SetAlpha(opacityCurve.Evaluate(stateDuration > 0 ? Math.Clamp(time / stateDuration, 0, 1) : 0));
        return time >= stateDuration;
    }

    /// <summary>The next part begins when the last one was over, not when a frame noticed it.</summary>
    private void Enter(States next, float passed, AnimationCurve movementCurve)
    {
        state = next;
        stateStartTime += passed;
        stateDuration = movementCurve.LastTime;
    }

    private void Finish()
    {
        if (endAnimation.Exists())
        {
            endAnimation.OnAnimationComplete += DispatchOnArrival;
            endAnimation.Animate();
        }
        else
        {
            DispatchOnArrival();
        }
    }

    private void DispatchOnArrival() => OnArrival?.Invoke();

    private static Vector3 Scatter(Vector2 radius)
    {
        var (sin, cos) = MathF.SinCos(Application.Random.NextSingle() * MathF.Tau);
        // The root spreads items evenly over the ellipse; without it they would crowd in the
        // middle. A draw of 0.25 lands at half the radius.
        var distance = MathF.Sqrt(Application.Random.NextSingle());
        return new(cos * distance * radius.X, sin * distance * radius.Y, 0);
    }
}
