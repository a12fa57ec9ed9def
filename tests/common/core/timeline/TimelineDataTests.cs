/*
 * Checks that a TimelineData adapts a timeline to a screen: it binds tracks to scene nodes by name
 * and can exchange the animation of single clips. The nested Data supplies both maps, and the test
 * reads the ribbon's position to see which clip played.
 */
using Korvelin.Core;

namespace Tests.Common.Core;

public sealed class TimelineDataTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheDataFitsATimelineToTheObjectsOfAScreen()
    {
        var player = new TrackPlayer();
        var ribbon = new SceneNode("Ribbon");
        game.Show(new SceneNode("Popup") { player, ribbon });
        player.PlayFromBeginning();
        // Without a timeline, starting has no effect.
        Assert.False(player.IsPlaying);

        var timeline = new TimelineAsset("Win")
        {
            new AnimationTrack("Ribbon") { { "Enter", 0, Slide(0, 10) }, { "Stars", 1, Slide(10, 20) } },
        };
        player.SetTimeline(timeline, new Data(ribbon, Slide(10, 50)));
        player.PlayFromBeginning();
        game.Pass(1.5);
        // At 1.5 seconds Stars is half done. The exchanged clip gives 10 + 40 / 2 = 30; the
        // timeline's own would give 15.
        Assert.InRange(ribbon.Transform.LocalPosition.X, 25, 35);

        player.SetSpeed(0);
        player.PlayFromBeginning();
        game.Pass(1);
        // At speed 0 the player counts as playing but stays at the first moment of Enter, where X
        // is 0.
        Assert.Equal((true, 0), (player.IsPlaying, ribbon.Transform.LocalPosition.X));
    }

    private static AnimationClip Slide(float from, float to) => new("Slide") { { Animated.X, AnimationCurve.Linear(0, from, 1, to) } };

    private sealed class Data(SceneNode ribbon, AnimationClip stars) : TimelineData
    {
        /// <summary>
        /// Confetti has no track in the timeline, and such a binding does no harm to the others.
        /// </summary>
        public override TimelineTrackOutputBindings GetTimelineTrackOutputBindings() => new() { ["Ribbon"] = ribbon, ["Confetti"] = ribbon };

        public override TimelineTracksClipHandler GetTimelineTracksClipHandler() => new()
        {
            ["Ribbon"] = new() { ["Stars"] = clip => clip.Animation = stars },
        };
    }
}
