/*
 * Checks that the environment router announces a switch and that its settings then feed the
 * created context. The router starts in Production, so setting Production again raises no event
 * and Staging alone is heard. The end point is changed after the switch because it has to land in
 * Staging's settings, which CreateContext reads.
 */
using Korvelin.Core;
using Rackmoor.Services.Content;

namespace Tests.Common.Core;

public sealed class EnvironmentTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void SwitchingTheEnvironmentIsToldOnceAndChangesTheSettings()
    {
        game.Open();
        var router = BuildEnvironmentRouter.Instance;
        var told = new List<BuildEnvironment>();
        router.OnEnvironmentChangedEvent += told.Add;
        Assert.Equal("Production", router.Settings.DisplayName);

        router.SetBuildEnvironment(BuildEnvironment.Production);
        router.SetBuildEnvironment(BuildEnvironment.Staging);
        router.Settings.DataStorageEndPoint = "https://content.example";

        Assert.Equal([BuildEnvironment.Staging], told);
        var context = router.Settings.CreateContext();
        Assert.Equal(("Staging", "https://content.example", Publisher.Generation), (context.Name, context.DataStorageEndpoint, context.RuntimeProfile.generationVersion));
    }
}
