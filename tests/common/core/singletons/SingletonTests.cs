/*
 * Tests three kinds of singleton: Keeper, a scene component made when first asked for; Ledger, a
 * data asset that has to be loaded and is never made by asking; and Manual, a built-in asset that
 * is found by its class. Each test opens the game or shows a scene before it asks for an instance.
 * Keeper logs its life cycle in Calls, so a repeated wake or start would show.
 */
using Korvelin.Core;

namespace Tests.Common.Core;

public sealed class SingletonTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void AskingForAComponentCreatesItOnceAndItOutlivesTheScene()
    {
        game.Open();
        var keeper = Keeper.Instance!;
        Application.Scenes.Register(new("Next", () => []));
        Application.Scenes.Load("Next");
        game.Step();

        Assert.True(keeper.Exists());
        Assert.Same(keeper, Keeper.Instance);
        // The instance hangs under a PersistentSingletons node rather than in the scene, and so
        // the scene change leaves it alone.
        Assert.Equal("PersistentSingletons/Keeper", keeper.Node.Path);
        Assert.Equal(["wake", "enable", "start"], keeper.Calls);
    }

    [Fact]
    public void OfTwoInASceneTheFirstStaysAndTheirNeighbourWakesToo()
    {
        var neighbour = new Neighbour();
        var first = new Keeper();
        var second = new Keeper();
        game.Show(new SceneNode("room")
        {
            new SceneNode("first") { first },
            new SceneNode("second") { second },
            new SceneNode("neighbour") { neighbour },
        });
        game.Step();

        Assert.Same(first, Keeper.Instance);
        Assert.False(second.Exists());
        // The surplus Keeper is removed while the scene wakes. The neighbour is placed after it to
        // show that this does not cut short the waking of later siblings.
        Assert.True(neighbour.IsAwake);
        Assert.Equal(["wake", "enable", "start"], first.Calls);
        game.ExpectError("more than 1 Keeper");
    }

    [Fact]
    public void AWorkerGetsTheInstanceThatTheMainThreadMakes()
    {
        game.Open();
        Keeper? answer = null;
        // No Keeper exists yet when the worker asks. The instance is made on the main thread, so
        // the game has to be stepped before the answer is checked.
        Application.Workers.Run(() => answer = Keeper.Instance);
        game.Step();

        Assert.NotNull(answer);
        Assert.Same(Keeper.Instance, answer);
    }

    [Fact]
    public void OnceTheGameEndsThereIsNoInstanceAndNoneIsMade()
    {
        game.Open();
        // Starting with a real instance makes the null below prove that OnDestroy ran and that
        // Instance gave nothing at that point.
        Keeper? atTheEnd = Keeper.Instance;
        var mourner = new Mourner(() => atTheEnd = Keeper.Instance);
        new SceneNode("mourner") { mourner }.Enter();

        game.Restart();

        Assert.Null(atTheEnd);
        // The refusal must end with the old game: after the restart, asking makes an instance
        // again.
        Assert.NotNull(Keeper.Instance);
    }

    [Fact]
    public void AnAssetIsNeverCreatedByAskingAndASurplusOneLeaves()
    {
        game.Open();
        Assert.Null(Ledger.Instance);

        var first = DataAsset.Load(new Ledger());
        var second = DataAsset.Load(new Ledger());

        Assert.Same(first, Ledger.Instance);
        // The asset loaded first keeps its place, and the later one is destroyed with an error
        // instead of replacing it.
        Assert.False(second.Exists());
        game.ExpectError("more than 1 Ledger");
    }

    [Fact]
    public void ABuiltInAssetIsFoundByItsClassWhateverItsNameIsAndPreparedOnce()
    {
        game.Open();
        // A missing built-in asset throws, where Ledger gives null. The failed search must not be
        // remembered, since the asset loaded next has to be found.
        Assert.Throws<InvalidOperationException>(() => Manual.Instance);
        DataAsset.Load(new Manual { name = "something else" });

        Assert.Same(Manual.Instance, Manual.Instance);
        // Instance has been read twice above and is read again here, yet OnLoaded may have run
        // only once.
        Assert.Equal(1, Manual.Instance.Loaded);
    }

    private sealed class Keeper : SingletonSceneComponent<Keeper>
    {
        public List<string> Calls { get; } = [];

        protected override void OnWake()
        {
            base.OnWake();
            Calls.Add("wake");
        }

        protected override void OnEnable() => Calls.Add("enable");

        protected override void OnStart() => Calls.Add("start");
    }

    private sealed class Neighbour : SceneComponent
    {
        public bool IsAwake { get; private set; }

        protected override void OnWake() => IsAwake = true;
    }

    private sealed class Mourner(Action atTheEnd) : SceneComponent
    {
        protected override void OnDestroy() => atTheEnd();
    }

    private sealed class Ledger : SingletonDataAsset<Ledger>;

    private sealed class Manual : ResourceDataAssetSingleton<Manual>, IResourceDataAssetSingletonLoaded
    {
        public int Loaded { get; private set; }

        public void OnLoaded() => Loaded++;
    }
}
