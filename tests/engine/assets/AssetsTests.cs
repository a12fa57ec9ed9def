/*
 * Checks that LoadAll names and enables the assets which an object holds in its fields and
 * properties, using lamps that log their name when enabled.
 */
namespace Tests.Engine.Assets;

public sealed class AssetsTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void AContainersAssetsAreLoadedInOrderUnderTheirOwnNames()
    {
        var calls = new List<string>();
        game.Open();
        var lamps = Application.Assets.LoadAll(new Lamps(calls));

        // Hall is a property between two fields, so declaration order counts across both kinds. A
        // name set beforehand stays.
        Assert.Equal(["kitchen on", "Hall on", "Big lamp on"], calls);
        Assert.Same(lamps.Hall, Application.Assets.FindOrFirst<Lamp>("Hall"));
        // No lamp is called Cellar, so the first one loaded is returned.
        Assert.Same(lamps.kitchen, Application.Assets.FindOrFirst<Lamp>("Cellar"));
    }

    private sealed class Lamps(List<string> calls)
    {
        public readonly Lamp kitchen = new(calls);

        public Lamp Hall { get; } = new(calls);

        public readonly Lamp big = new(calls) { name = "Big lamp" };
    }

    private sealed class Lamp(List<string> calls) : DataAsset
    {
        protected override void OnEnable() => calls.Add($"{name} on");
    }
}
