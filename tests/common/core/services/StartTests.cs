/*
 * Tests how the game starts: the order in which the first scene and the services come to life, how
 * a service is found by its class, and that the event system outlives a scene. Services are handed
 * over as a list, through GameStart.Run or game.Open. Plain turns a delegate into a service, so a
 * test can record or disturb the sequence.
 */
using Rackmoor;

namespace Tests.Common.Core;

public sealed class StartTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly List<string> calls = [];

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheSceneWakesThenTheServicesStartInOrderAndAFailingOneStopsNoOther()
    {
        Application.Scenes.Register(new("First", () => [new SceneNode("a") { new Witness(calls) }]));
        Application.Scenes.Loaded += (_, _) => calls.Add("loaded");
        GameStart.Run("First", new BuiltInAssets
        {
            bootstrapSettings = new(
                new Plain(() => calls.Add("first service")),
                new Plain(() => throw new InvalidOperationException("no power")),
                new Plain(RKMBootstrap.Initialize),
                new Plain(() => calls.Add("last service"))),
        });
        game.Step();

        game.ExpectError("no power");
        // The scene wakes and loads before the services, but its OnStart waits for them. Each
        // service appears once although one of them calls RKMBootstrap.Initialize during the run.
        Assert.Equal(["scene wakes", "loaded", "first service", "last service", "scene starts"], calls);
    }

    [Fact]
    public void AServiceIsReachedByItsClassBeforeItHasStartedAndFoundAgainWhenReplaced()
    {
        Lamp? seen = null;
        var bright = new BrightLamp();
        var spare = new Lamp();
        game.Open(new Plain(() => seen = Lamp.Instance), bright, spare);
        // Plain comes first in the list, so it asks before either lamp is initialized. BrightLamp
        // counts as a Lamp and stands before spare.
        Assert.Same(bright, seen);

        bright.Destroy();
        Assert.Same(spare, Lamp.Instance);

        var other = new Lamp();
        BootstrapSettings.Instance.OverriteServices([other]);
        // With spare gone, a new search must use the replaced list, whose only entry is other.
        spare.Destroy();
        Assert.Same(other, Lamp.Instance);
    }

    [Fact]
    public void TheEventSystemStaysWhenTheSceneChanges()
    {
        game.Open(new EventSystemBootstrap());
        var system = EventSystem.Current;
        Application.Scenes.Register(new("Next", () => []));
        Application.Scenes.Load("Next");
        game.Step();

        Assert.True(system.Exists());
        Assert.Same(system, EventSystem.Current);
    }

    private sealed class Witness(List<string> calls) : SceneComponent
    {
        protected override void OnWake() => calls.Add("scene wakes");

        protected override void OnStart() => calls.Add("scene starts");
    }

    private sealed class Plain(Action start) : DataAssetServiceBase
    {
        public override void Initialize() => start();
    }

    private class Lamp : BootstrapServiceBase<Lamp>
    {
        public override void Initialize()
        {
        }
    }

    private sealed class BrightLamp : Lamp;
}
