namespace Runa;

/// <summary>Something that happens while an animator is in one state: a sound, say.</summary>
public abstract class StateBehaviour
{
    protected internal virtual void OnEnter(Animator animator)
    {
    }

    protected internal virtual void OnExit(Animator animator)
    {
    }

    /// <summary>The animator is destroyed, in whatever state.</summary>
    protected internal virtual void OnDestroy()
    {
    }
}
