/*
 * Moves the bound pin along a curve between the two places in a clip's settings. The track makes
 * the mixer and each clip a playable; on each processed frame the mixer asks the playables for
 * their places and writes the mean to the pin. The settings are read at each call, so From and To
 * can still be set after the clip was made.
 */
using System.Numerics;

namespace Rackmoor;

/// <summary>Takes the player's pin over an arc from one level to another.</summary>
public sealed class LevelJumpTrack(string name) : TimelineTrack(name)
{
    protected override Playable CreateTrackMixer(TrackGraph graph, SceneNode owner, int inputCount) => graph.Create(new LevelJumpMixer(), inputCount);
}

public sealed class LevelJumpClip(LevelJumpClipSettings settings) : ClipAsset
{
    public override Playable CreatePlayable(TrackGraph graph, SceneNode owner) => graph.Create(new LevelJumpPlayable(settings));
}

public sealed class LevelJumpPlayable(LevelJumpClipSettings settings) : PlayableBehaviour
{
    /// <summary>From this share of the time on, the pin has landed.</summary>
    public const float Landing = 0.96f;

    public LevelJumpClipSettings Settings => settings;

    public override void OnBehaviourPlay(Playable playable, FrameInfo info) => settings.sound?.Trigger(1);

    public Vector2 PlaceAt(float share)
    {
        var control = new Vector2(0, settings.curveHeight);
        // The last 4% of the time counts as arrived: a share of 0.97 is eased as 1.
        var way = settings.easing.Evaluate(share > Landing ? 1 : share);
        return BezierHelper.GetPositionInBezier(settings.From, settings.From + control, settings.To, settings.To + control, way);
    }
}

/// <summary>Also holds the pin before its jump, and after it.</summary>
public sealed class LevelJumpMixer : PlayableBehaviour
{
    public override void ProcessFrame(Playable playable, FrameInfo info, object? playerData)
    {
        // OnSkip binds the track to null, and this check then leaves the pin where it was put.
        if (playerData is not RectTransform pin || playable.InputCount == 0)
        {
            return;
        }

        var sum = Vector2.Zero;
        for (var i = 0; i < playable.InputCount; i++)
        {
            var input = playable.GetInput(i);
            sum += (input.Behaviour as LevelJumpPlayable)?.PlaceAt((float)(input.Time / input.Duration)) ?? Vector2.Zero;
        }

        pin.AnchoredPosition = sum / playable.InputCount;
    }
}
