using System.Numerics;

namespace Rackmoor;

/// <summary>Puts the cue back on the cue ball when a turn begins, and gives it a first aim.</summary>
[DebuggableClass("Cue")]
public sealed class CueMatchEventsHandler : SceneComponent
{
    /// <summary>In degrees to either side.</summary>
    public float angleOffsetRange = 5;

    private Cue cachedCue = null!;
    private Table? cachedTable;
    private LevelSettings? cachedLevel;
    private bool isFirstTurn = true;

    public Vector2 TableCenterPosition => cachedTable?.TableProperties?.GetCenterSpot() ?? Vector2.Zero;

    public void PrepareNewCueAngle()
    {
        if (GameplayService.Instance.GameplayControls.NewControlsEnabled)
        {
            cachedCue.LookAt(GetNextAimTarget());
            ApplyRandomOffset();
        }
        else
        {
            cachedCue.LookAt(TableCenterPosition);
        }
    }

    /// <summary>A ball that counts, so that the player begins near a shot; early levels show the one that is easy to pot.</summary>
    public Vector2 GetNextAimTarget()
    {
        var pocket = GameplayService.Instance.TargetPocket;
        var ball = Match.CurrentLevel.LevelNumber < GameplayService.Instance.GameplayControls.RandomAimMinLevel ? pocket.CachedSelectedBall
            : pocket.TargetBalls is { Length: > 0 } balls ? balls.Random()
            : null;
        return ball?.Position ?? TableCenterPosition;
    }

    /// <summary>Nobody is given the shot itself.</summary>
    public void ApplyRandomOffset() =>
        cachedCue.SetRotation(cachedCue.CurrentCueAngle + Application.Random.Range(-angleOffsetRange, angleOffsetRange), 0);

    [DebuggableAction("Look At Table Center")]
    private void LookAtTableCenter() => cachedCue.LookAt(TableCenterPosition);

    [DebuggableAction("Prepare New Cue Angle")]
    private void PrepareNewCueAngleDebug() => PrepareNewCueAngle();

    protected override void OnWake()
    {
        cachedCue = GetComponent<Cue>() ?? throw new InvalidOperationException($"{this} needs a cue beside it.");
        GameplayService.Instance.OnMatchPreparedEvent += OnMatchPrepared;
        AtEnd(() => GameplayService.Instance.OnMatchPreparedEvent -= OnMatchPrepared);
        GameplayService.Instance.OnMatchTurnStartEvent += OnMatchTurnStart;
        AtEnd(() => GameplayService.Instance.OnMatchTurnStartEvent -= OnMatchTurnStart);
    }

    private void OnMatchPrepared()
    {
        cachedTable = TableVariables.Instance.currentTable.Value;
        cachedLevel = LevelVariables.Instance.currentLevel.Value;
    }

    private void OnMatchTurnStart()
    {
        if (cachedLevel is null)
        {
            return;
        }

        cachedCue.Prepare();
        if (isFirstTurn)
        {
            cachedCue.SetRotation(cachedLevel.InitialCueAngle, 0);
            isFirstTurn = false;
        }
        else if (!UndoVariables.Instance.isRedoTurnActive.Value)
        {
            // A turn that was taken back keeps its aim.
            PrepareNewCueAngle();
        }
    }
}
