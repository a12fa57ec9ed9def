/*
 * Checks the upgrade request and the country lookup, first against a fake handler, then against
 * sockets on this computer. A test replaces the network or starts a listener, begins the operation
 * with game.Call, and lets Step or Pass drive the frames and the clock until the task is done.
 * Answer and Describe then read the finished task. The two operations fail differently: the
 * upgrade request reports Success as false, while the lookup can also throw.
 */
using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using System.Text;
using Korvelin.Core;

namespace Tests.Common.Core;

public sealed class NetworkTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public NetworkTests() => game.Open();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Null counts as None and unknown fields are ignored. A login page instead of JSON gives no
    /// config and no success, but no exception either.
    /// </summary>
    [Theory]
    [InlineData("""{"upgradeType": "Forced", "upgradeToVersion": "2.0"}""", "upgrade type : Forced - upgrade to version: 2.0")]
    [InlineData("""{"upgradeType": null, "more": 1}""", "upgrade type : None - upgrade to version: ")]
    [InlineData("<html>Please log in</html>", null)]
    [InlineData("", null)]
    public void TheUpgradeFileSaysWhetherThisVersionMayGoOn(string body, string? config)
    {
        SharedHttp.ReplaceNetwork(new Server(body), framesWait: false);
        var operation = game.Call(() => AppUpgrade.RequestUpdateTypeForThisAppVersionAsync("https://content.example/app_upgrade_config.json"));
        game.Step();

        Assert.Equal(config, Answer(operation).AppUpgradeConfig?.ToString());
        Assert.Equal(config is not null, Answer(operation).Success);
    }

    /// <summary>
    /// The region may be missing, the code may not: without it the lookup throws FormatException,
    /// as it does for a list in place of an object.
    /// </summary>
    [Theory]
    [InlineData("""{"country": {"code": "PT", "region": "Lisboa"}}""", "PT Lisboa")]
    [InlineData("""{"country": {"code": "PT"}}""", "PT ")]
    [InlineData("", "failed")]
    [InlineData("[1]", "FormatException")]
    [InlineData("""{"country": {}}""", "FormatException")]
    public void TheCountryComesFromTheLookupService(string body, string expected)
    {
        SharedHttp.ReplaceNetwork(new Server(body), framesWait: false);
        BuildEnvironmentRouter.Instance.Settings.NetworkSettings.ip2CountryEndpoint = "https://country.example/";
        var lookup = game.Call(() => Ip2Country.GetCountryAsync(TimeSpan.FromSeconds(5)));
        game.Step();

        Assert.Equal(expected, Describe(lookup));
    }

    [Fact]
    public void WithoutAnAnswerBothGiveUpInTime()
    {
        // A null body makes the server wait for ever, so only the callers' own time limits can end
        // the requests.
        SharedHttp.ReplaceNetwork(new Server(null), framesWait: false);
        BuildEnvironmentRouter.Instance.Settings.NetworkSettings.ip2CountryEndpoint = "https://country.example/";
        var upgrade = game.Call(() => AppUpgrade.RequestUpdateTypeForThisAppVersionAsync("https://content.example/"));
        var country = game.Call(() => Ip2Country.GetCountryAsync(TimeSpan.FromSeconds(5)));

        // The passes add up to 1.9, 2.1 and 5.1 seconds. The upgrade request therefore gives up at
        // about two seconds, and the lookup at the five it was given.
        game.Pass(1.9);
        Assert.False(upgrade.IsCompleted);
        game.Pass(0.2);
        Assert.False(Answer(upgrade).Success);
        Assert.False(country.IsCompleted);
        game.Pass(3);
        Assert.Equal("TimeoutException", Describe(country));
    }

    [Theory]
    [InlineData("http://content.example/", false)]
    [InlineData("", false)]
    [InlineData("file:///etc/hostname", false)]
    [InlineData("http://localhost:8080/", true)]
    [InlineData("http://127.0.0.1/", true)]
    [InlineData("https://content.example/", true)]
    public void OnlyThisComputerIsAskedWithoutHttps(string address, bool asks)
    {
        var server = new Server("{}");
        SharedHttp.ReplaceNetwork(server, framesWait: false);
        BuildEnvironmentRouter.Instance.Settings.NetworkSettings.ip2CountryEndpoint = address;
        var upgrade = game.Call(() => AppUpgrade.RequestUpdateTypeForThisAppVersionAsync(address));
        var country = game.Call(() => Ip2Country.GetCountryAsync(TimeSpan.FromSeconds(5)));
        game.Step();

        Assert.Equal(asks ? 2 : 0, server.Requests);
        Assert.Equal(asks, Answer(upgrade).Success);
        // An empty object is a valid upgrade file but has no country, so FormatException proves
        // that the answer was read, and HttpRequestException that nobody was asked.
        Assert.Equal(asks ? "FormatException" : "HttpRequestException", Describe(country));
    }

    [Fact]
    public void ARealAnswerArrivesInTheFrameAfterItWasAskedFor()
    {
        using var server = Listen(out var address);
        // Not awaited, since the server has to answer while Step runs below.
        _ = AnswerOnce(server, "200 OK", """{"upgradeType": "suggested"}""");

        var operation = game.Call(() => AppUpgrade.RequestUpdateTypeForThisAppVersionAsync(address));
        game.Step();

        Assert.Equal(AppUpgrade.Type.Suggested, Answer(operation).AppUpgradeConfig?.UpgradeType);
    }

    [Fact]
    public void AnAnswerCanNotSendTheGameToAnotherAddress()
    {
        using var server = Listen(out var address);
        using var other = Listen(out var otherAddress);
        // The status carries the Location header with it, as AnswerOnce puts a line break after
        // whatever it gets.
        _ = AnswerOnce(server, $"302 Found\r\nLocation: {otherAddress}", "");

        var operation = game.Call(() => AppUpgrade.RequestUpdateTypeForThisAppVersionAsync(address));
        game.Step();

        Assert.False(Answer(operation).Success);
        // Pending is false when no connection waits, so the redirect wasn't followed.
        Assert.False(other.Pending());
    }

    [Fact]
    public void AServerThatNeverAnswersDoesNotHoldUpTheGamesEnd()
    {
        // The system accepts the connection for the listener, but nobody reads the request or
        // answers it.
        using var server = Listen(out var address);
        var operation = game.Call(() => AppUpgrade.RequestUpdateTypeForThisAppVersionAsync(address));
        var watch = Stopwatch.StartNew();

        game.Restart();

        Assert.False(Answer(operation).Success);
        // Measured in real time: the end must break the request off rather than wait for the
        // server.
        Assert.True(watch.Elapsed < TimeSpan.FromSeconds(5));
    }

    private static TcpListener Listen(out string address)
    {
        // A proxy that isn't there: this computer must be asked without one.
        HttpClient.DefaultProxy = new WebProxy("127.0.0.1", 1);
        // Port 0 lets the system choose a free one, so the address can only be read after Start.
        var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        address = $"http://{listener.LocalEndpoint}/";
        return listener;
    }

    private static async Task AnswerOnce(TcpListener listener, string status, string body)
    {
        // Without a captured context the answer doesn't depend on the thread that is busy in Step.
        using var client = await listener.AcceptTcpClientAsync().ConfigureAwait(false);
        using var reader = new StreamReader(client.GetStream());
        // Reads the request's head up to its blank line, or until the connection closes, before
        // answering.
        while (await reader.ReadLineAsync().ConfigureAwait(false) is { Length: > 0 })
        {
        }

        // Content-Length counts characters, which equals the bytes only while the body is ASCII.
        await client.Client.SendAsync(Encoding.ASCII.GetBytes($"HTTP/1.1 {status}\r\nContent-Length: {body.Length}\r\n\r\n{body}")).ConfigureAwait(false);
    }

    private static T Answer<T>(Task<T> task)
    {
        // Result would block on a task that isn't done; this fails at once and shows the status.
        Assert.True(task.IsCompletedSuccessfully, $"{task.Status}");
        return task.Result;
    }

    /// <summary>
    /// The error has to be matched first, because reading Result of a failed task throws. Result is
    /// read only after IsCompleted, so a running lookup gives "waiting" and doesn't block.
    /// </summary>
    private static string Describe(Task<OperationResult<Ip2Country.CountryData>> lookup) => lookup switch
    {
        { Exception.InnerException: { } error } => error.GetType().Name,
        { IsCompleted: true, Result: { Success: true, Result: { } country } } => $"{country.Code} {country.Region}",
        { IsCompleted: true } => "failed",
        _ => "waiting",
    };

    /// <summary>Answers every request with the same text, or never.</summary>
    private sealed class Server(string? body) : HttpMessageHandler
    {
        public int Requests { get; private set; }

        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            // Counted before the wait, so an unanswered request counts too.
            Requests++;
            if (body is null)
            {
                // Ends only through the token, when the caller gives up or is broken off.
                await Task.Delay(Timeout.InfiniteTimeSpan, Application.Clock, cancellationToken);
            }

            return new() { Content = new StringContent(body ?? "") };
        }
    }
}
