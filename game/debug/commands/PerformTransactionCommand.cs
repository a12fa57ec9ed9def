/*
 * Looks up a transaction by its id and starts it, logging the outcome once it has finished; an
 * unknown id only logs an error.
 */
namespace Rackmoor;

/// <summary>Buys something of the catalogue, at its price.</summary>
public sealed class PerformTransactionCommand : Command
{
    public string transactionId = "";

    public override void Execute()
    {
        if (EconomyWrapper.GetTransaction(transactionId) is { } transaction)
        {
            // Execute can't await, so it may return before the purchase is done; the task is
            // handed to ReportErrors instead.
            Perform(transaction).ReportErrors();
        }
        else
        {
            Application.Log.Error($"Transaction {transactionId} is not valid in QEL!");
        }
    }

    private static async Task Perform(ITransaction transaction)
    {
        var result = await QelServiceProvider.Implementation.StartTransaction(transaction);
        Application.Log.Message($"Transaction {result.Transaction} {(result.Success ? "succeeded" : "failed")}");
    }
}
