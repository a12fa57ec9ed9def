/*
 * Turns product and transaction ids into the texts an offer shows: price, descriptions, amount and
 * duration. Prices and amounts come from EconomyWrapper, descriptions from configuration rows
 * whose tag goes through PromoManager.LocalizationDelegate, so that delegate must be set before a
 * description is asked for. Where an id is null or nothing is found, these texts become a
 * bracketed marker such as [NoPrice].
 */
using Korvelin.Configuration;
using Korvelin.Localization;
using Rackmoor;

namespace Korvelin.Rackmoor.Promos;

/// <summary>Writes what the catalogue sells. It is asked anew each time, so that prices are those of now.</summary>
public sealed class RKMPromoProductDelegate : ProductInfoDelegate
{
    public const string NoPrice = "[NoPrice]";
    public const string NoTransactionDescription = "[NoTransactionDescription]";

    public override string GetPrice(string? productId, string? transactionId)
    {
        if (transactionId is null)
        {
            return NoPrice;
        }

        var price = EconomyWrapper.GetPriceForTransaction(transactionId);
        // A price text from the store wins. Only when it is empty does the coin price count, and a
        // coin price of 0 still ends as NoPrice.
        return price.Length > 0 ? price : EconomyWrapper.CoinPrice(transactionId) is > 0 and var coins ? $"{Write(coins)} <sprite index=\"onecoin\">" : NoPrice;
    }

    public override string GetTransactionDescription(string? productId, string? transactionId) =>
        transactionId is not null && ConfigurationService.Get<TransactionsLocalization>().GetValueOrDefault(transactionId) is { } row
            ? PromoManager.LocalizationDelegate.GetLocalizedString(row.LocalizationTag)
            : NoTransactionDescription;

    public override string GetProductDescription(string? productId, string? transactionId) =>
        productId is not null && ConfigurationService.Get<ProductsLocalization>().GetValueOrDefault(productId) is { } row
            ? PromoManager.LocalizationDelegate.GetLocalizedString(row.LocalizationTag)
            : "[NoProductDescription]";

    /// <summary>How often the player can use what he gets; of endless lives there is one, however long it lasts.</summary>
    public override string GetAmount(string? productId, string? transactionId)
    {
        var amount = productId == ProductIds.InfiniteLives ? 1 : GetPieces(productId, transactionId);
        if (amount == 0)
        {
            return "[NoAmount]";
        }

        // The id can't be null here: GetPieces gives 0 without one, and an amount of 0 has already
        // returned.
        var multiplier = RewardService.GetProductUsageMultiplier(productId!);
        // Whole uses only: 7 pieces at 2 a use give 3. A multiplier of 0 is written as 0 instead
        // of being divided by.
        return Write(multiplier == 0 ? 0 : amount / multiplier);
    }

    public override IList<string> GetTransactionProductIds(string transactionId) => EconomyWrapper.GetTransactionProductIds(transactionId);

    public static string GetDuration(string? productId, string? transactionId) =>
        productId == ProductIds.InfiniteLives ? LivesService.GetInfiniteLivesDurationText(GetPieces(productId, transactionId)) : "[NoDuration]";

    private static long GetPieces(string? productId, string? transactionId) =>
        productId is null || transactionId is null ? 0 : EconomyWrapper.GetTransactionProductAmount(productId, transactionId);

    private static string Write(long number) => number.ToString("N0", NumberFormats.Spaced);
}
