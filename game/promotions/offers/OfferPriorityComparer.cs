namespace Korvelin.PromoSystem;

/// <summary>Puts the offer first that is shown first.</summary>
public sealed class OfferPriorityComparer : IComparer<Offer>
{
    public int Compare(Offer? a, Offer? b)
    {
        var byType = b!.Config.OfferType.CompareTo(a!.Config.OfferType);
        if (byType != 0)
        {
            return byType;
        }

        var byPriority = b.OfferPriority.CompareTo(a.OfferPriority);
        if (byPriority != 0)
        {
            return byPriority;
        }

        var byEnd = CompareEnds(a.GetBadgeRemainingTime(), b.GetBadgeRemainingTime());
        if (byEnd != 0)
        {
            return byEnd;
        }

        var byStart = b.LastActivationTimestamp.CompareTo(a.LastActivationTimestamp);
        return byStart != 0 ? byStart : string.CompareOrdinal(a.Config.OfferName, b.Config.OfferName);
    }

    /// <summary>What ends sooner comes first. Those without an end say nothing here.</summary>
    private static int CompareEnds(long a, long b) => a > 0 && a < b ? -1 : b > 0 && b < a ? 1 : 0;
}
