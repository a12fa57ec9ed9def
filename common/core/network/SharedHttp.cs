namespace Korvelin.Core;

/// <summary>The game's one way to the network.</summary>
public static class SharedHttp
{
    private static readonly PerGame<HttpClient> client = new(() => Connect(new NetworkHandler()));

    public static HttpClient Client => client.Value;

    /// <summary>Called when the game starts: what is under way when it ends must not hold it up.</summary>
    public static void Initialize() => ApplicationEvents.Instance!.Quitting += () => Client.CancelPendingRequests();

    /// <summary>Lets something else than the network answer.</summary>
    public static void ReplaceNetwork(HttpMessageHandler handler) => client.Value = Connect(handler);

    /// <summary>Refuses an address that others could listen to or answer for: only this computer may do without https.</summary>
    public static async Task<string> GetTextAsync(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri)
            || !(uri.Scheme == Uri.UriSchemeHttps || (uri.Scheme == Uri.UriSchemeHttp && uri.IsLoopback)))
        {
            throw new ArgumentException($"'{address}' is no https address.");
        }

        return await Client.GetStringAsync(uri);
    }

    private static HttpClient Connect(HttpMessageHandler handler) => new(handler) { Timeout = TimeSpan.FromSeconds(30) };

    /// <summary>Counts each request as work until its whole answer is here, so that a frame without a window waits for it.</summary>
    private sealed class NetworkHandler() : DelegatingHandler(new SocketsHttpHandler())
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            return Application.Workers.Await(Receive());

            async Task<HttpResponseMessage> Receive()
            {
                var response = await base.SendAsync(request, cancellationToken).ConfigureAwait(false);
                await response.Content.LoadIntoBufferAsync(cancellationToken).ConfigureAwait(false);
                return response;
            }
        }
    }
}
