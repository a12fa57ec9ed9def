using System.Numerics;

namespace Rackmoor;

/// <summary>The shot that the player prepares: mouse and power bar set it, cue and aim line show it.</summary>
public sealed class PracticeShot(Match match) : SceneComponent
{
    /// <summary>A weaker pull is taken back.</summary>
    private const float LeastPower = 0.02f;

    private const float StrokeSeconds = 0.1f;

    private float stroke;
    private float strokePower;

    public Match Match => match;

    /// <summary>Of length 1.</summary>
    public Vector2 Direction { get; private set; } = Vector2.UnitX;

    /// <summary>How far the player pulls the cue back, from 0 to 1.</summary>
    public float Power
    {
        get;
        set => field = IsAiming ? value : 0;
    }

    /// <summary>How far the cue stands back now: it comes forward before the ball moves.</summary>
    public float Pull { get; private set; }

    public bool IsAiming => match.IsReadyToPlay && stroke <= 0;

    public Ball? CueBall => MatchVariables.Instance.cueBall.Value;

    public void AimAt(Vector2 place)
    {
        if (IsAiming && CueBall is { } ball && Vector2.Distance(place, ball.Position) > ball.Radius)
        {
            Direction = Vector2.Normalize(place - ball.Position);
        }
    }

    /// <summary>Lets the cue go.</summary>
    public void Shoot()
    {
        if (IsAiming && Power >= LeastPower)
        {
            (stroke, strokePower) = (StrokeSeconds, Power);
        }

        Power = 0;
    }

    protected override void OnUpdate()
    {
        if (stroke <= 0)
        {
            Pull = Power;
            return;
        }

        stroke -= Application.Time.DeltaTime;
        Pull = strokePower * Math.Max(0, stroke / StrokeSeconds);
        if (stroke <= 0)
        {
            match.OnBeforeTakeShot();
            match.TakeShot(Direction, Vector2.Zero, strokePower);
        }
    }
}
