/*
 * Builds the TournamentData for the five types of tournament, each with its texts, signs, colour,
 * rules for levels and a function that makes a tournament of the matching class. The properties of
 * TournamentData find these items by Identifier, and a running tournament keeps only that
 * identifier and looks the rest up through it. A type that doesn't set a flag takes the default
 * from TournamentData: levels won before count, levels may be replayed, and the type is not
 * eligible once all levels are completed.
 */
using static Korvelin.Localization.LocalizationKeys;

namespace Rackmoor;

/// <summary>The types of tournaments, in the order in which a new player meets them.</summary>
public sealed class TournamentTypes : AssetCollection<TournamentData>
{
    /// <summary>
    /// Tournament.NameFields passes this along with the type when it names its fields, so it is
    /// tied to how tournaments are saved.
    /// </summary>
    public const string Id = "9a63c20efbf057189c28aa60492fbe1e";

    public override string Identifier => Id;

    /// <summary>
    /// The rules and their signs are matched by index, so both arrays need the same length. Each
    /// create makes a new object, so two tournaments of one type share no scores or levels.
    /// </summary>
    protected override IEnumerable<TournamentData> CreateItems() =>
    [
        new()
        {
            // The Identifier must equal the key in TournamentData.LevelRace. Were it changed, a
            // saved race would no longer find its type, IsWhole would fail and the tournament
            // would be dropped. Because played levels don't count here, SetLevelsEligibility bars
            // the early ones: with a MaximumUnlockedLevelIndex of 12 it bars the indexes 0 to 10,
            // and 11 stays open.
            name = nameof(TournamentData.LevelRace),
            Identifier = "d01022f806ea53f7b8ddf302f42b8ffb",
            nameLocalizedKey = TOURNAMENTS_LEVELRACE,
            tipLocalizedKey = TOURNAMENTS_LEVELRACE_TIP,
            rulesLocalizedKeys = [TOURNAMENTS_LEVELRACE_RULE_1, TOURNAMENTS_LEVELRACE_RULE_2, TOURNAMENTS_LEVELRACE_RULE_3],
            ruleSigns = [Icons.RaceFlag, Icons.Crown, Icons.Done],
            icon = Icons.RaceFlag,
            buttonColor = Color.Hex("#2FA84F"),
            arePlayedLevelsEligible = false,
            allowLevelReplay = false,
            create = () => new TournamentLevelRace(),
        },
        new()
        {
            name = nameof(TournamentData.PoolKing),
            Identifier = "e76f92f5f104503da325d51fcac86daf",
            nameLocalizedKey = TOURNAMENTS_POOLKING,
            tipLocalizedKey = TOURNAMENTS_POOLKING_TIP,
            rulesLocalizedKeys = [TOURNAMENTS_POOLKING_RULE_1, TOURNAMENTS_POOLKING_RULE_2],
            ruleSigns = [Icons.Crown, Icons.Trophy],
            icon = Icons.Crown,
            buttonColor = Color.Hex("#8A4FD8"),
            create = () => new TournamentPoolKing(),
        },
        new()
        {
            name = nameof(TournamentData.StarRush),
            Identifier = "8b6ee0187b9852adb738bce6e7b05581",
            nameLocalizedKey = TOURNAMENTS_STARRUSH,
            tipLocalizedKey = TOURNAMENTS_STARRUSH_TIP,
            rulesLocalizedKeys = [TOURNAMENTS_STARRUSH_RULE_1, TOURNAMENTS_STARRUSH_RULE_2],
            ruleSigns = [Icons.Star, Icons.Crown],
            icon = Icons.Star,
            buttonColor = Color.Hex("#F59A23"),
            create = () => new TournamentStarRush(),
        },
        new()
        {
            name = nameof(TournamentData.ProPotters),
            Identifier = "8f5c4db186c451f3808c2f106ce343f2",
            nameLocalizedKey = TOURNAMENTS_PROPOTTERS,
            tipLocalizedKey = TOURNAMENTS_PROPOTTERS_TIP,
            rulesLocalizedKeys = [TOURNAMENTS_PROPOTTER_RULE_1, TOURNAMENTS_PROPOTTER_RULE_2, TOURNAMENTS_PROPOTTER_RULE_3],
            ruleSigns = [Icons.Rack, Icons.Crown, Icons.Trophy],
            icon = Icons.Rack,
            buttonColor = Color.Hex("#2E62D9"),
            isEligibleWhenAllLevelsCompleted = true,
            create = () => new TournamentProPotters(),
        },
        new()
        {
            name = nameof(TournamentData.PocketGoodies),
            Identifier = "9ec7e5daae8653888b8f3dbf98f78a8d",
            nameLocalizedKey = TOURNAMENTS_POCKETGOODIES,
            tipLocalizedKey = TOURNAMENTS_POCKETGOODIES_TIP,
            rulesLocalizedKeys = [TOURNAMENTS_POCKETGOODIES_RULE_1, TOURNAMENTS_POCKETGOODIES_RULE_2],
            ruleSigns = [Icons.Gift, Icons.Trophy],
            icon = Icons.Gift,
            buttonColor = Color.Hex("#E8443F"),
            isEligibleWhenAllLevelsCompleted = true,
            create = () => new TournamentPocketGoodies(),
        },
    ];
}
