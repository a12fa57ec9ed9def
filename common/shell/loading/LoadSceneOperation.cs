using System.Collections;

namespace Rackmoor;

/// <summary>Opens the next scene.</summary>
public class LoadSceneOperation : LoadOperation
{
    public required SceneIdentifier scene;

    /// <summary>Beside the open scenes, not in their place.</summary>
    public bool addictively;

    /// <summary>Closes the scene that was active, if it still is open.</summary>
    public bool replaceCurrent;

    /// <summary>In seconds.</summary>
    public float waitBeforeUnload;

    public LoadMode LoadSceneMode => addictively ? LoadMode.Additive : LoadMode.Single;

    protected override IEnumerator LoadInternalEnumerator()
    {
        var before = Application.Scenes.Active;
        yield return Application.Scenes.Load(scene.name, LoadSceneMode);
        if (!replaceCurrent)
        {
            yield break;
        }

        yield return new WaitForSeconds(waitBeforeUnload);
        if (before is { IsLoaded: true } && !SceneLoader.IsAutomatedTestScene(before.Name))
        {
            yield return Application.Scenes.Unload(before);
        }
    }
}
