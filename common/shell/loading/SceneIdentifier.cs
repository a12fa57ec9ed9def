namespace Rackmoor;

/// <summary>Names a scene: its own name is the scene's.</summary>
public sealed class SceneIdentifier : DataAsset
{
    public string description = "";

    public SceneIdentifier(string sceneName) => name = sceneName;
}
