namespace Korvelin.Core;

/// <summary>Something that is no component and still wants to run each frame.</summary>
public interface IOnUpdate
{
    void OnUpdate();
}

public sealed class SceneComponentEvents : SingletonSceneComponent<SceneComponentEvents>
{
    private readonly List<IOnUpdate> onUpdateListeners = [];
    private int current = -1;

    public void SubscribeToUpdateLoop(IOnUpdate listener) => onUpdateListeners.Add(listener);

    public void UnsubscribeToUpdateLoop(IOnUpdate listener)
    {
        var index = onUpdateListeners.IndexOf(listener);
        if (index < 0)
        {
            return;
        }

        onUpdateListeners.RemoveAt(index);
        if (index <= current)
        {
            // During a pass the next listener must not be skipped.
            current--;
        }
    }

    /// <summary>A listener that joins during the pass is called in the same pass.</summary>
    protected override void OnUpdate()
    {
        for (current = 0; current < onUpdateListeners.Count; current++)
        {
            var listener = onUpdateListeners[current];
            try
            {
                listener.OnUpdate();
            }
            catch (Exception e)
            {
                Application.Log.Exception(e, listener);
            }
        }

        current = -1;
    }
}
