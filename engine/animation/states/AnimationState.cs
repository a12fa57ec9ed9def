namespace Runa;

/// <summary>A state of an <see cref="Animator"/>: a name, the clip that plays in it, and what else happens meanwhile.</summary>
public sealed class AnimationState(string name, AnimationClip clip, params IReadOnlyList<StateBehaviour> behaviours)
{
    public string Name { get; } = name;

    public AnimationClip Clip { get; } = clip;

    public IReadOnlyList<StateBehaviour> Behaviours { get; } = behaviours;

    public override string ToString() => Name;
}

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
