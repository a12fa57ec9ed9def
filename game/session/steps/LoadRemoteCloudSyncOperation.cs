using System.Collections;

namespace Rackmoor;

/// <summary>Tells everyone that the game has begun anew with the player's online copy.</summary>
public sealed class LoadRemoteCloudSyncOperation : LoadOperation
{
    protected override IEnumerator LoadInternalEnumerator()
    {
        var variables = SessionVariables.Instance;
        if (variables.shouldTriggerRemoteCloudSync.Value)
        {
            variables.finishedRemoteCloudSync.Trigger();
            variables.shouldTriggerRemoteCloudSync.Value = false;
        }

        yield break;
    }
}
