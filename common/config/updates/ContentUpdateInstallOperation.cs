using System.Collections;

namespace Rackmoor;

/// <summary>Puts new content in place. Whether it could be played or not: the game goes on with what is there afterwards.</summary>
public sealed class ContentUpdateInstallOperation : LoadOperation
{
    public required KVFetchablesController kvFetchablesController;
    public required ContentUpdateCheckOperation contentUpdateCheckOperation;

    /// <summary>Steps of the start that run once, but whose work depends on the content.</summary>
    public LoadOperation[] operationsToBeRestarted = [];

    protected override IEnumerator LoadInternalEnumerator()
    {
        contentUpdateCheckOperation.EndSimulation();
        kvFetchablesController.installPendingUpdatesEvent.Trigger();
        yield return kvFetchablesController.Installing.AsResumable();
        Array.ForEach(operationsToBeRestarted, operation => operation.ResetOperation(force: true));
    }
}
