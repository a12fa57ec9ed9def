namespace Korvelin.Core;

/// <summary>The scene object that holds every singleton component across scene changes.</summary>
public static class PersistentSingletonsParentObject
{
    private static readonly PerGame<SceneNode?> node = new(() => null);

    public static SceneNode Node
    {
        get
        {
            if (!node.Value.Exists())
            {
                node.Value = SceneNode.Create("PersistentSingletons");
                node.Value.KeepAcrossLoads();
            }

            return node.Value;
        }
    }
}
