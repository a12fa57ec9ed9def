using Korvelin.Holdry;

namespace Rackmoor;

/// <summary>Reports what the player lost and got by going on with one game and not the other.</summary>
public static class ConflictAnalytics
{
    private const string Context = "conflict_resolution";

    public static void Send(ResolveConflictResult choice, ProfileSummary local, ProfileSummary remote)
    {
        if (choice == ResolveConflictResult.Cancel)
        {
            return;
        }

        var (kept, discarded) = choice == ResolveConflictResult.KeepLocal ? (local, remote) : (remote, local);
        var refId = $"{Guid.NewGuid()}";
        VandrelBusinessLayer.ReportSessionChangeDueToConflictResolution(remote.VandrelUserID, refId);
        foreach (var product in QelServiceProvider.Implementation.Products)
        {
            var (from, to) = (GetAmount(discarded, product), GetAmount(kept, product));
            if (from != to)
            {
                VandrelBusinessLayer.OnProductChanged(new LocalProductAmountChange(product, from, to), Context, refId);
            }
        }

        if (kept.TotalStars != discarded.TotalStars)
        {
            VandrelBusinessLayer.OnStarRoadProgress(kept.TotalStars - discarded.TotalStars);
        }
    }

    /// <summary>Endless lives count while they run.</summary>
    private static long GetAmount(ProfileSummary summary, IProduct product) => product.TextId == ProductIds.InfiniteLives
        ? summary.ActiveModifiers.Count(modifier => modifier.Modifier == ModifierType.DontSubtractLives)
        : summary.GetValueFromWallet(product.TextId);
}
