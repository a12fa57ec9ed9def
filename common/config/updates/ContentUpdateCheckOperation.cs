using System.Collections;

namespace Rackmoor;

/// <summary>Leads to the scene in which new content is put in place, if some waits.</summary>
public sealed class ContentUpdateCheckOperation : LoadOperation
{
    public required BoolVariable pendingUpdatesReadyToInstall;
    public required SceneIdentifier installScene;

    private bool simulateContentUpdate;

    /// <summary>This time it has led there: no other scene may be opened.</summary>
    public bool HasLeft { get; private set; }

    public bool HasPendingUpdates() => simulateContentUpdate || pendingUpdatesReadyToInstall.Value;

    /// <summary>Developers see the way there without new content.</summary>
    public void ToggleContentUpdate() => simulateContentUpdate = !simulateContentUpdate;

    /// <summary>Else it would lead there again and again.</summary>
    public void EndSimulation() => simulateContentUpdate = false;

    protected override IEnumerator LoadInternalEnumerator()
    {
        HasLeft = HasPendingUpdates();
        if (HasLeft)
        {
            Application.Log.Message("Content updates pending install detected... redirecting to install scene.");
            yield return Application.Scenes.Load(installScene.name);
        }
    }
}
