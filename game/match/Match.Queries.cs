namespace Rackmoor;

/// <summary>What can be asked about the last shot, and about the level.</summary>
public sealed partial class Match
{
    /// <summary>How many balls have to run into a cushion in a fair break.</summary>
    private const int BallsToCushion = 4;

    /// <summary>The kind of the ball that the cue ball hit first; its own when it hit none.</summary>
    public BallType FindFirstBallCollided() => ShotResults.FirstCollision?.Type ?? BallType.Cue;

    /// <summary>Whether the shot would do as a break.</summary>
    public bool FindValidCushionsHit() => ShotResults.CushionCollisions.DistinctBy(collision => collision.Ball).Count() >= BallsToCushion;

    /// <summary>The kind of the first ball potted that belongs to a player; that of the cue ball when there was none.</summary>
    public BallType FindFirstValidPocketedBall() => ShotResults.PocketCollisions
        .Select(collision => collision.Ball.Type)
        .FirstOrDefault(type => type is BallType.Solid or BallType.Striped, BallType.Cue);

    public bool IsOutOfTurnsState() => Service.CurrentMatchState == MatchState.LossOutOfTurns;

    /// <summary>Whether the player has tried this level before.</summary>
    public bool HasAttempted() => Attempts.HasAttempted(CurrentLevel.LevelNumber);

    public void ResetLevelAttempted() => Attempts.Remove(CurrentLevel.LevelNumber);

    private static LevelAttemptsData Attempts => PlayerDataService.Instance.PlayerData.MetaGame.LevelsAttemptsData;
}
