/*
 * Checks the displays of an offer for missing cards and pictures, then its purchases for missing
 * prices and names. Find yields one message per fault and runs lazily, so nothing is checked until
 * the caller goes through the result.
 */
using Korvelin.FetchableAssets;
using Rackmoor;

namespace Korvelin.Rackmoor.Promos;

/// <summary>Finds what an offer lacks. Players don't get to see such an offer.</summary>
public static class OfferFaults
{
    /// <returns>Each names the offer.</returns>
    public static IEnumerable<string> Find(OfferConfig config)
    {
        foreach (var display in config.DisplayConfigs.Value)
        {
            if (FetchableBlueprints.Instance.Find(display.AssetPath) is null)
            {
                yield return $"{config.OfferName}: there is no card {display.AssetPath}";
            }

            // A display without a "picture" entry is fine; one whose value isn't a string counts
            // as a fault.
            if (display.setsData.TryGetValue("picture", out var picture) && !(picture is string name && IsPicture(name)))
            {
                yield return $"{config.OfferName}: there is no picture {picture}";
            }
        }

        foreach (var transaction in config.ActionConfigs.Value.Where(action => action.MethodName == "Purchase").Select(action => action.Parameter))
        {
            var products = PromoManager.ProductInfoDelegate;
            // The name is looked up only when there is a price, so a purchase that lacks both is
            // reported once, for its price.
            if (products.GetPrice(null, transaction) == RKMPromoProductDelegate.NoPrice)
            {
                yield return $"{config.OfferName}: {transaction} has no price";
            }
            else if (products.GetTransactionDescription(null, transaction) == RKMPromoProductDelegate.NoTransactionDescription)
            {
                yield return $"{config.OfferName}: {transaction} has no name";
            }
        }
    }

    /// <summary>
    /// The name may be that of a sprite or the product id of a cue.
    /// </summary>
    private static bool IsPicture(string name) => KVFetchables.GetResourceLocations(name, typeof(Sprite)) is not null || CuesData.Instance.Items.Any(cue => cue.CueProductId == name);
}
