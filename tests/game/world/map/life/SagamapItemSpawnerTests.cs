using Korvelin.Framework.Pooling;
using Rackmoor;

namespace Tests.Game.World;

public sealed class SagamapItemSpawnerTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public SagamapItemSpawnerTests() => game.RestartWhole();

    public void Dispose() => game.Dispose();

    [Fact]
    public void AnEffectShowsOnlyWhileItsSpotIsOnTheScreen()
    {
        var (spawner, map) = Create();
        Wait();
        Assert.True(spawner.IsShowing);

        map.Rect.AnchoredPosition = new(5000, 0);
        Wait();
        Assert.False(spawner.IsShowing);

        map.Rect.AnchoredPosition = default;
        Wait();
        Assert.True(spawner.IsShowing);
    }

    [Fact]
    public void AnEffectThatIsSwitchedOffAndShownAgainInOneFrameStays()
    {
        var (spawner, map) = Create();
        Wait();
        map.IsActive = false;
        map.IsActive = true;
        spawner.Show();
        game.Step();
        game.Step();
        Assert.True(spawner.IsShowing);
    }

    [Fact]
    public void SpotsOfOneKindShareAPoolUntilTheLastOfThemGoes()
    {
        var blueprint = SagamapItemIdentifiers.Instance[SagamapItemIdentifiers.Smoke].ParticleBlueprint!;
        var (first, map) = Create();
        var second = new SagamapItemSpawner(new(SagamapItemIdentifiers.Smoke));
        map.Add(new SceneNode("Second", Place.Centre(10, 10)) { second });
        Wait();
        Assert.Equal(8, SimplePool.GetOrCreatePool(blueprint).TotalObjectCount);

        first.Node.Destroy();
        game.Step();
        Assert.True(SimplePool.HasPoolForItem(blueprint));
        Assert.True(second.IsShowing);

        second.Node.Destroy();
        game.Step();
        Assert.False(SimplePool.HasPoolForItem(blueprint));
    }

    private static (SagamapItemSpawner Spawner, SceneNode Map) Create()
    {
        var spawner = new SagamapItemSpawner(new(SagamapItemIdentifiers.Smoke));
        var map = new SceneNode("Map", Place.Fill()) { new SceneNode("Spot", Place.Centre(10, 10)) { spawner } };
        new SceneNode("Canvas", Place.Fill()) { new Canvas(), map }.Enter();
        return (spawner, map);
    }

    private void Wait()
    {
        for (var i = 0; i < 12; i++)
        {
            game.Step();
        }
    }
}
