/*
 * Holds the figures, picture and cue of one player for a comparison. The factories fill it from
 * the local player's public progress, from a friend's, or with random numbers; the first two meet
 * in the private Generate. A new profile has no wins. Whoever compares two profiles calls
 * AssignWinning with a property's name, and the rows later look for that name in WinnerObjects.
 */
using Korvelin.Rackmoor.Social;
using Rackmoor;

namespace Korvelin.Rackmoor.UI.PlayerComparison;

/// <summary>One side of the comparison.</summary>
public sealed class ComparableProfile
{
    public required string DisplayName { get; init; }

    public required Picture? ProfilePicture { get; init; }

    public int TotalStars { get; init; }

    public int TotalCities { get; init; }

    /// <summary>In percent.</summary>
    public float PotAccuracy { get; init; }

    public int BallsPotted { get; init; }

    public int CushionShots { get; init; }

    public int ComboShots { get; init; }

    public int MultiShots { get; init; }

    public int TotalCrowns { get; init; }

    public required CueData EquippedCue { get; init; }

    /// <summary>The names of what this side has more of.</summary>
    public HashSet<string> WinnerObjects { get; } = [];

    public static ComparableProfile GenerateFromLocalPlayer()
    {
        var player = PlayerDataService.Instance.PlayerData;
        return Generate(player.Profile.DisplayName, AvatarVariables.Instance.currentAvatar.Value?.Picture, player.GeneratePublicProgress());
    }

    public static ComparableProfile Generate(FacebookFriend friend) => Generate(friend.Name, friend.ProfilePicture, friend.PublicProgression);

    public static ComparableProfile GenerateRandom() => new()
    {
        DisplayName = "Random Name",
        ProfilePicture = Animals.OfFriend($"{Application.Random.Next()}"),
        TotalStars = Draw(),
        TotalCities = Draw(),
        PotAccuracy = 1 + 99 * Application.Random.NextSingle(),
        BallsPotted = Draw(),
        CushionShots = Draw(),
        ComboShots = Draw(),
        MultiShots = Draw(),
        TotalCrowns = Draw(),
        EquippedCue = CuesService.Instance.GetRandomCueData(),
    };

    /// <summary>
    /// The set holds a name once, so assigning the same win again changes nothing.
    /// </summary>
    public void AssignWinning(string variableName) => WinnerObjects.Add(variableName);

    private static ComparableProfile Generate(string name, Picture? picture, PublicProgress progress)
    {
        // An unknown product ID doesn't stop the comparison: it is logged, and the profile is
        // built with whatever the lookup left in cue.
        if (!CuesService.Instance.TryGetCueDataByProductID(progress.CueProductID, out var cue))
        {
            Debug.Log($"Could not find cue with Product ID: {progress.CueProductID} replacing by beginner cue");
        }

        return new()
        {
            DisplayName = name,
            ProfilePicture = picture,
            TotalStars = progress.TotalStars,
            TotalCities = progress.TotalCitiesCleared,
            PotAccuracy = progress.TotalAccuracy,
            BallsPotted = progress.BallsPotted,
            CushionShots = progress.CushionShots,
            ComboShots = progress.ComboShots,
            MultiShots = progress.MultiShots,
            TotalCrowns = progress.TotalCrowns,
            EquippedCue = cue,
        };
    }

    /// <summary>
    /// The upper bound is exclusive, so this draws whole numbers from 1 to 99.
    /// </summary>
    private static int Draw() => Application.Random.Next(1, 100);
}
