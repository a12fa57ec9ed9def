namespace Rackmoor;

/// <summary>What the player can claim with his stars: nothing yet.</summary>
public static class StarRoadSystem
{
    public static int TotalStarsWon => PlayerDataService.Instance.PlayerData.Profile.TotalStars;

    /// <summary>0 for a cue that is not to be had for stars.</summary>
    public static int GetStarRequirementsForCue(string productId) => 0;
}
