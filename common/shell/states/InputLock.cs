namespace Rackmoor;

/// <summary>Keeps the player off the controls below its object as long as anybody asks for it.</summary>
public sealed class InputLock : SceneComponent
{
    private readonly HashSet<object> reasons = [];

    public static void Set(SceneNode? node, object reason, bool isLocked)
    {
        if (node.Exists())
        {
            node.GetOrAddComponent<InputLock>().Set(reason, isLocked);
        }
    }

    private void Set(object reason, bool isLocked)
    {
        _ = isLocked ? reasons.Add(reason) : reasons.Remove(reason);
        this.GetOrAddComponent<CanvasGroup>().LocksControls = reasons.Count > 0;
    }
}
