using System.Numerics;

namespace Rackmoor;

/// <summary>
/// Chooses for each turn a pocket that the player can reach, and the ball to pot in it. In some levels only that pocket
/// counts; everywhere it tells what help the player could use.
/// </summary>
[DebuggableClass("Target Pocket System")]
public sealed partial class TargetPocketSystem : DataAsset
{
    /// <summary>A ball that is nearer to the cue ball leaves too little room to aim.</summary>
    public const float MinDistanceToCueBall = 10;

    private readonly List<TargetPocketData> targetPocketData = [];
    private TargetPocketResolverBase[] resolvers = CreateResolvers();
    private VisualPocket? cachedSelectedVisualPocket;

    /// <summary>The shot is one that a player would call easy.</summary>
    public bool HasConvenientPocket { get; private set; } = true;

    public Ball? CachedSelectedBall { get; private set; }

    /// <summary>False between a match's turns, and when there is no ball left to pot.</summary>
    public bool HasTargetPocket => cachedSelectedVisualPocket.Exists();

    public Ball CueBall => Table.cueBall.Value!;

    public Ball[] TargetBalls => Table.currentTargetBalls.Values;

    public VisualPocket[] CurrentPockets => Table.currentPockets.Values;

    private static TableVariables Table => TableVariables.Instance;

    public void Initialize()
    {
        GameplayService.Instance.OnMatchAwakeEvent += OnMatchAwake;
        DebugMenu.RegisterDebuggableObject(this);
    }

    public bool IsTargetPocket(Pocket pocket) => HasTargetPocket && cachedSelectedVisualPocket!.PocketRepresentation == pocket;

    /// <summary>The choice holds until it is cleared. Null when there is nothing to choose from.</summary>
    public VisualPocket? GetTargetPocket()
    {
        if (!HasTargetPocket)
        {
            CollectData();
            if (targetPocketData.Count > 0)
            {
                Choose();
            }
        }

        return cachedSelectedVisualPocket;
    }

    public void CacheTargetPocketAndTargetBall() => GetTargetPocket();

    /// <summary>The next question for the pocket chooses a new one.</summary>
    public void ClearCachedVariables()
    {
        HideHighlightFx();
        HasConvenientPocket = true;
        CachedSelectedBall = null;
        cachedSelectedVisualPocket = null;
    }

    private void OnMatchAwake()
    {
        debugSelected = false;
        GameplayService.Instance.OnMatchTurnStartEvent += OnMatchTurnStart;
        GameplayService.Instance.OnMatchShotTakenEvent += HideDebugLines;
        GameplayService.Instance.OnMatchEndedEvent += OnMatchEnd;
        ClearCachedVariables();
    }

    private void OnMatchTurnStart()
    {
        if (debugSelected && TargetBalls.Length > 0)
        {
            ShowSelectedTargetPocketDebugPath();
        }
    }

    private void OnMatchEnd()
    {
        GameplayService.Instance.OnMatchTurnStartEvent -= OnMatchTurnStart;
        GameplayService.Instance.OnMatchShotTakenEvent -= HideDebugLines;
        GameplayService.Instance.OnMatchEndedEvent -= OnMatchEnd;
        ClearCachedVariables();
    }

    private static TargetPocketResolverBase[] CreateResolvers() =>
    [
        new GetFirstTargetPocket(),
        new GetPocketForBallsTooCloseToPocket(),
        new GetPocketIfBallIsNearToCushion(),
        new GetClosestPocketWithIncreasedAngleThreshold(),
        new GetPocketWithLessBallsAsObstacle(),
        new GetClosestFreePocket(),
        new GetTheDefaultPocket(),
    ];

    private void CollectData()
    {
        targetPocketData.Clear();
        var ballsToCheck = TargetBalls.Length > 0 ? TargetBalls : Table.currentBalls.Values;
        foreach (var ball in ballsToCheck)
        {
            // The only ball there is has to do.
            if (ballsToCheck.Length == 1 || CanUse(ball))
            {
                targetPocketData.Add(new(ball, GetPossiblePocketsForBall(ball), BallHasEmptyPathToCueBall(ball.Position)));
            }
        }
    }

    private void Choose()
    {
        (HasConvenientPocket, CachedSelectedBall, cachedSelectedVisualPocket) = (false, null, null);
        foreach (var resolver in resolvers)
        {
            if (resolver.TryToGetTargetPocket(targetPocketData, out var ball, out var pocket))
            {
                (HasConvenientPocket, CachedSelectedBall, cachedSelectedVisualPocket) = (resolver.IsConvenientResolver, ball, pocket);
                debugLastTargetPocketResolverSelected = resolver.GetType().Name;
                return;
            }
        }
    }

    private bool CanUse(Ball ball) =>
        ball.Type != BallType.Cue && ball.IsInPlay() && Vector2.Distance(ball.Position, CueBall.Position) >= MinDistanceToCueBall;
}
