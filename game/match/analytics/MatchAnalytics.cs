namespace Rackmoor;

/// <summary>Notes for the report on a match how it goes, and counts the attempt.</summary>
public sealed class MatchAnalytics
{
    private const string ClearLevelOutcome = "clear_level";
    private const string DismissOutcome = "dismiss";
    private const string OutOfShotsOutcome = "out_of_shots";
    private const string UserRestartOutcome = "user_restart";
    private const string NoCity = "null";

    /// <summary>One that is neither won nor lost was left.</summary>
    public string Outcome { get; private set; } = DismissOutcome;

    /// <summary>Of this level, with this one.</summary>
    public int CurrentAttempts { get; private set; }

    public string CurrentCityName { get; private set; } = NoCity;

    public string CurrentDifficulty { get; private set; } = "";

    public string LevelName { get; private set; } = "";

    /// <summary>Those that the level gives; 0 without a limit.</summary>
    public int TurnsAvailable { get; private set; }

    public int TurnsPlayed { get; private set; }

    /// <summary>How often the cue ball was potted.</summary>
    public int BallsPottedDuringMatch { get; private set; }

    public int MissedBallsToPot { get; private set; }

    public int StarsObtained { get; private set; }

    /// <summary>Those that the map has still to show, of earlier matches too.</summary>
    public int StarsCollected { get; private set; }

    /// <summary>The player's lives when the match began.</summary>
    public string LivesAvailable { get; private set; } = "";

    private static LevelResult Result => LevelService.Instance.LastLevelPlayedResult;

    public void OnStart()
    {
        PromoEventLayer.OnMatchStart();
        var player = PlayerDataService.Instance.PlayerData;
        var (level, world) = (player.Profile.CurrentLevelNumberIndex, WorldLayoutService.Instance);
        var settings = LevelVariables.Instance.currentLevel.Value!;
        CurrentAttempts = player.MetaGame.ToursData.IncrementAttempts(world.currentTourLayout.Value!.name, level);
        CurrentCityName = world.WorldLayoutData?.FindCity(settings)?.NameToLocalize.Replace("city_name_", "") ?? NoCity;
        CurrentDifficulty = LevelService.Instance.GetLevelDifficulty(level).ToString().ToLowerInvariant();
        (LevelName, TurnsAvailable, LivesAvailable) = (settings.name, settings.TurnConstraints, LivesService.Instance.GetLivesDisplayValueForBI());
        player.Profile.SetCurrentCueIdentifier(CueVariables.Instance.currentCueData.Value!);
        VandrelBusinessLayer.OnMatchStart();
    }

    public void OnShotTaken() => TurnsPlayed++;

    public void OnBallPotted(Ball ball) => BallsPottedDuringMatch += ball.Type == BallType.Cue ? 1 : 0;

    public void OnClearLevel()
    {
        if (Result.StarsToAnimate > 0)
        {
            VandrelBusinessLayer.OnStarRoadProgress(Result.StarsToAnimate);
        }

        End(ClearLevelOutcome, 0);
    }

    public void OnDismiss() => OnMatchLost(DismissOutcome);

    public void OnMatchRestart() => OnMatchLost(UserRestartOutcome);

    public void OnOutOfShots() => OnMatchLost(OutOfShotsOutcome);

    private void OnMatchLost(string outcome) => End(outcome, TableVariables.Instance.matchTotalTargetBalls.Value - TableVariables.Instance.pottedTargetBalls.Values.Length);

    private void End(string outcome, int missedBalls)
    {
        (Outcome, MissedBallsToPot) = (outcome, missedBalls);
        (StarsObtained, StarsCollected) = (Result.Stars, Result.StarsToAnimate);
        VandrelBusinessLayer.OnMatchEnd(this);
    }
}
