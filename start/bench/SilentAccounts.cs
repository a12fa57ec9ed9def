using System.Net;
using Korvelin.Core;

namespace Rackmoor.Start;

/// <summary>Takes the place of the accounts server, and keeps nothing: what is measured is the game.</summary>
internal sealed class SilentAccounts : HttpMessageHandler
{
    private const string Session = """{"session-token":"s","login-token":"l","uid":"1","session-token-expire":2147483647}""";

    public static void Install() => SharedHttp.ReplaceNetwork(new SilentAccounts(), framesWait: false);

    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) => Task.FromResult(new HttpResponseMessage
    {
        StatusCode = request.Method == HttpMethod.Get ? HttpStatusCode.NotFound : HttpStatusCode.OK,
        Content = new StringContent(Session),
    });
}
