/*
 * Pins down the order in which components get their hooks, through waking, switching off, moving,
 * destruction and scene changes. Each Witness adds its node's name and the hook to the shared list
 * of calls, and Taken hands over what has been added since it was last called. The hooks of
 * entering and switching run within the call itself, while starts, updates, postponed destruction
 * and scene changes need a step. Further tests check that an error in a hook or listener is
 * reported and stops nothing else.
 */
namespace Tests.Engine.Scene;

public sealed class LifeCycleTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly List<string> calls = [];

    public void Dispose() => game.Dispose();

    [Fact]
    public void AFinishedTreeWakesInChildOrderAndStartsBeforeItsFirstUpdate()
    {
        game.Open();
        var tree = new SceneNode("a") { new Witness(calls), new SceneNode("b") { new Witness(calls) } };
        // Building a tree wakes nothing. Only Enter does.
        Assert.Empty(calls);

        tree.Enter();
        // Each object is woken and enabled before its child's turn comes.
        Assert.Equal(["a wake", "a enable", "b wake", "b enable"], Taken());

        game.Step();
        // All starts come before the first update, so an update may rely on what other objects of
        // the tree set up in their start.
        Assert.Equal(["a start", "b start", "a update", "b update"], Taken());
    }

    [Fact]
    public void SwitchingAnObjectOffDisablesAllBelowAndWakesNothingAnew()
    {
        var tree = game.Show(new SceneNode("a") { new Witness(calls), new SceneNode("b") { new Witness(calls) } });
        game.Step();
        Taken();

        tree.IsActive = false;
        game.Step();
        tree.IsActive = true;

        // The step in between adds no update, as both objects were off. Switching on again enables
        // them without a second wake.
        Assert.Equal(["a disable", "b disable", "a enable", "b enable"], Taken());
    }

    [Fact]
    public void ADestroyedObjectExistsUntilItsOwnHooksHaveRun()
    {
        var node = game.Show(new SceneNode("a") { new Witness(calls) });
        var witness = node.GetComponent<Witness>();
        var existedInHook = false;
        witness!.Destroyed = () => existedInHook = witness.Exists();
        node.Destroy();
        // Destroy only marks the node. It is gone after the step, in which it still gets its start
        // and update.
        Assert.True(node.Exists());

        game.Step();

        Assert.True(existedInHook);
        Assert.False(node.Exists());
        Assert.False(witness.Exists());
        Assert.Equal(["a wake", "a enable", "a start", "a update", "a disable", "a destroy"], Taken());
    }

    [Fact]
    public void OnASceneChangeTheOldObjectsAreGoneBeforeNewOnesWake()
    {
        game.Show(new SceneNode("old") { new Witness(calls) });
        game.Step();
        Taken();
        Application.Scenes.Register(new("Next", () => [new SceneNode("new") { new Witness(calls) }]));
        // Writes into the same list as the witnesses, which shows the event's place between the
        // hooks: after the new objects are enabled and before they start.
        Application.Scenes.Loaded += (scene, _) => calls.Add($"{scene} loaded, active {Application.Scenes.Active}");

        Application.Scenes.Load("Next");
        game.Step(2);

        // Load only asks for the change, so the old object gets one more update before it goes.
        Assert.Equal(
            ["old update", "old disable", "old destroy", "new wake", "new enable", "Next loaded, active Next", "new start", "new update"],
            Taken());
    }

    [Fact]
    public void WhatADyingObjectStillMakesGoesWithItsScene()
    {
        var old = new SceneNode("old") { new Witness(calls) };
        // The spark enters while its scene is being torn down. If it stayed behind, it would
        // report an update in the second step.
        old.GetComponent<Witness>()!.Destroyed = () => new SceneNode("spark") { new Witness(calls) }.Enter();
        game.Show(old);
        Application.Scenes.Register(new("Next", () => []));
        Application.Scenes.Load("Next");
        game.Step();
        Taken();

        game.Step();
        Assert.Empty(calls);
    }

    [Fact]
    public void AnObjectRestsWhileItBelongsToATreeThatSleeps()
    {
        var child = game.Show(new SceneNode("a") { new Witness(calls) });
        game.Step();
        Taken();

        // The new tree hasn't entered the game, so taking in a live child puts that child to rest.
        var tree = new SceneNode("tree") { child };
        game.Step();
        Assert.Equal(["a disable"], Taken());

        tree.Enter();
        game.Step();
        // The child woke and started in its earlier life, so neither hook runs again.
        Assert.Equal(["a enable", "a update"], Taken());
    }

    [Fact]
    public void AListenerThatFailsStopsNeitherASceneNorTheWindow()
    {
        game.Open();
        Application.Scenes.Register(new("Next", () => []));
        Application.Scenes.Loaded += (_, _) => throw new InvalidOperationException("deaf");
        var loading = Application.Scenes.Load("Next");
        game.Step();
        game.ExpectError("deaf");
        // The scene is set although the listener threw while it was being announced.
        Assert.Equal("Next", loading.Scene?.Name);

        Application.Screen.Resized += () => throw new InvalidOperationException("blind");
        // Raises the event straight away, without a step. The error must not come out of this
        // call.
        Application.Screen.Resize(100, 100);
        game.ExpectError("blind");
    }

    [Fact]
    public void AnErrorInOneObjectIsReportedWithItsPathAndStopsNothingElse()
    {
        // The failing object stands before the fine one, so the latter's update shows that the
        // round went on after the error.
        game.Show(new SceneNode("a")
        {
            new SceneNode("broken") { new Witness(calls) { Updated = () => throw new InvalidOperationException("boom") } },
            new SceneNode("fine") { new Witness(calls) },
        });
        game.Step();

        game.ExpectError("a/broken");
        Assert.Contains("fine update", calls);
    }

    private string[] Taken()
    {
        // Copied before the clearing, since the witnesses hold on to the same list and it must
        // remain the one they write to.
        string[] taken = [.. calls];
        calls.Clear();
        return taken;
    }

    private sealed class Witness(List<string> calls) : SceneComponent
    {
        public Action? Updated { get; init; }

        /// <summary>
        /// Can be set after creation, because some tests need the witness itself in the action.
        /// </summary>
        public Action? Destroyed { get; set; }

        protected override void OnWake() => Say("wake");

        protected override void OnEnable() => Say("enable");

        protected override void OnStart() => Say("start");

        protected override void OnUpdate()
        {
            // Noted before the action runs, so the hook is on record even if the action throws.
            Say("update");
            Updated?.Invoke();
        }

        protected override void OnDisable() => Say("disable");

        protected override void OnDestroy()
        {
            Say("destroy");
            Destroyed?.Invoke();
        }

        private void Say(string hook) => calls.Add($"{Node.name} {hook}");
    }
}
