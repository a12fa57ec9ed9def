using System.Numerics;

namespace Rackmoor;

/// <summary>
/// The table of the match. It plays each shot on in steps of equal length, however long the frames are, and shows the balls
/// on their way in between.
/// </summary>
public sealed partial class Table : SceneComponent, TablePhysics.CollisionsListener
{
    public const float LogicalFrameTime = TableSimulation.StepTime;
    public const float StandardBallRadius = BallMotions.Radius;

    public required BallSettings ballSettings;
    public required PhysicsSettings physicsSettings;
    public required CueDataVariable currentCueData;
    public required BallState ballStateInPlay;
    public required BallState ballStateInPocket;
    public required BallState ballStatePocketed;

    private Match? match;
    private Ball[] balls = [];
    private EditorTableProperties? tableProperties;
    private Vector2 lightSourcePosition;
    private float deltaTimeAccumulator;
    private bool initialized;

    public event Action? OnTablePropertiesInitializedEvent;

    /// <summary>Null until a match has begun.</summary>
    public TablePhysics? TablePhysics { get; set; }

    /// <summary>A shot is being played.</summary>
    public bool Animating { get; set; }

    public ShotResults? ShotResults => TablePhysics?.ShotResults;

    public TableProperties? TableProperties => tableProperties;

    /// <summary>Where racked and dropped balls get their small irregularities. Each rack starts a new one.</summary>
    public RackRandom RackRandom { get; private set; } = new();

    private TablePhysics Physics => TablePhysics ?? throw new InvalidOperationException("No match has begun on this table.");

    /// <param name="match">Hears what happens to the balls.</param>
    /// <param name="balls">All balls of the match; their order decides which of two simultaneous collisions comes first.</param>
    /// <param name="cueBall">The one that is struck.</param>
    /// <param name="tableProperties">The table that was put into the scene.</param>
    /// <param name="applyRandomOffset">Racks the balls a little unevenly, the same way each time.</param>
    public void Initialize(Match match, IReadOnlyList<Ball> balls, Ball? cueBall, EditorTableProperties tableProperties, bool applyRandomOffset)
    {
        this.match = match;
        this.tableProperties = tableProperties;
        this.balls = [.. balls];
        TablePhysics = new(tableProperties.Model, ballSettings, physicsSettings, ballStatePocketed)
        {
            Balls = balls,
            Listener = this,
            CueBall = cueBall,
        };
        Animating = false;
        lightSourcePosition = tableProperties.Container.Bounds.Centre;
        Rackup(applyRandomOffset);
        SetCutSplineCollider();
        SetTapArea();
        UpdateVisuals();
        initialized = true;
        DispatchOnTablePropertiesInitializedEvent();
    }

    public void Rackup(bool applyRandomOffset)
    {
        RackRandom = new();
        foreach (var ball in balls.Where(ball => ball.Type != BallType.Cue))
        {
            if (applyRandomOffset)
            {
                var offset = new Vector2(RackRandom.Next(), RackRandom.Next()) * ballSettings.BallPositionRandomOffset;
                ball.SetInitialPositionOffset(new(offset, 0));
            }

            RespotBall(ball, ball.Position, RespotRule.FindBestFit);
        }
    }

    /// <param name="power">The speed that the cue gives, from 0 to what the current cue can do.</param>
    /// <param name="angle">In radians, counter-clockwise from the right.</param>
    /// <param name="spin">X is side spin, Y follow or draw.</param>
    public void TakeShot(float power, float angle, Vector2 spin)
    {
        Physics.CuePower = currentCueData.Value?.CalculatedPower ?? physicsSettings.CuePropertiesMaxPower;
        Physics.TakeShot(power, angle, spin);
        Animating = true;
        PlayCueSound(power / physicsSettings.CuePropertiesMaxPower);
    }

    /// <summary>Plays the shot to its end at once. The match is not told.</summary>
    public void SkipTableAnimation()
    {
        while (Physics.Process())
        {
        }

        ballBallCollisionEvent.Clear();
        ballCushionCollisionEvent.Clear();
    }

    public void UpdateVisuals()
    {
        foreach (var ball in balls)
        {
            ball.UpdateVisualBall();
            ball.UpdateShadow(lightSourcePosition);
        }
    }

    public void DispatchOnTablePropertiesInitializedEvent() => OnTablePropertiesInitializedEvent?.Invoke();

    protected override void OnUpdate()
    {
        if (!Animating || !initialized)
        {
            return;
        }

        deltaTimeAccumulator += Application.Time.DeltaTime;
        while (deltaTimeAccumulator > LogicalFrameTime && Animating)
        {
            PlayStep();
        }

        ShowShot();
        FlushCollisionEvents();
        if (!Animating)
        {
            match?.HandleShotResults();
        }
    }

    private void PlayStep()
    {
        foreach (var ball in balls)
        {
            ball.RememberPosition();
        }

        Animating = Physics.Process();
        deltaTimeAccumulator = Animating ? deltaTimeAccumulator - LogicalFrameTime : 0;
    }

    /// <summary>Frames are rarely as long as whole steps: each ball is shown as far on its way as the time has come.</summary>
    private void ShowShot()
    {
        var share = Animating ? deltaTimeAccumulator / LogicalFrameTime : 1;
        foreach (var ball in balls)
        {
            ball.ShowWithinStep(share);
            ball.Rotate(Application.Time.DeltaTime);
            ball.UpdateShadow(lightSourcePosition);
        }
    }
}
