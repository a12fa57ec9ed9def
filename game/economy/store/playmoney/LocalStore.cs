using Korvelin.InAppPurchases;
using Korvelin.Persistence;

namespace Rackmoor;

/// <summary>
/// The store in which the game's packs are paid, with play money. It works as stores do: it answers on threads of its own, and
/// delivers a purchase again and again until the game says that the player has got it.
/// </summary>
internal sealed class LocalStore(IPersistenceService saves, InAppPurchasesBindingsListener listener)
{
    public const string Domain = "LocalStore";

    private const string PurchasesKey = "Purchases";

    /// <summary>Whoever holds it serves: one customer after the other.</summary>
    private readonly Lock counter = new();

    private readonly Purse purse = new(saves);

    /// <summary>Not delivered again before the next start.</summary>
    private readonly HashSet<string> heldBack = [];

    private int offers;

    /// <summary>Set by testers.</summary>
    public bool IsOutOfReach { get; set; }

    /// <summary>The products of those that were paid and are not finished, by their transactions. Another start may have left them.</summary>
    private Dictionary<string, string> Purchases
    {
        get => new(saves.Get<Dictionary<string, string>>(PurchasesKey, Domain, PersistenceScope.Device, null, null) ?? []);
        set => saves.Set(PurchasesKey, value, Domain, PersistenceScope.Device, null);
    }

    public void RegisterProducts(string[] nonConsumableIds, string[] consumableIds, string[] subscriptionIds) => Serve(() =>
    {
        string[] wanted = [.. nonConsumableIds, .. consumableIds, .. subscriptionIds];
        if (IsOutOfReach)
        {
            listener.OnRegisterProductsFailed(wanted);
            return;
        }

        listener.OnRegisterProductsComplete([.. wanted.Where(id => StoreProduct.Find(id) is not null)]);
        DeliverAll();
    });

    /// <summary>Asks the player. He can see one offer at a time.</summary>
    /// <param name="productId">What he wants.</param>
    /// <param name="applicationUsername">Who he is. On his own device it makes no difference.</param>
    /// <param name="encodeApplicationUsername">Keeps a store from learning who he is.</param>
    public PurchaseRequestResult PerformPurchase(string productId, string? applicationUsername, bool encodeApplicationUsername)
    {
        if (IsOutOfReach)
        {
            return PurchaseRequestResult.Error;
        }

        if (StoreProduct.Find(productId) is not { } product)
        {
            return PurchaseRequestResult.Invalid;
        }

        if (Interlocked.CompareExchange(ref offers, 1, 0) != 0)
        {
            return PurchaseRequestResult.NotAllowed;
        }

        Serve(() =>
        {
            var money = purse.Amount;
            RunaThreadDispatcher.Invoke(() => PurchaseDialog.Open(product, money, answer => Serve(() => Sell(product, answer))), true);
        });
        return PurchaseRequestResult.OK;
    }

    public void RestorePurchases() => Serve(() =>
    {
        if (IsOutOfReach)
        {
            listener.OnRestorePurchasesFailed("The store is out of reach");
            return;
        }

        foreach (var (id, productId) in Purchases)
        {
            listener.OnPurchaseProcessRestored(Describe(id, productId, isRestore: true));
        }

        listener.OnRestorePurchasesComplete();
    });

    /// <summary>Delivers all that waits, also what only the next start would bring.</summary>
    public void ForceUpdate() => Serve(() =>
    {
        heldBack.Clear();
        DeliverAll();
    });

    /// <summary>The player has got it.</summary>
    public void FinishTransaction(Transaction transaction) => Serve(() =>
    {
        var left = Purchases;
        if (left.Remove(transaction.TransactionId))
        {
            Purchases = left;
            listener.OnFinishPurchaseComplete(transaction.ProductId);
        }
        else
        {
            listener.OnFinishPurchaseFailed(transaction.ProductId, "It is finished already");
        }
    });

    /// <summary>For the reports: nobody earns anything.</summary>
    public double GetPrice(string productId) => 0;

    public string GetCurrencyCode(string productId) => "XXX";

    public string GetPriceString(string productId) => StoreProduct.Find(productId)?.PriceText ?? "";

    public void FillPurse() => Serve(() => purse.Amount = Purse.Largest);

    private static GooglePlayTransaction Describe(string id, string productId, bool isRestore = false, bool isPendingPayment = false) =>
        new(productId, id, id, isRestore, isPendingPayment, null, null, new StubReceipt());

    private void Serve(Action work) => Application.Workers.Run(() =>
    {
        lock (counter)
        {
            work();
        }
    }).ReportErrors(this);

    private void Sell(StoreProduct product, StoreAnswer answer)
    {
        offers = 0;
        switch (answer)
        {
            case StoreAnswer.No:
                listener.OnPurchaseProcessCancelled(product.Id);
                return;
            case StoreAnswer.Fail:
                listener.OnPurchaseProcessFailed(product.Id, 1, "A tester wants it to fail");
                return;
        }

        var id = Guid.CreateVersion7(Application.Clock.GetUtcNow()).ToString();
        if (!TryPay(id, product))
        {
            listener.OnPurchaseProcessFailed(product.Id, 2, "The purchase can't be saved");
            return;
        }

        if (answer is StoreAnswer.PayLater or StoreAnswer.Silence)
        {
            heldBack.Add(id);
        }

        if (answer != StoreAnswer.Silence)
        {
            listener.OnPurchaseProcessComplete(Describe(id, product.Id, isPendingPayment: answer == StoreAnswer.PayLater));
        }

        if (answer == StoreAnswer.DeliverTwice)
        {
            listener.OnPurchaseProcessComplete(Describe(id, product.Id));
        }
    }

    /// <summary>It must outlive a crash before anything comes of it.</summary>
    private bool TryPay(string id, StoreProduct product)
    {
        var before = Purchases;
        Save(purse.Amount - product.Price, new(before) { [id] = product.Id });
        if (saves.WriteAll())
        {
            return true;
        }

        Save(purse.Amount + product.Price, before);
        return false;
    }

    private void Save(int money, Dictionary<string, string> purchases)
    {
        saves.StartBulkSave();
        (purse.Amount, Purchases) = (money, purchases);
        saves.StopBulkSave();
    }

    private void DeliverAll()
    {
        foreach (var (id, productId) in Purchases.Where(purchase => !heldBack.Contains(purchase.Key)))
        {
            listener.OnPurchaseProcessComplete(Describe(id, productId));
        }
    }
}
