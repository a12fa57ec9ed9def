/*
 * Tests how service implementations replace one another. ServiceProvider adds a default on top of
 * the current implementation kept by ServiceImplementationHolder, and the services that come and
 * go are notified. Each Voice logs these notices in News, so the lists show their order and who
 * was current at that moment.
 */
using Korvelin.Core;

namespace Tests.Common.Core;

public sealed class ServiceProviderTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public ServiceProviderTests() => game.Open();

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheDefaultServesUntilAnotherIsInstalledAndComesBackForNull()
    {
        var better = new Voice { name = "better" };
        // The first use installs the default, so even this assignment replaces something: standard
        // logs "set after nothing" and then "removed, now better".
        ServiceProvider<IVoice, DefaultVoice>.Implementation = better;
        var standard = ServiceProvider<IVoice, DefaultVoice>.DefaultImplementation!;
        // Assigning the current implementation again must send no notice, so better lists "set
        // after standard" only once.
        ServiceProvider<IVoice, DefaultVoice>.Implementation = better;
        Assert.Same(better, ServiceProvider<IVoice, DefaultVoice>.Implementation);

        ServiceProvider<IVoice, DefaultVoice>.Implementation = null;
        Assert.Same(standard, ServiceProvider<IVoice, DefaultVoice>.Implementation);
        Assert.Equal(["set after nothing", "removed, now better", "set after better"], standard.News);
        Assert.Equal(["set after standard", "removed, now standard"], better.News);
    }

    [Fact]
    public void AListInstallsItsServicesInOrderWhenItStarts()
    {
        var last = new Voice { name = "last" };
        var registerer = new ServicesRegistererSceneComponent
        {
            registerOnStart = true,
            services = { services = [new Voice { name = "first" }, new NoService(), last] },
        };
        new SceneNode("services") { registerer }.Enter();
        game.Step();

        Assert.Same(last, ServiceImplementationHolder<IVoice>.Implementation);
        // NoService implements no service and is passed over, so last directly follows first,
        // which also proves the order.
        Assert.Equal(["set after first"], last.News);
    }

    private interface IVoice
    {
        string Name { get; }
    }

    private class Voice : DataAsset, IVoice, IServiceImplementation
    {
        public List<string> News { get; } = [];

        public string Name => name;

        public void SetSelfAsImplementation() => ServiceImplementationHolder<IVoice>.Implementation = this;

        public void OnSetAsImplementation(object? previousImplementation) =>
            News.Add($"set after {(previousImplementation as IVoice)?.Name ?? "nothing"}");

        /// <summary>
        /// The holder must already name the successor when this is called, or the log would show
        /// the service that leaves.
        /// </summary>
        public void OnRemovedAsImplementation() => News.Add($"removed, now {ServiceImplementationHolder<IVoice>.Implementation!.Name}");
    }

    private sealed class DefaultVoice : Voice
    {
        public DefaultVoice() => name = "standard";
    }

    private sealed class NoService : DataAsset;
}
