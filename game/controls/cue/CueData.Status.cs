/*
 * Works out from the player's profile, purchases and stars what a cue is to him, and ranks cues by
 * the sum of their ratings. The state is derived again at every read, and its checks run in a
 * fixed order in which the first match wins.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>What the cue is to the player, and its place among the others.</summary>
public sealed partial class CueData : IComparable<CueData>
{
    public bool IsAvailable { get; init; } = true;

    public int DefaultRentalTries { get; init; }

    /// <summary>The cue can be had once the player has opened a level beyond this one.</summary>
    public int RentalLevelUnlock { get; init; }

    public CueState State => GetCueStatus();

    public bool IsRentable => Category == CueCategory.Rental;

    public bool IsInUse => CuesService.Instance.IsCueInUse(this);

    public bool IsFavorite => CuesService.Instance.IsOnFavoriteList(this);

    public bool IsLocked => State is CueState.LockedByLevel or CueState.LockedByStars;

    public bool IsInteractable => State is CueState.Available or CueState.InUse or CueState.Rentable;

    public int AggregatedValue => Force + Aim + Spin;

    public string LocalizedName => new LocalizedKey(CueNameLocalizationKey).Localize();

    /// <summary>
    /// With RentalLevelUnlock 5 an index of 4 is too low (5 &lt; 5 fails), and 5 is enough (5 &lt;
    /// 6).
    /// </summary>
    private bool IsLevelReached => RentalLevelUnlock < PlayerDataService.Instance.PlayerData.Profile.MaximumUnlockedLevelIndex + 1;

    public static int CompareByBestFirst(CueData a, CueData b) => b.CompareTo(a);

    /// <summary>
    /// True ranks above false, so the swapped operands put favorites first.
    /// </summary>
    public static int SortByFavorites(CueData a, CueData b) => b.IsFavorite.CompareTo(a.IsFavorite);

    public int CompareTo(CueData? other) => AggregatedValue.CompareTo(other?.AggregatedValue ?? 0);

    public CueState GetCueStatus()
    {
        if (!IsAvailable)
        {
            return CueState.Unavailable;
        }

        // Comes before the check for use, so a rentable cue in the player's hand still reads
        // Rentable.
        if (IsRentable && IsLevelReached)
        {
            return CueState.Rentable;
        }

        if (IsInUse)
        {
            return CueState.InUse;
        }

        if (EconomyWrapper.HasProduct(CueProductId))
        {
            return CueState.Available;
        }

        // With the level reached and 20 stars asked, 20 owned give Claimable and 19 LockedByStars;
        // without a star requirement it stays LockedByLevel.
        var stars = CuesService.Instance.GetStarRequirements(this);
        return stars < 1 || !IsLevelReached ? CueState.LockedByLevel
            : stars <= PlayerDataService.Instance.PlayerData.Profile.TotalStars ? CueState.Claimable
            : CueState.LockedByStars;
    }
}
