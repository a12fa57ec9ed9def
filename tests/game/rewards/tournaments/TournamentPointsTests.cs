/*
 * Checks the points for each type of tournament by raising a match's events, with no shot played.
 * Start schedules the type, and Play sets level, stars and crown and takes the match from its
 * awakening to its ended event. The score is read after Play has stepped the frames in which the
 * points are counted.
 */
using Rackmoor;

namespace Tests.Game.Rewards;

/// <summary>What a match brings in each type of tournament.</summary>
public sealed class TournamentPointsTests : IDisposable
{
    private readonly TournamentRun run = new(reached: 14);

    public void Dispose() => run.Dispose();

    /// <param name="type">Of the tournament.</param>
    /// <param name="hasCrown">The win brings the level's crown.</param>
    /// <param name="points">For three balls and two new stars.</param>
    [Theory]
    [InlineData(nameof(TournamentData.LevelRace), false, 1)]
    [InlineData(nameof(TournamentData.LevelRace), true, 2)]
    [InlineData(nameof(TournamentData.PoolKing), false, 0)]
    [InlineData(nameof(TournamentData.PoolKing), true, 1)]
    [InlineData(nameof(TournamentData.StarRush), false, 2)]
    [InlineData(nameof(TournamentData.StarRush), true, 4)]
    [InlineData(nameof(TournamentData.ProPotters), false, 3)]
    [InlineData(nameof(TournamentData.ProPotters), true, 6)]
    public void AWonMatchBringsPointsAndItsCrownDoublesThem(string type, bool hasCrown, int points)
    {
        run.Start(TournamentData.Values.Items.Single(data => data.name == type));
        // Only the number of balls matters here, so nulls will do.
        TableVariables.Instance.pottedBalls.SetValues([null!, null!, null!]);
        Play(14, MatchState.Won, hasCrown);
        // Two stars bring 2 in StarRush and 4 with the crown; PoolKing counts the crown alone. The
        // score began at 0, so the last points equal the whole.
        Assert.Equal((points, points), (run.Current.LocalPlayer.Score, run.Current.LocalPlayer.LastScoredPoints));

        // Nothing new comes out of this one.
        TableVariables.Instance.pottedBalls.Clear();
        Play(14, MatchState.Won, hasCrown: false, stars: 0);
        Assert.Equal(points, run.Current.LocalPlayer.Score);
    }

    [Fact]
    public void ARaceCountsNewLevelsAndTheLastOneThatWasWonOnceEach()
    {
        run.Start(TournamentData.LevelRace);
        foreach (var (level, state) in new[] { (12, MatchState.Won), (13, MatchState.Won), (13, MatchState.Won), (14, MatchState.LossPopup), (14, MatchState.Quit), (14, MatchState.Won) })
        {
            Play(level, state);
        }

        // One point is for 13, the last level won before, and one for 14, the new one. Level 12 is
        // too old, the second win of 13 is a repeat, and the loss and the quit bring nothing.
        Assert.Equal(2, run.Current.LocalPlayer.Score);
    }

    /// <summary>The match goes on, and brings nothing any more.</summary>
    [Fact]
    public void ATournamentThatEndsInAMatchStopsListening()
    {
        run.Start(TournamentData.StarRush);
        // Kept because Current will be the following tournament once this one has ended.
        var ended = run.Current;
        // The match must awake before the jump, so that the tournament is listening when it ends.
        GameplayService.Instance.OnMatchAwake(null!);
        run.Game.Jump(TimeSpan.FromDays(1));
        run.Game.Pass(1.5);
        LevelService.Instance.LastLevelPlayedResult.StarsCollected = 3;
        GameplayService.Instance.SetCurrentMatchState(MatchState.Won);
        run.Game.Step(3);

        Assert.Equal((0, 0), (ended.LocalPlayer.Score, run.Service.PointsAtStake));
    }

    /// <summary>The events of a match, without its table.</summary>
    private void Play(int level, MatchState end, bool hasCrown = false, int stars = 2)
    {
        run.Player.Profile.SetCurrentLevelNumber(level);
        // Clears the end of the match before, as two matches in a row may both end with Won.
        GameplayService.Instance.ResetMatchState();
        GameplayService.Instance.OnMatchAwake(null!);
        LevelService.Instance.LastLevelPlayedResult.StarsCollected = stars;
        GameplayService.Instance.SetCurrentMatchState(end);
        if (hasCrown)
        {
            // Earned after the win but before the frames below, so that it counts for this match.
            CrownsService.Instance.EarnAgain(level);
        }

        run.Game.Step(3);
        GameplayService.Instance.DispatchOnMatchEndedEvent();
    }
}
