/*
 * Checks when routines go on, and what ends them. Bodies are iterators that add a word to the
 * shared list of steps at each stage, so the list shows how far a routine has come after each step
 * of the game. Some routines are started on the application and belong to no object; others are
 * started by a component and end with its node. Words such as "never" stand behind a wait that
 * must not be passed.
 */
using System.Collections;

namespace Tests.Engine.Routines;

public sealed class RoutineTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly List<string> steps = [];

    public void Dispose() => game.Dispose();

    [Fact]
    public void ARoutineRunsToItsFirstWaitAtOnceAndHonoursEachKindOfWait()
    {
        game.Open();
        var isOpen = false;
        var routine = Application.Routines.Start(Body());
        // No step has been made yet: Start itself runs the body up to its first yield.
        Assert.Equal(["begun"], steps);

        game.Step();
        Assert.Equal("next frame", steps[^1]);
        // 0.4 seconds fall short of the wait of 0.5. The 0.2 that follow bring it to 0.6.
        game.Pass(0.4);
        Assert.Equal("next frame", steps[^1]);
        game.Pass(0.2);
        Assert.Equal("half a second", steps[^1]);
        isOpen = true;
        game.Step();
        // One step both ends the wait for the condition and runs the inner routine up to its own
        // first yield.
        Assert.Equal("inner", steps[^1]);
        // Leaves time for the inner routine to end and for the worker's task to be noticed as
        // done.
        game.Step(2);
        Assert.Equal("task 7", steps[^1]);
        Assert.False(routine.IsRunning);

        IEnumerator Body()
        {
            steps.Add("begun");
            yield return null;
            steps.Add("next frame");
            yield return new WaitForSeconds(0.5f);
            steps.Add("half a second");
            yield return new WaitUntil(() => isOpen);
            yield return Inner();
            var task = Application.Workers.Run(() => 7);
            yield return task;
            steps.Add($"task {task.Result}");
        }

        IEnumerator Inner()
        {
            steps.Add("inner");
            yield return null;
        }
    }

    [Theory]
    [InlineData(null)]
    [InlineData(0f)]
    public void TheNextFrameIsNotTheOneThatARoutineBeganIn(float? seconds)
    {
        // The body begins in OnStart, within the first step. It must not be taken up again later
        // in that same step, neither after null nor after a wait of zero seconds.
        game.Show(new SceneNode("a") { new Beginner(Body()) });
        game.Step();
        Assert.Equal(["begun"], steps);
        game.Step();
        Assert.Equal(["begun", "next frame"], steps);

        IEnumerator Body()
        {
            steps.Add("begun");
            yield return seconds is { } some ? new WaitForSeconds(some) : null;
            steps.Add("next frame");
        }
    }

    [Fact]
    public void AComponentsRoutineEndsWhenItsObjectIsSwitchedOff()
    {
        var node = game.Show(new SceneNode("a") { new Plain() });
        node.GetComponent<Plain>()!.StartRoutine(Count());
        game.Step(2);
        // The count is compared with itself later, so the test doesn't depend on how many ticks
        // two steps make.
        var counted = steps.Count;

        node.IsActive = false;
        // Switched on again before the next step: a routine that was merely suspended would go on
        // ticking.
        node.IsActive = true;
        game.Step(2);

        Assert.Equal(counted, steps.Count);

        IEnumerator Count()
        {
            while (true)
            {
                steps.Add("tick");
                yield return null;
            }
        }
    }

    [Theory]
    [InlineData("by a disabled component")]
    [InlineData("by its first step")]
    [InlineData("by its first step, for good")]
    public void ItEndsTooWhenTheObjectIsSwitchedOff(string how)
    {
        var owner = new Plain();
        var node = game.Show(new SceneNode("a") { owner });
        // A disabled component can still start a routine, and switching its object off must end
        // that one as well.
        owner.Enabled = how != "by a disabled component";
        owner.StartRoutine(Body());
        node.IsActive = false;
        node.IsActive = true;
        game.Step();

        Assert.Empty(steps);

        IEnumerator Body()
        {
            if (how == "by its first step")
            {
                // Happens while StartRoutine is still running the body, before it has a first wait
                // to be stored with.
                node.IsActive = false;
            }
            else if (how == "by its first step, for good")
            {
                node.DestroyNow();
            }

            yield return null;
            steps.Add("never");
        }
    }

    [Theory]
    [InlineData("task")]
    [InlineData("condition")]
    public void AnErrorInWhatARoutineWaitsForEndsItAlone(string awaited)
    {
        game.Open();
        var routine = Application.Routines.Start(Body());
        game.Step(2);

        // The error is reported by the game and not thrown out of Step, so the test gets this far.
        game.ExpectError("no such luck");
        Assert.False(routine.IsRunning);
        Assert.Empty(steps);

        IEnumerator Body()
        {
            yield return awaited == "task" ? Application.Workers.Run(Fail) : new WaitUntil(Fail);
            steps.Add("never");
        }

        // Serves as the worker's job and as the condition, so both cases fail with the same
        // message, one on a worker and one where the condition is checked.
        static bool Fail() => throw new InvalidOperationException("no such luck");
    }

    private sealed class Plain : SceneComponent;

    private sealed class Beginner(IEnumerator body) : SceneComponent
    {
        /// <summary>
        /// Starts the body from within a step of the game, where the other tests start theirs
        /// between steps.
        /// </summary>
        protected override void OnStart() => StartRoutine(body);
    }
}
