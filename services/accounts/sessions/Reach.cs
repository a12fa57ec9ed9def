using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;

namespace Rackmoor.Services.Accounts;

/// <summary>From where the server can be reached.</summary>
internal sealed class Reach(IServer server)
{
    /// <summary>From nowhere but this machine.</summary>
    public bool IsOwnMachine => server.Features.Get<IServerAddressesFeature>()?.Addresses.All(IsOwn) ?? true;

    private static bool IsOwn(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.IsLoopback;
}
