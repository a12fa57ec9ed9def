using System.Numerics;

namespace Rackmoor;

/// <summary>
/// A ball on the table. Where it is and how it moves lies in the arrays of the match's physics; before it joins a match it
/// has arrays of its own.
/// </summary>
public sealed class Ball : SceneComponent
{
    private BallMotion motion = new BallMotions(1)[0];

    public BallType type;
    public int number;

    public BallType Type => type;

    public int Number => number;

    public Vector2 Position
    {
        get => motion.Position;
        set => motion.Position = value;
    }

    public Vector2 Velocity
    {
        get => motion.Velocity;
        set => motion.Velocity = value;
    }

    /// <summary>Radians each second about the table's axes. X and Y roll the ball, Z is side spin.</summary>
    public Vector3 Spin
    {
        get => motion.Spin;
        set => motion.Spin = value;
    }

    /// <summary>The pocket that caught the ball.</summary>
    public Pocket? PocketOwner
    {
        get => motion.PocketOwner;
        set => motion.PocketOwner = value;
    }

    /// <summary>The ball's number in the table's list.</summary>
    internal int Index => motion.Index;

    public float Radius => BallMotions.Radius;

    public BallState? State { get; private set; }

    public BallState? BallStateInPlay { get; private set; }

    public BallState? BallStateInPocket { get; private set; }

    public void Initialize(BallState inPlay, BallState inPocket)
    {
        (BallStateInPlay, BallStateInPocket) = (inPlay, inPocket);
        SetState(inPlay);
    }

    public void SetState(BallState? state)
    {
        if (state is null)
        {
            return;
        }

        State = state;
        motion.Phase = IsInPlay() ? BallPhase.InPlay : IsInPocket() ? BallPhase.InPocket : BallPhase.Off;
        Node.IsActive = state.onTable;
        Transform.LocalPosition = Transform.LocalPosition with { Z = state.localZ };
    }

    public bool IsInPlay() => State is not null && State == BallStateInPlay;

    public bool IsInPocket() => State is not null && State == BallStateInPocket;

    public void Stop() => motion.Stop();

    public void SpotAt(Vector2 position)
    {
        Stop();
        SetState(BallStateInPlay);
        Position = position;
    }

    /// <summary>From now on the ball's place and motion are these; they take over what they were.</summary>
    internal void Join(BallMotion place)
    {
        place.CopyFrom(motion);
        motion = place;
    }
}
