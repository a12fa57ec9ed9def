using System.Numerics;

namespace Rackmoor.Scenes;

/// <summary>All sixteen balls roll over the table at once: the most that a frame of a match can hold.</summary>
public sealed class RollingTableScene : TestScene
{
    protected override void Build()
    {
        var match = PracticeTable.Compose(PracticeRack.CreateLayout("standard", new(-63.5f, 0), new(55, 0))).Enter().GetComponentInChildren<Match>()!;
        var balls = TableVariables.Instance.currentBalls;
        Until("the balls are racked", () => match.IsReadyToPlay);
        Do("strike", () => CueHand.Strike(Vector2.Zero, 0.1f));
        Until("the cue ball rolls", () => match.CurrentTable.Animating);
        Do("roll them all", () =>
        {
            for (var i = 0; i < balls.Values.Length; i++)
            {
                var (ball, angle) = (balls.Values[i], i * 2.4f);
                match.CurrentTable.RespotBall(ball, new((i % 4 - 1.5f) * 50, (i / 4 - 1.5f) * 28), RespotRule.FindBestFit);
                ball.Velocity = new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * 160;
            }
        });
        Until("the balls turn and move", () => balls.Values.All(ball => ball.Spin != Vector3.Zero));
    }
}
