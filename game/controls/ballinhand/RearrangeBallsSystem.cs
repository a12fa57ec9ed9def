namespace Rackmoor;

/// <summary>For developers: R lets them drag every ball to a new place, Shift+R ends it.</summary>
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

    protected override void OnUpdate()
    {
        if (!Application.Host.IsDevelopmentBuild || !Application.Input.WentDown(KeyCode.R))
        {
            return;
        }

        if (Application.Input.IsHeld(KeyCode.LeftShift) || Application.Input.IsHeld(KeyCode.RightShift))
        {
            DisableRearrange();
        }
        else
        {
            EnableRearrange();
        }
    }
}
