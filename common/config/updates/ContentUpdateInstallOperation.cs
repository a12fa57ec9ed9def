using System.Collections;

namespace Rackmoor;

/// <summary>Puts new content in place. Whether it could be played or not: the game goes on with what is there afterwards.</summary>
public sealed class ContentUpdateInstallOperation : LoadOperation
{
    /// <summary>In seconds. Less would be a flash that nobody can read.</summary>
    public const double LeastTime = 0.6;

    public required KVFetchablesController kvFetchablesController;
    public required ContentUpdateCheckOperation contentUpdateCheckOperation;

    /// <summary>Steps of the start that run once, but whose work depends on the content.</summary>
    public LoadOperation[] operationsToBeRestarted = [];

    protected override IEnumerator LoadInternalEnumerator()
    {
        var start = Application.Time.RealNow;
        contentUpdateCheckOperation.EndSimulation();
        kvFetchablesController.installPendingUpdatesEvent.Trigger();
        yield return kvFetchablesController.Installing.AsResumable();
        Array.ForEach(operationsToBeRestarted, operation => operation.ResetOperation(force: true));
        yield return new WaitUntil(() => Application.Time.RealNow - start >= LeastTime);
    }
}
