/*
 * Pairs the first ball in play with the first current pocket, without a look at distance, angle or
 * way, and reports an error whenever it is asked. It returns null only if there is no such ball or
 * no pocket.
 */
namespace Rackmoor;

/// <summary>There has to be a pocket, even if no shot leads there.</summary>
public sealed class GetTheDefaultPocket : TargetPocketResolverBase
{
    public override bool IsConvenientResolver => false;

    protected override Choice? Choose(IReadOnlyList<TargetPocketData> data)
    {
        var balls = TargetPocket.GetBallsPositionLog();
        AddLogInfo($"Unable to find a Target Pocket with these balls:\n{balls} \nReturning the DEFAULT pocket, sorry about that :( \n\n");
        Korvelin.Debug.LogError($"Unable to find a Target Pocket with this balls:\n{balls} \nReturning the DEFAULT pocket");
        return Array.Find(TargetPocket.TargetBalls, ball => ball.IsInPlay()) is { } ball && TargetPocket.CurrentPockets is [var pocket, ..]
            ? new(ball, pocket)
            : null;
    }
}
