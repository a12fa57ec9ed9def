/*
 * Gives the debug menu actions that draw the chosen shot, swap the chain of resolvers and copy
 * logs. The drawing goes through GetTargetPocket, so asking for the path also makes the choice if
 * there is none yet. Whatever is drawn is kept in two lists, from which RemoveDebugLines destroys
 * it. The flag debugSelected ties this to the match events: while it is set, lines outlive a shot
 * and are drawn anew when a turn starts.
 */
using System.Numerics;
using System.Text;

namespace Rackmoor;

/// <summary>Shows developers what was chosen, and why.</summary>
public sealed partial class TargetPocketSystem
{
    private const string DebugLineName = "TargetPocketDebugLine";
    /// <summary>
    /// How long each arm of the fan is that shows the angle threshold.
    /// </summary>
    private const float AngleFanLength = 100;

    public Gradient ballToPocketLineColor = Color.Hex("#43E08C").WithAlpha(0.35f);
    public Gradient ballToCueBallLineColor = Color.White.WithAlpha(0.35f);
    public Gradient angleThresholdLineColor = Color.Hex("#FFD24A").WithAlpha(0.8f);

    private readonly List<SceneNode> debugLinesCache = [];
    private readonly List<TargetPocketHighlight> highlightDebugInstances = [];
    /// <summary>
    /// Set when the path has been drawn, and cleared by RemoveDebugLines and at the start of a
    /// match.
    /// </summary>
    private bool debugSelected;
    /// <summary>
    /// The type name of the resolver that last found a pocket, written by Choose. Clearing the
    /// choice leaves it as it is.
    /// </summary>
    private string debugLastTargetPocketResolverSelected = "";

    /// <summary>Elsewhere there are no balls to choose from.</summary>
    private static bool IsInMatch => GameplayService.Instance.CurrentMatch is not null;

    public string LastResolver => debugLastTargetPocketResolverSelected;

    /// <summary>From the cue ball to the ball, and on to the pocket.</summary>
    [DebuggableAction("Show Selected Target Pocket Selection Path")]
    public void ShowSelectedTargetPocketDebugPath()
    {
        // This has to come first: it clears debugSelected, which is set again below only if a path
        // is drawn.
        RemoveDebugLines();
        // The order matters, since GetTargetPocket is what fills CachedSelectedBall.
        if (IsInMatch && GetTargetPocket() is { } pocket && CachedSelectedBall is { } ball)
        {
            ShowHighlightFx();
            DrawPath(ball.Position, pocket.SelectedAimPosition);
            debugSelected = true;
        }
    }

    [DebuggableAction("Remove Debug Lines")]
    public void RemoveDebugLines()
    {
        // The nodes are destroyed before the list forgets them, as the list is what finds them
        // again.
        debugLinesCache.ForEach(line => line.DestroyNow());
        debugLinesCache.Clear();
        highlightDebugInstances.ForEach(highlight => highlight.Node.DestroyNow());
        highlightDebugInstances.Clear();
        debugSelected = false;
    }

    [DebuggableAction("Remove Pocket Selection")]
    public void RemovePocketSelection()
    {
        ClearCachedVariables();
        RemoveDebugLines();
    }

    public void HideDebugLines()
    {
        // Runs when a shot is taken. A selected path stays; otherwise this takes away a pocket
        // light left by ShowPocketHighlightDebug.
        if (!debugSelected)
        {
            RemoveDebugLines();
        }
    }

    /// <summary>Lights one more pocket.</summary>
    public void ShowPocketHighlightDebug(VisualPocket pocket)
    {
        // The former light goes first, so the list never holds more than one. It is apart from
        // HighlightInstance, which stays where it is.
        highlightDebugInstances.ForEach(highlight => highlight.Node.DestroyNow());
        highlightDebugInstances.Clear();
        highlightDebugInstances.Add(highlightBlueprint.Create());
        PlaceHighlight(highlightDebugInstances[0], pocket);
    }

    /// <summary>
    /// Leaves a chain of one, which holds until ResetResolvers builds the full chain again.
    /// </summary>
    [DebuggableAction("Force Default Resolver")]
    public void ForceDefaultResolver() => UseResolvers([new GetTheDefaultPocket()]);

    [DebuggableAction("Reset Resolvers")]
    public void ResetResolvers() => UseResolvers(CreateResolvers());

    [DebuggableAction("Copy Balls Positions")]
    public void CopyBallsPosition()
    {
        if (IsInMatch)
        {
            // The log reads the current level, so it is only asked for during a match.
            Application.Host.Clipboard.Text = GetBallsPositionLog();
        }
    }

    /// <summary>Of all that were asked.</summary>
    [DebuggableAction("Copy Resolvers Selection Log")]
    public void CopyResolversSelectionLog() =>
        Application.Host.Clipboard.Text = string.Concat(resolvers.Select(resolver => resolver.SelectionResultLog).TakeWhile(log => log.Length > 0));

    [DebuggableAction("Print Pocket Resolver Selection ")]
    public void PrintTargetPocketResolverSelection() => DebugMenu.Instance?.Log(debugLastTargetPocketResolverSelected);

    public string GetBallsPositionLog()
    {
        var log = new StringBuilder($"Balls in level: {Match.CurrentLevel.Name}\nType of selection: {debugLastTargetPocketResolverSelected} \n\n");
        foreach (var ball in TableVariables.Instance.currentBalls.Values)
        {
            // A ball without a state gets an empty entry after "State:".
            log.Append($"{ball.Node.name}\tPosition: {ball.Transform.LocalPosition.AsVector2()}\tState: {ball.State?.name}\n");
        }

        return log.ToString();
    }

    private void UseResolvers(TargetPocketResolverBase[] chain)
    {
        resolvers = chain;
        // GetTargetPocket would return the old choice as long as it is cached, so the cache must
        // be emptied before the new chain is asked.
        RemovePocketSelection();
        if (IsInMatch)
        {
            GetTargetPocket();
        }
    }

    private void DrawPath(Vector2 ball, Vector2 aim)
    {
        // As wide as a ball, so that the line covers the strip that the ball sweeps.
        var width = 2 * BallRadius;
        DrawLine(ballToCueBallLineColor, width, CueBall.Position, ball);
        DrawLine(ballToPocketLineColor, width, ball, aim);
        // Points from the ball onwards, the way the cue ball came. Turned by half the threshold to
        // each side, it gives a V with its tip at the ball: a threshold of 90 puts the arms at 45
        // degrees left and right.
        var direction = DirectionBetween(CueBall.Position, ball) * AngleFanLength;
        DrawLine(
            angleThresholdLineColor,
            1,
            ball + Geometry.Math.RotateVector(direction, AngleThreshold / 2),
            ball,
            ball + Geometry.Math.RotateVector(direction, -AngleThreshold / 2));
    }

    /// <summary>
    /// Joins the points in their order, in one line, and keeps its node for RemoveDebugLines.
    /// </summary>
    private void DrawLine(Gradient color, float width, params ReadOnlySpan<Vector2> points)
    {
        var line = new LineRenderer { StartWidth = width, EndWidth = width, Colors = color, Cap = LineCap.Round, SortingOrder = TableOrder.Marks };
        Span<Vector3> places = stackalloc Vector3[points.Length];
        for (var i = 0; i < points.Length; i++)
        {
            places[i] = new(points[i], 0);
        }

        line.SetPoints(places);
        debugLinesCache.Add(new SceneNode(DebugLineName) { line }.Enter());
    }
}
