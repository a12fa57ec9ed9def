using System.Collections;

namespace Runa;

/// <summary>
/// A part of a scene object. Its hooks run in one order: wake (once, when the object first becomes active), enable,
/// start (before its first update), updates, disable, destroy.
/// </summary>
public abstract class SceneComponent : RunaObject
{
    private SceneNode? node;
    private bool isEnabled = true;
    private List<Action>? endings;
    private List<Action>? enabledEndings;

    /// <summary>The scene object that holds this component.</summary>
    public SceneNode Node => node ?? throw new InvalidOperationException($"{GetType().Name} is not part of a scene object yet.");

    public Transform Transform => Node.Transform;

    /// <summary>The component's own switch; it works while the object is active too.</summary>
    public bool Enabled
    {
        get => isEnabled;
        set
        {
            if (isEnabled != value)
            {
                isEnabled = value;
                node?.RefreshComponent(this);
            }
        }
    }

    public bool IsActiveAndEnabled => isEnabled && !IsDestroyed && node is { IsActiveInScene: true };

    internal bool IsAttached => node is not null;

    internal bool HasWoken { get; set; }

    internal bool IsWaking { get; set; }

    /// <summary>Its enable hook is running.</summary>
    internal bool IsEnabling { get; set; }

    internal bool HasStarted { get; set; }

    internal bool IsRunning { get; set; }

    /// <summary>It is being destroyed: whatever its hooks switch on now stays off.</summary>
    internal bool IsEnding { get; set; }

    internal HookSet Hooks { get; private set; } = HookSet.None;

    internal void Attach(SceneNode owner)
    {
        if (node is not null)
        {
            throw new InvalidOperationException($"{GetType().Name} already belongs to {node.Path}.");
        }

        node = owner;
        Hooks = HookSet.Of(GetType());
        OnAttached();
    }

    /// <summary>Starts a routine that stops when this object is deactivated or destroyed. Its first step runs at once.</summary>
    public RunningRoutine StartRoutine(IEnumerator body) => Application.Routines.Start(body, this);

    public void StopRoutine(RunningRoutine? routine) => routine?.Stop();

    public void StopAllRoutines() => Application.Routines.StopAllOf(this);

    /// <summary>
    /// Undoes what the component begins: in its enable hook when it is disabled, anywhere else when it is destroyed. That
    /// comes before its own hook for it.
    /// </summary>
    public void AtEnd(Action undo) => (IsEnabling ? enabledEndings ??= [] : endings ??= []).Add(undo);

    public T? GetComponent<T>() where T : class => Node.GetComponent<T>();

    public void Destroy() => Application.Scenes.Destroy(this);

    /// <summary>The component has just been composed into its object; the scene does not know it yet.</summary>
    protected virtual void OnAttached()
    {
    }

    protected internal virtual void OnWake()
    {
    }

    protected internal virtual void OnEnable()
    {
    }

    protected internal virtual void OnStart()
    {
    }

    protected internal virtual void OnFixedUpdate()
    {
    }

    protected internal virtual void OnUpdate()
    {
    }

    /// <summary>The phase of animation states and timelines, after all updates and routines.</summary>
    protected internal virtual void OnAnimate()
    {
    }

    protected internal virtual void OnLateUpdate()
    {
    }

    /// <summary>The object, or one above it, got another parent.</summary>
    protected internal virtual void OnParentChanged()
    {
    }

    protected internal virtual void OnDisable()
    {
    }

    protected internal virtual void OnDestroy()
    {
    }

    protected internal virtual void OnApplicationFocus(bool hasFocus)
    {
    }

    protected internal virtual void OnApplicationPause(bool paused)
    {
    }

    protected internal virtual void OnApplicationQuit()
    {
    }

    internal void EndEnabled() => End(ref enabledEndings);

    internal void EndAll() => End(ref endings);

    private void End(ref List<Action>? list)
    {
        var due = list;
        list = null;
        due?.ForEach(undo => Guard.Run(this, _ => undo()));
    }

    public override string ToString() => node is null ? GetType().Name : $"{node.Path} ({GetType().Name})";
}
