using Rackmoor;
using static Tests.PlayedLevel;

namespace Tests;

public sealed class MatchAnalyticsTests
{
    private static MatchReportVariables Report => MatchReportVariables.Instance;

    [Fact]
    public void EachAttemptIsCountedAndItsEndIsNoted()
    {
        using var level = new PlayedLevel(Level(new(60, 0), 2, [new() { Number = 1, At = new(60, 20) }]));
        Leave(null, "dismiss", attempts: 1, shots: 0, cueBalls: 0, missed: 1);

        level.Shoot(TopRight, 0.3f);
        Leave(MatchState.Restarting, "user_restart", attempts: 2, shots: 1, cueBalls: 1, missed: 1);

        level.Shoot(new(60, -50), 0.05f);
        level.Shoot(new(60, -50), 0.05f);
        Leave(null, "out_of_shots", attempts: 3, shots: 2, cueBalls: 0, missed: 1);
        // Who leaves before the first shot has not missed anything.
        Leave(MatchState.Quit, "dismiss", attempts: 4, shots: 0, cueBalls: 0, missed: 0);

        level.Pot(level.Ball(1), TopRight);
        level.Game.StepUntil(() => level.State == MatchState.Won);
        Assert.Equal((2, 2), (Report.starsObtained.Value, Report.starsCollected.Value));
        Leave(null, "clear_level", attempts: 5, shots: 1, cueBalls: 0, missed: 0);

        Assert.Equal(("Level", 2, 0), (Report.drevAntId.Value, Report.turnsAvailable.Value, Report.starsObtained.Value));
        CueVariables.Instance.currentCueData.Value = CueData.TwoClassicCue;
        level.Replay();
        Assert.Equal("cue:classic", level.Player.Profile.CurrentCueProductID);

        void Leave(MatchState? state, string outcome, int attempts, int shots, int cueBalls, int missed)
        {
            if (state is { } chosen)
            {
                GameplayService.Instance.SetCurrentMatchState(chosen);
            }

            var reported = ("", 0, 0, 0, 0);
            GameplayService.Instance.OnMatchEndedEvent += Read;
            level.Replay();
            GameplayService.Instance.OnMatchEndedEvent -= Read;
            Assert.Equal((outcome, attempts, shots, cueBalls, missed), reported);

            void Read() => reported =
                (Report.outcome.Value, Report.currentAttempts.Value, Report.turnsPlayed.Value, Report.ballsPottedDuringMatch.Value, Report.missedBallsToPot.Value);
        }
    }
}
