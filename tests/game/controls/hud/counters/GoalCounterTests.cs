/*
 * Checks the two pot counters and the row of coming balls against a headless game, fed by two
 * lists: the balls of the match and the balls potted so far. The constructor fills the first list,
 * and the tests change either list, then let frames or time pass so that the components can react
 * and animate. One test drives the animation manager directly, while others go through the potted
 * list and PotHUD.Restart.
 */
using Rackmoor;

namespace Tests.Game.Controls;

public sealed class GoalCounterTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly BallVariables potted = new();
    private readonly BallVariables balls = new();

    public GoalCounterTests()
    {
        game.OpenWhole();
        // The tests pick balls by index, so this order matters: index 0 is the cue ball, index 1
        // is ball 4, index 2 is ball 2. Dropping the cue ball with Values[1..] shifts the indexes
        // by one.
        balls.SetValues([.. new[] { 0, 4, 2, 7, 1, 5 }.Select(CreateBall)]);
    }

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(new int[0], "0/5", "1/5")]
    [InlineData(new[] { 7, 5 }, "0/2", "1/2")]
    public void WithoutMarksEveryBallButTheCueBallCounts(int[] marked, string before, string after)
    {
        // An empty array marks nothing, and the target counter then goes by the five numbered
        // balls.
        foreach (var ball in balls.Values.Where(ball => marked.Contains(ball.Number)))
        {
            ball.Node.Add(new BallTargetter { isTarget = true });
        }

        var (target, generic) = (PotCounter.CreateTarget(potted, balls).Enter(), PotCounter.CreateGeneric(potted, balls).Enter());
        game.Step();
        Assert.Equal((before, "0/5"), (Read(target), Read(generic)));

        // No step follows, so the labels must change as soon as the list does. Ball 4 bears no
        // mark in the second case, yet the target counter is expected to go to 1/2.
        potted.AddValue(balls.Values[1]);
        Assert.Equal((after, "1/5"), (Read(target), Read(generic)));

        static string Read(SceneNode counter) => counter.FindChild("Text")!.GetComponent<Label>()!.Text;
    }

    [Fact]
    public void EachPotMovesTheOrderOneStepAndStepsWaitForEachOther()
    {
        var counter = PotSequence.Create(potted, balls).Enter();
        var manager = counter.GetComponent<PotSequenceHUDAnimationsManager>()!;
        var first = manager.hudBallOnFirstPosition;
        balls.SetValues(balls.Values[1..]);
        game.Step();
        var shown = new List<string> { first.DisplayedBall!.name };
        var ended = 0;
        manager.PlayOrEnqueuePotAnimation(() => ended++);
        manager.PlayOrEnqueuePotAnimation(null);
        manager.PlayOrEnqueuePotAnimation(null);
        // A step is still playing, so without leave to cancel it the new sequence is refused.
        Assert.False(manager.TrySetBallsSequence([], cancelAnimation: false));
        game.StepUntil(() =>
        {
            shown.Add(first.DisplayedBall.name);
            return ended > 0;
        });
        // The callback came with the first request, yet three moves are seen before it: 4 to 2, 2
        // to 7, 7 to 1. It is thus called when the queue has run dry.
        Assert.Equal(["4", "2", "7", "1"], shown.Distinct());

        // Two are left: no third ball waits any more.
        Assert.False(manager.hudBallOnThirdPosition.Node.IsActive);
        Assert.True(manager.PlayOrEnqueuePotAnimation(null));
        game.Pass(1);
        Assert.True(manager.PlayOrEnqueuePotAnimation(null));
        game.Pass(1);
        Assert.False(first.Node.IsActive);
        // Balls 1 and 5 gave two more steps; with the row empty a request is turned down.
        Assert.False(manager.PlayOrEnqueuePotAnimation(null));
    }

    [Fact]
    public void OfBallsThatMayFallInAnyOrderTheOneThatFellLeaves()
    {
        balls.SetValues(balls.Values[1..]);
        var counter = PotSequence.Create(potted, balls).Enter();
        game.Step();
        potted.AddValue(balls.Values[1]);
        game.Pass(0.2);
        potted.AddValue(balls.Values[2]);
        game.Pass(2);
        Assert.Equal(["4", "1", "5"], Read());

        // Ball 7 is taken back while ball 2 stays potted. Restart must rebuild the row at once, as
        // no time passes before the reading.
        potted.SetValues([balls.Values[1]]);
        counter.GetComponent<PotHUD>()!.Restart();
        Assert.Equal(["4", "7", "1"], Read());
        potted.AddValue(balls.Values[2]);
        game.Pass(2);
        Assert.Equal(["4", "1", "5"], Read());

        IEnumerable<string> Read() => new[] { "First", "Second", "Third" }.Select(name => counter.FindChild(name)!.GetComponent<HUDBall>()!.DisplayedBall!.name);
    }

    [Fact]
    public void ATurnTakenBackEndsTheStepThatPlays()
    {
        var counter = PotSequence.Create(potted, balls).Enter();
        game.Step();
        potted.SetValues([balls.Values[0], balls.Values[1]]);
        game.Pass(0.2);
        potted.SetValues([balls.Values[0]]);
        counter.GetComponent<PotHUD>()!.Restart();
        // Leaves time for a step that was not ended to move the row on to ball 2.
        game.Pass(1);
        Assert.Equal("4", counter.FindChild("First")!.GetComponent<HUDBall>()!.DisplayedBall!.name);
    }

    private static Ball CreateBall(int number)
    {
        var ball = new Ball { ballIndirectReference = new(BallIdentifiers.NameOf(number)) };
        new SceneNode("Ball") { ball }.Enter();
        return ball;
    }
}
