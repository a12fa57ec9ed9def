using Korvelin.VandrelEvents;

namespace Rackmoor;

/// <summary>Reports that the player has come further on the star road, or stands further back after the choice between two games.</summary>
public static class StarRoadProgressImplementation
{
    private static ProfileData Profile => PlayerDataService.Instance.PlayerData.Profile;

    /// <param name="stars">So many more he has. Below 0: fewer.</param>
    /// <param name="context">Why, other than by a match.</param>
    /// <param name="refId">Ties it to what else came of it.</param>
    /// <param name="prize">The bundle that they have led to.</param>
    public static void Queue(int stars, TransactionContext? context = null, string? refId = null, string? prize = null)
    {
        if (stars != 0)
        {
            new StarRoadProgress(
                Context: context?.Name,
                FlowType: stars > 0 ? "source" : "sink",
                MatchId: VandrelBusinessLayer.Instance.MatchId ?? "",
                ProductUnlocked: prize,
                RefId: refId,
                StarWallet: Profile.TotalStars,
                StarsCollected: Math.Abs(stars),
                UserMaxLevel: Profile.MaximumUnlockedLevelIndex).Queue();
        }
    }
}
