/*
 * Adds actions to the debug menu that start a tournament, shift the player's score or place,
 * change the robots' difficulty and move the end closer. Those that work on a tournament reach it
 * through Running, which schedules one if there is none. To force a result, the score is set
 * first, from what the robots will have in the end, and then the remaining time is cut short.
 */
using Korvelin.Rackmoor.TimeManagement;

namespace Rackmoor;

/// <summary>Lets developers win, lose and end a tournament.</summary>
public sealed partial class TournamentsService
{
    private const string Approximate = "DISCLAIMER: This will set the Local Player's final score to one that matches the bot final score in that position."
        + " However, bots can have the same score, so it is possible that Local Player will be placed on an approximate position, because Local Player has priority.";

    /// <summary>One begins when there is none: the player may not have come so far.</summary>
    private Tournament Running
    {
        // CurrentTournament is read again after scheduling, so callers rely on
        // ScheduleNewTournament having set it.
        get
        {
            if (CurrentTournament is null)
            {
                ScheduleNewTournament();
            }

            return CurrentTournament!;
        }
    }

    /// <summary>
    /// Looked up anew at each use, so after another tournament has started it gives that one's
    /// player.
    /// </summary>
    private TournamentParticipantLocalPlayer Local => Running.LocalPlayer;

    /// <summary>Of the robots, by what each has in the end. With fewer of them the last one's.</summary>
    public int GetFinalScoreFromBotAtRank(int rank)
    {
        // Needs a current tournament with at least one robot, and a rank from 1.
        var scores = CurrentTournament!.Bots.Select(bot => bot.FinalScore).OrderDescending().ToArray();
        // With 20 robots, rank 3 reads index 2, and rank 21 falls back to index 19, the lowest
        // score.
        return scores[Math.Min(rank, scores.Length) - 1];
    }

    [DebuggableAction("Start Level Race")]
    private void StartLevelRace() => ScheduleNewTournament(TournamentData.LevelRace);

    [DebuggableAction("Start Pool King")]
    private void StartPoolKing() => ScheduleNewTournament(TournamentData.PoolKing);

    [DebuggableAction("Start Star Rush")]
    private void StartStarRush() => ScheduleNewTournament(TournamentData.StarRush);

    [DebuggableAction("Start Pro Potters")]
    private void StartProPotters() => ScheduleNewTournament(TournamentData.ProPotters);

    [DebuggableAction("Start Pocket Goodies")]
    private void StartPocketGoodies() => ScheduleNewTournament(TournamentData.PocketGoodies);

    [DebuggableAction("Add 10 score points")]
    private void AddScore() => Local.AddScore(10);

    [DebuggableAction("Remove 10 score points")]
    private void RemoveScore() => Local.AddScore(-10);

    [DebuggableAction("Increase Difficulty Tier")]
    private void IncreaseDifficultyTier() => ChangeDifficultyTier(1);

    [DebuggableAction("Decrease Difficulty Tier")]
    private void DecreaseDifficultyTier() => ChangeDifficultyTier(-1);

    [DebuggableAction("Set Remaining Time to 2s")]
    private void EndIn2Seconds() => SetRemainingTime(2);

    [DebuggableAction("Set Remaining Time to 5s")]
    private void EndIn5Seconds() => SetRemainingTime(5);

    [DebuggableAction("Set Remaining Time to 10s")]
    private void EndIn10Seconds() => SetRemainingTime(10);

    [DebuggableAction("Set Remaining Time to 1 minute")]
    private void EndInAMinute() => SetRemainingTime(60);

    /// <summary>
    /// 6 × 3600 + 60 = 21660 seconds.
    /// </summary>
    [DebuggableAction("Set Remaining Time to 6 hours and 1 minute")]
    private void EndIn6Hours() => SetRemainingTime(21660);

    [DebuggableAction("Rank Up Player Position by 1")]
    private void RankUp()
    {
        // The first place has nobody above it, and the index below would be -1.
        if (Local.Position == 1)
        {
            DebugMenu.Instance?.Log("CANNOT RANK UP! Local Player is already at First Position.");
            return;
        }

        // Positions count from 1 and indexes from 0: for a player in place 5, the one just above
        // is at index 3.
        Local.SetScore(Running.Participants[Local.Position - 2].Score + 1);
        DebugMenu.Instance?.Log("DISCLAIMER: If there are several players with the same score, the Local Player will climb several positions.");
    }

    [DebuggableAction("Rank Down Player Position by 1")]
    private void RankDown()
    {
        // The search starts right below the player and passes over equal scores. With 50 points
        // and 50, 40 below him, he gets 39: at 40 he would still win the tie.
        var others = Running.Participants;
        if (Local.Position == others.Count)
        {
            DebugMenu.Instance?.Log("CANNOT RANK DOWN! Local Player is already at Last Position.");
        }
        else if (others.Skip(Local.Position).FirstOrDefault(other => other.Score < Local.Score) is { } next)
        {
            Local.SetScore(next.Score - 1);
            DebugMenu.Instance?.Log("DISCLAIMER: If there are several players with the same score, the Local Player might slide several positions.");
        }
        else
        {
            DebugMenu.Instance?.Log("CANNOT RANK DOWN! No bots with lower scores were found.");
        }
    }

    [DebuggableAction("Set Player to Finish on Rank 1")]
    private void FinishFirst() => SetFinalRank(1);

    [DebuggableAction("Set Player to Finish on Rank 2")]
    private void FinishSecond() => SetFinalRank(2);

    [DebuggableAction("Set Player to Finish on Rank 3")]
    private void FinishThird() => SetFinalRank(3);

    [DebuggableAction("Set Player to Finish on Rank 4")]
    private void FinishFourth() => SetFinalRank(4);

    [DebuggableAction("Set Player to Finish on Rank 11")]
    private void FinishEleventh() => SetFinalRank(11);

    [DebuggableAction("Set Player to Finish on Rank 21")]
    private void FinishTwentyFirst() => SetFinalRank(21);

    [DebuggableAction("Finish Tournament and get promoted")]
    internal void FinishPromoted()
    {
        // The rank comes before the time, so that the robots' final scores are already beaten or
        // matched when the two seconds run out.
        SetFinalRank(1);
        SetRemainingTime(2);
    }

    /// <summary>The player needs a point to go down, and those above him more. Where the robots don't get so far another tournament begins.</summary>
    [DebuggableAction("Finish Tournament and get demoted")]
    internal void FinishDemoted()
    {
        Local.SetScore(1);
        // With 49 robots and 10 places for demotion this asks for rank 40. If that robot ends
        // above 1, at least 40 robots finish ahead of the player, and he lands in place 41 or
        // lower. A robot that ends with just 1 would lose the tie to him, hence the comparison
        // with 1 itself.
        if (GetFinalScoreFromBotAtRank(Settings.TotalFakeParticipants + 1 - LeaguesService.Instance.Settings.BottomPositionsForDemotion) <= 1)
        {
            // The new tournament has a new player entry without the point, so the score is set
            // again.
            StartProPotters();
            Local.SetScore(1);
        }

        // Must come last, since a tournament started above brings its own end.
        SetRemainingTime(2);
    }

    /// <summary>
    /// Nothing is given when no reward is found for that place.
    /// </summary>
    [DebuggableAction("Give Bronze 1st place Reward")]
    private void GiveReward() => FindReward(1, LeagueData.Bronze)?.AddToPlayerAsBox();

    /// <summary>
    /// Local is evaluated before the score is looked up, so a tournament exists by the time
    /// GetFinalScoreFromBotAtRank needs one.
    /// </summary>
    private void SetFinalRank(int rank)
    {
        // Without a point he would have taken no part, and would stay in his league.
        Local.SetScore(Math.Max(1, GetFinalScoreFromBotAtRank(rank)));
        // Sorts by the robots' scores at this moment, not their final ones, so the place shown now
        // can differ from the one at the end.
        Running.OrderParticipantsByScore();
        DebugMenu.Instance?.Log(Approximate);
    }

    private void SetRemainingTime(double seconds)
    {
        var tournament = Running;
        // The start stays and only the duration changes, so progress jumps: an hour after the
        // start with 2 seconds left it is 3600 / 3602, and the robots are almost at their final
        // scores at the next ordering.
        tournament.SetTime(tournament.StartDate, TimeService.Instance.GetCurrentTime().UtcNow.AddSeconds(seconds));
        // SetTime only assigns the two values, so the player's data has to be marked as changed
        // here.
        PlayerDataService.Instance.SetPlayerDataDirty(false);
    }

    private void ChangeDifficultyTier(int change)
    {
        // SetBotDifficultyTier clamps to the limits in the settings, so at a limit the tier logged
        // next is the same as before.
        PersistentData.SetBotDifficultyTier(PersistentData.BotDifficultyTier + change);
        DebugMenu.Instance?.Log($"DifficultyTier is now: {PersistentData.BotDifficultyTier}");
    }
}
