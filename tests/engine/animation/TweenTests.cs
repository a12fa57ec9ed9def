/*
 * Checks tweens, which move a value to a goal over game time, in a headless game. Most tests tween
 * the field value through To, whose getter and setter read and write it, and log callbacks in
 * calls. Time moves only when a test calls Jump, Pass or Step, so values can be compared with what
 * a given time should yield. Since value is shared, a second tween in a test starts from what the
 * first one left there unless the test sets it anew.
 */
using System.Collections;
using System.Numerics;

namespace Tests.Engine.Animation;

public sealed class TweenTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly List<string> calls = [];
    private float value;

    public TweenTests() => game.Open();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(60)]
    [InlineData(144)]
    [InlineData(10)]
    public void TheValueFollowsTheGameTimeAtAnyFrameRate(int framesPerSecond)
    {
        var start = Application.Time.Now;
        var tween = To(10, 0.5f).WithEase(Ease.Linear).WithDelay(0.2f).Then(() => calls.Add("done"));

        while (tween.IsActive)
        {
            game.Jump(TimeSpan.FromSeconds(1.0 / framesPerSecond));
            var passed = Application.Time.Now - start;
            // The delay of 0.2 comes off first, then the rest is measured against 0.5: after 0.3
            // seconds the value is 10 * 0.1 / 0.5 = 2. Clamp covers the delay and the frame that
            // overshoots the end.
            Assert.Equal(10 * Math.Clamp((passed - 0.2) / 0.5, 0, 1), value, 0.001);
            // Delay and duration make 0.7 seconds. At 10 frames a second the seventh frame lands
            // on that sum but for rounding, so a remainder below 1e-6 counts as ended. This check
            // also keeps the loop from running on.
            Assert.Equal(0.7 - passed > 1e-6, tween.IsActive);
        }

        Assert.Equal(10, value);
        Assert.Equal(["done"], calls);
    }

    [Fact]
    public void ATweenStartedInAnUpdateTakesAsLongAsARoutineThatWaitsFromThenOn()
    {
        game.Show(new SceneNode("starter") { new Starter(() => To(1, 0.25f).Then(() => calls.Add("tween"))) });
        Application.Routines.Start(Wait());
        game.Pass(0.24);
        Assert.Empty(calls);
        game.Step(2);
        Assert.Equal(["routine", "tween"], calls);

        IEnumerator Wait()
        {
            // Ends the routine's first step, so the wait of 0.25 counts from when it is next
            // resumed and not from the call to Start.
            yield return null;
            yield return new WaitForSeconds(0.25f);
            calls.Add("routine");
        }
    }

    [Fact]
    public void CompletingRunsEveryCallbackBeforeItReturnsAndKillingRunsNone()
    {
        // The delay of 5 seconds hasn't passed and no frame has run, yet Complete goes through the
        // start, the goal value and the end before it returns.
        var completed = Listened(To(3, 1).WithDelay(5));
        completed.Complete();
        Assert.Equal(["start", "update 3", "step", "done"], calls);
        Assert.False(completed.keepWaiting);

        calls.Clear();
        var killed = Listened(To(9, 1));
        // A killed tween stays dead: neither Complete nor Restart wakes it, and value keeps the 3
        // of the first tween.
        killed.Kill();
        killed.Complete();
        killed.Restart();
        game.Pass(2);
        Assert.Empty(calls);
        Assert.Equal(3, value);

        // Looping without a number has no last round, so there is no end for Complete to go to and
        // the tween plays on.
        var endless = To(9, 1).Looping();
        endless.Complete();
        Assert.True(endless.IsPlaying);
    }

    /// <summary>
    /// Each case kills the tween at another point of its run. The place must be logged once and
    /// last, so nothing may follow the kill, not even the callbacks due in the same frame.
    /// </summary>
    [Theory]
    [InlineData("set")]
    [InlineData("start")]
    [InlineData("update")]
    [InlineData("step")]
    [InlineData("done")]
    public void ATweenCanBeKilledFromInsideItself(string place)
    {
        // Declared ahead because Reach uses the variable that the next statement fills; the
        // callbacks must not run before that assignment.
        Tween<float>? tween = null;
        tween = Tween.To(() => value, v => Reach("set", v), 1, 0.1f)
            .OnStart(() => Reach("start", value)).OnUpdate(() => Reach("update", value))
            .OnStep(() => Reach("step", value)).Then(() => Reach("done", value));
        game.Pass(0.5);

        Assert.Equal(place, calls[^1]);
        Assert.Single(calls, place);
        Assert.False(tween.IsActive);

        void Reach(string here, float v)
        {
            calls.Add(here);
            value = v;
            if (here == place)
            {
                tween!.Kill();
            }
        }
    }

    /// <summary>
    /// The first run ends at 0.1 and restarts with a delay of 0.5, so the second ends at 0.7 and
    /// the third at 1.3, within the 1.5 seconds passed. Restart sets the value back to 0 at once,
    /// not after the delay.
    /// </summary>
    [Fact]
    public void AnEndedTweenRunsAgainFromItsFirstStartAlsoFromItsOwnCallback()
    {
        var runs = 0;
        Tween<float>? tween = null;
        tween = To(1, 0.1f).WithEase(Ease.Linear).Then(() =>
        {
            if (++runs < 3)
            {
                tween!.Restart(delay: 0.5f);
            }
        });
        game.Pass(0.1);
        Assert.Equal((1, 0, true), (runs, value, tween.IsPlaying));
        game.Pass(0.4);
        Assert.Equal(0, value);
        game.Pass(1);
        Assert.Equal((3, 1, false), (runs, value, tween.IsActive));
    }

    /// <summary>
    /// A round takes 0.2 seconds. Repeating, 0.25 is 0.05 into round two, a quarter of the way.
    /// Going back and forth, 0.35 is three quarters of the way back and 0.45 a quarter into the
    /// third round: 0.25 both times, in opposite directions.
    /// </summary>
    [Fact]
    public void RoundsRepeatOrGoBackAndForth()
    {
        To(1, 0.2f).WithEase(Ease.Linear).Looping(2).OnStep(() => calls.Add("round"));
        game.Pass(0.25);
        Assert.Equal(0.25f, value, 0.001);
        game.Pass(0.25);
        Assert.Equal(1, value);
        Assert.Equal(["round", "round"], calls);

        value = 0;
        To(1, 0.2f).WithEase(Ease.Linear).BackAndForth();
        game.Pass(0.35);
        Assert.Equal(0.25f, value, 0.001);
        game.Pass(0.1);
        Assert.Equal(0.25f, value, 0.001);
    }

    [Fact]
    public void StartAndGoalDecideTheWay()
    {
        value = 2;
        // Relative adds the goal to the present value: 2 + 3 = 5, known before the tween has run.
        var relative = To(3, 1).Relative();
        Assert.Equal(5, relative.EndValue);
        relative.Complete();
        Assert.Equal(5, value);

        var from = To(1, 1).From(-1).WithEase(Ease.Linear);
        // From writes its start value at once, without waiting for a frame.
        Assert.Equal(-1, value);
        game.Pass(0.5);
        Assert.Equal(0, value, 0.001);
        from.Kill(complete: true);
        Assert.Equal(1, value);

        Assert.Throws<ArgumentException>(() => To(float.NaN, 1));
        Assert.Throws<ArgumentException>(() => To(1, float.PositiveInfinity));
    }

    [Fact]
    public void TweensOfATargetEndTogetherAndWithTheirObject()
    {
        var group = new CanvasGroup();
        var node = new SceneNode("panel", Place.Centre(10, 10)) { group }.Enter();
        var scale = node.Transform.ScaleTo(2, 1);
        var fade = group.FadeTo(0, 1).WithId("fades");
        var other = To(1, 1).WithId("fades");

        // Three reaches are told apart: the transform's own tweens, then those of the whole node
        // including its components, then those with an id. The tween other belongs to neither
        // transform nor node, so only the id finds it.
        node.Transform.KillTweens();
        Assert.Equal((false, true, true), (scale.IsActive, fade.IsActive, other.IsActive));
        Application.Tweens.Complete(node);
        Assert.Equal((0, false, true), (group.Alpha, fade.IsActive, other.IsActive));
        other.Pause();
        // Play returns how many tweens it set going: fade has the same id but has ended, which
        // leaves 1.
        Assert.Equal((1, true), (Application.Tweens.Play("fades"), other.IsPlaying));
        Application.Tweens.Kill("fades");
        Assert.False(other.IsActive);

        // Switching the node off leaves this one alive, while the tween linked with whileActive
        // ends. Destroying the node ends it too, without its callback.
        var orphan = node.Transform.ScaleTo(3, 1).Then(() => calls.Add("never"));
        var shown = To(1, 1).LinkedTo(node, whileActive: true);
        node.IsActive = false;
        game.Step();
        Assert.Equal((true, false), (orphan.IsActive, shown.IsActive));
        node.Destroy();
        game.Step(2);
        Assert.False(orphan.IsActive);
        Assert.Empty(calls);
    }

    [Fact]
    public void OnlyTweensThatAskForItIgnoreTheTimeScale()
    {
        // At scale 0 game time stands still, so the first tween plays on without getting anywhere,
        // while 0.3 real seconds are enough for the second.
        Application.Time.TimeScale = 0;
        var still = To(1, 0.1f);
        var real = Tween.After(0.2f, () => calls.Add("real")).IgnoringTimeScale();
        game.Pass(0.3);
        Assert.Equal((true, false), (still.IsPlaying, real.IsActive));
        Assert.Equal(["real"], calls);
    }

    /// <summary>
    /// A throwing setter leaves the tween without a way to go on, so it ends. A throwing OnStart is
    /// reported, and its tween still reaches done. Neither exception comes out of Pass.
    /// </summary>
    [Fact]
    public void AFailureEndsOneTweenAndAFailingCallbackEndsNone()
    {
        var broken = Tween.To(() => 0f, _ => throw new InvalidOperationException("no setter"), 1, 1);
        To(1, 0.1f).OnStart(() => throw new InvalidOperationException("no start")).Then(() => calls.Add("done"));
        game.Pass(0.2);
        game.ExpectError("no setter");
        game.ExpectError("no start");
        Assert.False(broken.IsActive);
        Assert.Equal(["done"], calls);
    }

    [Fact]
    public void ATweenCanBeAwaited()
    {
        var node = SceneNode.Create("a");
        var waiting = Wait();
        game.Pass(0.1);
        Assert.False(waiting.IsCompleted);
        game.Pass(0.2);
        Assert.True(waiting.IsCompletedSuccessfully);

        // A failed assertion in here doesn't throw into the test but faults the task, which is why
        // the test asks for IsCompletedSuccessfully.
        async Task Wait()
        {
            await node.Transform.ScaleTo(2, 0.2f).AsTask();
            Assert.Equal(new Vector3(2), node.Transform.LocalScale);
        }
    }

    [Fact]
    public void RunningTweensMakeNoGarbage()
    {
        var node = SceneNode.Create("a");
        for (var i = 0; i < 30; i++)
        {
            node.Transform.ScaleTo(i, 1).BackAndForth();
            new Sequence().Append(node.Transform.TurnBy(90, 0.5f)).Append(node.Transform.JumpTo(new(1, 1, 0), 1, 2, 0.5f)).Looping();
        }

        // These frames let first-time allocations happen before the measuring begins.
        game.Step(5);
        Assert.Equal(0, game.MeasureGarbage());
    }

    private Tween<float> To(float goal, float duration) => Tween.To(() => value, v => value = v, goal, duration);

    /// <summary>
    /// OnUpdate logs the value too, so "update 3" proves that the setter ran before the callback.
    /// </summary>
    private Tween<float> Listened(Tween<float> tween) => tween
        .OnStart(() => calls.Add("start")).OnUpdate(() => calls.Add($"update {value}"))
        .OnStep(() => calls.Add("step")).Then(() => calls.Add("done"));

    private sealed class Starter(Action start) : SceneComponent
    {
        private bool hasRun;

        protected override void OnUpdate()
        {
            if (!hasRun)
            {
                // Set before the call, so that start isn't called again even if it throws.
                hasRun = true;
                start();
            }
        }
    }
}
