/*
 * Plays short levels through PlayedLevel and checks what the game reports about them: the figures
 * of a finished attempt, and the log line about newly won stars. Both tests lean on Replay, which
 * destroys the running match, so that its end is reported, and then enters the same level again as
 * the next attempt. The figures sit in the shared MatchReportVariables, part of which starts
 * afresh with the next match, so they are read while the end event is being raised.
 */
using System.Collections.Concurrent;
using System.Text.RegularExpressions;
using Korvelin.Analytics;
using Korvelin.Core;
using Rackmoor;
using static Tests.Game.Match.PlayedLevel;

namespace Tests.Game.Match;

public sealed partial class MatchAnalyticsTests
{
    private static MatchReportVariables Report => MatchReportVariables.Instance;

    [Fact]
    public void EachAttemptIsCountedAndItsEndIsNoted()
    {
        using var level = new PlayedLevel(Level(new(60, 0), 2, [new() { Number = 1, At = new(60, 20) }]));
        Leave(null, "dismiss", attempts: 1, shots: 0, cueBalls: 0, missed: 1);

        level.Shoot(TopRight, 0.3f);
        Leave(MatchState.Restarting, "user_restart", attempts: 2, shots: 1, cueBalls: 1, missed: 1);

        // Two weak shots away from the ball use up both turns, so the outcome comes from the match
        // itself and not from a state set here.
        level.Shoot(new(60, -50), 0.05f);
        level.Shoot(new(60, -50), 0.05f);
        Leave(null, "out_of_shots", attempts: 3, shots: 2, cueBalls: 0, missed: 1);
        // Who leaves before the first shot has not missed anything.
        Leave(MatchState.Quit, "dismiss", attempts: 4, shots: 0, cueBalls: 0, missed: 0);

        level.Pot(level.Ball(1), TopRight);
        level.Game.StepUntil(() => level.State == MatchState.Won);
        Assert.Equal((2, 2), (Report.starsObtained.Value, Report.starsCollected.Value));
        Leave(null, "clear_level", attempts: 5, shots: 1, cueBalls: 0, missed: 0);

        // Leave has already entered the next match: the level's id and its turns are there again,
        // and the 2 stars of the win are back to 0.
        Assert.Equal(("Level", 2, 0), (Report.drevAntId.Value, Report.turnsAvailable.Value, Report.starsObtained.Value));
        CueVariables.Instance.currentCueData.Value = CueData.TwoClassicCue;
        level.Replay();
        Assert.Equal("cue:classic", level.Player.Profile.CurrentCueProductID);

        // Only a newer game knows this one.
        level.Player.Profile.SetCurrentCueIdentifier("cue:lost");
        CuesService.Instance.LoadCuesAsync();
        level.Replay();
        Assert.Equal("cue:lost", level.Player.Profile.CurrentCueProductID);

        void Leave(MatchState? state, string outcome, int attempts, int shots, int cueBalls, int missed)
        {
            if (state is { } chosen)
            {
                GameplayService.Instance.SetCurrentMatchState(chosen);
            }

            // The empty outcome matches none of the expected ones, so the comparison fails if the
            // end event isn't raised.
            var reported = ("", 0, 0, 0, 0);
            GameplayService.Instance.OnMatchEndedEvent += Read;
            level.Replay();
            GameplayService.Instance.OnMatchEndedEvent -= Read;
            Assert.Equal((outcome, attempts, shots, cueBalls, missed), reported);

            void Read() => reported =
                (Report.outcome.Value, Report.currentAttempts.Value, Report.turnsPlayed.Value, Report.ballsPottedDuringMatch.Value, Report.missedBallsToPot.Value);
        }
    }

    /// <summary>Also those that the map hasn't shown yet.</summary>
    [Fact]
    public void AStarIsReportedWhenItIsNew()
    {
        using var level = new PlayedLevel(Level(new(60, 0), 3, [new() { Number = 1, At = new(60, 20) }]));
        SharedHttp.ReplaceNetwork(new HttpClientHandler(), framesWait: true);
        var reports = new ConcurrentQueue<string>();
        Vandrel.Instance.OnLogInfoReceived += reports.Enqueue;
        var setup = level.Game.Call(() => Vandrel.Instance.Setup("http://127.0.0.1:9", EnvironmentsDefinition.GetEnvironmentProperties("development")!));
        level.Game.StepUntil(() => setup.IsCompletedSuccessfully);
        Vandrel.Instance.SessionId = null;
        GameplayService.Instance.FindStarPrize = stars => $"prize {stars}";

        // With three turns, two lost shots win the first star and no lost shot wins a second: 1
        // new star, 2 in the wallet. The repeated win after two lost shots and the last one after
        // a single lost shot bring nothing new.
        foreach (var (lostShots, expected) in new[] { (2, "1 of 1 for prize 1"), (2, ""), (0, "1 of 2 for prize 1"), (1, "") })
        {
            reports.Clear();
            for (var i = 0; i < lostShots; i++)
            {
                level.Shoot(new(60, -50), 0.05f);
            }

            level.Pot(level.Ball(1), TopRight);
            level.Game.StepUntil(() => level.State == MatchState.Won);
            level.Replay();
            // The matches are joined without a separator, so a second star report would lengthen
            // the text and fail; an empty text means that none was logged.
            Assert.Equal(expected, string.Concat(reports.Select(report => StarsReported().Match(report)).Where(report => report.Success).Select(report => $"{report.Groups[3]} of {report.Groups[2]} for {report.Groups[1]}")));
        }
    }

    [GeneratedRegex("star_road_progress.*\"product_unlocked\":\"([^\"]*)\".*\"star_wallet\":(.),\"stars_collected\":(.),")]
    private static partial Regex StarsReported();
}
