namespace Tests.Game.Session;

/// <summary>Leads from a player's computer to the server, however badly.</summary>
internal sealed class Line(HttpMessageHandler server) : HttpMessageHandler
{
    private readonly HttpMessageInvoker invoker = new(server);
    private HttpRequestMessage? heldBack;

    public bool IsDown { get; set; }

    /// <summary>From each question to its answer, on the game's clock.</summary>
    public TimeSpan Delay { get; set; }

    /// <summary>The player's copies stay on their way.</summary>
    public bool HoldsCopiesBack { get; set; }

    /// <summary>The last of them arrives after all.</summary>
    public void Release()
    {
        heldBack!.Method = HttpMethod.Post;
        Ask(heldBack).EnsureSuccessStatusCode();
    }

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        if (HoldsCopiesBack && request.Method == HttpMethod.Put)
        {
            await request.Content!.LoadIntoBufferAsync(cancellationToken);
            heldBack = new(request.Method, request.RequestUri) { Content = new StringContent(await request.Content.ReadAsStringAsync(cancellationToken), null, "application/json") };
            heldBack.Headers.Authorization = request.Headers.Authorization;
            throw new HttpRequestException("It is on its way.");
        }

        if (IsDown)
        {
            throw new HttpRequestException("The line is down.");
        }

        var answer = Ask(request);
        if (Delay > TimeSpan.Zero)
        {
            await Task.Delay(Delay, Application.Clock, cancellationToken);
        }

        return answer;
    }

    /// <summary>Blocking: however long the server itself takes, the game doesn't see it.</summary>
    private HttpResponseMessage Ask(HttpRequestMessage request) =>
        Task.Factory.StartNew(() => Receive(request), CancellationToken.None, TaskCreationOptions.None, TaskScheduler.Default).Unwrap().GetAwaiter().GetResult();

    private async Task<HttpResponseMessage> Receive(HttpRequestMessage request)
    {
        var answer = await invoker.SendAsync(request, CancellationToken.None);
        await answer.Content.LoadIntoBufferAsync();
        return answer;
    }
}
