using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.DependencyInjection;

namespace Rackmoor.Services.Host;

/// <summary>Whether the server is there for this machine alone.</summary>
internal static class OwnMachine
{
    public static bool IsServedAlone(IServer server) => FindAddresses(server).All(IsOwn);

    /// <summary>
    /// A web page can give its own name to this machine's address, and then talk to a tester's server as if it were the page's.
    /// That name gives it away.
    /// </summary>
    public static void RefuseOtherNames(this WebApplication app)
    {
        var server = app.Services.GetRequiredService<IServer>();
        app.Use(async (context, next) =>
        {
            if (FindAddresses(server).Count > 0 && IsServedAlone(server) && !IsOwn($"http://{context.Request.Host}"))
            {
                context.Response.StatusCode = StatusCodes.Status421MisdirectedRequest;
                await context.Response.WriteAsync("This server is there for its own machine: call it 127.0.0.1 or localhost.").ConfigureAwait(false);
                return;
            }

            await next(context).ConfigureAwait(false);
        });
    }

    private static ICollection<string> FindAddresses(IServer server) => server.Features.Get<IServerAddressesFeature>()?.Addresses ?? [];

    private static bool IsOwn(string address) => Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.IsLoopback;
}
