/*
 * Runs an array of load steps as one routine. LoadEnumerator goes round a loop: it starts the
 * first step that GetNextOperation finds ready to begin, waits for it or lets it run alongside,
 * and stops once Completed finds that the awaited steps are ready. The steps carry their own
 * flags, such as RanOnce, IsReady and HasFailed, and the loop decides by these alone. A failed
 * step holds up further starts until TryAgain or BeginAgain has it reset.
 */
using System.Collections;
using System.Diagnostics;

namespace Rackmoor;

/// <summary>What is loaded on the way from one scene to another, step by step.</summary>
public sealed class SceneLoaderTransition : DataAsset, IOnUpdate
{
    private const string VerboseLoggerSceneNodeName = "VerboseOperationsDebug";

    /// <summary>
    /// The order is also the priority: of several steps that could start, the one further to the
    /// front does.
    /// </summary>
    public LoadOperation[] operations = [];
    public required SceneIdentifier previousScene;
    public required SceneIdentifier newScene;

    /// <summary>Logs how long each step takes.</summary>
    public bool printDebugData;
    public bool noParallelExecution;

    private Label? verboseLogger;
    /// <summary>
    /// Only a request. LoadEnumerator grants it at the top of its loop, once no awaited step is
    /// under way.
    /// </summary>
    private bool beginsAgain;

    public event Action? OnSceneTransitionCompleted;

    /// <summary>A step without which the game can't go on has failed. The loading waits for <see cref="TryAgain"/>.</summary>
    public event Action<LoadOperation>? OnOperationFailed;

    /// <summary>
    /// Built anew from the scene names at each call, while SceneLoader stores it once in
    /// Initialize. A scene renamed later would no longer be found.
    /// </summary>
    public string Key => GenerateKey(previousScene.name, newScene.name);

    public LoadOperation[] Operations => operations;

    public SceneIdentifier PreviousScene => previousScene;

    public SceneIdentifier NewScene => newScene;

    /// <summary>How many of the steps have begun, from 0 to 1.</summary>
    public float Progress { get; private set; }

    public bool IsLoading { get; private set; }

    /// <summary>
    /// The direction matters: "Menu-&gt;Game" and "Game-&gt;Menu" are different keys. SceneLoader
    /// builds its lookups here too, so both sides keep the same form.
    /// </summary>
    public static string GenerateKey(string previousScene, string newScene) => $"{previousScene}->{newScene}";

    /// <summary>
    /// Belongs before a run, since LoadEnumerator works out the share of one step only once, from
    /// the length at its start.
    /// </summary>
    public void SetOperations(LoadOperation[] loadOperations) => operations = loadOperations;

    public IEnumerator LoadEnumerator()
    {
        FindVerboseLogger();
        IsLoading = true;
        Log($"LOADING :: SCENE LOADER TRANSITION :: Transition -> {name} :: START");
        var startTime = Application.Time.Now;
        // Four steps count 0.25 each. Max keeps the divisor from being zero when there are no
        // steps.
        var increment = 1f / Math.Max(operations.Length, 1);
        Progress = 0;
        // A RanOnce left over from an earlier run would keep GetNextOperation from choosing that
        // step.
        ResetOperations();
        // The condition also raises OnSceneTransitionCompleted when it comes out true, which ends
        // the loop, so it should be evaluated only once per pass.
        while (!Completed())
        {
            if (beginsAgain && !operations.Any(step => step is { RanOnce: true, IsReady: false, HasFailed: false, waitForCompletion: true }))
            {
                beginsAgain = false;
                Progress = 0;
                Array.ForEach(operations, step => step.ResetOperation(force: step.HasFailed));
            }

            // Until the player has tried again, nothing goes on.
            if (operations.Any(step => step.HasFailed) || GetNextOperation() is not { } operation)
            {
                // Nothing can start now, because of a failure, an open dependency or steps still
                // under way. Handing back control here keeps the loop from spinning without end.
                yield return null;
                continue;
            }

            // Counted at the start of a step, so 1 can be reached while the last one still runs.
            // Awaited steps that were ready beforehand are never started and add nothing.
            Progress += increment;
            var routine = Start(operation);
            // An async step, or one that nobody waits for, does not hold up the loop: the next
            // pass can start another beside it, unless noParallelExecution is set.
            if (routine is { IsRunning: true } && (noParallelExecution || operation is { async: false, waitForCompletion: true }))
            {
                yield return routine;
            }
        }

        Log($"LOADING :: SCENE LOADER TRANSITION :: Transition -> {name} :: FINISHED :: -> {(float)(Application.Time.Now - startTime)} seconds");
        ResetOperations();
        IsLoading = false;
        SceneComponentEvents.Instance?.UnsubscribeToUpdateLoop(this);
    }

    /// <summary>Lets the steps that have failed run once more.</summary>
    public void TryAgain()
    {
        foreach (var operation in operations.Where(operation => operation.HasFailed))
        {
            // Takes back the share that the step added when it began, as it will add it again:
            // with four steps, 0.5 falls to 0.25 and then returns to 0.5.
            Progress -= 1f / operations.Length;
            operation.ResetOperation(force: true);
        }
    }

    /// <summary>Lets all steps run once more, but those that run once in the game's life. What is under way ends first.</summary>
    public void BeginAgain() => beginsAgain = true;

    /// <summary>
    /// The label can't be null here, since FindVerboseLogger subscribes to the update loop only
    /// after finding one.
    /// </summary>
    public void OnUpdate() => verboseLogger!.Text = string.Join(",", operations.Where(operation => operation is { RanOnce: true, IsReady: false }).Select(operation => operation.name));

    protected override void OnWake() => Array.ForEach(operations, operation => Load(operation));

    private Routine? Start(LoadOperation operation)
    {
        Log($"LOADING :: LOADING OPERATION :: {operation.name} :: START");
        var watch = Stopwatch.StartNew();
        var routine = ResumableSurrogate.StartResumable(operation.LoadEnumerator());
        // A step may end before StartResumable returns. A handler attached after that could come
        // too late, so Finish is called directly.
        if (routine is { IsCompleted: true })
        {
            Finish();
        }
        else if (routine is not null)
        {
            routine.OnRoutineFinishedEvent += Finish;
        }

        return routine;

        void Finish()
        {
            Log($"LOADING :: LOADING OPERATION :: {operation.name} :: FINISHED :: Total Time: {watch.Elapsed}");
            if (operation.HasFailed)
            {
                OnOperationFailed?.Invoke(operation);
            }
        }
    }

    /// <summary>
    /// Gives null when no step can start yet. With A running, B depending on A, and C free, it
    /// passes over both A and B and returns C.
    /// </summary>
    private LoadOperation? GetNextOperation() => Array.Find(operations, operation =>
        !(operation.waitForCompletion && operation.IsReady)
        && IsDependenciesResolved(operation)
        && operation.MayRun()
        && !operation.RanOnce);

    private static bool IsDependenciesResolved(LoadOperation operation) =>
        operation.dependencies.All(dependency => !dependency.waitForCompletion || dependency.IsReady);

    /// <summary>
    /// Steps that nobody waits for have no say here. They start only if a pass reaches them before
    /// the awaited ones are ready; with no awaited steps at all, the loop is over before it begins.
    /// </summary>
    private bool Completed()
    {
        var isComplete = operations.All(operation => !operation.waitForCompletion || operation.IsReady);
        if (isComplete)
        {
            OnSceneTransitionCompleted?.Invoke();
        }

        return isComplete;
    }

    /// <summary>What nobody waits for may still be under way: it is left alone.</summary>
    private void ResetOperations()
    {
        foreach (var operation in operations.Where(operation => operation.waitForCompletion || operation.IsReady))
        {
            operation.ResetOperation(force: false);
        }
    }

    private void FindVerboseLogger()
    {
        verboseLogger = printDebugData ? Application.Scenes.FindNode(VerboseLoggerSceneNodeName)?.GetComponent<Label>() : null;
        if (verboseLogger is not null)
        {
            SceneComponentEvents.Instance?.SubscribeToUpdateLoop(this);
        }
    }

    private void Log(string text)
    {
        if (printDebugData)
        {
            Application.Log.Message(text);
        }
    }
}
