namespace Rackmoor;

/// <summary>Counts the player's shots, and those that hit what they were meant for.</summary>
public abstract class AccuracyRule : RuleBase
{
    public abstract void HandleShotResults(ShotResults results);
}

public sealed class AccuracyRuleDefault : AccuracyRule
{
    public override void HandleShotResults(ShotResults results)
    {
        var profile = PlayerDataService.Instance.PlayerData.Profile;
        profile.IncreaseTotalShots();
        if (!TurnVariables.Instance.didFailShot.Value && results.PocketCollisions.All(pot => pot.Ball.Type != BallType.Cue))
        {
            profile.IncreaseTotalBallPottedForAccuracy();
        }
    }
}
