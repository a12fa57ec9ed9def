using System.Collections;

namespace Runa;

/// <summary>
/// Moves an object and its children by named states: <c>new Animator { { "Idle", idle }, { "Open", open },
/// new Transition("Idle", "Open") { When = "Start" } }</c>. However fast it runs, every event comes, in its order.
/// </summary>
public sealed class Animator : EventReceiver, IEnumerable
{
    private readonly List<AnimationLayer> layers = [new("Base")];
    private readonly HashSet<string> switchedOn = [];
    private readonly HashSet<string> triggers = [];
    private Pose? pose;
    private bool hasMoved;
    private float blend;
    private double blendLeft;

    /// <summary>1 is the usual pace, 0 stands still, a very high one skips to where nothing moves by itself any more.</summary>
    public float Speed
    {
        get;
        set
        {
            Finite.Require(value, nameof(Speed), this);
            field = Math.Max(0, value);
        }
    } = 1;

    /// <summary>Goes on where it was after its object was switched off; else it begins again in its first state.</summary>
    public bool KeepsStateWhileInactive { get; set; }

    /// <summary>The first one holds the states that were added to the animator itself.</summary>
    public IReadOnlyList<AnimationLayer> Layers => layers;

    public void Add(AnimationState state) => layers[0].Add(state);

    public void Add(string stateName, AnimationClip clip) => layers[0].Add(stateName, clip);

    public void Add(Transition transition) => layers[0].Add(transition);

    public void Add(AnimationLayer layer) => layers.Add(layer);

    /// <summary>Plays a state from its start, on every layer that has it.</summary>
    public void Play(string stateName)
    {
        var isKnown = false;
        foreach (var layer in layers)
        {
            if (layer.Find(stateName) is { } state)
            {
                isKnown = true;
                layer.Play(this, state);
            }
        }

        if (!isKnown)
        {
            throw new ArgumentException($"{this} has no state named {stateName}.");
        }
    }

    /// <summary>Sets a condition that the next transition waiting for it uses up.</summary>
    public void SetTrigger(string trigger)
    {
        triggers.Add(trigger);
        if (!layers.Exists(layer => layer.Uses(trigger)))
        {
            Application.Log.Error($"No transition waits for the trigger {trigger}.", this);
        }
    }

    public void ResetTrigger(string trigger) => triggers.Remove(trigger);

    public void SetBool(string parameter, bool value)
    {
        if (value)
        {
            switchedOn.Add(parameter);
        }
        else
        {
            switchedOn.Remove(parameter);
        }
    }

    public bool GetBool(string parameter) => switchedOn.Contains(parameter);

    public bool IsInState(string stateName, int layer = 0) => layers[layer].Current?.Name == stateName;

    public void SetLayerWeight(int layer, float weight)
    {
        Finite.Require(weight, "A layer's weight", this);
        layers[layer].Weight = Math.Clamp(weight, 0, 1);
        hasMoved = true;
    }

    public void SetLayerWeight(string layerName, float weight) => SetLayerWeight(layers.FindIndex(layer => layer.Name == layerName), weight);

    IEnumerator IEnumerable.GetEnumerator() => layers.GetEnumerator();

    protected internal override void OnEnable()
    {
        foreach (var layer in layers)
        {
            if (layer.Current is null && layer.States.Count > 0)
            {
                layer.Play(this, layer.States[0]);
            }
        }
    }

    protected internal override void OnAnimate()
    {
        double seconds = Application.Time.DeltaTime;
        hasMoved |= blendLeft > 0;
        blendLeft -= seconds * Speed;
        foreach (var layer in layers)
        {
            layer.Advance(this, seconds);
        }

        // What stands still is not shown again: others may move it then.
        if (hasMoved && IsRunning)
        {
            hasMoved = false;
            Show();
        }
    }

    protected internal override void OnDisable()
    {
        if (!KeepsStateWhileInactive && !Node.IsActiveInScene)
        {
            layers.ForEach(layer => layer.Leave(this));
        }
    }

    protected internal override void OnDestroy()
    {
        foreach (var behaviour in layers.SelectMany(layer => layer.States).SelectMany(state => state.Behaviours))
        {
            Guard.Run(behaviour, static b => b.OnDestroy());
        }
    }

    internal void MarkMoved() => hasMoved = true;

    /// <summary>What can be seen now fades over to the next pose.</summary>
    internal void FadeOver(float seconds)
    {
        hasMoved = true;
        blend = seconds;
        blendLeft = seconds;
        pose?.Hold();
    }

    /// <summary>Whether a transition's conditions hold; its trigger is then used up.</summary>
    /// <param name="isRepeat">Starts the same state again: by a trigger only, since a bool that stays on would do it for ever.</param>
    internal bool Allows(Transition transition, bool isRepeat)
    {
        if (transition.Unless is { } unless && switchedOn.Contains(unless))
        {
            return false;
        }

        return transition.When is { } when ? triggers.Remove(when) || (!isRepeat && switchedOn.Contains(when)) : !isRepeat;
    }

    private void Show()
    {
        pose ??= new(Node);
        pose.Clear();
        foreach (var layer in layers)
        {
            if (layer.Run is { } run && layer.Weight > 0)
            {
                pose.Cover(run.Clip, run.Time, layer.Weight);
            }
        }

        pose.Show(blendLeft > 0 ? 1 - (float)(blendLeft / blend) : 1);
    }
}
