using System.Net;
using Korvelin.Core;
using Korvelin.Holdry;

namespace Tests.Common.Data;

/// <summary>A server that knows what time it is, and nothing else.</summary>
public sealed class TimeServer : HttpMessageHandler
{
    public TimeServer()
    {
        SharedHttp.ReplaceNetwork(this, framesWait: false);
        HoldryService.SetURL("https://maker.example/accounts");
    }

    public int Requests { get; private set; }

    public HttpStatusCode Status { get; set; } = HttpStatusCode.OK;

    /// <summary>How far its clock is ahead of the machine's.</summary>
    public double SecondsAhead { get; set; }

    /// <summary>It answers only when this has ended.</summary>
    public Task Pause { get; set; } = Task.CompletedTask;

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        Requests++;
        await Pause;
        var seconds = Math.Round(UnixTimeHelper.ToUnixTimestamp(Application.Clock.GetUtcNow().UtcDateTime) + SecondsAhead);
        return new(Status) { Content = new StringContent($"{{\"timestamp\":{seconds}}}") };
    }
}
