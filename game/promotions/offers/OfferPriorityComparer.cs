namespace Korvelin.PromoSystem;

/// <summary>Puts the offer first that is shown first.</summary>
public sealed class OfferPriorityComparer : IComparer<Offer>
{
    public int Compare(Offer? a, Offer? b)
    {
        var (first, second) = (a!.Config, b!.Config);
        var byType = second.offerType.CompareTo(first.offerType);
        var byPriority = second.badgePriority.CompareTo(first.badgePriority);
        return byType != 0 ? byType : byPriority != 0 ? byPriority : string.CompareOrdinal(first.OfferName, second.OfferName);
    }
}
