using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;
using Rackmoor.Services.Host;

namespace Rackmoor.Services.Accounts;

/// <summary>Whether logins of other providers are taken: nobody asks the provider, so any text is one.</summary>
internal sealed class Reach(IServer server, ServeOptions options)
{
    /// <summary>Only where somebody wants it, and nobody reaches the server but from this machine.</summary>
    public bool TakesLogins => options.Logins && IsOwnMachine;

    private bool IsOwnMachine => server.Features.Get<IServerAddressesFeature>()?.Addresses.All(IsOwn) ?? true;

    private static bool IsOwn(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.IsLoopback;
}
