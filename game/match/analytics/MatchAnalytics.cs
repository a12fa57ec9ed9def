using Korvelin.VandrelEvents;

namespace Rackmoor;

/// <summary>Notes for the report on a match how it goes, and counts the attempt.</summary>
public sealed class MatchAnalytics
{
    private const string ClearLevelOutcome = "clear_level";
    private const string DismissOutcome = "dismiss";
    private const string OutOfShotsOutcome = "out_of_shots";
    private const string UserRestartOutcome = "user_restart";
    private const string NoCity = "null";

    private readonly MatchReportVariables report = MatchReportVariables.Instance;
    private bool hasSpun;

    private static LevelResult Result => LevelService.Instance.LastLevelPlayedResult;

    private static VandrelBusinessLayer Layer => VandrelBusinessLayer.Instance;

    /// <summary>Called when it has ended, and each time that the window is minimised meanwhile.</summary>
    public static void Report(string matchId, long seconds)
    {
        var report = MatchReportVariables.Instance;
        new Korvelin.VandrelEvents.Match(
            Attempts: report.currentAttempts.Value,
            City: report.currentCityName.Value,
            Cue: CueVariables.Instance.currentCueData.Value!.CueProductId,
            CueBallPotted: report.ballsPottedDuringMatch.Value,
            Difficulty: report.currentDifficulty.Value,
            Duration: seconds,
            Level: Match.CurrentLevel.LevelNumber + 1,
            LivesAvailable: report.livesAvailable.Value,
            MatchId: matchId,
            MissedBallsToPot: report.missedBallsToPot.Value,
            Outcome: report.outcome.Value,
            PocketReward: PocketRewardVariables.Instance.matchAppearanceCounter.Value,
            StarObtained: report.starsObtained.Value,
            DrevantId: report.drevAntId.Value,
            TurnsAvailable: report.turnsAvailable.Value,
            TurnsPlayed: report.turnsPlayed.Value).Queue();
    }

    public void OnStart()
    {
        var player = PlayerDataService.Instance.PlayerData;
        var (level, world) = (Match.CurrentLevel, WorldLayoutService.Instance);
        report.currentAttempts.Value = player.MetaGame.ToursData.IncrementAttempts(world.currentTourLayout.Value!.name, level.LevelNumber);
        report.currentCityName.Value = world.WorldLayoutData?.FindCity(level)?.NameToLocalize.Replace("city_name_", "") ?? NoCity;
        if (!CuesService.Instance.IsStandInEquipped)
        {
            player.Profile.SetCurrentCueIdentifier(CueVariables.Instance.currentCueData.Value!);
        }

        report.currentDifficulty.Value = LevelService.Instance.GetLevelDifficulty(level.LevelNumber).ToString().ToLowerInvariant();
        report.drevAntId.Value = level.name;
        report.livesAvailable.Value = LivesService.Instance.GetLivesDisplayValueForBI();
        // Until another end is known, the player has left.
        report.outcome.Value = DismissOutcome;
        foreach (var count in new[] { report.ballsPottedDuringMatch, report.missedBallsToPot, report.starsObtained, report.starsCollected, report.turnsPlayed })
        {
            count.Value = 0;
        }

        // The turn rule fills it in, if the level has a limit.
        report.turnsAvailable.Value = 0;
        Layer.OnMatchStart();
    }

    public void OnShotTaken(bool hasSpin)
    {
        report.turnsPlayed.Value++;
        if (report.turnsPlayed.Value == 1)
        {
            Interact("first_shot");
        }

        if (hasSpin && !hasSpun)
        {
            hasSpun = true;
            Interact("first_spin");
        }
    }

    public void OnBallPotted(Ball ball) => report.ballsPottedDuringMatch.Value += ball.Type == BallType.Cue ? 1 : 0;

    public void OnClearLevel()
    {
        StarRoadProgressImplementation.Queue(Result.StarsCollected, prize: GameplayService.Instance.FindStarPrize(Result.StarsCollected));
        End(ClearLevelOutcome, 0);
    }

    public void OnDismiss() => OnMatchLost(DismissOutcome);

    public void OnMatchRestart() => OnMatchLost(UserRestartOutcome);

    public void OnOutOfShots() => OnMatchLost(OutOfShotsOutcome);

    /// <summary>Nothing of it is on the screen any more.</summary>
    public static void OnLeft() => Layer.OnMatchLeft();

    private static void Interact(string step) => new TableInteraction(Layer.MatchId ?? "", step).Queue();

    private void OnMatchLost(string outcome) => End(outcome, TableVariables.Instance.matchTotalTargetBalls.Value - TableVariables.Instance.pottedTargetBalls.Values.Length);

    private void End(string outcome, int missedBalls)
    {
        report.outcome.Value = outcome;
        report.missedBallsToPot.Value = missedBalls;
        report.starsObtained.Value = Result.Stars;
        report.starsCollected.Value = Result.StarsCollected;
        Layer.OnMatchEnd();
    }
}
