using Korvelin.Localization;

namespace Rackmoor;

public sealed class LeagueData : CollectionItem<LeagueData>
{
    public required LocalizedKey nameLocalizedKey;
    public required Color ribbonColor;

    /// <summary>Reports know the league by it.</summary>
    public TournamentLeaderboardsEventLeagueId vandrelLeagueId;

    public static LeagueData Bronze => Values["eff9ad1449ab5fe391920ee6144eac9b"];

    public static LeagueData Silver => Values["5c12fe6d20715271923cc0e9bbda7884"];

    public static LeagueData Gold => Values["7522e46dc3ac5f5bb928532edf6ca64e"];

    public static LeagueData Emerald => Values["459beb2b6b8158e89d47d3226ed3b99e"];

    public static LeagueData Diamond => Values["d07b1ab195c55f04aa6b8b0b0343ccd2"];

    public static LeagueData BlackDiamond => Values["e4641c4f21f6521387ec20bda1b07cd1"];

    /// <summary>Its badge: one gem more than the league below.</summary>
    public ImageFile Icon => new($"icons/leagues/{name.ToLowerInvariant()}.webp");

    /// <summary>The league above; null for the highest.</summary>
    public LeagueData? Promotion => Beside(1);

    /// <summary>The league below; null for the lowest.</summary>
    public LeagueData? Demotion => Beside(-1);

    private LeagueData? Beside(int step) => Values.Items.ElementAtOrDefault(Values.IndexOf(this) + step);
}

public enum TournamentLeaderboardsEventLeagueId
{
    Bronze = 0,
    Silver = 1,
    Gold = 2,
    Emerald = 3,
    Diamond = 4,
    BlackDiamond = 5,
}
