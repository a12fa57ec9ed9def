using System.Numerics;
using Rackmoor;
using static Rackmoor.TimeMachineBehaviour.TimeMachineAction;

namespace Tests.Game.World;

/// <summary>The tracks that only the map's sequences have: the pin's jump, and leaps in time.</summary>
public sealed class SequenceTracksTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public SequenceTracksTests() => game.Open();

    public void Dispose() => game.Dispose();

    [Fact]
    public void ThePinFliesOverAnArcAndLandsALittleEarly()
    {
        var pin = new SceneNode("Pin", Place.Centre(10, 10));
        var settings = new LevelJumpClipSettings { From = new(0, 100), To = new(200, 100), curveHeight = 40, easing = AnimationCurve.Linear(0, 0, 1, 1) };
        var player = Play(new("Jump") { new LevelJumpTrack("Jump") { { "Jump", 1, 1, new LevelJumpClip(settings) } } }, pin);
        player.BindTrack("Jump", pin.Rect);
        foreach (var (second, place) in new (double, Vector2)[] { (0.5, new(0, 100)), (1.5, new(100, 130)), (1.97, new(200, 100)) })
        {
            player.Time = second;
            player.Speed = 0;
            game.Step();
            Assert.Equal(place, pin.Rect.AnchoredPosition);
        }
    }

    [Fact]
    public void ATrackWithoutAJumpLeavesThePinAlone()
    {
        var pin = new SceneNode("Pin", Place.Centre(10, 10, 30, 40));
        var player = Play(new("Nothing") { new LevelJumpTrack("Jump"), new SignalTrack("End") { { 1, "End" } } }, pin);
        player.BindTrack("Jump", pin.Rect);
        game.Pass(0.5);
        Assert.Equal(new Vector2(30, 40), pin.Rect.AnchoredPosition);
    }

    /// <summary>Where the timeline is after half a second, when a clip lies at its beginning.</summary>
    [Fact]
    public void ClipsLeapOrWaitOnlyWhenTheirConditionHolds()
    {
        (TimeMachineClip Clip, double Second)[] cases =
        [
            (new() { action = JumpToTime, timeToJumpTo = 5, condition = TimeMachineCondition.Always }, 5.5),
            (new() { action = JumpToTime, timeToJumpTo = 5, condition = TimeMachineCondition.Never }, 0.5),
            (new() { action = JumpToTime, timeToJumpTo = 5, condition = TimeMachineCondition.Never, invertCondition = true }, 5.5),
            (new() { action = JumpToMarker, markerToJumpTo = "Later", condition = TimeMachineCondition.Always }, 3.5),
            (new() { action = Pause, condition = TimeMachineCondition.Always }, 0),
            (new() { action = Pause, condition = TimeMachineCondition.SkipTriggered }, 0.5),
        ];
        foreach (var (clip, second) in cases)
        {
            var track = new TimeMachineTrack("Time") { { "Clip", 0, 0.4, clip } };
            track.Add("", 3, 0.1, new TimeMachineClip { markerLabel = "Later", condition = TimeMachineCondition.Always });
            track.Add("", 8, 0.1, new TimeMachineClip { markerLabel = "Later", condition = TimeMachineCondition.Always });
            var player = Play(new("Leap") { track }, new("Stage"));
            game.Pass(0.5);
            Assert.Equal((track.Clips[0].DisplayName, second), (track.Clips[0].DisplayName, Math.Round(player.Time, 1)));
        }
    }

    [Fact]
    public void APauseLastsUntilSomebodyGivesThePaceAgain()
    {
        var pause = new TimeMachineClip { action = Pause, condition = TimeMachineCondition.Always };
        var player = Play(new("Pause") { new TimeMachineTrack("Time") { { "Clip", 0.2, 1, pause } } }, new("Stage"));
        game.Pass(1);
        Assert.Equal((true, 0.2), (player.IsPlaying, Math.Round(player.Time, 1)));
        player.Speed = 8;
        game.Pass(0.3);
        Assert.False(player.IsPlaying);
    }

    private TrackPlayer Play(TimelineAsset timeline, SceneNode node)
    {
        var player = new TrackPlayer { Asset = timeline };
        node.Add(player);
        game.Show(node);
        player.Play();
        return player;
    }
}
