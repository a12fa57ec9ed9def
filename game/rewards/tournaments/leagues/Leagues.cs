/*
 * Defines the six leagues and their order. LeagueData steps through this collection to find the
 * league above or below, and finds the named leagues by the identifiers given here.
 */
using Korvelin.Localization;
using static Korvelin.Localization.LocalizationKeys;
using Id = Rackmoor.TournamentLeaderboardsEventLeagueId;

namespace Rackmoor;

/// <summary>All leagues, from the lowest, in which everybody begins.</summary>
public sealed class Leagues : AssetCollection<LeagueData>
{
    public override string Identifier => "e5ebce3317a65ef4bed99951e30f9f52";

    /// <summary>
    /// The order is the ranking: Promotion is the next item and Demotion the one before, so moving
    /// a line changes who goes where.
    /// </summary>
    protected override IEnumerable<LeagueData> CreateItems() =>
    [
        Create(Id.Bronze, "eff9ad1449ab5fe391920ee6144eac9b", LEAGUES_BRONZE, "#C97B3D"),
        Create(Id.Silver, "5c12fe6d20715271923cc0e9bbda7884", LEAGUES_SILVER, "#B8C4D6"),
        Create(Id.Gold, "7522e46dc3ac5f5bb928532edf6ca64e", LEAGUES_GOLD, "#F5B82E"),
        Create(Id.Emerald, "459beb2b6b8158e89d47d3226ed3b99e", LEAGUES_EMERALD, "#1FA971"),
        Create(Id.Diamond, "d07b1ab195c55f04aa6b8b0b0343ccd2", LEAGUES_DIAMOND, "#5CC8F2"),
        Create(Id.BlackDiamond, "e4641c4f21f6521387ec20bda1b07cd1", LEAGUES_BLACKDIAMOND, "#2B2D42"),
    ];

    private static LeagueData Create(Id id, string identifier, LocalizedKey name, string color) => new()
    {
        name = id.ToString(),
        Identifier = identifier,
        nameLocalizedKey = name,
        ribbonColor = Color.Hex(color),
        vandrelLeagueId = id,
    };
}
