using System.Numerics;

namespace Rackmoor;

/// <summary>
/// A ball on the table. Where it is and how it moves lies in the arrays of the match's physics; before it joins a match it
/// has arrays of its own.
/// </summary>
public sealed partial class Ball : SceneComponent
{
    private BallMotion motion = new BallMotions(1)[0];

    public BallIdentifierIndirectReference? ballIndirectReference;

    public BallIdentifierIndirectReference? BallIndirectReference
    {
        get => ballIndirectReference;
        set => ballIndirectReference = value;
    }

    public BallType Type { get; private set; }

    public int Number { get; private set; }

    public Color BallColor { get; private set; }

    /// <summary>Where the level put it, or the rack. Rules send a ball back here.</summary>
    public Vector3 InitialPosition { get; set; }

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
    public int Index => motion.Index;

    public float Radius => BallMotions.Radius;

    public BallSpawner? BallSpawner { get; private set; }

    public BallState? State { get; private set; }

    public BallState? BallStateInPlay { get; private set; }

    public BallState? BallStateInPocket { get; private set; }

    public void Initialize(BallState inPlay, BallState inPocket)
    {
        (BallStateInPlay, BallStateInPocket) = (inPlay, inPocket);
        SetState(inPlay);
        UpdateVisualBall();
        ResetBallHighlight();
    }

    public void UpdateBallInfo()
    {
        if (ballIndirectReference?.Ref is null)
        {
            ballIndirectReference = GameplayService.Instance.VirtualBallReference;
        }

        var identifier = ballIndirectReference.Ref!;
        (Type, Number, BallColor) = (identifier.Type, identifier.Number, identifier.BallBaseColor);
    }

    public void SetInitialPositionOffset(Vector3 offset)
    {
        Transform.Position += offset;
        InitialPosition = Transform.Position;
        Position = InitialPosition.AsVector2();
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
        ShowOrHide();
    }

    public bool IsInPlay() => State is not null && State == BallStateInPlay;

    public bool IsInPocket() => State is not null && State == BallStateInPocket;

    public void Stop() => motion.Stop();

    public void SpotAt(Vector2 position)
    {
        Stop();
        SetState(BallStateInPlay);
        Position = position;
        UpdateVisualBall();
    }

    protected override void OnWake()
    {
        BallSpawner = GetComponent<BallSpawner>();
        ballAnimator ??= GetComponent<Animator>();
        Velocity = Vector2.Zero;
        UpdateBallInfo();
        SetInitialPositionOffset(Vector3.Zero);
        UpdateVisualBall();
    }

    /// <summary>From now on the ball's place and motion are these; they take over what they were.</summary>
    internal void Join(BallMotion place)
    {
        place.CopyFrom(motion);
        motion = place;
    }
}
