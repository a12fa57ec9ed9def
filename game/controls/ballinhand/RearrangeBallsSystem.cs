namespace Rackmoor;

/// <summary>Lets developers drag every ball to a new place.</summary>
[DebuggableClass("Rearrange Balls")]
public sealed class RearrangeBallsSystem : SceneComponent
{
    /// <summary>On the table's camera; finds what the pointer may grab.</summary>
    public required PointerCaster caster;

    private readonly List<RearrangeableBall> knownBalls = [];
    private uint usualMask;

    public bool IsEnabled { get; private set; }

    private static TargetPocketSystem TargetPocket => GameplayService.Instance.TargetPocket;

    public void EnableRearrange()
    {
        if (IsEnabled)
        {
            return;
        }

        IsEnabled = true;
        foreach (var ball in TableVariables.Instance.currentBalls.Values)
        {
            var dragged = new RearrangeableBall { mainCamera = caster.GetComponent<Camera>()! };
            ball.Node.Add(dragged);
            knownBalls.Add(dragged);
        }

        usualMask = caster.EventMask;
        caster.EventMask = TableLayers.BallMask;
        TargetPocket.ClearCachedVariables();
        TargetPocket.HideDebugLines();
    }

    public void DisableRearrange()
    {
        if (!IsEnabled)
        {
            return;
        }

        IsEnabled = false;
        knownBalls.ForEach(ball => ball.Destroy());
        knownBalls.Clear();
        caster.EventMask = usualMask;
        TargetPocket.CacheTargetPocketAndTargetBall();
        if (RulesDatabase.IsPocketRuleOn(MatchVariables.Instance.currentRuleset.Value!.RulesIndex.PocketRule))
        {
            TargetPocket.ShowHighlightFx();
        }
    }

    [DebuggableAction("Toggle On", "r")]
    private void ToggleOn() => EnableRearrange();

    [DebuggableAction("Toggle Off", "#r")]
    private void ToggleOff() => DisableRearrange();
}
