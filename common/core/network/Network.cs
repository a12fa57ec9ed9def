using System.Net;

namespace Korvelin.Core;

/// <summary>What answers the game's requests: the internet, or what a test puts in its place.</summary>
/// <param name="handler">Gets each request on a worker.</param>
/// <param name="framesWait">Frames without a window wait for the answers.</param>
internal sealed class Network(HttpMessageHandler handler, bool framesWait)
{
    private readonly HttpMessageInvoker invoker = new(handler);

    public bool FramesWait => framesWait;

    /// <summary>When the game ends, requests that should still get through are broken off after this.</summary>
    public TimeSpan TimeForLastRequests { get; init; } = TimeSpan.FromSeconds(2);

    /// <summary>It follows no answer to another address: nobody has looked whether that is safe.</summary>
    public static Network OpenInternet() => new(new SocketsHttpHandler { AllowAutoRedirect = false, Proxy = new ProxyForOthers() }, framesWait: true);

    /// <summary>Refuses an address that others could listen to or answer for: only this computer may do without https.</summary>
    public Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
        request.RequestUri is { IsAbsoluteUri: true } address && (address.Scheme == Uri.UriSchemeHttps || (address.Scheme == Uri.UriSchemeHttp && address.IsLoopback))
            ? invoker.SendAsync(request, cancellationToken)
            : throw new HttpRequestException($"'{request.RequestUri}' is no https address.");

    /// <summary>The system's proxy, but never for this computer: what is sent there without https must not leave it.</summary>
    private sealed class ProxyForOthers : IWebProxy
    {
        public ICredentials? Credentials
        {
            get => HttpClient.DefaultProxy.Credentials;
            set => HttpClient.DefaultProxy.Credentials = value;
        }

        public Uri? GetProxy(Uri destination) => HttpClient.DefaultProxy.GetProxy(destination);

        public bool IsBypassed(Uri host) => host.IsLoopback || HttpClient.DefaultProxy.IsBypassed(host);
    }
}
