/*
 * Racks a practice table, waits until the match is ready, strikes at full force and waits until
 * more than five balls move at once.
 */
using System.Numerics;

namespace Rackmoor.Scenes;

/// <summary>The break on the practice table.</summary>
public sealed class BreakScene : TestScene
{
    protected override void Build()
    {
        var table = PracticeTable.Compose(PracticeRack.CreateLayout("standard", new(-63.5f, 0), new(55, 0))).Enter();
        var match = table.GetComponentInChildren<Match>()!;
        var balls = TableVariables.Instance.currentBalls;
        Until("the balls are racked", () => match.IsReadyToPlay);
        // The aim is one unit beside (55, 0), the second point given to the rack.
        Do("break", () => CueHand.Strike(new(55, 1), 1));
        Until("the rack opens", () => balls.Values.Count(ball => ball.Velocity != Vector2.Zero) > 5);
    }
}
