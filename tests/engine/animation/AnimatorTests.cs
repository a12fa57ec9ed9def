/*
 * Drives animators and clip players through a headless game, frame by frame, and compares the
 * transforms, states and events that result. Most tests build an animator, hand it to Show, which
 * puts it on a node with an Icon child, and then advance the game. Event handlers and state
 * behaviours write into the shared list of calls, whose order is part of what is checked.
 */
namespace Tests.Engine.Animation;

public sealed class AnimatorTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly List<string> calls = [];

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The last case runs so fast that a single frame of 1/60 s covers 16.65 s of animation, more
    /// than all the states together.
    /// </summary>
    [Theory]
    [InlineData(60, 1)]
    [InlineData(144, 1)]
    [InlineData(10, 1)]
    [InlineData(60, 999)]
    public void EveryEventComesOnceAndInOrderAtAnyPace(int framesPerSecond, float speed)
    {
        var animator = Show(new Animator
        {
            { "Enter", new("Enter", 0.6f) { { 0, "begin" }, { 0.3f, "middle" }, { 0.6f, "end" } } },
            { "Twice", new("Twice", 0.25f, loops: true) { { 0.05f, "round" } } },
            { "Leave", new("Leave") { { 0, "leave" }, { 0.2f, "gone" } } },
            new Transition("Enter", "Twice"),
            new Transition("Twice", "Leave") { ExitTime = 1, When = "Go" },
        });
        Listen(animator, "begin", "middle", "end", "gone");
        animator.On("leave", () => calls.Add("leave"));
        animator.On("round", () =>
        {
            calls.Add("round");
            if (calls.Count(call => call == "round") == 2)
            {
                // The trigger is set in the middle of a frame. At high speed it must count within
                // that same frame, or a third round would be heard.
                animator.SetTrigger("Go");
            }
        });
        animator.Speed = speed;

        var start = Application.Time.Now;
        // The limit of three seconds of game time ends the test even if the last event never
        // comes.
        while (!calls.Contains("gone") && Application.Time.Now < start + 3)
        {
            game.Jump(TimeSpan.FromSeconds(1.0 / framesPerSecond));
        }

        Assert.Equal(["begin", "middle", "end", "round", "round", "leave", "gone"], calls);
        Assert.InRange(Application.Time.Now - start, 0, speed > 1 ? 0.04 : 1.3 + (2 * Application.Time.DeltaTime));
        // Further frames must not repeat an event.
        game.Step(5);
        Assert.Equal(7, calls.Count);
    }

    /// <summary>
    /// Unlocking takes 2 s, which the first hasty frame far exceeds. The handler sets the speed
    /// back at that event, so the rest of the frame must no longer be multiplied.
    /// </summary>
    [Fact]
    public void AnEventThatEndsTheHasteEndsItThere()
    {
        var animator = Show(new Animator
        {
            { "Unlock", new("Unlock", 2) { { 2, "unlocked" } } },
            { "Wave", new("Wave", 1) { { Animated.X, AnimationCurve.Linear(0, 0, 1, 100) } } },
            new Transition("Unlock", "Wave"),
        });
        animator.On("unlocked", () => animator.Speed = 1);
        animator.Speed = 999;
        game.Step(2);
        Assert.True(animator.IsInState("Wave"));
        game.Pass(0.5);
        // Wave moves 100 units in a second, so half a second gives about 50, with room for a few
        // frames. Haste carried over would have brought it to 100.
        Assert.InRange(animator.Transform.LocalPosition.X, 45, 56);
    }

    [Fact]
    public void TriggersAndBoolsLeadFromStateToState()
    {
        var sound = new Behaviour(calls);
        var animator = Show(new Animator
        {
            new AnimationState("Idle", new("Idle")),
            new AnimationState("Open", new("Open", 0.2f), sound),
            new AnimationState("Closed", new("Closed")),
            new Transition("Idle", "Open") { When = "Start", Unless = "Blocked" },
            new Transition(Transition.AnyState, "Closed") { When = "Close" },
        });
        // The trigger stays set while Blocked forbids the transition, and is used up only when the
        // way is free.
        animator.SetBool("Blocked", true);
        animator.SetTrigger("Start");
        game.Step(3);
        Assert.True(animator.IsInState("Idle"));

        animator.SetBool("Blocked", false);
        game.Step();
        Assert.True(animator.IsInState("Open"));
        animator.Play("Idle");
        game.Step(2);
        Assert.True(animator.IsInState("Idle"), "The trigger was used up.");

        animator.Play("Open");
        animator.SetTrigger("Close");
        game.Step();
        Assert.True(animator.IsInState("Closed"));
        Assert.Throws<ArgumentException>(() => animator.Play("Ajar"));

        // No transition waits for this trigger, and an error that mentions it is expected.
        animator.SetTrigger("Lost");
        game.ExpectError("Lost");
        animator.Node.Destroy();
        game.Step();
        // Open is entered by the trigger and left by Play, then entered by Play and left through
        // the transition from any state. Destroying the node comes last.
        Assert.Equal(["enter", "exit", "enter", "exit", "destroy"], calls);
    }

    /// <summary>
    /// Near does not drive the icon, so the fade has to start from its own alpha of 0.75. Half of
    /// the one-second blend towards 0.25 gives 0.5.
    /// </summary>
    [Fact]
    public void AFadeStartsFromWhatCanBeSeenAlsoWhereNoClipWasBefore()
    {
        var animator = Show(new Animator
        {
            { "Near", new("Near") { { Animated.X, AnimationCurve.Constant(20) } } },
            { "Faint", new("Faint") { { "Icon", Animated.GroupAlpha, AnimationCurve.Constant(0.25f) } } },
            new Transition("Near", "Faint") { When = "Fade", Blend = 1 },
        });
        var icon = animator.Node.FindChild("Icon")!.GetComponent<CanvasGroup>()!;
        game.Step();

        animator.SetTrigger("Fade");
        game.Step();
        Assert.Equal(0.75f, icon.Alpha, 0.02f);
        game.Pass(0.5);
        Assert.Equal(0.5f, icon.Alpha, 0.02f);
    }

    [Fact]
    public void LayersCoverEachOtherAndWhatNoClipDrivesRests()
    {
        var animator = Show(new Animator
        {
            { "Far", new("Far") { { Animated.X, AnimationCurve.Constant(100) }, { "Icon", Animated.GroupAlpha, AnimationCurve.Constant(0) } } },
            { "Near", new("Near") { { Animated.X, AnimationCurve.Constant(20) } } },
            new AnimationLayer("Over", weight: 0) { { "Up", new("Up") { { Animated.X, AnimationCurve.Constant(0) }, { Animated.Y, AnimationCurve.Constant(8) } } } },
            new Transition("Near", "Far") { When = "Back", Blend = 0.5f },
        });
        var icon = animator.Node.FindChild("Icon")!.GetComponent<CanvasGroup>()!;
        game.Step();
        Assert.Equal((100, 0, 0), (animator.Transform.LocalPosition.X, animator.Transform.LocalPosition.Y, icon.Alpha));

        animator.Play("Near");
        game.Step();
        // Near has no curve for the icon, which returns from 0 to the 0.75 it had before any clip
        // drove it.
        Assert.Equal((20, 0.75f), (animator.Transform.LocalPosition.X, icon.Alpha));

        animator.SetLayerWeight("Over", 0.5f);
        game.Step();
        // At half weight the upper layer draws X from 20 halfway to its 0, and Y from the resting
        // 0 halfway to its 8.
        Assert.Equal((10, 4), (animator.Transform.LocalPosition.X, animator.Transform.LocalPosition.Y));

        animator.SetLayerWeight("Over", 0);
        animator.SetTrigger("Back");
        game.Step();
        game.Pass(0.25);
        // Half of the blend has passed, so X is near the middle between 20 and 100.
        Assert.Equal(55, animator.Transform.LocalPosition.X, 5f);
        game.Pass(0.3);
        Assert.Equal(100, animator.Transform.LocalPosition.X);

        // Far holds X at 100, yet a position set from outside must stand, so a value that does not
        // change may not be written again each frame.
        animator.Transform.LocalPosition = new(3, 3, 0);
        game.Step(2);
        Assert.Equal(3, animator.Transform.LocalPosition.X);
    }

    /// <summary>
    /// Switching off the component alone keeps the state in both cases. Only an inactive node leads
    /// back to the first state, unless the animator is told to keep its own.
    /// </summary>
    [Theory]
    [InlineData(true, "Second")]
    [InlineData(false, "First")]
    public void TheStateOutlastsASwitchedOffObjectIfAskedTo(bool keeps, string expected)
    {
        var animator = Show(new Animator { { "First", new("First") }, { "Second", new("Second") } });
        animator.KeepsStateWhileInactive = keeps;
        animator.Play("Second");
        animator.Enabled = false;
        animator.Enabled = true;
        Assert.True(animator.IsInState("Second"));

        animator.Node.IsActive = false;
        game.Step();
        animator.Node.IsActive = true;
        Assert.True(animator.IsInState(expected));

        animator.Node.IsActive = false;
        // A state chosen while the node is inactive holds once it is active again, even without
        // KeepsStateWhileInactive.
        animator.Play("Second");
        animator.Node.IsActive = true;
        Assert.True(animator.IsInState("Second"));
    }

    [Fact]
    public void AClipPlayerPlaysOneClipAndRewindsIt()
    {
        var icon = new SceneNode("Icon");
        var player = new ClipPlayer
        {
            Clip = new("Rise", 0.5f) { { Animated.Y, AnimationCurve.Linear(0, 5, 0.5f, 10) }, { "Icon", Animated.Active, AnimationCurve.Linear(0, 1, 0.5f, 0) }, { 0.5f, "up" } },
        };
        game.Show(new SceneNode("a") { player, icon });
        Listen(player, "up");
        player.Play();
        game.Pass(0.25);
        Assert.Equal(7.5f, player.Transform.LocalPosition.Y, 0.01);
        game.Pass(0.3);
        Assert.Equal((10, false, 0.5f), (player.Transform.LocalPosition.Y, player.IsPlaying, player.Length));
        Assert.False(icon.IsActive);
        // Rewinding applies the clip's first values at once, without a frame: Y is 5 again and the
        // icon active.
        player.Rewind();
        Assert.Equal((5, true), (player.Transform.LocalPosition.Y, icon.IsActive));

        // At double speed 0.1 s covers 0.2 s of the clip, which takes Y from 5 to 7. Stopping
        // leaves it there.
        player.Speed = 2;
        player.Play();
        game.Pass(0.1);
        player.Stop();
        game.Pass(1);
        Assert.Equal(7, player.Transform.LocalPosition.Y, 0.01);

        player.Play();
        // The second clip replaces the first before it ends, so "up" stays the only call, from the
        // first full run. The event without a handler is expected as an error.
        player.Play(new AnimationClip("Other") { { 0, "unheard" } });
        game.Pass(1);
        game.ExpectError("unheard");
        Assert.Equal(["up"], calls);
    }

    [Fact]
    public void RunningStatesAndTimelinesMakeNoGarbage()
    {
        game.Open();
        var swing = new AnimationClip("Swing", loops: true) { { Animated.Angle, AnimationCurve.Smooth((0, 0), (0.1f, 9), (0.2f, 0)) }, { "Icon", Animated.GroupAlpha, AnimationCurve.Linear(0, 0, 0.2f, 1) } };
        // The trigger is never set, so the transition's condition stays open while garbage is
        // measured.
        var animator = Show(new Animator { { "Swing", swing }, new Transition("Swing", "Swing") { When = "Never" } });
        var player = new TrackPlayer { Asset = new("Long") { new AnimationTrack("Track") { { "Swing", 0, 60, swing } }, new SignalTrack("Signals") { { 50, "late" } } } };
        new SceneNode("Player") { player }.Enter();
        player.BindTrack("Track", animator);
        player.Play();

        // These frames come first so that what is allocated once at the start is not counted.
        game.Step(5);
        Assert.Equal(0, game.MeasureGarbage());
    }

    /// <summary>
    /// Tests add their handlers after this returns, so an event at time 0 may only come with a
    /// later frame. The icon's alpha of 0.75 is the resting value that the tests on fades and
    /// layers rely on.
    /// </summary>
    private Animator Show(Animator animator)
    {
        game.Show(new SceneNode("Thing") { animator, new SceneNode("Icon") { new CanvasGroup { Alpha = 0.75f } } });
        return animator;
    }

    private void Listen(EventReceiver receiver, params string[] names)
    {
        foreach (var name in names)
        {
            receiver.On(name, () => calls.Add(name));
        }
    }

    /// <summary>
    /// It writes into the test's own list, so its calls can be compared in order.
    /// </summary>
    private sealed class Behaviour(List<string> calls) : StateBehaviour
    {
        protected override void OnEnter(Animator animator) => calls.Add("enter");

        protected override void OnExit(Animator animator) => calls.Add("exit");

        protected override void OnDestroy() => calls.Add("destroy");
    }
}
