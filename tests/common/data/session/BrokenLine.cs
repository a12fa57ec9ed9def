namespace Tests.Common.Data;

/// <summary>How a request breaks off.</summary>
public enum Break
{
    /// <summary>It never reaches the server.</summary>
    Before,

    /// <summary>The server has done what it was asked, but nobody hears of it.</summary>
    Answer,
}

/// <summary>A line to a server that breaks once, at a certain request.</summary>
public sealed class BrokenLine : HttpMessageHandler
{
    private bool isDead;

    /// <summary>What lies behind it.</summary>
    public required HttpMessageInvoker Server { get; set; }

    /// <summary>Gets each request before the server does; an answer of its own takes the place of the server's.</summary>
    public Func<string, HttpResponseMessage?> Listener { get; set; } = static _ => null;

    /// <summary>Which request breaks; the first is 0.</summary>
    public int? At { get; set; }

    public Break Way { get; set; }

    /// <summary>Called when it breaks. From then on nothing gets through, until <see cref="Mend"/>.</summary>
    public Action? OnBroken { get; set; }

    /// <summary>What was asked, one after the other.</summary>
    public List<string> Requests { get; } = [];

    public void Mend() => (isDead, OnBroken) = (false, null);

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        if (isDead)
        {
            throw new HttpRequestException("The line is dead.");
        }

        var breaks = Requests.Count == At;
        var name = $"{request.Method} {request.RequestUri!.PathAndQuery.Split("/v1.0/")[^1]}";
        Requests.Add(name);
        if (Listener(name) is { } other)
        {
            return other;
        }

        if (!breaks || Way == Break.Answer)
        {
            var answer = await Server.SendAsync(request, cancellationToken).ConfigureAwait(false);
            if (!breaks)
            {
                return answer;
            }
        }

        isDead = OnBroken is not null;
        OnBroken?.Invoke();
        throw new HttpRequestException("The line has broken.");
    }
}
