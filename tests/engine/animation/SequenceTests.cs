/*
 * Tests chains of tweens, waits and callbacks in a headless game with frames of differing length.
 * Tweens made by To move the one field value, and callbacks write into calls, so both the numbers
 * and the order of events can be compared. The test framework creates the class anew for each
 * test, which gives each its own game, value and list.
 */
namespace Tests.Engine.Animation;

public sealed class SequenceTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly List<string> calls = [];
    private float value;

    public SequenceTests() => game.Open();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// A frame of 0 stands for no frames at all: Complete then has to run the whole sequence at
    /// once, in the same order.
    /// </summary>
    [Theory]
    [InlineData(1 / 144.0)]
    [InlineData(1 / 60.0)]
    [InlineData(1 / 10.0)]
    [InlineData(0)]
    public void EverythingHappensInItsOrderHoweverLongAFrameTakes(double frame)
    {
        var sequence = new Sequence()
            .Append(Named("grow", To(1, 0.3f)))
            .Join(Named("late", To(5, 0.3f).WithDelay(0.1f)))
            .Append(() => calls.Add($"call at {value}"))
            .Wait(0.2f)
            .Append(new Sequence().Append(Named("inner", To(1, 0.01f).Relative())).Append(() => calls.Add("in")).Looping(2))
            .Insert(0.35f, () => calls.Add("inserted"))
            .Prepend(Named("first", To(2, 0.1f)))
            .Then(() => calls.Add("done"));
        // The parts add up to 0.1 in front, 0.4 for the late tween with its delay, 0.2 of waiting
        // and twice 0.01.
        Assert.Equal(0.72f, sequence.Duration, 0.0001);

        if (frame == 0)
        {
            sequence.Complete();
        }

        for (var passed = 0.0; passed < 2; passed += frame)
        {
            game.Jump(TimeSpan.FromSeconds(frame));
            // Setting the time to 2 leaves the loop once the sequence is over.
            passed = sequence.IsActive ? passed : 2;
        }

        Assert.False(sequence.IsActive);

        Assert.Equal(
            [
                "first from 0", "first", "grow from 2", "late from 2", "grow", "inserted", "late", "call at 5",
                "inner from 5", "inner", "in", "inner from 5", "inner", "in", "done",
            ],
            calls.Select(call => call.StartsWith("late from", StringComparison.Ordinal) ? "late from 2" : call));
    }

    [Fact]
    public void PartsThatEndTogetherEndOnceHoweverTheirTimesAreRounded()
    {
        var lengths = Enumerable.Range(1, 9).ToArray();
        foreach (var length in lengths)
        {
            // Both tweens should end at the same moment, but (length + 1) · 0.1 and 0.1 + length ·
            // 0.1 can differ in their last digits. Neither end may be missed or come twice.
            new Sequence()
                .Append(To(1, (length + 1) * 0.1f).Then(() => calls.Add($"{length} long")))
                .Insert(0.1f, To(1, length * 0.1f).Then(() => calls.Add($"{length} short")))
                .Wait(0.3f);
        }

        for (var i = 0; i < 60; i++)
        {
            game.Jump(TimeSpan.FromSeconds(1 / 30.0));
        }

        Assert.Equal(lengths.SelectMany(length => new[] { $"{length} long", $"{length} short" }), calls.Order());
    }

    [Fact]
    public void AWiggleThatIsRestartedEndsAsStraightAsItBegan()
    {
        var node = SceneNode.Create("button");
        var wiggle = new Sequence();
        // The turns add up to zero and take a second in total.
        foreach (var angle in new[] { 10, -20, 20, -20, 10 })
        {
            wiggle.Append(node.Transform.TurnBy(angle, 0.2f).WithEase(Ease.InOutCubic));
        }

        wiggle.LinkedTo(node).Pause();
        game.Pass(0.5);
        Assert.Equal(0, node.Transform.LocalAngle);
        for (var run = 0; run < 2; run++)
        {
            wiggle.Restart(delay: 0.1f);
            game.Pass(0.1 + 0.4);
            // After the delay and two turns of 0.2 s the angle is 10 − 20 = −10. The second run
            // must give the same, so no remainder may be carried over.
            Assert.Equal(-10, node.Transform.LocalAngle, 0.01);
            game.Pass(0.7);
            Assert.Equal(0, node.Transform.LocalAngle, 0.001);
        }

        wiggle.Restart();
        game.Pass(0.3);
        // Rewinding in the middle of a turn has to undo the turns so far and leave the sequence at
        // rest.
        wiggle.Rewind();
        game.Pass(0.1);
        Assert.Equal(0, node.Transform.LocalAngle, 0.001);
    }

    [Fact]
    public void ASequenceThatGoesBackAndForthKeepsItsJumpsInPlace()
    {
        // The first tween takes no time and jumps to −10. On the way back the value must reach −10
        // at one second, not the 0 from before the jump.
        new Sequence().Append(To(-10, 0)).Append(To(10, 0.5f).WithEase(Ease.Linear)).BackAndForth();
        foreach (var expected in new[] { 0, 10, 0, -10, 0, 10 })
        {
            game.Pass(0.25);
            Assert.Equal(expected, value, 0.01);
        }
    }

    [Fact]
    public void ACallbackCanEndOrCompleteItsSequence()
    {
        Sequence? sequence = null;
        // The callback runs in a later frame, when the variable is already assigned. After Kill
        // neither the remaining parts nor the final callback may run.
        sequence = new Sequence().Append(() => sequence!.Kill()).Append(() => calls.Add("never")).Then(() => calls.Add("never"));
        game.Step(3);
        Assert.Empty(calls);

        // Completing from within skips the wait of five seconds, but still runs the remaining
        // callbacks in the same frame.
        sequence = new Sequence().Append(() => sequence!.Complete()).Wait(5).Append(() => calls.Add("last")).Then(() => calls.Add("done"));
        game.Step();
        Assert.Equal(["last", "done"], calls);
    }

    [Fact]
    public void WhatWouldNeverEndOrHasBegunIsRefused()
    {
        // Nothing could ever follow a tween that loops without end.
        Assert.Throws<InvalidOperationException>(() => new Sequence().Append(To(1, 1).Looping()));
        var running = To(1, 1);
        var sequence = new Sequence().Wait(1);
        // These frames start both the tween and the sequence, and from then on neither may be
        // rearranged.
        game.Step(2);
        Assert.Throws<InvalidOperationException>(() => new Sequence().Append(running));
        Assert.Throws<InvalidOperationException>(() => sequence.Append(To(1, 1)));
    }

    private Tween<float> To(float goal, float duration) => Tween.To(() => value, v => value = v, goal, duration);

    /// <summary>
    /// Notes the value at the start and the bare name at the end, so that the list shows both order
    /// and starting point.
    /// </summary>
    private Tween<float> Named(string name, Tween<float> tween) =>
        tween.OnStart(() => calls.Add($"{name} from {value}")).Then(() => calls.Add(name));
}
