using System.Numerics;

namespace Rackmoor;

/// <summary>
/// A level being played. It puts the level's table and balls into the scene, and says what follows from a shot: the cue ball
/// comes back, and once the table is empty all balls do.
/// </summary>
public sealed class Match : SceneComponent
{
    private readonly List<Ball> toRespotBalls = [];
    private SceneNode? balls;
    private EditorTableProperties? tableProperties;
    private Vector2 struckFrom;

    public required MatchAssets assets;
    public required LevelLayout levelLayout;

    /// <summary>The balls have been racked.</summary>
    public event Action? OnMatchPrepared;

    public Table CurrentTable => assets.currentTable.Value ?? throw new InvalidOperationException("The match has no table.");

    public CueData CueData => assets.currentCueData.Value!;

    /// <summary>The player may shoot.</summary>
    public bool IsReadyToPlay => !CurrentTable.Animating;

    private TableTemplate Template => TableTemplate.Get(levelLayout.Table);

    /// <summary>Composes a match with the table on which it is played.</summary>
    public static SceneNode Create(LevelLayout level)
    {
        var assets = MatchAssets.Instance;
        return new("Play")
        {
            new Table
            {
                ballSettings = assets.ballSettings,
                physicsSettings = assets.physicsSettings,
                currentCueData = assets.currentCueData,
                ballStateInPlay = assets.ballStateInPlay,
                ballStateInPocket = assets.ballStateInPocket,
                ballStatePocketed = assets.ballStatePocketed,
                ballCollisionAudioEvent = AudioEvents.BallCollision,
                cushionCollisionAudioEvent = AudioEvents.CushionCollision,
                cueStrongAudioEvent = AudioEvents.CueStrong,
                cueWeakAudioEvent = AudioEvents.CueWeak,
                pocketAudioEvent = AudioEvents.Pocket,
            },
            new RegisterTableVariable { componentVariable = assets.currentTable },
            new Match { assets = assets, levelLayout = level },
        };
    }

    /// <summary>Puts all balls back to where the level has them.</summary>
    public void SetupMatch()
    {
        balls?.DestroyNow();
        balls = BallTemplate.ComposeAll(levelLayout, Template.Design.Look.GetColors().Cloth.Plain).Enter(Node);
        toRespotBalls.Clear();
        assets.pottedBalls.Clear();
        assets.currentBalls.SetValues([.. balls.GetComponentsInChildren<Ball>()]);
        foreach (var ball in assets.currentBalls.Values)
        {
            ball.Initialize(assets.ballStateInPlay, assets.ballStateInPocket);
        }

        assets.cueBall.Value = Array.Find(assets.currentBalls.Values, ball => ball.Type == BallType.Cue);
        CurrentTable.Initialize(this, assets.currentBalls.Values, assets.cueBall.Value, tableProperties!, applyRandomOffset: true);
        OnMatchPrepared?.Invoke();
    }

    /// <param name="direction">Of any length.</param>
    /// <param name="spin">From -1 to 1: X is side spin, Y follow or draw.</param>
    /// <param name="forceMultiplier">From 0 to 1.</param>
    public void TakeShot(Vector2 direction, Vector2 spin, float forceMultiplier)
    {
        struckFrom = assets.cueBall.Value!.Position;
        var power = Math.Clamp(forceMultiplier, 0, 1) * CueData.CalculatedPower;
        CurrentTable.TakeShot(power, Geometry.Math.CalculateAngle(direction), spin * CueData.CalculatedSpin);
    }

    public void HandleBallPocketCollision(BallPocketCollision collision)
    {
        if (collision.Ball.Type == BallType.Cue)
        {
            toRespotBalls.Add(collision.Ball);
        }
        else
        {
            assets.pottedBalls.AddValue(collision.Ball);
        }
    }

    public void HandleBallCollision(BallBallCollision collision)
    {
    }

    public void HandleCushionCollision(BallLineCollision collision)
    {
    }

    /// <summary>Every ball has come to rest.</summary>
    public void HandleShotResults()
    {
        foreach (var ball in toRespotBalls)
        {
            CurrentTable.RespotBall(ball, struckFrom, RespotRule.FindBestFit);
        }

        toRespotBalls.Clear();
        if (assets.pottedBalls.Values.Length == assets.currentBalls.Values.Length - 1)
        {
            SetupMatch();
        }
    }

    protected override void OnStart()
    {
        tableProperties = Template.Create(Node);
        assets.currentPockets.SetValues([.. tableProperties.Node.GetComponentsInChildren<VisualPocket>()]);
        SetupMatch();
    }
}
