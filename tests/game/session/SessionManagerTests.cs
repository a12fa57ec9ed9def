using Korvelin.Holdry;
using Korvelin.Rackmoor.TimeManagement;
using Rackmoor;

namespace Tests.Game.Session;

/// <summary>When the player's session begins, and how his account gets another login.</summary>
public sealed class SessionManagerTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly Accounts accounts = new();
    private int failures;

    public SessionManagerTests()
    {
        game.OpenWhole();
        HoldryService.Implementation = accounts;
        DataAsset.Load(Manager).Initialize();
        Manager.gameSession.IsHoldryInitialized = true;
        Manager.OnLinkFailedEvent += () => failures++;
    }

    private static SessionManager Manager => StartUp.Instance.sessionManager;

    public void Dispose() => game.Dispose();

    /// <summary>The first copy on the server would lack it.</summary>
    [Fact]
    public void ASessionBeginsOnceTheWalletIsThereHoweverEarlyTheServerAnswers()
    {
        ReadTime();
        Assert.Equal((0, 0), (accounts.Sessions, accounts.Syncs));
        Manager.Begin();
        game.Step(2);
        Assert.Equal((1, 1), (accounts.Sessions, accounts.Syncs));
        ReadTime();
        Assert.Equal((1, 2), (accounts.Sessions, accounts.Syncs));
    }

    [Theory]
    [InlineData(2, 3, 1, 0)]
    [InlineData(9, 4, 0, 1)]
    public void ALinkWaitsForWhateverElseIsUnderWay(int busy, int links, int expectedSuccesses, int expectedFailures)
    {
        ReadTime();
        for (var i = 0; i < busy; i++)
        {
            accounts.LinkResults.Enqueue(AccountLinkingResult.Busy);
        }

        var successes = 0;
        Manager.LinkHoldryAsync(LoginType.Apple, "ann", () => successes++);
        game.Pass(6);
        Assert.Equal((links, expectedSuccesses, expectedFailures), (accounts.Links, successes, failures));
    }

    /// <summary>Whoever waits for it would wait for ever.</summary>
    [Fact]
    public void ALoginThatCannotBeginHasFailed()
    {
        Manager.LinkHoldryAsync(LoginType.Apple, "ann");
        game.Step(2);
        Assert.Equal((0, 1), (accounts.Links, failures));
    }

    [Fact]
    public void APlayerWithoutASessionGetsOneBeforeTheLink()
    {
        ReadTime();
        accounts.LinkResults.Enqueue(AccountLinkingResult.MustCreateSessionFirst);
        Manager.LinkHoldryAsync(LoginType.Apple, "ann");
        game.Pass(1);
        Assert.Equal((1, 2, 0), (accounts.Sessions, accounts.Links, failures));
    }

    /// <summary>Nothing of what he does would be kept online until he starts the game again.</summary>
    [Fact]
    public void APlayerWhoGetsNoSessionForHisLoginGetsOneLater()
    {
        accounts.SessionResults.Enqueue(NewSessionResult.UnlinkedAccount);
        accounts.SessionResults.Enqueue(NewSessionResult.Failed);
        accounts.LinkResults.Enqueue(AccountLinkingResult.MustCreateSessionFirst);
        Manager.Begin();
        ReadTime();
        Manager.LinkHoldryAsync(LoginType.Apple, "ann");
        game.Pass(1);
        Assert.Equal((2, 1), (accounts.Sessions, failures));
        ReadTime();
        Assert.Equal(3, accounts.Sessions);
    }

    private void ReadTime()
    {
        TimeService.Instance.UpdateTimeFromServer();
        game.Step(5);
    }
}
