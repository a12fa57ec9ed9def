/*
 * Checks signing in over HTTP: guest tokens, linked logins, how long a session lasts and which
 * logins a server refuses. Two devices share one server, so a token that one of them got can be
 * used by the other. Most tests sign in first, because asking for the store or a link needs the
 * session that signing in leaves in the device. The last two tests build a server of their own
 * over the same data folder and reach it through a real port, since address and headers decide
 * there. xUnit makes a new instance, and so a new server and new devices, for each case.
 */
using System.Net;
using System.Text;
using Microsoft.Extensions.Hosting;
using Rackmoor.Services.Host;

namespace Tests.Services.Accounts;

public sealed class SessionTests : IDisposable
{
    private readonly ServerInside server = new();
    private readonly Device first;
    private readonly Device second;

    /// <summary>
    /// The field initialiser has made the server before this body runs, so both devices get a
    /// finished one.
    /// </summary>
    public SessionTests() => (first, second) = (new(server, "first"), new(server, "second"));

    public void Dispose()
    {
        // The devices go before the server that they talk to.
        first.Dispose();
        second.Dispose();
        server.Dispose();
    }

    [Fact]
    public async Task AGuestGetsAnAccountThatACopyOfHisSavesOpensToo()
    {
        // Signing in without a token asks for a new guest account and leaves its token in the
        // device.
        var player = (await first.SignIn()).Answer!["uid"]!.GetValue<string>();
        var copied = (await second.SignIn(first.LoginToken)).Answer!;

        Assert.Equal(player, copied["uid"]!.GetValue<string>());
        Assert.Equal(first.LoginToken, second.LoginToken);
        // The second device has a token by now, yet signing in without naming it still makes
        // another player.
        Assert.NotEqual(player, (await second.SignIn()).Answer!["uid"]!.GetValue<string>());
        // A made-up token gets NotFound rather than a fresh account, so a spoilt save doesn't
        // silently begin anew.
        Assert.Equal(HttpStatusCode.NotFound, (await second.SignIn("nobody's")).Status);
    }

    /// <summary>What the server knows is older than his account: all his computers still find the same one.</summary>
    [Fact]
    public async Task WhoCameAfterTheBackupStaysOnePlayer()
    {
        await first.SignIn();
        // This server has never seen the token that the first one gave out, just like a backup
        // older than the account. Unlike a made-up token, this one must be accepted.
        using var restored = new ServerInside();
        using var home = new Device(restored, "first");
        using var laptop = new Device(restored, "second");
        var player = (await home.SignIn(first.LoginToken)).Answer!["uid"]!.GetValue<string>();
        // The account that the first sign-in made here has to be found by the second, and the
        // token must not be exchanged for another on the way.
        Assert.Equal((player, first.LoginToken), ((await laptop.SignIn(first.LoginToken)).Answer!["uid"]!.GetValue<string>(), laptop.LoginToken));
    }

    [Fact]
    public async Task ASessionLastsADayAlsoWhenTheServerBeginsAnew()
    {
        await first.SignIn();
        server.Restart();
        // The client is made after the restart and sends the old token by hand, so nothing but the
        // token can carry the session over.
        using var later = new HttpClient(server.CreateHandler());
        later.DefaultRequestHeaders.Authorization = new("Bearer", first.SessionToken);

        // Ahead is counted from the real time, not from its last value: 23.9 hours is six minutes
        // before the day is over, 24.1 hours six minutes after.
        server.Ahead = TimeSpan.FromHours(23.9);
        // NotFound is the good answer here: the session was accepted, and the account merely has
        // no copy yet.
        Assert.Equal(HttpStatusCode.NotFound, (await later.GetAsync("http://server/accounts/v1.0/store")).StatusCode);
        server.Ahead = TimeSpan.FromHours(24.1);
        Assert.Equal(HttpStatusCode.Unauthorized, (await later.GetAsync("http://server/accounts/v1.0/store")).StatusCode);
    }

    /// <summary>
    /// The device never signs in. The body is no JSON on purpose: a server that read it before it
    /// looked at the session would answer BadRequest and so tell something about the form.
    /// </summary>
    [Theory]
    [InlineData("GET", "store")]
    [InlineData("GET", "store?index=true")]
    [InlineData("PUT", "store")]
    [InlineData("POST", "store")]
    [InlineData("PUT", "link")]
    [InlineData("POST", "link")]
    [InlineData("GET", "friends")]
    [Trait("Runs", "Once")]
    public async Task WhoHasNotSignedInLearnsNothing(string method, string path) =>
        Assert.Equal(HttpStatusCode.Unauthorized, (await first.Ask(method, path, method == "GET" ? null : "no JSON")).Status);

    [Fact]
    [Trait("Runs", "Once")]
    public async Task TheDiskHoldsNoTokenThatCouldBeStolen()
    {
        await first.SignIn();
        var refresh = (await first.Ask("PUT", "link", new { provider = "apple", credentials = "ann" })).Answer!["refresh-token"]!.GetValue<string>();
        var disk = string.Concat(Directory.GetFiles(server.Folder).Select(file =>
        {
            // The server still has its files open for writing, so this reader has to allow that,
            // or opening them could fail.
            using var stream = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
            // Latin1 turns each byte into one character, so binary files can be searched and a
            // token in plain ASCII would be found unchanged.
            using var reader = new StreamReader(stream, Encoding.Latin1);
            return reader.ReadToEnd();
        }));

        // The device's name proves that the account's data was really read; with an empty text the
        // next check would pass for nothing.
        Assert.Contains("first", disk);
        Assert.All([first.LoginToken!, first.SessionToken!, refresh], token => Assert.DoesNotContain(token, disk));
    }

    [Fact]
    public async Task ALoginLeadsToTheAccountThatItWasLinkedTo()
    {
        var ann = new { provider = "apple", credentials = "ann" };
        // A login that no account is linked to is NotFound, while one without credentials is
        // Unauthorized.
        Assert.Equal(HttpStatusCode.NotFound, (await second.SignIn("ann", "apple")).Status);
        Assert.Equal(HttpStatusCode.Unauthorized, (await second.SignIn(null, "apple")).Status);

        var player = (await first.SignIn()).Answer!["uid"]!.GetValue<string>();
        var linked = await first.Ask("PUT", "link", ann);
        // Linking the same login to the same account again is no conflict, so a repeated request
        // does no harm.
        Assert.Equal(HttpStatusCode.OK, (await first.Ask("PUT", "link", ann)).Status);
        Assert.Equal(player, (await second.SignIn("ann", "apple")).Answer!["uid"]!.GetValue<string>());
        // The refresh token from the link's answer stands in for the credentials of the same
        // provider.
        Assert.Equal(player, (await second.SignIn(linked.Answer!["refresh-token"]!.GetValue<string>(), "apple")).Answer!["uid"]!.GetValue<string>());
        // Signing in by the login has also given the second device a guest token, and that one
        // leads to the same account.
        Assert.Equal(player, (await second.SignIn(second.LoginToken)).Answer!["uid"]!.GetValue<string>());
        // An account takes one login of a provider. This conflict has no answer body, unlike the
        // one where the login belongs to somebody else.
        Assert.Equal((HttpStatusCode.Conflict, null), await first.Ask("PUT", "link", new { provider = "apple", credentials = "ben" }));
    }

    [Fact]
    public async Task ALoginOfAnotherAccountMovesOnlyWhenForced()
    {
        await first.SignIn();
        await first.Ask("PUT", "link", new { provider = "apple", credentials = "ann" });
        // The second device has an account of its own, so that the login can be claimed by two.
        var player = (await second.SignIn()).Answer!["uid"]!.GetValue<string>();
        var conflict = await second.Ask("PUT", "link", new { provider = "apple", credentials = "ann" });
        Assert.Equal(HttpStatusCode.Conflict, conflict.Status);
        Assert.Equal("""["apple"]""", conflict.Answer!["links"]!.ToJsonString());
        // The first account has no copy yet, so there is nothing to show of it.
        Assert.False(conflict.Answer.ContainsKey("index"));

        await first.Ask("POST", "store", Device.Copy(1));
        // Asked again, the conflict now describes the copy too, and names the device that saved
        // it.
        conflict = await second.Ask("PUT", "link", new { provider = "apple", credentials = "ann" });
        Assert.Equal("first", conflict.Answer!["index"]!["d"]!.GetValue<string>());

        // From now on the game names the login by the token that it got with the answer.
        var token = conflict.Answer["refresh-token"]!.GetValue<string>();
        // PUT only asks; POST moves the login. After it, "ann" opens the second player's account,
        // even from the first device.
        Assert.Equal(HttpStatusCode.OK, (await second.Ask("POST", "link", new { provider = "apple", credentials = token })).Status);
        Assert.Equal(player, (await first.SignIn("ann", "apple")).Answer!["uid"]!.GetValue<string>());
    }

    [Theory]
    [InlineData(true, "0.0.0.0")]
    [InlineData(false, "127.0.0.1")]
    [Trait("Runs", "Once")]
    public async Task NobodyElseSignsInWithALoginThatAnybodyCouldName(bool takesLogins, string reach)
    {
        // Each row lacks one condition: the first takes logins but listens on all addresses, the
        // second listens on this machine alone but takes no logins. Either is enough to refuse
        // "apple", while guests come in both times.
        await using var app = ServiceHost.Build(new() { Data = server.Folder, Logins = takesLogins, Rest = ["--urls", $"http://{reach}:0"] });
        app.Start();
        using var client = new HttpClient(new SocketsHttpHandler { UseProxy = false });
        // Port 0 lets the system choose a free one, so the address is known only after the start.
        var address = $"http://127.0.0.1:{new Uri(app.Urls.Single()).Port}/accounts/v1.0/session";

        Assert.Equal(HttpStatusCode.Forbidden, await SignIn("apple"));
        Assert.Equal(HttpStatusCode.OK, await SignIn("guest"));

        // The hole brings its own quotes, because a guest's credentials must be a JSON null and
        // not the text "null".
        async Task<HttpStatusCode> SignIn(string realm) => (await client.PostAsync(address, new StringContent($$"""{"realm":"{{realm}}","issue_to":"x","credentials":{{(realm == "guest" ? "null" : "\"ann\"")}}}"""))).StatusCode;
    }

    /// <summary>A proxy brings players from elsewhere, a web page a name of its own for this machine.</summary>
    [Theory]
    [InlineData("127.0.0.1", "Host", "localhost:80", HttpStatusCode.NotFound)]
    [InlineData("127.0.0.1", "X-Forwarded-For", "192.0.2.1", HttpStatusCode.Forbidden)]
    [InlineData("127.0.0.1", "Host", "page.example", HttpStatusCode.MisdirectedRequest)]
    [InlineData("0.0.0.0", "Host", "pool.example", HttpStatusCode.Forbidden)]
    [Trait("Runs", "Once")]
    public async Task ATestersServerTalksToHisMachineAlone(string reach, string header, string value, HttpStatusCode status)
    {
        // NotFound in the first row means that the login was let through and is merely unknown. A
        // forwarded request is Forbidden, a foreign host name is misdirected on a loopback server,
        // and a server on all addresses refuses the login itself.
        await using var app = ServiceHost.Build(new() { Data = server.Folder, Logins = true, Rest = ["--urls", $"http://{reach}:0"] });
        app.Start();
        using var client = new HttpClient(new SocketsHttpHandler { UseProxy = false });
        using var request = new HttpRequestMessage(HttpMethod.Post, $"http://127.0.0.1:{new Uri(app.Urls.Single()).Port}/accounts/v1.0/session")
        {
            Content = new StringContent("""{"realm":"apple","issue_to":"x","credentials":"ann"}"""),
        };
        // A Host header set here changes only what the request says; the connection still goes to
        // 127.0.0.1.
        request.Headers.Add(header, value);
        Assert.Equal(status, (await client.SendAsync(request)).StatusCode);
    }
}
