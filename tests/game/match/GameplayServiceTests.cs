/*
 * Checks in which order GameplayService tells its listeners of a match state, and which states it
 * passes over. The constructor opens the service in a headless game and writes both events into
 * one list, which the tests compare as a whole. Its handlers are subscribed first, so those that a
 * test adds run after them.
 */
using Rackmoor;

namespace Tests.Game.Match;

public sealed class GameplayServiceTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly GameplayService service = new();
    private readonly List<string> heard = [];

    public GameplayServiceTests()
    {
        game.Open(new PlayerDataService(), service);
        service.OnCurrentMatchStateSet += state => heard.Add($"set {state}");
        service.OnCurrentMatchStateChanged += state => heard.Add($"changed {state}");
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void AStateSetWhileAnotherIsAnnouncedIsHeardAfterItAndOnce()
    {
        service.OnCurrentMatchStateSet += state =>
        {
            if (state == MatchState.PrepareWin)
            {
                // The property shows Won at once, but its announcement waits until both events of
                // PrepareWin are through.
                service.SetCurrentMatchState(MatchState.Won);
                Assert.Equal(MatchState.Won, service.CurrentMatchState);
            }
        };

        service.SetCurrentMatchState(MatchState.PrepareWin);

        Assert.Equal(["set PrepareWin", "changed PrepareWin", "set Won", "changed Won"], heard);
    }

    [Fact]
    public void AGoalIsMetOnlyWhileTheMatchIsPlayed()
    {
        // Ongoing is heard as set but not as changed. The second PrepareWin and the one after Quit
        // are heard as neither.
        service.SetCurrentMatchState(MatchState.Ongoing);
        service.SetCurrentMatchState(MatchState.PrepareWin);
        service.SetCurrentMatchState(MatchState.PrepareWin);
        service.SetCurrentMatchState(MatchState.Quit);
        service.SetCurrentMatchState(MatchState.PrepareWin);

        Assert.Equal(["set Ongoing", "set PrepareWin", "changed PrepareWin", "set Quit", "changed Quit"], heard);
    }

    [Fact]
    public void AListenerThatFailsKeepsNobodyFromHearingTheRest()
    {
        // The failing handler stands between the recorder and the one added next, so the list
        // shows that later handlers and the second event still get their turn.
        service.OnCurrentMatchStateSet += _ => throw new InvalidOperationException("Broken lesson");
        service.OnCurrentMatchStateSet += state => heard.Add($"also {state}");

        service.SetCurrentMatchState(MatchState.PrepareWin);

        Assert.Equal(["set PrepareWin", "also PrepareWin", "changed PrepareWin"], heard);
        game.ExpectError("Broken lesson");
    }
}
