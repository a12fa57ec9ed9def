/*
 * Checks a timeline player in a headless game by comparing a log of what happened with the
 * expected order. The constructor builds one scene from the player, a signal receiver and an
 * animator, and hooks up handlers that write signals, animation events, Played and Stopped into
 * the shared list calls. A test hands its asset to Set, which binds the targets, then plays it,
 * lets game time pass and looks at calls, the player's state or the animator's position.
 * WatchTrack and WatchClip report from inside the player's own evaluation.
 */
namespace Tests.Engine.Animation;

public sealed class TimelineTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly List<string> calls = [];
    private readonly TrackPlayer player = new();
    /// <summary>
    /// Idle holds X at 7, so a position of 7 shows that the animator's own state moves the object
    /// and no timeline does.
    /// </summary>
    private readonly Animator animator = new() { { "Idle", new("Idle", 1, loops: true) { { Animated.X, AnimationCurve.Constant(7) } } } };
    private readonly SignalReceiver receiver = new();

    public TimelineTests()
    {
        game.Show(new SceneNode("Map") { player, receiver, new SceneNode("Launcher") { animator } });
        foreach (var name in new[] { "jump", "land" })
        {
            receiver.On(name, () => calls.Add(name));
        }

        foreach (var name in new[] { "star", "shine", "twinkle", "end" })
        {
            animator.On(name, () => calls.Add(name));
        }

        player.Played += _ => calls.Add("played");
        // Two handlers on one event let the expected lists show that both run, in the order in
        // which they were added.
        player.Stopped += _ => calls.Add("stopped 1");
        player.Stopped += _ => calls.Add("stopped 2");
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Shine starts at 0.5, so its events fall at 0.5, 0.7 and 0.9, around the signals at 0.6 and
    /// 0.95. At speed 999 a frame of 1/60 second covers 16.65 seconds, so the whole timeline passes
    /// in one jump and must still keep this order.
    /// </summary>
    [Theory]
    [InlineData(60, 1)]
    [InlineData(144, 1)]
    [InlineData(10, 1)]
    [InlineData(60, 999)]
    public void AllThatATimelineHoldsHappensInItsOrderAtAnyPace(int framesPerSecond, double speed)
    {
        Set(new("Unlock")
        {
            new AnimationTrack("FromLevel")
            {
                { "Stars", 0, 0.5, null },
                { "Shine", 0.5, new AnimationClip("Shine") { { 0, "shine" }, { 0.2f, "twinkle" }, { 0.4f, "end" } } },
            },
            new SignalTrack("SignalTrack") { { 0, "jump" }, { 0.6, "land" }, { 0.95, "land" } },
        });
        // Stars was added without an asset and gets its animation here, ahead of RebuildGraph, so
        // that the graph is built with it.
        var stars = player.Asset!.Tracks[0].Clips.Single(clip => clip.DisplayName == "Stars");
        stars.Animation = new("OneStar") { { Animated.X, AnimationCurve.Linear(0, 0, 0.5f, 50) }, { 0.25f, "star" } };
        var lastOfStars = 0f;
        // Reads X at the moment the next clip begins: 50 means that Stars reached its last pose
        // first, even if one frame jumps over the border.
        animator.On("shine", () => lastOfStars = animator.Transform.LocalPosition.X);
        player.RebuildGraph();
        player.Speed = speed;
        player.Play();
        // The limit of three game seconds ends the loop if the player doesn't stop by itself.
        for (var i = 0; i < 3 * framesPerSecond && player.IsPlaying; i++)
        {
            game.Jump(TimeSpan.FromSeconds(1.0 / framesPerSecond));
        }

        Assert.Equal(["played", "jump", "star", "shine", "land", "twinkle", "end", "land", "stopped 1", "stopped 2"], calls);
        Assert.Equal(50, lastOfStars);
    }

    [Fact]
    public void TheTimelineWinsOverTheStatesOfTheObjectItMoves()
    {
        Set(new("Move") { new AnimationTrack("FromLevel") { { "Move", 0, new AnimationClip("Move") { { Animated.X, AnimationCurve.Linear(0, 0, 1, 100) } } } } });
        player.Play();
        game.Pass(0.5);
        // The curve rises by 100 a second, so a tolerance of 2 forgives 0.02 seconds.
        Assert.Equal(50, animator.Transform.LocalPosition.X, 2f);
        player.Stop();
        game.Step();
        Assert.Equal(7, animator.Transform.LocalPosition.X);
    }

    [Fact]
    public void AtSpeedZeroItStandsStillWithoutStopping()
    {
        Set(new("Wait") { new SignalTrack("SignalTrack") { { 0.5, "jump" }, { 1, "land" } } });
        player.Play();
        player.Speed = 0;
        game.Pass(2);
        Assert.True(player.IsPlaying);
        Assert.Equal(["played"], calls);

        // Moving Time from before 0.5 to 0.6 skips the signal at 0.5, which is why jump is missing
        // below. Another 0.5 seconds lead past the last signal at 1, and the stopped player is
        // back at 0.
        player.Time = 0.6;
        player.Speed = 1;
        game.Pass(0.5);
        Assert.Equal(["played", "land", "stopped 1", "stopped 2"], calls);
        Assert.Equal(0, player.Time);
    }

    /// <summary>
    /// Clip a covers 0 to 1 and b covers 0.8 to 1.6, so they blend for 0.2 seconds. At 0.9 half of
    /// that is over: both weigh 0.50, and b is 0.1 into its own time.
    /// </summary>
    [Fact]
    public void AMixerSeesEveryClipAndCanMoveThePlayer()
    {
        var seen = new List<string>();
        var loops = 0;
        Set(new("Custom")
        {
            new WatchTrack("Watch", (mixer, target) =>
            {
                Assert.Same(animator, target);
                var clips = Enumerable.Range(0, mixer.InputCount).Select(i =>
                    $"{mixer.GetInput(i).Time:0.0}/{mixer.GetInput(i).Duration:0.0} {mixer.GetInputWeight(i):0.00}");
                seen.Add(string.Join(", ", clips));
                // The counter lets the jump back happen once; without it the player would return
                // to 0.5 whenever b had full weight and never reach its end.
                if (mixer.GetInputWeight(1) > 0.99f && loops++ == 0)
                {
                    mixer.Graph.Player.Time = 0.5;
                }
            })
            {
                { "a", 0, 1, new WatchClip(calls) },
                { "b", 0.8, 0.8, new WatchClip(calls) },
            },
        });
        player.Play();
        game.Step();
        Assert.Equal("0.0/1.0 1.00, 0.0/0.8 0.00", seen[^1]);
        player.Time = 0.9;
        game.Step();
        Assert.Contains("0.9/1.0 0.50, 0.1/0.8 0.50", seen);
        game.StepUntil(() => !player.IsPlaying);
        Assert.Equal("1.0/1.0 0.00, 0.8/0.8 1.00", seen[^1]);
        // Both clips log the same words, so this fixes the order of plays and pauses, not which
        // clip made them.
        Assert.Equal(["played", "play", "play", "pause", "play", "pause", "pause", "stopped 1", "stopped 2"], calls);
    }

    [Fact]
    public void SwitchingTheObjectOffStopsItAndAReplacedTimelineStartsAnew()
    {
        Set(new("First") { new SignalTrack("SignalTrack") { { 5, "jump" } } });
        player.Play();
        game.Step(2);
        Set(new("Second") { new SignalTrack("SignalTrack") { { 0, "land" }, { 5, "jump" } } });
        player.Play();
        game.Step();
        player.Node.IsActive = false;
        game.Step();
        Assert.Equal(["played", "stopped 1", "stopped 2", "played", "land", "stopped 1", "stopped 2"], calls);
    }

    /// <summary>
    /// Tracks find their targets by name, so a test's track must have one of these three names to
    /// reach one. Names that the asset lacks are bound as well.
    /// </summary>
    private void Set(TimelineAsset asset)
    {
        player.Asset = asset;
        player.BindTrack("FromLevel", animator);
        player.BindTrack("Watch", animator);
        player.BindTrack("SignalTrack", receiver);
    }

    private sealed class WatchTrack(string name, Action<Playable, object?> watch) : TimelineTrack(name)
    {
        protected override Playable CreateTrackMixer(TrackGraph graph, SceneNode owner, int inputCount) => graph.Create(new Mixer(watch), inputCount);

        private sealed class Mixer(Action<Playable, object?> watch) : PlayableBehaviour
        {
            public override void ProcessFrame(Playable playable, FrameInfo info, object? playerData) => watch(playable, playerData);
        }
    }

    private sealed class WatchClip(List<string> calls) : ClipAsset
    {
        public override Playable CreatePlayable(TrackGraph graph, SceneNode owner) => graph.Create(new Watcher(calls));

        private sealed class Watcher(List<string> calls) : PlayableBehaviour
        {
            public override void OnBehaviourPlay(Playable playable, FrameInfo info) => calls.Add("play");

            public override void OnBehaviourPause(Playable playable, FrameInfo info) => calls.Add("pause");
        }
    }
}
