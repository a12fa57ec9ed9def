/*
 * Sorts enabled components into one list per phase hook and calls a list when its phase comes. Add
 * and Remove read the same Hooks, so a component leaves just the lists it joined. A component also
 * waits in a start queue until StartWaiting takes it out, and Run passes over members whose
 * HasStarted is still false. HookList keeps its order stable while hooks enable and disable
 * components in the middle of a run.
 */
namespace Runa;

/// <summary>The components that run, by the hooks they have. A frame calls them in the order in which they were enabled.</summary>
internal sealed class ComponentLoop
{
    private readonly List<SceneComponent> waitingToStart = [];
    private readonly HookList fixedUpdates = new();
    private readonly HookList updates = new();
    private readonly HookList animations = new();
    private readonly HookList lateUpdates = new();

    public void Add(SceneComponent component)
    {
        if (!component.HasStarted)
        {
            waitingToStart.Add(component);
        }

        var hooks = component.Hooks;
        AddIf(hooks.FixedUpdate, fixedUpdates);
        AddIf(hooks.Update, updates);
        AddIf(hooks.Animate, animations);
        AddIf(hooks.LateUpdate, lateUpdates);

        void AddIf(bool has, HookList list)
        {
            if (has)
            {
                list.Add(component);
            }
        }
    }

    /// <summary>
    /// A component disabled before its start leaves the queue; as HasStarted stays false, the next
    /// Add queues it again.
    /// </summary>
    public void Remove(SceneComponent component)
    {
        waitingToStart.Remove(component);
        var hooks = component.Hooks;
        RemoveIf(hooks.FixedUpdate, fixedUpdates);
        RemoveIf(hooks.Update, updates);
        RemoveIf(hooks.Animate, animations);
        RemoveIf(hooks.LateUpdate, lateUpdates);

        void RemoveIf(bool has, HookList list)
        {
            if (has)
            {
                list.Remove(component);
            }
        }
    }

    /// <summary>Starts what was enabled since the last time; what a start hook enables starts too.</summary>
    public void StartWaiting()
    {
        while (waitingToStart.Count > 0)
        {
            var component = waitingToStart[0];
            waitingToStart.RemoveAt(0);
            // Set before the hook: a start hook that disables and enables its own component would
            // otherwise queue it for a second start.
            component.HasStarted = true;
            Guard.Run(component, static c => c.OnStart());
        }
    }

    public void FixedUpdate() => fixedUpdates.Run(static c => c.OnFixedUpdate());

    public void Update() => updates.Run(static c => c.OnUpdate());

    public void Animate() => animations.Run(static c => c.OnAnimate());

    public void LateUpdate() => lateUpdates.Run(static c => c.OnLateUpdate());

    private sealed class HookList
    {
        private readonly List<SceneComponent?> members = [];
        private bool isRunning;
        private bool hasGaps;

        public void Add(SceneComponent component) => members.Add(component);

        public void Remove(SceneComponent component)
        {
            var index = members.IndexOf(component);
            if (index < 0)
            {
                return;
            }

            // Taking the entry out would shift the later ones, and Run would skip one. With A, B,
            // C and A removing itself at index 0, B would move to 0 while Run goes on to 1.
            if (isRunning)
            {
                members[index] = null;
                hasGaps = true;
            }
            else
            {
                members.RemoveAt(index);
            }
        }

        public void Run(Action<SceneComponent> hook)
        {
            isRunning = true;
            // The count is read once, so members added by a hook are first called in the next run.
            for (int i = 0, count = members.Count; i < count; i++)
            {
                if (members[i] is { HasStarted: true } component)
                {
                    Guard.Run(component, hook);
                }
            }

            isRunning = false;
            if (hasGaps)
            {
                members.RemoveAll(static member => member is null);
                hasGaps = false;
            }
        }
    }
}
