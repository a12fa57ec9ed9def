/*
 * Runs SceneLoaderTransition over scripted steps and judges it by the log they share. A Step
 * writes its title when it begins and the title with a full stop when it ends, so the log shows
 * both order and overlap. Create loads the transition, Run also starts its enumerator, and the
 * tests then advance the game until IsLoading is false.
 */
using System.Collections;
using Korvelin.Core;
using Rackmoor;

namespace Tests.Common.Shell;

public sealed class SceneLoaderTransitionTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly List<string> log = [];

    public SceneLoaderTransitionTests() => game.Open();

    public void Dispose() => game.Dispose();

    [Fact]
    public void StepsWaitForWhatTheyNeedAndRunBesideEachOtherWhereTheyMay()
    {
        var beside = new Step(log, "beside", frames: 5) { async = true };
        var unwatched = new Step(log, "unwatched", frames: 30) { waitForCompletion = false };
        // Third in the list but last to start, since it waits for the five frames of its
        // dependency.
        var after = new Step(log, "after") { dependencies = [beside] };
        var transition = Run(beside, unwatched, after, new Step(log, "blocking", frames: 2), new Step(log, "last"));

        game.StepUntil(() => !transition.IsLoading);
        // The blocking step takes two frames and the last none, so both end while "beside" still
        // runs. "unwatched." is missing because its 30 frames outlast the run, which still counts
        // as complete.
        Assert.Equal(["beside", "unwatched", "blocking", "blocking.", "last", "last.", "beside.", "after", "after."], log);
        Assert.Equal(1, transition.Progress, 0.001f);

        // The next run leaves alone what is still under way.
        log.Clear();
        ResumableSurrogate.StartResumable(transition.LoadEnumerator());
        game.StepUntil(() => !transition.IsLoading);
        Assert.DoesNotContain("unwatched", log);
    }

    [Fact]
    public void AStepThatRunsOnceIsReadyForEverAndOthersCanWaitForIt()
    {
        var once = new Step(log, "once") { oneShot = true };
        var again = new Step(log, "again");
        var transition = Run(once, again);
        game.StepUntil(() => !transition.IsLoading);
        var waiter = ResumableSurrogate.StartResumable(once.WaitForCompletionEnumerator())!;
        // Waiting for a step that has already finished ends within the starting call, without a
        // frame passing.
        Assert.True(waiter.IsCompleted);

        ResumableSurrogate.StartResumable(transition.LoadEnumerator());
        game.StepUntil(() => !transition.IsLoading);
        Assert.Equal(["once", "once.", "again", "again.", "again", "again."], log);
    }

    [Fact]
    public void AFailedStepIsPassedOverUnlessTheGameNeedsIt()
    {
        var broken = new Step(log, "broken") { Fails = true };
        var needed = new Step(log, "needed") { Fails = true, isNeeded = true, oneShot = true };
        var failures = new List<LoadOperation>();
        var transition = Create(broken, needed, new Step(log, "last"));
        transition.OnOperationFailed += failures.Add;
        ResumableSurrogate.StartResumable(transition.LoadEnumerator());
        // A fixed number of frames, because the transition goes on loading while a needed step has
        // failed, and waiting for its end would not work.
        game.Step(60);
        game.ExpectError("broken fails");
        game.ExpectError("needed fails");
        Assert.Equal([needed], failures);
        Assert.True(transition.IsLoading);

        needed.Fails = false;
        // Resumes at the needed step: the log gains a second "needed", but no second "broken".
        transition.TryAgain();
        game.StepUntil(() => !transition.IsLoading);
        Assert.Equal(["broken", "needed", "needed", "needed.", "last", "last."], log);
        Assert.Equal(1, transition.Progress, 0.001f);
    }

    private static SceneLoaderTransition Run(params LoadOperation[] operations)
    {
        var transition = Create(operations);
        ResumableSurrogate.StartResumable(transition.LoadEnumerator());
        return transition;
    }

    private static SceneLoaderTransition Create(params LoadOperation[] operations) =>
        DataAsset.Load(new SceneLoaderTransition { previousScene = new("A"), newScene = new("B"), operations = operations });

    private sealed class Step(List<string> log, string title, int frames = 0) : LoadOperation
    {
        public bool Fails { get; set; }

        /// <summary>
        /// Without frames it never yields, so it begins and ends in one advance of the enumerator.
        /// </summary>
        protected override IEnumerator LoadInternalEnumerator()
        {
            log.Add(title);
            for (var i = 0; i < frames; i++)
            {
                yield return null;
            }

            // Read only after the frames have passed. The throw comes before the closing entry, so
            // a failed attempt leaves a title without its full stop.
            if (Fails)
            {
                throw new InvalidOperationException($"{title} fails");
            }

            log.Add(title + ".");
        }
    }
}
