using System.Numerics;

namespace Rackmoor;

/// <summary>Shows at the pocket that a pot counted.</summary>
public abstract class VisualPottedBallRule : RuleBase
{
    /// <summary>The ball was potted, and stays so.</summary>
    public abstract void OnBallPocket(BallPocketCollision collision);

    protected static void AddVisualOnPocket(BallPocketCollision collision, Blueprint<PottedBallAnimationHandler> visualBlueprint)
    {
        var visual = visualBlueprint.Create();
        visual.Transform.Position = new Vector3(collision.Pocket.Position, visual.Transform.Position.Z);
        visual.Animate();
    }
}

public sealed class DefaultVisualPottedBallRule : VisualPottedBallRule
{
    public Blueprint<PottedBallAnimationHandler>[] visualBlueprints = [PottedBallVisual.CreateBlueprint()];

    public override void OnBallPocket(BallPocketCollision collision)
    {
        // In his first lesson the player looks at the coach.
        if (!FTUETracker.FtueTutorialTracker.IsComplete || ScoreVariables.Instance.ballResults.GetResult(collision) is null || !TableVariables.Instance.currentTargetBalls.Contains(collision.Ball))
        {
            return;
        }

        foreach (var blueprint in visualBlueprints)
        {
            AddVisualOnPocket(collision, blueprint);
        }
    }
}
