using System.Net.Http.Headers;

namespace Korvelin.Core;

/// <summary>
/// Asks one server. Any thread may use it, also several at once. Without an answer in time there is an error, and when the
/// game ends a cancellation.
/// </summary>
public sealed class ServerClient
{
    /// <summary>In bytes. What is longer goes to a file.</summary>
    private const int LongestAnswer = 4 << 20;

    private static readonly TimeSpan LongestSilence = TimeSpan.FromSeconds(15);

    private readonly Uri? baseAddress;
    private readonly TimeSpan timeLimit;
    private readonly bool finishesAtEnd;

    internal ServerClient(Uri? baseAddress, TimeSpan timeLimit, bool finishesAtEnd)
    {
        this.baseAddress = baseAddress;
        this.timeLimit = timeLimit;
        this.finishesAtEnd = finishesAtEnd;
    }

    /// <summary>The text at this address; any answer but success is an error.</summary>
    public Task<string> GetTextAsync(string path) => Application.Workers.Run(async () =>
    {
        using var response = await SendAsync(HttpMethod.Get, path);
        return await response.EnsureSuccessStatusCode().Content.ReadAsStringAsync();
    });

    /// <summary>The whole answer, whatever its status.</summary>
    public Task<HttpResponseMessage> SendAsync(HttpMethod method, string path, string? bearerToken = null, HttpContent? content = null, (string Name, string Value)[]? headers = null)
    {
        return Application.Workers.Run(async () =>
        {
            using var request = new HttpRequestMessage(method, GetAddress(path)) { Content = content };
            request.Headers.Authorization = bearerToken is null ? null : new AuthenticationHeaderValue("Bearer", bearerToken);
            Array.ForEach(headers ?? [], header => request.Headers.Add(header.Name, header.Value));
            using var exchange = new Exchange(finishesAtEnd);
            return await exchange.Await(Receive(request, exchange), timeLimit);
        });

        static async Task<HttpResponseMessage> Receive(HttpRequestMessage request, Exchange exchange)
        {
            var response = await exchange.Network.SendAsync(request, exchange.End);
            await response.Content.LoadIntoBufferAsync(LongestAnswer, exchange.End);
            return response;
        }
    }

    /// <summary>
    /// Brings a file, however long that takes, as long as something comes. It stands in its place only when it is whole.
    /// </summary>
    /// <param name="path">Where it lies on the server.</param>
    /// <param name="file">Where it is to lie here; what lies there is replaced.</param>
    /// <param name="largestSize">In bytes. More is an error, and is not read.</param>
    public Task DownloadAsync(string path, string file, long largestSize) => Application.Workers.Run(async () =>
    {
        using var request = new HttpRequestMessage(HttpMethod.Get, GetAddress(path));
        using var exchange = new Exchange(finishesAtEnd);
        using var response = await exchange.Await(exchange.Network.SendAsync(request, exchange.End), LongestSilence);
        using var source = await exchange.Await(response.EnsureSuccessStatusCode().Content.ReadAsStreamAsync(exchange.End), LongestSilence);

        var unfinished = file + ".part";
        using var target = File.Create(unfinished);
        try
        {
            var buffer = new byte[1 << 16];
            var size = 0L;
            while (await exchange.Await(source.ReadAsync(buffer, exchange.End).AsTask(), LongestSilence) is > 0 and var count)
            {
                size += count;
                if (size > largestSize)
                {
                    throw new HttpRequestException($"{request.RequestUri} is larger than {largestSize} bytes.");
                }

                target.Write(buffer, 0, count);
            }

            target.Flush(flushToDisk: true);
            target.Dispose();
            File.Move(unfinished, file, overwrite: true);
        }
        catch
        {
            target.Dispose();
            File.Delete(unfinished);
            throw;
        }
    });

    private Uri GetAddress(string path) => baseAddress is null ? new(path, UriKind.RelativeOrAbsolute) : new(baseAddress, path);
}
