namespace Runa;

/// <summary>Plays animation clips on the object that it is bound to, which also hears their events.</summary>
public sealed class AnimationTrack(string name) : TimelineTrack(name)
{
    protected internal override IEnumerable<double> Stops => base.Stops.Concat(Clips.SelectMany(clip =>
        (clip.Animation?.Events ?? []).Select(e => clip.Start + e.Time).Where(time => time < clip.End)));

    public void Add(string displayName, double start, AnimationClip animation) => Add(displayName, start, animation.Length, animation);

    public void Add(string displayName, double start, double duration, AnimationClip? animation) =>
        Add(displayName, start, duration, new AnimationClipAsset { Animation = animation });

    protected internal override Playable CreateTrackMixer(TrackGraph graph, SceneNode owner, int inputCount) =>
        graph.Create(new AnimationMixer(), inputCount);
}

/// <summary>An animation in a timeline; null leaves a gap that is filled later.</summary>
public sealed class AnimationClipAsset : ClipAsset
{
    public AnimationClip? Animation { get; set; }

    public override Playable CreatePlayable(TrackGraph graph, SceneNode owner) => graph.Create(new AnimationPlayable(Animation));
}

internal sealed class AnimationPlayable(AnimationClip? animation) : PlayableBehaviour
{
    public AnimationClip? Animation => animation;

    /// <summary>The second of the animation that belongs to a second of its clip.</summary>
    public double TimeAt(double second) => animation is { Loops: true } && second > animation.Length ? second % animation.Length : second;

    public override void ProcessFrame(Playable playable, FrameInfo info, object? playerData)
    {
        if (animation is null || playerData is not EventReceiver receiver)
        {
            return;
        }

        for (var round = playable.Start; round <= info.UpTo; round += animation.Length)
        {
            foreach (var due in animation.Events)
            {
                if (info.Covers(round + due.Time))
                {
                    receiver.Raise(due.Name);
                }
            }

            if (!animation.Loops)
            {
                return;
            }
        }
    }
}

internal sealed class AnimationMixer : PlayableBehaviour
{
    private SceneNode? root;
    private Pose? pose;

    public override void ProcessFrame(Playable playable, FrameInfo info, object? playerData)
    {
        var node = playerData switch
        {
            SceneComponent component => component.Node,
            Transform transform => transform.Node,
            _ => playerData as SceneNode,
        };
        if (node is null)
        {
            return;
        }

        if (node != root || pose is null)
        {
            (root, pose) = (node, new(node));
        }

        pose.Clear();
        for (var i = 0; i < playable.InputCount; i++)
        {
            var input = playable.GetInput(i);
            if (playable.GetInputWeight(i) > 0 && input.Behaviour is AnimationPlayable { Animation: { } animation } clip)
            {
                pose.Mix(animation, clip.TimeAt(input.Time), playable.GetInputWeight(i));
            }
        }

        pose.ShowDriven();
    }
}
