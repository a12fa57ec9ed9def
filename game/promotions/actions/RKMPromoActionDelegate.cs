/*
 * Connects the promo system's "Purchase" action to the game's economy, and keeps the button off
 * for transactions that can't be bought.
 */
using Rackmoor;

namespace Korvelin.Rackmoor.Promos;

/// <summary>Sells what offers show.</summary>
public sealed class RKMPromoActionDelegate : ActionDelegate
{
    public override ActionResult Purchase(ActionParameters parameters)
    {
        var transactionId = parameters.ActionConfigParameter;
        var result = ActionResult.Delayed;
        // If the callback runs before PerformTransaction returns, its result is returned directly
        // and ExecuteAction counts it; if later, Delayed has been returned and OnPurchaseComplete
        // ends the waiting entry.
        EconomyWrapper.PerformTransaction(transactionId, ended =>
        {
            result = ended is { Success: true } ? ActionResult.Success : ActionResult.Fail;
            OnPurchaseComplete(transactionId, result == ActionResult.Success);
        });
        return result;
    }

    /// <summary>Nobody can buy what has no price, or a cue that he owns.</summary>
    public override bool IsActionValid(ActionConfig actionConfig) => base.IsActionValid(actionConfig) && (actionConfig.MethodName != "Purchase" || IsForSale(actionConfig.Parameter));

    private static bool IsForSale(string transactionId)
    {
        var transaction = EconomyWrapper.GetTransaction(transactionId);
        // One owned cue blocks the whole bundle; other owned products don't.
        return (EconomyWrapper.CoinPrice(transaction) > 0 || EconomyWrapper.GetPriceForTransaction(transaction).Length > 0)
            && !transaction!.Bundle.Products.Any(product => product.Type == "cue" && EconomyWrapper.HasProduct(product));
    }
}
