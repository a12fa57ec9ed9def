/*
 * Starts one headless game against two in-process servers in turn and checks that neither is sent
 * a secret that was used at the other, while the player keeps his number and coins. Start connects
 * the shared Network and launches the game, Accept gets past the privacy form, and Play does both
 * and then waits for the user's token. Network passes requests on by host and collects the
 * credentials it sees; TakeSecrets empties that collection, so where it is called decides which
 * visit a secret is counted under.
 */
using Korvelin.Core;
using Korvelin.User;
using Rackmoor;
using Rackmoor.Scenes;
using Tests.Services;

namespace Tests.Game.Session;

/// <summary>A player who plays at one server, and then asks another.</summary>
public sealed class TwoServersTests : IDisposable
{
    private const string Club = "https://club.example";
    private const string Stranger = "https://stranger.example";

    private readonly ServerInside club = new();
    private readonly ServerInside stranger = new();
    private readonly HeadlessGame game = new();
    private readonly Network network;

    /// <summary>
    /// The keys must equal the hosts of Club and Stranger, because SendAsync looks the handler up
    /// by the request's host and an unlisted one throws.
    /// </summary>
    public TwoServersTests() => network = new(new() { ["club.example"] = new(club.CreateHandler()), ["stranger.example"] = new(stranger.CreateHandler()) });

    public void Dispose()
    {
        game.Dispose();
        club.Dispose();
        stranger.Dispose();
    }

    [Fact]
    public void EachServerKnowsOnlyThePlayerThatItHasNamedItself()
    {
        Play(Club);
        var (number, coins) = (UserService.User!.UserDisplayName, TestWallet.GetAmount(ProductIds.Coins));
        game.Close();
        // Taken after Close and before the next Start, so the set holds what the first visit to
        // the club sent and nothing from the stranger.
        var secrets = network.TakeSecrets();

        // Until he has read that his game would lie there as well, it learns nothing of him.
        Start(Stranger);
        // Start is used here instead of Play, because Play would accept the form at once and leave
        // no moment at which to check that nothing has been sent.
        game.StepUntil(() => StateIdentifier.PrivacyPolicyUpdate.StateSceneNode?.GetComponentInChildren<Button>() is { IsOperable: true }, 30);
        game.Pass(3);
        Assert.Empty(network.TakeSecrets());
        Accept();
        game.StepUntil(() => UserService.User?.GdprToken is not null, 30);
        game.Pass(3);
        Assert.Equal((number, coins), (UserService.User!.UserDisplayName, TestWallet.GetAmount(ProductIds.Coins)));
        game.Close();
        var others = network.TakeSecrets();
        Assert.Empty(others.Intersect(secrets));

        Play(Club);
        Assert.Equal((number, coins), (UserService.User!.UserDisplayName, TestWallet.GetAmount(ProductIds.Coins)));
        // Compared with the stranger's secrets alone: those of the first club visit may come again
        // here, as it is the same server.
        Assert.Empty(network.TakeSecrets().Intersect(others));
        Assert.Equal(1, CountPlayers(club));
        Assert.Equal(1, CountPlayers(stranger));
    }

    /// <summary>
    /// A command that returns 0 means that the number exists. With numbers 1 to 3 tried, a second
    /// account made by mistake would give 2 and fail the test.
    /// </summary>
    private static int CountPlayers(ServerInside server) => Enumerable.Range(1, 3).Count(number => server.Command("message", $"{number}") == 0);

    private void Play(string server)
    {
        Start(server);
        game.StepUntil(() => StateIdentifier.PrivacyPolicyUpdate.StateSceneNode?.GetComponentInChildren<Button>() is { IsOperable: true }, 30);
        Accept();
        // The token shows that the login has been answered; the Pass after it lets later requests
        // go out too, so that their secrets are noted.
        game.StepUntil(() => UserService.User?.GdprToken is not null, 30);
        game.Pass(3);
    }

    private void Start(string server)
    {
        SharedHttp.ReplaceNetwork(network, framesWait: true);
        game.Play(server: server, asksPlayer: true);
    }

    /// <summary>Esc also closes the form that asks what may be reported.</summary>
    private void Accept()
    {
        // Escape brings up a dialog, and the click on its first button completes the step. The
        // dialog is looked for in all scenes, as it does not hang under the privacy popup's own
        // node here.
        Player.Tap(KeyCode.Escape);
        game.StepUntil(() => Application.Scenes.FindAll<OuterDialog>().Any(), 30);
        game.Pass(0.5);
        Player.Click(Application.Scenes.FindAll<OuterDialog>().First().Node.GetComponentInChildren<Button>()!.Node);
    }

    /// <summary>Leads to several servers, and notes with what the player proves who he is.</summary>
    private sealed class Network(Dictionary<string, HttpMessageInvoker> servers) : HttpMessageHandler
    {
        private readonly HashSet<string> secrets = [];

        public string[] TakeSecrets()
        {
            // Requests may run on other threads while the test reads, so copying and clearing have
            // to happen under one lock, or a secret added in between would be lost.
            lock (secrets)
            {
                string[] taken = [.. secrets];
                secrets.Clear();
                return taken;
            }
        }

        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            // Reading the content buffers it, so the same request can still be sent on below.
            var body = request.Content is null ? "" : await request.Content.ReadAsStringAsync(cancellationToken);
            // Only a body that begins as a JSON object is parsed. Any other body, a missing key or
            // a value that is not a string gives null.
            var login = body.StartsWith('{') ? ((Dictionary<string, object?>)Json.Deserialize(body)!).GetValueOrDefault("credentials") as string : null;
            lock (secrets)
            {
                // OfType drops the nulls, so a request with neither header parameter nor
                // credentials adds nothing.
                secrets.UnionWith(new[] { request.Headers.Authorization?.Parameter, login }.OfType<string>());
            }

            return await servers[request.RequestUri!.Host].SendAsync(request, cancellationToken);
        }
    }
}
