namespace Runa;

/// <summary>A state of an <see cref="Animator"/>: a name, the clip that plays in it, and what else happens meanwhile.</summary>
public sealed class AnimationState(string name, AnimationClip clip, params IReadOnlyList<StateBehaviour> behaviours)
{
    public string Name { get; } = name;

    public AnimationClip Clip { get; } = clip;

    public IReadOnlyList<StateBehaviour> Behaviours { get; } = behaviours;

    public override string ToString() => Name;
}
