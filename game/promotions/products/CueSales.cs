/*
 * Links each cue to the offers whose purchases contain it, and works out the level from which it
 * is sold. The lookup is built once per instance; Find then goes through the sales of a cue and
 * returns the first that Describe accepts.
 */
using Rackmoor;

namespace Korvelin.Rackmoor.Promos;

/// <summary>Tells which offers sell a cue, and from which level on.</summary>
internal sealed class CueSales
{
    /// <summary>
    /// The key has to exist, or the class can't be initialized.
    /// </summary>
    private static readonly int LevelQuestion = TargetingKey.Find("MaxUnlockedLevel")!.Id;

    /// <summary>
    /// A cue sold by two offers has two entries, in the order of the offers. For an unknown cue the
    /// lookup gives an empty sequence, so Find returns null.
    /// </summary>
    private readonly ILookup<string, (Offer Offer, string Transaction)> offers = PromoSystem.PromoSystem.Instance.Offers
        .SelectMany(offer => offer.Config.ActionConfigs.Process().Where(action => action.MethodName == "Purchase").Select(action => (Offer: offer, Transaction: action.Parameter)))
        .SelectMany(sale => EconomyWrapper.GetTransactionProductIds(sale.Transaction).Where(ProductIds.IsCue), (sale, cue) => (sale, cue))
        .ToLookup(found => found.cue, found => found.sale);

    /// <returns>Null when nobody sells it, or no longer.</returns>
    public CueSale? Find(CueData cue) =>
        offers[cue.CueProductId].Where(sale => !sale.Offer.IsOfferKilled).Select(sale => Describe(sale.Offer, sale.Transaction)).FirstOrDefault(sale => sale is not null);

    private static CueSale? Describe(Offer offer, string transaction)
    {
        // Without a start trigger the levels come from IsEnabled, and the sale carries no
        // description.
        if (offer.Config.StartTriggerConfig is not { } start)
        {
            return new(FindLevels(offer.Config.IsEnabled).Min, null);
        }

        var (first, last) = FindLevels(start.WillActivate);
        // With levels 5 to 20, a player at 19 can still get the offer; at 20 it has to be active
        // already.
        var canCome = offer.OfferState == OfferState.Active || PlayerDataService.Instance.PlayerData.Profile.MaximumUnlockedLevelIndex < last;
        return canCome ? new(first, PromoManager.ProductInfoDelegate.GetTransactionDescription(null, transaction)) : null;
    }

    /// <summary>Those at which the offer may be there. Most ask for none.</summary>
    private static IntUserPropertyInfo FindLevels(DataAccess<bool> condition)
    {
        var levels = condition.Questions.Where(question => question.MethodId == LevelQuestion).SelectMany(question => question.Entries)
            .Where(answer => answer.WithAllBelow.Any(node => node.Value is true)).Select(answer => answer.UserPropertyInfo).OfType<IntUserPropertyInfo>().ToArray();
        // Spans all ranges, gaps included: 5 to 10 and 20 to 30 give 5 to 30.
        return levels.Length == 0 ? new(1, int.MaxValue) : new(levels.Min(range => range.Min), levels.Max(range => range.Max));
    }
}
