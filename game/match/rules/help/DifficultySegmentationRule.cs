/*
 * At the start of a match, finds the configured band that holds the player's fails counter and
 * writes its ShotsToAdd to difficultySegmentationShots, or 0 when none fits.
 */
using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>Gives more turns to a player who has lost several times.</summary>
public abstract class IDifficultySegmentationRule : RuleBase
{
    public abstract void OnMatchStart();
}

public sealed class DifficultySegmentationRule : IDifficultySegmentationRule
{
    public override void OnMatchStart()
    {
        var fails = PlayerDataService.Instance.PlayerData.Profile.FailsCounter;
        // Where bands overlap, the last one in the table wins.
        var band = ConfigurationService.Get<DifficultySegmentationSettings>().Values.LastOrDefault(setting => Holds(setting, fails));
        TurnVariables.Instance.difficultySegmentationShots.Value = band?.ShotsToAdd ?? 0;
    }

    /// <summary>
    /// Bounds of 3 and 5 hold for 3 and 4; equal bounds of 5 and 5 hold for 5 and more.
    /// </summary>
    private static bool Holds(DifficultySegmentationSetting band, int fails) =>
        fails >= band.FailsCounterMinInclusive
        && (band.FailsCounterMaxExclusive == band.FailsCounterMinInclusive || fails < band.FailsCounterMaxExclusive);
}
