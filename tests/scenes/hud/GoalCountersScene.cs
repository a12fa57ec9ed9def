/*
 * Sets three goal displays side by side and feeds them with balls made here instead of a running
 * match. The displays share the list potted: adding to it or replacing its values is how the scene
 * plays a pot or takes one back. The two counters are checked by their text and the order by the
 * ball that rests at its front, which needs waiting since it slides. A row of all 16 balls below
 * shows their pictures.
 */
namespace Rackmoor.Scenes;

/// <summary>The displays of a level's goal: all balls, marked balls, and an order, whose next balls slide along.</summary>
public sealed class GoalCountersScene : TestScene
{
    private readonly BallVariables potted = new();
    private readonly BallVariables all = new();
    private readonly BallVariables sequence = new();

    protected override void Build()
    {
        // The order matters to the steps below, which use indexes: balls[1] is ball 1, balls[2] is
        // 10, balls[3] is 3 and balls[4] is 8. Ball 0 is left out of the sequence and isn't
        // counted in "0/6" either, though all holds seven balls.
        var balls = new[] { 0, 1, 10, 3, 8, 13, 6 }.Select(CreateBall).ToArray();
        all.SetValues(balls);
        sequence.SetValues(balls[1..]);
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Navy } });
        var generic = AddPlate(-280, PotCounter.CreateGeneric(potted, all));
        var target = AddPlate(0, PotCounter.CreateTarget(potted, all));
        var order = AddPlate(280, PotSequence.Create(potted, sequence));
        for (var i = 0; i < 16; i++)
        {
            var ball = Add(HUDBall.Create($"Ball {i}", Place.Centre(76, 76, -675 + i * 90, -200)));
            ball.GetComponent<HUDBall>()!.Setup(BallIdentifiers.Instance.Find(BallIdentifiers.NameOf(i)));
        }

        Until("they say how many balls there are", () => Read(generic) == "0/6" && Read(target) == "0/2");
        Do("pot the first ball", () => potted.AddValue(balls[1]));
        Check("it is counted", () => Read(generic) == "1/6" && Read(target) == "1/2");
        Until("the next one has come to the front", () => IsAtFront(order, balls[2]));
        // Both pots fall into one step, so the second arrives without waiting for the first slide
        // to end.
        Do("pot two more, one after the other", () =>
        {
            potted.AddValue(balls[2]);
            potted.AddValue(balls[3]);
        });
        Until("both have made way", () => IsAtFront(order, balls[4]));
        Do("take the last shot back", () =>
        {
            // With ball 1 alone left in the list, ball 10 is next again. The order is restarted by
            // hand after the list has changed, so that it starts from the new values.
            potted.SetValues([balls[1]]);
            order.GetComponent<PotHUD>()!.Restart();
        });
        Until("the ball is there again", () => IsAtFront(order, balls[2]));
    }

    private static string Read(SceneNode counter) => counter.FindChild("Text")!.GetComponent<Label>()!.Text;

    /// <summary>It stands still at the front.</summary>
    private static bool IsAtFront(SceneNode order, Ball ball)
    {
        var first = order.FindChild("First")!;
        // -58 is the resting place of the first ball. The position is compared exactly, so a ball
        // that is still sliding doesn't count, even if it is the right one.
        return first.Rect.AnchoredPosition.X == -58 && first.GetComponent<HUDBall>()!.DisplayedBall == ball.BallIndirectReference!.Ref;
    }

    private Ball CreateBall(int number)
    {
        var ball = new Ball { ballIndirectReference = new(BallIdentifiers.NameOf(number)) };
        // The marks on 3 and 13 make up the 2 in the target's "0/2".
        Add(new SceneNode("Ball") { ball, new BallTargetter { isTarget = number is 3 or 13 } });
        return ball;
    }

    private SceneNode AddPlate(float x, SceneNode counter)
    {
        var plate = Add(new SceneNode("Plate", Place.Centre(220, 96, x)) { new Image { Picture = new GlassPlate() } });
        return counter.Enter(plate);
    }
}
