using System.Collections;

namespace Rackmoor;

/// <summary>Puts the content in place with which the player played last.</summary>
public sealed class InitializeFetchablesLoadOperation : LoadOperation
{
    public required KVFetchablesController kvFetchablesController;

    protected override IEnumerator LoadInternalEnumerator()
    {
        var initializing = kvFetchablesController.InitializeAsync();
        if (!initializing.IsCompletedSuccessfully)
        {
            // It mostly is: a start needs no frame for it.
            yield return initializing.AsResumable();
        }
    }
}
