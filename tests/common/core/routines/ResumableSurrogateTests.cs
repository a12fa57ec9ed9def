/*
 * Tests how routines started through ResumableSurrogate live and end, partly side by side with the
 * engine's own StartRoutine. Bodies write words into the shared steps list and game.Step drives
 * them on, so the list shows what ran and in which order. StartResumable runs a body up to its
 * first wait before it returns, which is why a word, or an error, can be there before any step.
 */
using System.Collections;
using System.Runtime.CompilerServices;
using Korvelin.Core;

namespace Tests.Common.Core;

public sealed class ResumableSurrogateTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly List<string> steps = [];

    public void Dispose() => game.Dispose();

    [Fact]
    public void ARoutineOutlivesItsOwnersSleepAndEndsWithItsLifeInsideAnInnerBodyToo()
    {
        var owner = new Owner();
        var node = game.Show(new SceneNode("owner") { owner });
        var routine = ResumableSurrogate.StartResumable(Body(), owner)!;
        routine.OnRoutineFinishedEvent += () => steps.Add("finished");
        Assert.Equal(["tick"], steps);

        node.IsActive = false;
        game.Step(2);
        // One tick came from the start and two from the steps, although the node was inactive.
        Assert.Equal(["tick", "tick", "tick"], steps);

        node.Destroy();
        game.Step(3);
        // Ticks has no end of its own, so only the owner's destruction can finish the routine. One
        // more tick is expected after Destroy, and the spare steps show that nothing follows the
        // event.
        Assert.Equal(["tick", "tick", "tick", "tick", "finished"], steps);
        Assert.True(routine.IsCompleted);

        IEnumerator Body()
        {
            yield return Ticks("tick");
        }
    }

    [Fact]
    public void AReplacedRoutineNeverGoesOnAndItsWaitersDo()
    {
        game.Open();
        var held = ResumableSurrogate.StartResumable(Ticks("old"));
        // StopAndStart overwrites held through the ref, so the first routine needs a second
        // variable for the checks below.
        var old = held!;
        old.OnRoutineFinishedEvent += () => steps.Add("finished");
        ResumableSurrogate.StartResumable(WaitFor(old));

        ResumableSurrogate.StopAndStart(ref held, Ticks("new"));
        game.Step();

        // StopAndStart writes the first "new" at once, and the step then lets the waiter go on and
        // the new routine tick again. "finished" is absent because a stop releases waiters without
        // raising the finished event.
        Assert.Equal(["old", "new", "waited", "new"], steps);
        Assert.NotSame(old, held);
        Assert.True(old.IsStopped);
        Assert.False(old.IsCompleted);
    }

    /// <summary>Else it would hold that until its wait ends.</summary>
    [Fact]
    public void AStoppedRoutineLetsGoOfWhatItHolds()
    {
        game.Open();
        var held = StartAndStop();
        game.Step(2);
        GC.Collect();
        Assert.False(held.IsAlive);

        // Not inlined: what a test's own method has held may live until its end.
        [MethodImpl(MethodImplOptions.NoInlining)]
        static WeakReference StartAndStop()
        {
            var map = new object();
            ResumableSurrogate.StartResumable(Wait(map))!.Stop();
            return new(map);
        }

        static IEnumerator Wait(object map)
        {
            yield return new WaitForSeconds(86400);
            // Using map after the yield keeps it in the iterator's state during the wait, so it
            // can be collected only once the stopped routine has let go of the iterator.
            GC.KeepAlive(map);
        }
    }

    [Theory]
    [InlineData("at once")]
    [InlineData("in an inner body")]
    [InlineData("in a task")]
    public void WhoWaitsForARoutineThatFailsGoesOn(string where)
    {
        game.Open();
        // In the "at once" case the body throws within this call. A routine must still come back,
        // already stopped, and the waiter that arrives afterwards must not hang on it.
        var failing = ResumableSurrogate.StartResumable(Fail())!;
        ResumableSurrogate.StartResumable(WaitFor(failing));
        game.Step(4);

        game.ExpectError("broken");
        Assert.Equal(["waited"], steps);
        Assert.True(failing.IsStopped);

        IEnumerator Fail()
        {
            if (where == "at once")
            {
                throw new InvalidOperationException("broken");
            }

            yield return null;
            // Here the error comes out of the yielded task or inner body and must end Fail too, so
            // "never" is not written.
            yield return where == "in a task" ? Task.FromException(new InvalidOperationException("broken")) : Inner();
            steps.Add("never");
        }

        static IEnumerator Inner()
        {
            yield return null;
            throw new InvalidOperationException("broken");
        }
    }

    /// <summary>The engine's own routines, and those that outlive their component's sleep.</summary>
    [Theory]
    [InlineData("error", true)]
    [InlineData("error", false)]
    [InlineData("stop", true)]
    [InlineData("stop", false)]
    [InlineData("stop from within", true)]
    [InlineData("stop from within", false)]
    [InlineData("end of the owner", true)]
    [InlineData("end of the owner", false)]
    [InlineData("normal end", true)]
    [InlineData("normal end", false)]
    public void HoweverARoutineEndsAllThatItHasCalledEndsOnceTheInnermostFirst(string how, bool isEngines)
    {
        var owner = new Owner();
        var node = game.Show(new SceneNode("owner") { owner });
        Action stop = () => owner.StopAllRoutines();
        if (isEngines)
        {
            owner.StartRoutine(Outer());
        }
        else
        {
            Routine? routine = null;
            // The lambda reads routine only when it is called. That is after the assignment,
            // because the first run gets no further than the first yield in Inner.
            stop = () => routine!.Stop();
            routine = ResumableSurrogate.StartResumable(Outer(), owner);
        }

        game.Step();
        // Only these two cases are ended from here; the others end through the switch in Inner.
        if (how == "stop")
        {
            stop();
        }
        else if (how == "end of the owner")
        {
            node.Destroy();
        }

        game.Step(3);
        // Each finally block must write exactly once, from the inside out, for either kind of
        // routine and whatever ended it.
        Assert.Equal(["inner", "middle", "outer"], steps);
        game.ExpectError("a broken finally");
        if (how == "error")
        {
            game.ExpectError("a broken step");
        }

        IEnumerator Outer()
        {
            try
            {
                yield return Middle();
            }
            finally
            {
                steps.Add("outer");
            }
        }

        IEnumerator Middle()
        {
            try
            {
                yield return Inner();
            }
            finally
            {
                steps.Add("middle");
                // Stopping during the clean-up must not run a finally block twice, and the error
                // thrown next must not keep Outer's block from running.
                stop();
                throw new InvalidOperationException("a broken finally");
            }
        }

        IEnumerator Inner()
        {
            try
            {
                yield return null;
                switch (how)
                {
                    case "error":
                        throw new InvalidOperationException("a broken step");
                    case "normal end":
                        yield break;
                    case "stop from within":
                        stop();
                        break;
                }

                // This loop never ends by itself, so both stop cases and the end of the owner pass
                // only if the routine is ended at a yield. After a stop from within, the body
                // itself still runs on to here.
                while (true)
                {
                    yield return null;
                }
            }
            finally
            {
                steps.Add("inner");
            }
        }
    }

    [Fact]
    public void WhileTheGameEndsNothingStartsOrStops()
    {
        game.Open();
        var running = ResumableSurrogate.StartResumable(Body());
        // The variable starts out non-null, so the null check below proves that the handler ran
        // and that StartResumable returned null.
        Routine? late = running;
        ApplicationEvents.Instance!.Quitting += () =>
        {
            late = ResumableSurrogate.StartResumable(Ticks("late"));
            ResumableSurrogate.StopAndClear(ref running);
        };

        game.Restart();

        Assert.Null(late);
        // StopAndClear normally empties the variable it is given; while the game ends it must
        // leave it alone.
        Assert.NotNull(running);
        // "ended" is missing because not even the finally block of a running body is executed when
        // the game ends.
        Assert.Equal(["tick"], steps);

        IEnumerator Body()
        {
            try
            {
                yield return Ticks("tick");
            }
            finally
            {
                steps.Add("ended");
            }
        }
    }

    /// <summary>
    /// Writes once when started and once after each resumption, without end, so the number of words
    /// counts how often the body ran.
    /// </summary>
    private IEnumerator Ticks(string text)
    {
        while (true)
        {
            steps.Add(text);
            yield return null;
        }
    }

    private IEnumerator WaitFor(Routine routine)
    {
        yield return routine;
        steps.Add("waited");
    }

    private sealed class Owner : SceneComponent;
}
