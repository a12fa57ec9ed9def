using System.Net;
using Korvelin.Core;
using Korvelin.Holdry;
using Korvelin.Persistence;
using Tests.Services;
using static Tests.Common.Data.SyncedGame;

namespace Tests.Common.Data;

/// <summary>How the game gets into the player's account, and stays there.</summary>
public sealed class SessionTests : IDisposable
{
    private readonly ServerInside server = new();
    private readonly SyncedGame game;

    public SessionTests() => game = new(server.CreateHandler());

    public void Dispose()
    {
        game.Dispose();
        server.Dispose();
    }

    [Theory]
    [InlineData("[]", "Invalid response -- Result is not a valid dict<str,str>")]
    [InlineData("<html>", "Invalid response -- Result is not a valid dict<str,str>")]
    [InlineData("""{"session-token":5,"login-token":"l"}""", "Invalid response -- Session Token missing")]
    [InlineData("""{"session-token":"s"}""", "Invalid response -- Login Token missing")]
    [InlineData("""{"session-token":"s","login-token":"l","uid":"01234567890123456789012345678901234567890123456789012345678901234"}""", "Invalid response -- it is too long")]
    [InlineData("""{"session-token":"s","login-token":"l"}""", "Invalid response -- session expiration missing")]
    [InlineData("""{"session-token":"s","login-token":"l","session-token-expire":5000000000}""", "Invalid response -- session expiration is no 32-bit integer")]
    public void ASessionThatIsNoneIsRefused(string body, string reason)
    {
        game.Line.Listener = _ => new() { Content = new StringContent(body) };
        Assert.Equal(new(NewSessionResult.InvalidResponse, false, reason), SignIn());
    }

    [Theory]
    [InlineData(HttpStatusCode.Unauthorized, NewSessionResult.InvalidToken)]
    [InlineData(HttpStatusCode.Forbidden, NewSessionResult.Forbidden)]
    [InlineData(HttpStatusCode.NotFound, NewSessionResult.UnlinkedAccount)]
    [InlineData((HttpStatusCode)418, NewSessionResult.Failed)]
    public void ARefusalHasItsReason(HttpStatusCode status, NewSessionResult expected)
    {
        game.Line.Listener = _ => new(status);
        Assert.Equal((expected, false), (SignIn().result, SignIn().success));
    }

    /// <summary>After a night without a network the next sync renews the session, however often that has failed.</summary>
    [Fact]
    public void ASessionThatIsOverIsRenewedWhenTheServerAnswersAgain()
    {
        Win(1);
        Assert.True(game.Sync().success);
        server.Ahead = TimeSpan.FromHours(25);
        game.Line.Listener = request => request.EndsWith("session", StringComparison.Ordinal) ? new(HttpStatusCode.ServiceUnavailable) : null;
        Assert.Equal(SyncResult.Faulted, game.Sync().result);
        Assert.Equal(SyncResult.Faulted, game.Sync().result);
        game.Line.Listener = static _ => null;
        game.Line.Requests.Clear();
        Assert.Equal(SyncResult.BackupSuccess, game.Sync().result);
        Assert.Equal(["GET store?index=true", "POST session", "GET store?index=true", "PUT store"], game.Line.Requests);
    }

    /// <summary>Saves from before name no server.</summary>
    [Fact]
    public void AnOlderLoginCountsForTheServerThatIsAskedFirst()
    {
        Win(1);
        game.Sync();
        foreach (var key in new[] { "home", "u@here" })
        {
            PersistenceService.Delete(key, "holdry", PersistenceScope.Device);
        }

        game.Game.Close();
        game.Open();
        Win(1);
        Assert.Equal((SyncResult.BackupSuccess, "1", 0), (game.Sync().result, User, game.Questions));
    }

    [Fact]
    public void OneThingAtATimeAndNoneForEver()
    {
        Win(1);
        game.Sync();
        SharedHttp.ReplaceNetwork(new Silence(), framesWait: false);
        var sync = game.Game.Call(game.StartSync);
        game.Game.Pass(1);
        Assert.Equal(AccountLinkingResult.Busy, Link("ann").result);
        Assert.Equal(SyncResult.Busy, game.Wait(game.StartSync).result);
        game.Game.Pass(14.5);
        Assert.True(sync.IsCompleted);

        SharedHttp.ReplaceNetwork(game.Line, framesWait: true);
        Assert.True(game.Sync().success);
    }

    [Fact]
    public void ALoginBelongsToOneAccountAndLeadsThereFromEverywhere()
    {
        Win(2);
        game.Sync();
        Assert.Equal((AccountLinkingResult.Success, "1"), (Link("ann").result, User));
        Assert.Equal(AccountLinkingResult.Forbidden, Link("ben").result);
        Assert.Equal(AccountLinkingResult.Forbidden, game.Wait(() => HoldryService.LinkLoginAsync(LoginType.Guest, "x", Decide, null)).result);

        // A computer without the saves: the player signs in there, and finds his game.
        game.MoveTo("new one");
        Win(1);
        game.Sync();
        Assert.Equal("2", User);
        Assert.Equal((AccountLinkingResult.Failed, "2"), (Link("ann").result, User));
        choice = ResolveConflictResult.KeepRemote;
        Assert.Equal((AccountLinkingResult.Success, "1"), (Link("ann").result, User));
        game.Choice = ResolveConflictResult.KeepRemote;
        Assert.Equal((SyncResult.RestoreSuccess, 2, 1), (game.Sync().result, Stars, game.Questions));
    }

    [Fact]
    public void ALoginCanMoveToThisAccount()
    {
        game.Sync();
        Link("ann");
        game.MoveTo("new one");
        game.Sync();
        choice = ResolveConflictResult.KeepLocal;
        Assert.Equal((AccountLinkingResult.Success, "2"), (Link("ann").result, User));
    }

    private ResolveConflictResult choice;

    private void Decide(DataInfo local, DataInfo remote, string[] links, ConflictResolutionResultCallback answer)
    {
        Assert.Equal(["apple"], links);
        answer(choice);
    }

    private HoldryResponse<NewSessionResult> SignIn() => game.Wait(() => HoldryService.CreateSessionAsync(LoginType.Guest, null, null));

    private HoldryResponse<AccountLinkingResult> Link(string name) => game.Wait(() => HoldryService.LinkLoginAsync(LoginType.Apple, name, Decide, null));

    private sealed class Silence : HttpMessageHandler
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) => new TaskCompletionSource<HttpResponseMessage>().Task;
    }
}
