using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Http;
using Rackmoor.Services.Host;

namespace Rackmoor.Services.Accounts;

/// <summary>Whether logins of other providers are taken: nobody asks the provider, so any text is one.</summary>
internal sealed class Reach(IServer server, ServeOptions options)
{
    /// <summary>Only where somebody wants it, and nobody reaches the server but from this machine, also not through a proxy.</summary>
    public bool TakesLogins(HttpRequest request) => options.Logins && OwnMachine.IsServedAlone(server) && !request.Headers.ContainsKey("X-Forwarded-For");
}
