/*
 * Checks the clients that SharedHttp creates: addresses, tokens, time limits, size limits,
 * downloads and what happens at the game's end. Replace puts a function in the place of the
 * network, and most tests then start requests with game.Call and move the game's clock with Step
 * or Pass. Where a server must be slow in real time, its delay uses TimeProvider.System instead,
 * which Pass doesn't move. Downloads go to Target, inside the folder of the running test's game.
 */
using System.Collections.Concurrent;
using System.Net;
using Korvelin.Core;

namespace Tests.Common.Core;

public sealed class ServerClientTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public ServerClientTests() => game.Open();

    private string Target => Path.Combine(game.Folder, "bundle");

    public void Dispose() => game.Dispose();

    [Fact]
    public void EachClientHasItsAddressAndEachRequestItsToken()
    {
        // One address ends with a slash and the other doesn't. Both must keep their last part:
        // "accounts" plus "v1.0/store" gives "accounts/v1.0/store", where plain Uri resolution
        // would drop "accounts".
        var accounts = SharedHttp.CreateClient("https://maker.example/accounts", TimeSpan.FromSeconds(2));
        var content = SharedHttp.CreateClient("http://127.0.0.1:4715/content/", TimeSpan.FromSeconds(2));
        var heard = new List<string>();
        Replace(async (request, _) =>
        {
            // The dash marks a request without content. Without a token the authorization is
            // blank, hence the two spaces in the expected GET line.
            heard.Add($"{request.Method} {request.RequestUri} {request.Headers.Authorization} {await (request.Content?.ReadAsStringAsync() ?? Task.FromResult("-"))}");
            return new(HttpStatusCode.Conflict) { Content = new StringContent("newer") };
        });

        var stored = game.Call(async () =>
        {
            // SendAsync hands the 409 and its text to the caller, while GetTextAsync turns the
            // same status into an HttpRequestException.
            var answer = await accounts.SendAsync(HttpMethod.Put, "v1.0/store", "secret", new StringContent("{}"));
            return $"{answer.StatusCode} {await answer.Content.ReadAsStringAsync()}";
        });
        var latest = game.Call(() => content.GetTextAsync("1/latest.txt"));
        game.Step();

        Assert.Equal(["PUT https://maker.example/accounts/v1.0/store Bearer secret {}", "GET http://127.0.0.1:4715/content/1/latest.txt  -"], heard);
        Assert.Equal("Conflict newer", Result(stored));
        Assert.IsType<HttpRequestException>(latest.Exception?.InnerException);
    }

    [Fact]
    public void EachClientGivesUpInItsOwnTimeEvenIfNobodyListens()
    {
        // This task never ends and ignores the token, so the client has to stop waiting by itself.
        Replace((_, _) => new TaskCompletionSource<HttpResponseMessage>().Task);
        var quick = game.Call(() => SharedHttp.CreateClient("https://maker.example/", TimeSpan.FromSeconds(2)).GetTextAsync(""));
        var patient = game.Call(() => SharedHttp.CreateClient("https://maker.example/", TimeSpan.FromSeconds(15)).GetTextAsync(""));

        game.Pass(1.9);
        Assert.False(quick.IsCompleted);
        game.Pass(0.2);
        Assert.IsType<TimeoutException>(quick.Exception?.InnerException);
        // The passes add up to 14.9 seconds here and 15.1 after the next, just around the second
        // client's limit.
        game.Pass(12.8);
        Assert.False(patient.IsCompleted);
        game.Pass(0.2);
        Assert.IsType<TimeoutException>(patient.Exception?.InnerException);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheTestSaysWhetherFramesWaitForItsServer(bool framesWait)
    {
        // With framesWait, Step must stay until the answer is there after 0.3 real seconds;
        // without it, Step returns long before the four seconds are over.
        SharedHttp.ReplaceNetwork(new Server(async (_, end) =>
        {
            // Too late for a frame that doesn't wait, also on a busy machine.
            await Task.Delay(TimeSpan.FromSeconds(framesWait ? 0.3 : 4), TimeProvider.System, end).ConfigureAwait(false);
            return new();
        }), framesWait);
        var answer = game.Call(() => SharedHttp.Client.GetTextAsync("https://maker.example/"));
        game.Step();
        Assert.Equal(framesWait, answer.IsCompletedSuccessfully);
    }

    [Fact]
    public void AnEndlessAnswerIsRefused()
    {
        // One byte more than 4 MiB, which is 4,194,304 bytes.
        Replace((_, _) => Answer(new byte[(4 << 20) + 1]));
        var answer = game.Call(() => SharedHttp.Client.GetTextAsync("https://maker.example/"));
        game.Step();
        Assert.IsType<HttpRequestException>(answer.Exception?.InnerException);
    }

    /// <param name="size">What the server sends, a byte every ten seconds.</param>
    /// <param name="sent">Then it falls silent.</param>
    /// <param name="seconds">After so long the download has ended.</param>
    /// <param name="error">Null when the file is there.</param>
    [Theory]
    [InlineData(5, 5, 50, null)]
    [InlineData(6, 6, 60, typeof(HttpRequestException))]
    [InlineData(5, 2, 35, typeof(TimeoutException))]
    [InlineData(5, 0, 15, typeof(TimeoutException))]
    public void ADownloadEndsWithItsSizeOrWithSilenceButNeverWithItsTime(int size, int sent, int seconds, Type? error)
    {
        // The old text shows whether the target was touched: it must stay during the download and
        // after a failed one.
        File.WriteAllText(Target, "old");
        Replace((_, _) => Task.FromResult(new HttpResponseMessage { Content = new StreamContent(new SlowStream(size, sent)) }));
        // One second is far less than the 50 that the good download takes, so this limit must not
        // apply to its whole length.
        var client = SharedHttp.CreateClient("https://maker.example/", TimeSpan.FromSeconds(1));

        var download = game.Call(() => client.DownloadAsync("bundle", Target, largestSize: 5));
        // Five bytes take 50 seconds. The sixth arrives after 60 and exceeds the largest size.
        // With two bytes sent, 20 seconds pass and then 15 of silence, which makes 35; with none,
        // the silence alone makes 15.
        game.Pass(seconds - 0.1);
        Assert.False(download.IsCompleted);
        Assert.Equal("old", File.ReadAllText(Target));
        game.Pass(0.2);

        Assert.True(download.IsCompleted);
        Assert.Equal(error, download.Exception?.InnerException?.GetType());
        Assert.Equal(error is null ? new string('\0', size) : "old", File.ReadAllText(Target));
        // Nothing but the target may remain in the folder, also after a failure.
        Assert.Equal([Target], Directory.GetFiles(game.Folder));
    }

    [Fact]
    public void TheGamesEndBreaksRequestsOffButLeavesTimeForTheLastOnes()
    {
        // A frame waits for none of them, but the end does.
        var (log, ending) = (new ConcurrentQueue<string>(), new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously));
        Replace(async (request, end) =>
        {
            var path = request.RequestUri!.AbsolutePath;
            try
            {
                // The index and store requests wait until the end has begun, the others until they
                // are cancelled. The real delay that follows makes sure the end truly leaves time
                // for an answer.
                await (path is "/index" or "/store" ? ending.Task : new TaskCompletionSource().Task).WaitAsync(end).ConfigureAwait(false);
                await Task.Delay(TimeSpan.FromSeconds(0.2), TimeProvider.System, end).ConfigureAwait(false);
                log.Enqueue($"{path} answered");
            }
            catch (OperationCanceledException)
            {
                log.Enqueue($"{path} broken off");
                // The bundle's cancellation is the sign that the end has begun. The silent request
                // comes here too, later, when SetResult would throw.
                ending.TrySetResult();
            }

            return new() { Content = new StringContent("") };
        });
        // This client's requests may go on after the end has begun; the download of the shared
        // client is broken off at once.
        var last = SharedHttp.CreateClient("https://maker.example/", TimeSpan.FromSeconds(15), finishesAtEnd: true);
        var download = game.Call(() => SharedHttp.Client.DownloadAsync("https://maker.example/bundle", Target, 5));
        // One after the other, so "store" and "silent" are sent only while the game is already
        // ending. "store" is still answered, and "silent" shows that the patience has a limit.
        var sync = game.Call(async () =>
        {
            await last.GetTextAsync("index");
            await last.GetTextAsync("store");
            await last.GetTextAsync("silent");
        });
        game.Step();

        game.Restart();
        Assert.Equal(["/bundle broken off", "/index answered", "/store answered", "/silent broken off"], log);
        // Both must end as cancelled, not as failed.
        Assert.True(download.IsCanceled && sync.IsCanceled);
    }

    private static void Replace(Func<HttpRequestMessage, CancellationToken, Task<HttpResponseMessage>> answer) =>
        SharedHttp.ReplaceNetwork(new Server(answer), framesWait: false);

    private static T Result<T>(Task<T> task)
    {
        Assert.True(task.IsCompletedSuccessfully, $"{task.Status}");
        return task.Result;
    }

    private static Task<HttpResponseMessage> Answer(byte[] body) => Task.FromResult(new HttpResponseMessage { Content = new ByteArrayContent(body) });

    private sealed class Server(Func<HttpRequestMessage, CancellationToken, Task<HttpResponseMessage>> answer) : HttpMessageHandler
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) => answer(request, cancellationToken);
    }

    /// <summary>Gives a byte every ten seconds of the game, and after some of them none any more.</summary>
    private sealed class SlowStream(int size, int sent) : MemoryStream(new byte[size])
    {
        /// <summary>
        /// A read gives at most one byte, so the wait applies to each. With size 5 and sent 2,
        /// positions 0 and 1 take ten seconds each and position 2 waits until it is cancelled. Once
        /// Position reaches size there is no wait, and Read returns 0, the end of the stream.
        /// </summary>
        public override async ValueTask<int> ReadAsync(Memory<byte> buffer, CancellationToken cancellationToken = default)
        {
            if (Position < size)
            {
                await Task.Delay(Position < sent ? TimeSpan.FromSeconds(10) : Timeout.InfiniteTimeSpan, Application.Clock, cancellationToken);
            }

            return Read(buffer.Span[..1]);
        }
    }
}
