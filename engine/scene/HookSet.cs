using System.Collections.Concurrent;
using System.Reflection;

namespace Runa;

/// <summary>Which per-frame hooks a component class really has, so that a frame calls no empty ones.</summary>
internal sealed class HookSet
{
    public static readonly HookSet None = new(typeof(SceneComponent));

    // Facts about classes: they never change while the program runs.
    private static readonly ConcurrentDictionary<Type, HookSet> Known = new();

    private HookSet(Type type)
    {
        FixedUpdate = Overrides(type, nameof(SceneComponent.OnFixedUpdate));
        Update = Overrides(type, nameof(SceneComponent.OnUpdate));
        Animate = Overrides(type, nameof(SceneComponent.OnAnimate));
        LateUpdate = Overrides(type, nameof(SceneComponent.OnLateUpdate));
    }

    public bool FixedUpdate { get; }

    public bool Update { get; }

    public bool Animate { get; }

    public bool LateUpdate { get; }

    public static HookSet Of(Type type) => Known.GetOrAdd(type, static t => new HookSet(t));

    private static bool Overrides(Type type, string hook) =>
        type.GetMethod(hook, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, [])!.DeclaringType != typeof(SceneComponent);
}
