using System.Collections;

namespace Rackmoor;

/// <summary>One step of a scene's loading.</summary>
public abstract class LoadOperation : DataAsset
{
    /// <summary>It runs once in the game's life. Whoever waits for a step after the loading needs it so.</summary>
    public bool oneShot;

    /// <summary>The loading is done only when this step is.</summary>
    public bool waitForCompletion = true;

    /// <summary>The next steps begin while this one is under way.</summary>
    public bool async;

    /// <summary>The game can't go on without it: when it fails, the player is asked to try again.</summary>
    public bool isNeeded;

    public LoadOperation[] dependencies = [];
    public int sortPriority;

    private bool ranOnce;
    private bool isReady;

    public bool WaitForCompletion => waitForCompletion;

    public bool Async => async;

    public int SortPriority => sortPriority;

    public LoadOperation[] Dependencies => dependencies;

    public bool HasDependencies => dependencies.Length > 0;

    public bool RanOnce => ranOnce;

    public bool IsReady => ranOnce && isReady;

    /// <summary>A needed step has failed; a reset lets it run again.</summary>
    public bool HasFailed { get; private set; }

    public override string ToString()
    {
        var text = $"LoadOperation: {name}";
        text += HasDependencies ? $"\nDependencies: {string.Concat(dependencies.Select(operation => operation.name))}" : "";
        return $"{text}\nIs Async: {async}\nRan Once: {ranOnce}\nIs Ready: {IsReady}";
    }

    public virtual bool MayRun() => !oneShot || !ranOnce;

    public virtual void ResetOperation(bool force)
    {
        if (force || !oneShot)
        {
            ranOnce = false;
            isReady = false;
            HasFailed = false;
        }
    }

    public IEnumerator LoadEnumerator()
    {
        ranOnce = true;
        var work = ResumableSurrogate.StartResumable(LoadInternalEnumerator());
        if (work is { IsRunning: true })
        {
            yield return work;
        }

        // The error itself stands in the log.
        HasFailed = isNeeded && work is { IsCompleted: false };
        isReady = !HasFailed;
    }

    /// <summary>For those who need what this step brings.</summary>
    public IEnumerator WaitForCompletionEnumerator()
    {
        while (!isReady)
        {
            yield return null;
        }
    }

    public void AddDependencies(LoadOperation[] loadOperations) => dependencies = [.. dependencies.Concat(loadOperations).Distinct()];

    protected abstract IEnumerator LoadInternalEnumerator();
}
