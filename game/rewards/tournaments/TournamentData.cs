using Korvelin.Localization;

namespace Rackmoor;

/// <summary>What all tournaments of one type have in common.</summary>
public sealed class TournamentData : CollectionItem<TournamentData>
{
    public required LocalizedKey nameLocalizedKey;
    public required LocalizedKey tipLocalizedKey;
    public required LocalizedKey[] rulesLocalizedKeys;

    /// <summary>One for each rule.</summary>
    public required Picture[] ruleSigns;
    public required Picture icon;
    public required Color buttonColor;

    /// <summary>It comes also when the player has won the whole world.</summary>
    public bool isEligibleWhenAllLevelsCompleted;

    /// <summary>Levels that he had won before count, too.</summary>
    public bool arePlayedLevelsEligible = true;

    /// <summary>A level counts again and again.</summary>
    public bool allowLevelReplay = true;

    public required Func<Tournament> create;

    public static TournamentData LevelRace => Values["d01022f806ea53f7b8ddf302f42b8ffb"];

    public static TournamentData PoolKing => Values["e76f92f5f104503da325d51fcac86daf"];

    public static TournamentData StarRush => Values["8b6ee0187b9852adb738bce6e7b05581"];

    public static TournamentData ProPotters => Values["8f5c4db186c451f3808c2f106ce343f2"];

    public static TournamentData PocketGoodies => Values["9ec7e5daae8653888b8f3dbf98f78a8d"];
}
