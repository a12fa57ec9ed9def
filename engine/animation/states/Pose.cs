namespace Runa;

/// <summary>
/// The numbers of an object and its children that clips drive. Clips are laid over each other with weights, then the
/// result is shown; what a clip leaves open has the value from before any clip.
/// </summary>
internal sealed class Pose(SceneNode root)
{
    private readonly Dictionary<(string Path, string Number), Slot> slots = [];
    private readonly Dictionary<AnimationClip, Slot[]> slotsOfClips = [];
    private readonly List<Slot> all = [];

    public void Clear()
    {
        foreach (var slot in all)
        {
            slot.Value = slot.Weight = 0;
        }
    }

    /// <summary>Lays a clip over what is there already; a weight of 1 hides it.</summary>
    public void Cover(AnimationClip clip, double time, float weight)
    {
        var covered = SlotsOf(clip);
        for (var i = 0; i < covered.Length; i++)
        {
            var slot = covered[i];
            slot.Value = (slot.Value * (1 - weight)) + (clip.Tracks[i].Curve.Evaluate((float)time) * weight);
            slot.Weight = (slot.Weight * (1 - weight)) + weight;
        }
    }

    /// <summary>Adds a clip beside the others; together they should weigh 1.</summary>
    public void Mix(AnimationClip clip, double time, float weight)
    {
        var mixed = SlotsOf(clip);
        for (var i = 0; i < mixed.Length; i++)
        {
            mixed[i].Value += clip.Tracks[i].Curve.Evaluate((float)time) * weight;
            mixed[i].Weight += weight;
        }
    }

    /// <summary>Remembers what can be seen now, to fade over from it.</summary>
    public void Hold()
    {
        foreach (var slot in all)
        {
            slot.Held = slot.Number.Get();
        }
    }

    /// <param name="share">How far it has faded over from the pose that was held.</param>
    public void Show(float share)
    {
        foreach (var slot in all)
        {
            var value = slot.Value + (slot.Rest * (1 - slot.Weight));
            slot.Number.Set(share < 1 ? float.Lerp(slot.Held, value, share) : value);
        }
    }

    /// <summary>Shows only what clips drive right now.</summary>
    public void ShowDriven()
    {
        foreach (var slot in all)
        {
            if (slot.Weight > 0)
            {
                slot.Number.Set(slot.Value + (slot.Rest * (1 - slot.Weight)));
            }
        }
    }

    private Slot[] SlotsOf(AnimationClip clip) => slotsOfClips.TryGetValue(clip, out var found) ? found : slotsOfClips[clip] = Bind(clip);

    private Slot[] Bind(AnimationClip clip) => [.. clip.Tracks.Select(track => SlotOf(clip, track))];

    private Slot SlotOf(AnimationClip clip, ClipTrack track)
    {
        var key = (track.Path, track.Number.Name);
        if (slots.TryGetValue(key, out var known))
        {
            return known;
        }

        var node = track.Path.Split('/', StringSplitOptions.RemoveEmptyEntries).Aggregate((SceneNode?)root, (above, name) => above?.FindChild(name));
        var number = node is null ? null : track.Number.Bind(node);
        if (number is null)
        {
            Application.Log.Error($"The clip {clip} drives {track.Number.Name} of '{track.Path}', which does not exist.", root);
            return slots[key] = new(new(() => 0, _ => { }));
        }

        var slot = new Slot(number);
        all.Add(slot);
        return slots[key] = slot;
    }

    private sealed class Slot(Animated.Bound number)
    {
        public Animated.Bound Number => number;

        /// <summary>The value from before any clip.</summary>
        public float Rest { get; } = number.Get();

        public float Value { get; set; }

        public float Weight { get; set; }

        /// <summary>What could be seen when the fade began. A number that was not driven until then still shows it.</summary>
        public float Held { get; set; } = number.Get();
    }
}
