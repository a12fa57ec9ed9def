/*
 * Carries out the actions of offers: buying a transaction or leading to a section of the shop.
 * Purchase asks first when a cue costs coins, then Buy hands the transaction to EconomyWrapper and
 * returns Delayed unless the outcome is known by then. The outcome goes to OnPurchaseComplete,
 * after which Give hands over what was bought or Explain tells why nothing was. Both open their
 * popups through PurchaseNews, so these wait until the player is free.
 */
using Korvelin.InAppPurchases;
using Korvelin.Localization;
using Korvelin.Rackmoor.PurchaseComplete;
using Korvelin.Rackmoor.Shop;
using Rackmoor;

namespace Korvelin.Rackmoor.Promos;

/// <summary>Sells what offers show, and tells the player what came of it.</summary>
public sealed class RKMPromoActionDelegate : ActionDelegate
{
    /// <summary>The store asks by itself whether he really buys. For a cue that costs coins the game does.</summary>
    public override ActionResult Purchase(ActionParameters parameters)
    {
        var transactionId = parameters.ActionConfigParameter;
        var (price, cue) = (EconomyWrapper.CoinPrice(transactionId), FindCue(transactionId));
        // The question is skipped when the coins don't suffice: Buy then fails and Explain shows
        // how many are missing, instead of the player agreeing to something he can't pay.
        if (cue is null || price <= 0 || price > WalletVariables.Instance.coins.Value)
        {
            return Buy(transactionId);
        }

        BuyCuePopup.Ask(cue, price, isWanted =>
        {
            // The caller has long received Delayed, so a no, or a purchase that couldn't start,
            // has to be reported through OnPurchaseComplete.
            if (!isWanted || Buy(transactionId) == ActionResult.Fail)
            {
                OnPurchaseComplete(transactionId, false);
            }
        });
        return ActionResult.Delayed;
    }

    /// <summary>A section of the shop shows no single offers: it opens there.</summary>
    public override ActionResult RedirectToTarget(ActionParameters parameters)
    {
        var result = base.RedirectToTarget(parameters);
        // The parameter is tried as a section only after the base class has failed to find a
        // target for it.
        if (result == ActionResult.Fail && RKMLayoutDelegateDisplayTypes.Find(parameters.ActionConfigParameter) is { } section && RKMLayoutDelegateDisplayTypes.InShop.Contains(section))
        {
            // Must be set before OpenShop runs, as the options tell the shop where to open.
            RKMShopSettings.Instance!.ShopRedirectOptions = new(section, TargetOffer: parameters.Offer);
            new OpenShop().Execute();
            return ActionResult.Success;
        }

        return result;
    }

    /// <summary>Nobody can buy what has no price, or a cue that he owns.</summary>
    public override bool IsActionValid(ActionConfig actionConfig) => base.IsActionValid(actionConfig) && (actionConfig.MethodName != "Purchase" || IsForSale(actionConfig.Parameter));

    /// <summary>
    /// Takes the first cue among the products. Null means that there is none, or that CuesService
    /// doesn't know it.
    /// </summary>
    private static CueData? FindCue(string transactionId) =>
        EconomyWrapper.GetTransactionProductIds(transactionId).FirstOrDefault(ProductIds.IsCue) is { } id && CuesService.TryGetCueDataByProductId(id, out var cue) ? cue : null;

    /// <summary>Coins are exchanged at once, but some frames later; the store may take as long as it likes.</summary>
    private ActionResult Buy(string transactionId)
    {
        // Stays Delayed unless the callback below runs before PerformTransaction returns. A later
        // callback changes only the captured variable, and the caller learns the outcome from
        // OnPurchaseComplete.
        var result = ActionResult.Delayed;
        var wasRefused = false;
        // Listens before the transaction starts, so that a refusal is noted by the time the
        // callback asks for it. Each end of the purchase takes the handler off again, or it would
        // pile up with every attempt.
        InAppPurchasesService.Implementation?.OnPurchaseCancelled += NoteRefusal;
        var isAsked = EconomyWrapper.PerformTransaction(transactionId, PromotionVariables.Instance.promoTransactionContext.Value!, ended =>
        {
            InAppPurchasesService.Implementation?.OnPurchaseCancelled -= NoteRefusal;
            var isBought = ended is { Success: true };
            result = isBought ? ActionResult.Success : ActionResult.Fail;
            OnPurchaseComplete(transactionId, isBought);
            if (isBought)
            {
                Give(ended!.Transaction!);
            }
            else if (!wasRefused)
            {
                // A player who cancelled by himself needs no explanation, so only other failures
                // open a popup.
                Explain(transactionId);
            }
        });
        if (!isAsked)
        {
            InAppPurchasesService.Implementation?.OnPurchaseCancelled -= NoteRefusal;
            return ActionResult.Fail;
        }

        return result;

        // Cancellations of other purchases raise the same event; only one whose user data is this
        // transaction counts.
        void NoteRefusal(string productId, bool isRestore, string? userData) => wasRefused |= userData == transactionId;
    }

    private static bool IsForSale(string transactionId)
    {
        var transaction = EconomyWrapper.GetTransaction(transactionId);
        // One owned cue in the bundle is enough to make the whole transaction unavailable,
        // whatever else it holds.
        return (EconomyWrapper.CoinPrice(transaction) > 0 || EconomyWrapper.GetPriceForTransaction(transaction).Length > 0)
            && !transaction!.Bundle.Products.Any(product => product.Type == "cue" && EconomyWrapper.HasProduct(product));
    }

    private static void Give(ITransaction transaction)
    {
        // Coins and endless lives are dealt with at once. Only the celebration waits for a quiet
        // moment.
        WalletVariables.Instance.permanentCoinMovementEvent.KeepPaid(transaction);
        LivesService.Instance.StartInfiniteLives(transaction.Bundle);
        PurchaseNews.Tell(() =>
        {
            var settings = RKMPurchaseCompleteSettings.Instance!;
            settings.InvokeOnShopTransactionCompletedEvent();
            settings.LoadPurchaseComplete(transaction.TextId);
        });
    }

    /// <summary>Who pays with coins had too few: nothing else can go wrong.</summary>
    private static void Explain(string transactionId) => PurchaseNews.Tell(() =>
    {
        if (EconomyWrapper.CoinPrice(transactionId) is > 0 and var price)
        {
            // Runs when the popup can open, perhaps long after the failure, so the balance is read
            // now. At a price of 500 with 320 coins, 180 are missing; if he has earned enough
            // meanwhile, 0 is shown instead of a negative number.
            NotEnoughCoinsPopup.Open(Math.Max(0, price - WalletVariables.Instance.coins.Value));
        }
        else
        {
            PurchaseFailedPopup.Open(LocalizationKeys.PURCHASE_FAILED_LABEL, LocalizationKeys.PURCHASE_FAILED_TEXT);
        }
    });
}
