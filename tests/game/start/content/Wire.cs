using System.Net;

namespace Tests.Game.Start;

/// <summary>Leads to a server, whose answers it can spoil. They come at once, or when the game's clock says so.</summary>
internal sealed class Wire(HttpMessageHandler server) : HttpMessageHandler
{
    private readonly HttpMessageInvoker invoker = new(server);
    private bool hasSpoilt;

    public enum Fault
    {
        Cut,
        False,
        Late,
    }

    /// <summary>The paths that were asked for.</summary>
    public List<string> Requests { get; } = [];

    /// <summary>Spoils the first answer to a request for a file of this name, or for any "bundle".</summary>
    public (string File, Fault Fault)? Spoils { get; init; }

    /// <summary>They are named by their hash.</summary>
    public static bool IsBundle(string path) => Path.GetFileName(path).Length == 64;

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        lock (Requests)
        {
            Requests.Add(request.RequestUri!.AbsolutePath);
        }

        // Blocking: however long the server takes, the game doesn't see it.
        var (status, bytes) = Task.Factory.StartNew(() => Ask(request), CancellationToken.None, TaskCreationOptions.None, TaskScheduler.Default).Unwrap().GetAwaiter().GetResult();
        HttpContent content = new ByteArrayContent(bytes);
        if (!hasSpoilt && Spoils is { } spoils && spoils.File == (IsBundle(request.RequestUri.AbsolutePath) ? "bundle" : Path.GetFileName(request.RequestUri.AbsolutePath)))
        {
            hasSpoilt = true;
            switch (spoils.Fault)
            {
                case Fault.Cut:
                    content = new StreamContent(new CutStream(bytes[..(bytes.Length / 2)]));
                    break;
                case Fault.False:
                    bytes[bytes.Length / 2] ^= 1;
                    break;
                case Fault.Late:
                    await Task.Delay(TimeSpan.FromSeconds(60), Application.Clock, cancellationToken);
                    break;
            }
        }

        return new(status) { Content = content, RequestMessage = request };
    }

    private async Task<(HttpStatusCode Status, byte[] Bytes)> Ask(HttpRequestMessage request)
    {
        using var answer = await invoker.SendAsync(request, CancellationToken.None);
        return (answer.StatusCode, await answer.Content.ReadAsByteArrayAsync());
    }

    private sealed class CutStream(byte[] bytes) : MemoryStream(bytes)
    {
        public override int Read(byte[] buffer, int offset, int count) => base.Read(buffer, offset, count) is > 0 and var read ? read : throw new IOException("The line was cut.");

        public override ValueTask<int> ReadAsync(Memory<byte> buffer, CancellationToken cancellationToken = default) =>
            base.Read(buffer.Span) is > 0 and var read ? new(read) : ValueTask.FromException<int>(new IOException("The line was cut."));

        public override Task<int> ReadAsync(byte[] buffer, int offset, int count, CancellationToken cancellationToken) => Task.FromResult(Read(buffer, offset, count));
    }
}
