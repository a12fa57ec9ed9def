/*
 * Follows how VandrelBusinessLayer cuts playing time into sessions and matches. The class is
 * itself the layer's delegate and notes each report as a short text, in the order of arrival.
 * Tests start and end matches, pause the game and let time pass, then Expect compares the notes
 * and empties them. Durations are in whole seconds, cut off and not rounded.
 */
using Korvelin.Analytics;

namespace Tests.Common.Reports;

/// <summary>How the time in which the player plays is divided.</summary>
public sealed class SessionLayerTests : IVandrelBusinessLayerDelegate, IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly List<string> reports = [];
    private Guid? lastMatch;

    public SessionLayerTests()
    {
        game.Open();
        Layer.Setup(this, "ann");
        Expect("init ann", "client_init ann");
    }

    private static VandrelBusinessLayer Layer => VandrelBusinessLayer.Instance;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The limit is two minutes: after 119 seconds away the session goes on, after 121 a new one is
    /// announced.
    /// </summary>
    [Theory]
    [InlineData(119, true)]
    [InlineData(121, false)]
    public void WhoComesBackSoonGoesOnWithHisSession(double away, bool goesOn)
    {
        var session = Vandrel.Instance.SessionId;
        game.Pass(5);
        Layer.OnMatchStart();
        game.Pass(3.5);
        game.SetPaused(true);
        // Pausing reports what has been played so far: 3.5 seconds of match become 3, and 5 + 3.5
        // of session become 8.
        Expect("match 3", "session 8");

        game.Jump(TimeSpan.FromSeconds(away));
        game.SetPaused(false);
        Expect(goesOn ? [] : ["init ann", "client_init ann"]);
        Assert.Equal(goesOn, session == Vandrel.Instance.SessionId);

        // The rest of the same match.
        game.Pass(2.5);
        var match = lastMatch;
        Layer.OnMatchEnd();
        // Only the 2.5 seconds since his return count, not 6, because the first part has been
        // reported already. Both parts carry the same match id.
        Expect("match 2");
        Assert.Equal((match, match), (lastMatch, Layer.CurrentMatchId));
        Layer.OnMatchLeft();
        game.SetPaused(true);
        Expect("session 2");
        Assert.Null(Layer.MatchId);
    }

    /// <summary>A closing window pauses the game first: only then the match ends, and how is known.</summary>
    [Fact]
    public void AMatchThatEndsInTheBackgroundIsReportedAgain()
    {
        Layer.OnMatchStart();
        game.Pass(1.5);
        game.SetPaused(true);
        // No time has passed since the pause, so the end is reported with 0 seconds. The second
        // call finds the match ended and adds nothing.
        Layer.OnMatchEnd();
        Layer.OnMatchEnd();
        Expect("match 1", "session 1", "match 0");
    }

    /// <summary>He went back to the map before the first shot.</summary>
    [Fact]
    public void AMatchThatHeOnlyLookedAtIsNotReported()
    {
        Layer.OnMatchStart();
        game.Pass(1.5);
        Layer.OnMatchLeft();
        game.SetPaused(true);
        Expect("session 1");
    }

    /// <summary>He has taken his other game.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AnotherPlayerHasASessionOfHisOwn(bool isMinimised)
    {
        game.Pass(1.5);
        game.SetPaused(isMinimised);
        // The same id again changes nothing; only ben ends the session.
        Layer.SetUserId("ann");
        Layer.SetUserId("ben");
        // While minimised, the pause has already reported the session, and the new one waits until
        // the game is back in front.
        Expect(isMinimised ? ["session 1"] : ["session 1", "init ben", "client_init ben"]);
        game.SetPaused(false);
        Expect(isMinimised ? ["init ben", "client_init ben"] : []);
    }

    void IVandrelBusinessLayerDelegate.ReportInitEvent() => reports.Add($"init {Vandrel.Instance.UserId}");

    void IVandrelBusinessLayerDelegate.ReportClientInitEvent() => reports.Add($"client_init {Vandrel.Instance.UserId}");

    void IVandrelBusinessLayerDelegate.ReportMatchEvent(Guid matchId, long durationInSeconds)
    {
        lastMatch = matchId;
        reports.Add($"match {durationInSeconds}");
    }

    void IVandrelBusinessLayerDelegate.ReportSessionEvent(long durationInSeconds) => reports.Add($"session {durationInSeconds}");

    /// <summary>
    /// Checks what has come since the last call, order included. With no arguments it demands that
    /// nothing came.
    /// </summary>
    private void Expect(params string[] expected)
    {
        Assert.Equal(expected, reports);
        reports.Clear();
    }
}
