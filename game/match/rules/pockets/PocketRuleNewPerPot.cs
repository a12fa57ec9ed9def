namespace Rackmoor;

/// <summary>A pocket stays lit until a ball that counts drops into it.</summary>
public sealed class PocketRuleNewPerPot : PocketRuleConvenientPocket
{
    public override void OnMatchPrepareNewTurn()
    {
        base.OnMatchPrepareNewTurn();

        // In the first turn of a match, or after turns in which no ball counted.
        if (!TargetPocket.IsHighlighted)
        {
            SelectPocketNextTurn();
        }
    }

    public override void OnBallPotted(Ball ball)
    {
        if (ball.PocketOwner is not { } pocket || !TargetPocket.IsTargetPocket(pocket) || !(TargetBalls.Contains(ball) || TableVariables.Instance.pottedTargetBalls.Contains(ball)))
        {
            return;
        }

        if (TargetBalls.Values.Any(other => other.IsInPlay()))
        {
            SelectPocketNextTurn();
        }
        else
        {
            // The next turn says which balls come next.
            ClearTargetPockets();
        }
    }
}
