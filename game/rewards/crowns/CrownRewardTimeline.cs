/*
 * Builds the timeline of the crown scene and binds it to its player. One track can leap to the
 * end, one sends the signals and one moves the nodes, all timed by the same constants. Both leaps
 * end at Arrival, where the flash marker and the completing signal lie together.
 */
using static Rackmoor.TimeMachineBehaviour;

namespace Rackmoor;

/// <summary>The seconds in which a crown drops in, stays, and flies to its level.</summary>
internal static class CrownRewardTimeline
{
    public const string Begin = "Begin";
    public const string Crown = "Crown";
    public const string Sky = "Sky";
    public const string Stage = "Stage";

    private const string Flash = "Flash";
    private const string Screen = "Screen";
    private const string Signals = "Signals";

    /// <summary>
    /// These are seconds from the start: landed at 0.5, take-off at 1.7, arrival at 2.2.
    /// </summary>
    private const float Landed = 0.5f;
    private const float TakeOff = Landed + 1.2f;
    private const float Arrival = TakeOff + 0.5f;

    public static void Bind(TrackPlayer player, SceneNode screen, SignalReceiver receiver)
    {
        // Begin comes at 0.005, after the first-levels test at 0, so a leap there passes it over
        // and the screen stays hidden. The click test starts at 0.01 and lasts Arrival - 0.01,
        // which ends it at 2.2.
        player.Asset = new("Crown reward")
        {
            new TimeMachineTrack("Ways to the end")
            {
                { "First levels", 0, 0.01, LeapToFlash(TimeMachineCondition.WillTriggerCrownRewardAnimation, isInverted: true) },
                { "Click", 0.01, Arrival - 0.01, LeapToFlash(TimeMachineCondition.SkipTriggered) },
                { Flash, Arrival, 0.1, new TimeMachineClip { action = TimeMachineAction.Marker, markerLabel = Flash, condition = TimeMachineCondition.Always } },
            },
            new SignalTrack(Signals) { { 0.005, Begin }, { Arrival, nameof(CrownRewardAnimation.OnCompleteAnimation) } },
            new AnimationTrack(Screen) { { "Crown", 0, CreateClip() } },
        };
        player.BindTrack(Signals, receiver);
        player.BindTrack(Screen, screen);
        player.RebuildGraph();
    }

    private static TimeMachineClip LeapToFlash(TimeMachineCondition condition, bool isInverted = false) =>
        new() { action = TimeMachineAction.JumpToMarker, markerToJumpTo = Flash, condition = condition, invertCondition = isInverted };

    /// <summary>
    /// Progress stays 0 until take-off, so before that the picture's own movement is what one sees:
    /// down from 620 by 0.24, up to 46 at 0.35, at rest from 0.44, squashed to 0.8 just after the
    /// impact. The stage is gone at 2.0, 0.2 seconds before the crown arrives.
    /// </summary>
    private static AnimationClip CreateClip() => new("Crown")
    {
        { Stage, Animated.GroupAlpha, AnimationCurve.Lines((0, 0), (0.15f, 1), (TakeOff, 1), (TakeOff + 0.3f, 0)) },
        { $"{Sky}/{Crown}", CrownFlight.Way, AnimationCurve.Smooth((0, 0), (TakeOff, 0), (Arrival, 1)) },
        { $"{Sky}/{Crown}/Picture", Animated.Y, AnimationCurve.Smooth((0, 620), (0.24f, 0), (0.35f, 46), (0.44f, 0), (Landed, 0)) },
        { $"{Sky}/{Crown}/Picture", Animated.ScaleY, AnimationCurve.Smooth((0, 1.1f), (0.22f, 1.1f), (0.26f, 0.8f), (0.35f, 1.05f), (0.45f, 0.94f), (Landed, 1)) },
    };
}
