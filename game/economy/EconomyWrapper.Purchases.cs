namespace Rackmoor;

public static partial class EconomyWrapper
{
    /// <param name="transactionId">The purchase.</param>
    /// <param name="ended">Called on the main thread, some frames later. It gets null after an error.</param>
    public static void PerformTransaction(string transactionId, Action<TransactionResult?> ended) => PerformTransactionsUntilSuccess([transactionId], ended);

    public static void PerformTransactionsUntilSuccess(IEnumerable<string> transactionIds, Action<TransactionResult?> ended) =>
        PerformTransactionsUntilSuccess(GetTransactions(transactionIds), ended);

    /// <summary>Tries one after the other. The first that succeeds is reported, or else the last.</summary>
    public static void PerformTransactionsUntilSuccess(ITransaction[] transactions, Action<TransactionResult?> ended)
    {
        if (DevelopmentSettings.NeverEnoughCoins || transactions.Length == 0)
        {
            ended(new(null, false));
            return;
        }

        Perform(transactions, ended).ReportErrors();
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
