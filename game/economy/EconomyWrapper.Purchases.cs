namespace Rackmoor;

public static partial class EconomyWrapper
{
    private static BoolVariable IsBuying => WalletVariables.Instance.isBuying;

    /// <param name="transactionId">The purchase.</param>
    /// <param name="context">Where the player makes it, for the reports.</param>
    /// <param name="ended">Called on the main thread, some frames later. It gets null after an error.</param>
    /// <returns>False while another purchase for coins waits for its answer: then nothing happens, or a double click would pay twice.</returns>
    public static bool PerformTransaction(string transactionId, TransactionContext context, Action<TransactionResult?> ended) => PerformTransactionsUntilSuccess([transactionId], context, ended);

    public static bool PerformTransactionsUntilSuccess(IEnumerable<string> transactionIds, TransactionContext context, Action<TransactionResult?> ended) =>
        PerformTransactionsUntilSuccess(GetTransactions(transactionIds), context, ended);

    /// <summary>Tries one after the other. The first that succeeds is reported, or else the last.</summary>
    public static bool PerformTransactionsUntilSuccess(ITransaction[] transactions, TransactionContext context, Action<TransactionResult?> ended)
    {
        // The store asks once by itself, and one that never answers must not keep the player from his coins.
        var isForCoins = !transactions.Any(transaction => transaction.Cost is IInAppPurchaseCost);
        if (isForCoins && IsBuying.Value)
        {
            return false;
        }

        if (DevelopmentSettings.NeverEnoughCoins || transactions.Length == 0)
        {
            ended(new(null, false));
            return true;
        }

        IsBuying.Value |= isForCoins;
        Perform(transactions, result =>
        {
            IsBuying.Value &= !isForCoins;
            if (result is { Success: true, Transaction: { Cost: IProductCost } bought })
            {
                // What the store has sold is reported when it is credited: that can be at a later start.
                ProductReports.OnBought(bought, context);
            }

            ended(result);
        }).ReportErrors();
        return true;
    }

    private static async Task Perform(ITransaction[] transactions, Action<TransactionResult?> ended)
    {
        TransactionResult? result = null;
        try
        {
            foreach (var transaction in transactions)
            {
                result = await Catalogue.StartTransaction(transaction);
                if (result.Success)
                {
                    break;
                }
            }
        }
        catch (Exception e)
        {
            Application.Log.Exception(e, "purchase");
            result = null;
        }

        RunaThreadDispatcher.Invoke(() => ended(result), true);
    }
}
