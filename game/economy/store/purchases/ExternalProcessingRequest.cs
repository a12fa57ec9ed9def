namespace Korvelin.InAppPurchases;

public enum ExternalProcessingResult
{
    Validated,
    Invalidated,
    Cancelled,
}

/// <summary>Asks what is to become of a purchase that the store has delivered.</summary>
public sealed class ExternalProcessingRequest(Transaction transaction)
{
    /// <summary>
    /// Any result ends the purchase in the store. When the promise is cancelled instead, the store keeps the purchase and
    /// delivers it again at the next start.
    /// </summary>
    public readonly TaskCompletionSource<ExternalProcessingResult> processingPromise = new(TaskCreationOptions.RunContinuationsAsynchronously);

    public Transaction Transaction { get; } = transaction;
}
