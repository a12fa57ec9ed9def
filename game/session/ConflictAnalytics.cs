using Korvelin.Holdry;
using Korvelin.VandrelEvents;

namespace Rackmoor;

/// <summary>Reports what the player lost and got by going on with one game and not the other.</summary>
public static class ConflictAnalytics
{
    private static readonly TransactionContext Context = TransactionsContextKeys.CONFLICT_RESOLUTION;

    public static void Send(ResolveConflictResult choice, ProfileSummary local, ProfileSummary remote)
    {
        if (choice == ResolveConflictResult.Cancel)
        {
            return;
        }

        var (kept, discarded) = choice == ResolveConflictResult.KeepLocal ? (local, remote) : (remote, local);
        var refId = VandrelRefId.GenerateUniqueRefId();
        new ConflictResolutionPopup(remote.VandrelUserID, refId).Queue();
        foreach (var product in QelServiceProvider.Implementation.Products)
        {
            var (from, to) = (GetAmount(discarded, product), GetAmount(kept, product));
            if (from != to)
            {
                ProductReports.OnChanged(new LocalProductAmountChange(product, from, to), Context, refId);
            }
        }

        StarRoadProgressImplementation.Queue(kept.TotalStars - discarded.TotalStars, Context, refId);
    }

    /// <summary>Endless lives count while they run.</summary>
    private static long GetAmount(ProfileSummary summary, IProduct product) => product.TextId == ProductIds.InfiniteLives
        ? summary.ActiveModifiers.Count(modifier => modifier.Modifier == ModifierType.DontSubtractLives)
        : summary.GetValueFromWallet(product.TextId);
}
